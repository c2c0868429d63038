namespace Hidamari.Game.Events.Rankings.History;

/// <summary>The posters of all events that are over. Only the footer leads out: the back key does nothing here.</summary>
public sealed class EventRankingHistoryScene : SceneBase<EventRankingHistoryView>;

public sealed class EventRankingHistoryLifetimeScope : LifetimeScopeBase<EventRankingHistoryModel>;
