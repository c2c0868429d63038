
namespace Hidamari.Game.Gachas.Select;

/// <summary>The machines that can be drawn from, to be turned like pages.</summary>
public sealed class GachaSelectScene : SceneBase<GachaSelectView>
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.GachaSelect;

        /// <summary>The group that is shown first; none for the first of all.</summary>
        public int? InitialSelectedGachaGroupId { get; set; }
    }

    protected override Task OnClickAndroidBackKeyAsync() => View.GoBackAsync();
}

public sealed class GachaSelectLifetimeScope : LifetimeScopeBase<GachaSelectModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<GachaSelectPresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting(Input as GachaSelectScene.Input ?? new());
    }
}
