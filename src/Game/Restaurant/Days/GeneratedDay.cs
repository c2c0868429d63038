using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>A day of business as the server planned it.</summary>
public sealed record GeneratedMainGameDataContainer(GeneratedMainGameData? GeneratedMainGameData, UserGame UserGame, long LeaveMaxAt);

/// <summary>The good signs that an event adds to today.</summary>
/// <param name="EventSuddenlyGoodTimeline">Unix seconds; never more than the day still allows.</param>
public sealed record GeneratedEventDataContainer(int EventSuddenlyGoodNumDaily, List<long> EventSuddenlyGoodTimeline, long ExpireAt);
