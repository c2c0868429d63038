using Hidamari.Client.Domain.Events;

namespace Hidamari.Game.Events.Rankings.Rows;

/// <param name="Points">Picture of what is counted: coins, or what the event collects.</param>
public sealed record RankingUserPresenter(RankingUserInfo User, Sprite? Points);
