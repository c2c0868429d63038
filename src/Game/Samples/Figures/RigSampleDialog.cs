/*
 * Shows one figure of a chosen kind in a dialog. The input carries the kind and the ids of the
 * figures; the layout registers those ids for a presenter of the dialog's own, which loads the
 * templates. The view waits for them and puts the one that fits on its stage. Closing completes
 * the model's result with an empty Output.
 */
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Samples.Figures;

/// <summary>
/// Starts at 1, so an unset value of 0 matches no case in PrepareAsync and leaves the stage empty.
/// </summary>
public enum RigTemplateType { MainRig = 1, BrushingRig, FrontRig }

/// <summary>A figure in a dialog, with pictures of its own that go with it.</summary>
public sealed class RigSampleDialog : DialogBase
{
    public sealed record Input(RigTemplateType RigTemplateType, RigSampleFigures Figures) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class RigSampleDialogModel(RigSampleDialog.Input input) : DialogModelBase
{
    public RigTemplateType InitialRigType => input.RigTemplateType;
    /// <summary>
    /// TrySetResult lets a second close pass without an exception.
    /// </summary>
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new RigSampleDialog.Output());
}

public sealed class RigSampleDialogView : DialogViewBase
{
    public required RigSampleStage Stage { get; init; }

    RigSampleDialogModel model = null!;
    RigSamplePresenter presenter = null!;

    void Constructor(RigSampleDialogModel model, RigSamplePresenter presenter) => (this.model, this.presenter) = (model, presenter);

    public override async Task PrepareAsync()
    {
        // The templates are null until this ends, so the switch has to come after it.
        await presenter.PrepareAsync();
        switch (model.InitialRigType)
        {
            case RigTemplateType.MainRig: Stage.Show(presenter.MainRigTemplate, FieldConstant.Direction.SW); break;
            // The stage is 660 high, so its floor grows by 660 / 280, about 2.36. Show multiplies
            // the scale it finds, so a second call on the same stage would enlarge it again.
            case RigTemplateType.BrushingRig: Stage.Show(presenter.BrushingRigTemplate); break;
            case RigTemplateType.FrontRig: Stage.Show(presenter.FrontRigTemplate).SetAnimation(RigAnimation.Front.ACTION, isLoop: true); break;
        }
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class RigSampleDialogLayout : DialogLayout<RigSampleDialog, RigSampleDialogModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        // RigSamplePresenter asks for RigSampleFigures in its constructor; this takes them from
        // the dialog's input, so the caller decides which figures appear.
        builder.Register(context => context.Resolve<RigSampleDialog.Input>().Figures).InstancePerLifetimeScope();
        builder.RegisterType<RigSamplePresenter>().InstancePerLifetimeScope();
    }

    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new RigSampleDialogView
        {
            Stage = new(Place.Top(0, 490, 700, 660)),
        };
        var frame = new DialogFrame(980, 1120, SceneText.Sample.Figures)
        {
            new SceneObject("Ground", Place.Top(0, 480, 860, 760)) { new Skin(Sprites.TileYellow) { TakesTouches = false } }, view.Stage, view.ClosedBy(TextButton.Close(Place.Bottom(0, 116, 420, 108))),
        };
        return (view, frame.Object);
    }
}
