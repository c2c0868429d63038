/*
 * Shows an event's help with the general help view. The layout builds the shared pages, the
 * lifetime scope describes the event's help in a HelpBook and registers the HelpModel, and the
 * scene passes entering and the back key on to that model.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Events.Rankings.Top;
using Hidamari.Game.Events.Street;
using Hidamari.Game.Helps;

namespace Hidamari.Game.Events.Helps;

public sealed partial class EventHelpScene : SceneBase<HelpView>
{
    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        // The base transition is awaited first, so the entry is not opened before it has ended.
        View.Model.OpenFirst();
    }

    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class EventHelpLifetimeScope : LifetimeScopeBase
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // A missing input counts as event 0 and entry 0, which stands for the list.
        var (eventId, first) = Input as EventHelpScene.Input ?? new();
        builder.RegisterExisting(new ShownEvent(eventId));
        builder.RegisterExisting(new HelpBook(eventId, first, SceneName.EventRankingTop, new EventRankingTopScene.Input { EventId = eventId }));
        builder.RegisterType<HelpModel>().InstancePerLifetimeScope();
    }
}

sealed class EventHelpLayout : ISceneLayout
{
    public string Name => SceneName.EventHelp;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var (view, parts) = HelpPages.Build();
        scene.Add(new SceneObject("EventHelp", new RectTransform())
        {
            new EventHelpLifetimeScope(), new EventHelpScene(), new Canvas { Order = CanvasOrder.Screen }, view, EventStreet.Whole(), parts,
        });
    }
}
