namespace Hidamari.Game.Menus.Profile;

/// <summary>Who runs the diner, and what makes a like worth more there.</summary>
public sealed class ProfileScene : SceneBase<ProfileView>
{
    protected override Task OnClickAndroidBackKeyAsync() => View.Model.OnBackAsync();
}

public sealed class ProfileLifetimeScope : LifetimeScopeBase<ProfileModel>;
