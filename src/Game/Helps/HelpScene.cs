using Hidamari.Client.Domain.Helps;

namespace Hidamari.Game.Helps;

/// <summary>Explains the game, chapter by chapter.</summary>
public sealed class HelpScene : SceneBase<HelpView>
{
    /// <param name="FirstViewHelpId">The page that is open at first; 0 for none.</param>
    public sealed record Input(int FirstViewHelpId);

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        View.Model.OpenFirst();
    }

    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class HelpLifetimeScope : LifetimeScopeBase
{
    public required HelpView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterExisting(Input as HelpScene.Input ?? new(0));
        builder.RegisterType<HelpModel>().InstancePerLifetimeScope();
        builder.Register<Func<Help[]>>(context => ReadAll(context.Resolve<HelpFactory>(), context.Resolve<AppDateTime>())).InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }

    /// <summary>What an event explains stands with the event.</summary>
    static Func<Help[]> ReadAll(HelpFactory factory, AppDateTime dateTime) =>
        () => [.. factory.CreateHelpAll(0, dateTime.Now).Where(help => DateTimeUtility.IsWithIn(dateTime.Now, help.StartAt, help.EndAt))];
}
