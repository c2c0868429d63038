namespace Hidamari.Game.Menus.Settings;

/// <summary>Sound, picture, language, and the way to delete the account.</summary>
public sealed class SettingScene : SceneBase
{
    SettingView view = null!;

    void Constructor(SettingView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.OnBackKey();
        return Task.CompletedTask;
    }
}

public sealed class SettingLifetimeScope : LifetimeScopeBase
{
    public required SettingView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<SettingModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
