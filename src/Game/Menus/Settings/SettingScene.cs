namespace Hidamari.Game.Menus.Settings;

/// <summary>Sound, picture, language, and the way to delete the account.</summary>
public sealed class SettingScene : SceneBase<SettingView>
{
    protected override void OnBackKey() => View.OnBackKey();
}

public sealed class SettingLifetimeScope : LifetimeScopeBase<SettingModel>;
