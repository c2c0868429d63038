namespace Hidamari.Game.MiniGames.Entry;

/// <summary>The list of all games that can be played now.</summary>
public sealed class MiniGameSelectScene : SceneBase<MiniGameSelectView>
{
    protected override void OnBackKey() => View.GoBack();
}

public sealed class MiniGameSelectLifetimeScope : LifetimeScopeBase<MiniGameSelectModel>;
