/*
 * Ties the archive scene to its model: the scope hands over the scene's input, and the back key
 * goes on to the model.
 */
using Hidamari.Client.Domain.Archives;

namespace Hidamari.Game.Archives;

/// <summary>Films and pictures that the player has, to look at them again.</summary>
public sealed class ArchiveScene : SceneBase<ArchiveView>
{
    public sealed record Input(ArchiveTabType InitialSelectedTab = ArchiveTabType.Comic) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.Archive;
    }

    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class ArchiveLifetimeScope : LifetimeScopeBase<ArchiveModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Without an input of this type the default one is used, which opens the comic tab.
        builder.RegisterExisting(Input as ArchiveScene.Input ?? new());
    }
}
