using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.Characters;

/// <summary>Tells about one character and plays its voices.</summary>
public sealed class CharacterInfoScene : SceneBase
{
    public sealed class Input
    {
        public int CharacterId { get; set; }
        public CharacterIdType CharacterIdType { get; set; }
        public CharacterInfoType InfoType { get; set; } = CharacterInfoType.Normal;
        public CharacterInfoTabType FirstTabView { get; set; }
    }

    CharacterInfoView view = null!;

    void Constructor(CharacterInfoView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        view.Greet();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnBack();
        return Task.CompletedTask;
    }
}

public sealed class CharacterInfoLifetimeScope : LifetimeScopeBase
{
    public required CharacterInfoView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterExisting((CharacterInfoScene.Input)Input!);
        builder.RegisterType<CharacterInfoModel>().InstancePerLifetimeScope();
        builder.RegisterType<VoiceListModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}

sealed class CharacterInfoSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.CharacterInfo;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new CharacterInfoScene.Input { CharacterId = 1 });
}
