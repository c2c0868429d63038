namespace Hidamari.Game.Menus.Profile;

/// <summary>Who runs the diner, and what makes a like worth more there.</summary>
public sealed class ProfileScene : SceneBase
{
    ProfileView view = null!;

    void Constructor(ProfileView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnBack();
        return Task.CompletedTask;
    }
}

public sealed class ProfileLifetimeScope : LifetimeScopeBase
{
    public required ProfileView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<ProfileModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
