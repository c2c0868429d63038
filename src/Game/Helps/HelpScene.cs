namespace Hidamari.Game.Helps;

/// <summary>Explains the game, chapter by chapter.</summary>
public sealed class HelpScene : SceneBase<HelpView>
{
    /// <param name="FirstViewHelpId">The page that is open at first; 0 for none.</param>
    public sealed record Input(int FirstViewHelpId) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.Help;
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        View.Model.OpenFirst();
    }

    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class HelpLifetimeScope : LifetimeScopeBase<HelpModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // What an event explains stands with the event.
        builder.RegisterExisting(new HelpBook(EventId: 0, (Input as HelpScene.Input)?.FirstViewHelpId ?? 0, SceneName.MainFieldScene));
    }
}
