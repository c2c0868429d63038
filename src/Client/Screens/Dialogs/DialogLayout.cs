using Autofac;
using Hidamari.Client.Screens.DialogManagement;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Puts a dialog together. Derived classes build its window and its view; everything else is the same for all.</summary>
public abstract class DialogLayout<TDialog, TModel> : IDialogLayout where TDialog : DialogBase, new() where TModel : DialogModelBase
{
    public Type Dialog => typeof(TDialog);

    /// <summary>The view, and the window that it shows: usually the object of a <see cref="DialogFrame"/>.</summary>
    protected abstract (DialogViewBase View, SceneObject Window) Build();

    /// <summary>Registers what the dialog needs besides its model and view.</summary>
    protected virtual void Configure(ContainerBuilder builder) { }

    SceneObject IDialogLayout.Build()
    {
        var (view, window) = Build();
        window.Name = "Window";
        return new SceneObject(typeof(TDialog).Name, Place.Fill())
        {
            new CanvasGroup(), new Animator { Plan = DialogMotion.Plan }, new DialogLifetimeScope<TModel>(view, Configure), new TDialog(), view,
            new SceneObject(DialogMotion.ShadeName, Place.Fill()) { new Image(DialogMotion.Shade) { TakesTouches = false } },
            window,
        };
    }
}

/// <summary>For a dialog with a presenter between model and view.</summary>
public abstract class DialogLayout<TDialog, TModel, TPresenter> : DialogLayout<TDialog, TModel>
    where TDialog : DialogBase, new() where TModel : DialogModelBase where TPresenter : class
{
    protected override void Configure(ContainerBuilder builder) => builder.RegisterType<TPresenter>().InstancePerLifetimeScope();
}

static class DialogMotion
{
    /// <summary>Darkens the dialogs below, which lie above the blur.</summary>
    public const string ShadeName = "Shade";

    public static readonly Color Shade = Color.Hex("#3d2433").WithAlpha(.46f);

    const float Frame = 1 / 60f, Gone = DialogViewBase.CloseAnimationDuration;

    /// <summary>The window itself grows and shrinks but never fades: half seen, each of its parts would shine through the others.</summary>
    public static readonly AnimatorPlan Plan = AnimatorPlan.Of(
        new("Closed", new Clip("Closed") { ClipTrack.Alpha("", (0, 0)) }),
        new("Open", new Clip("Open", .24f)
        {
            ClipTrack.Alpha("", (0, 0), (Frame, 1)), ClipTrack.Alpha(ShadeName, (0, 0), (.12f, 1)), ClipTrack.Scale("Window", (0, .82f), (.15f, 1.025f), (.24f, 1)),
            ClipEvent.End(.24f, nameof(DialogViewBase.Anim_OpenAnimationFinish)),
        }),
        new("Close", new Clip("Close", Gone)
        {
            ClipTrack.Alpha("", (0, 1), (Gone - Frame, 1), (Gone, 0)), ClipTrack.Alpha(ShadeName, (0, 1), (Gone, 0)), ClipTrack.Scale("Window", (0, 1), (Gone, .82f)),
            ClipEvent.End(Gone, nameof(DialogViewBase.Anim_CloseAnimationFinish)),
        }));
}
