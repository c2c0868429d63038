/*
 * Prepares the rig sample screen by awaiting the presenter and then putting the template that the
 * input names on the stage. The main rig serves two cases that differ in direction and animation,
 * while the front rig also starts a greeting that runs on by itself. Dialogs are opened on
 * request, with the figures of the same input.
 */
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Samples.Figures;

public sealed class RigSampleView : Component, ISceneView
{
    public required RigSampleStage Stage { get; init; }

    RigSampleScene.Input input = null!;
    RigSamplePresenter presenter = null!;
    IDialogManager dialogManager = null!;

    void Constructor(RigSampleScene.Input input, RigSamplePresenter presenter, IDialogManager dialogManager) => (this.input, this.presenter, this.dialogManager) = (input, presenter, dialogManager);

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        // A type without a case here leaves the stage as it is.
        switch (input.InitialRigType)
        {
            case RigSampleType.MainUI: Stage.Show(presenter.MainRigTemplate, FieldConstant.Direction.SW); break;
            case RigSampleType.MainUIWithEvent: Stage.Show(presenter.MainRigTemplate, FieldConstant.Direction.NE).SetAnimation("run1", isLoop: true); break;
            case RigSampleType.BrushingUI: Stage.Show(presenter.BrushingRigTemplate); break;
            // The greeting is not awaited, so preparing ends while the cat is still moving.
            case RigSampleType.FrontUI: TestLipSyncAnimation(Stage.Show(presenter.FrontRigTemplate)).Forget(); break;
        }
    }

    public void ShowDialog(RigTemplateType type) => dialogManager.ShowAsync(new RigSampleDialog.Input(type, input.Figures)).Forget();

    /// <summary>A greeting, then a few words.</summary>
    async Task TestLipSyncAnimation(FrontRigTemplate cat)
    {
        const int Body = 1, Mouth = 2;
        cat.SetAnimation(RigAnimation.Front.ACTION, isLoop: false);
        await Wait.Until(cat.IsCompleteAnimation, DestroyToken);
        cat.BlendAnimation(RigAnimation.Front.ACTION_IDLE, true, Body, RigAnimation.Front.LIP, true, Mouth, delay: 0, mixDuration: 0);
        // Three rounds of the lip loop: at 0.5 seconds each the mouth moves for 1.5, then the
        // empty animation takes over its track while the body keeps idling.
        await Wait.Seconds(3 * cat.GetAnimationDuration(RigAnimation.Front.LIP), DestroyToken);
        cat.AddEmptyAnimation(Mouth, mixDuration: 0, delay: 0);
    }
}
