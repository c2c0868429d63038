/*
 * Connects the character scene to navigation and to its models. The input names the scene it
 * opens, the scene greets on arrival and passes the back key to the model, the scope registers the
 * voice list, and the tester opens the scene with character 1.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.Characters;

/// <summary>Tells about one character and plays its voices.</summary>
public sealed class CharacterInfoScene : SceneBase<CharacterInfoView>
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.CharacterInfo;

        public int CharacterId { get; set; }
        public CharacterIdType CharacterIdType { get; set; }
        public CharacterInfoType InfoType { get; set; } = CharacterInfoType.Normal;
        public CharacterInfoTabType FirstTabView { get; set; }
    }

    public override async Task FromPreviousAsync()
    {
        // The greeting waits for the base transition.
        await base.FromPreviousAsync();
        View.Greet();
    }

    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class CharacterInfoLifetimeScope : LifetimeScopeBase<CharacterInfoModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // One instance per scope lets all its users see the same playing voice; the scope disposes
        // it at its end, which cancels that voice.
        builder.RegisterType<VoiceListModel>().InstancePerLifetimeScope();
    }
}

sealed class CharacterInfoSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.CharacterInfo;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new CharacterInfoScene.Input { CharacterId = 1 });
}
