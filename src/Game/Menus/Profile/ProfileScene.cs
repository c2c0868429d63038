namespace Hidamari.Game.Menus.Profile;

/// <summary>Who runs the diner, and what makes a like worth more there.</summary>
public sealed class ProfileScene : SceneBase<ProfileView>
{
    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class ProfileLifetimeScope : LifetimeScopeBase<ProfileModel>;
