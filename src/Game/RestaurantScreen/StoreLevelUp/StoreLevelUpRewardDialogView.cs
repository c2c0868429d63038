/*
 * Shows the text of a store level-up reward in a dialog and reports when the player closes it. The
 * layout builds the frame and the view, the view fills its label and wires its button in
 * PrepareAsync, and the model hands on the input's text and completes the result. The button and
 * the Android back key both end in the model's OnCloseButton.
 */
using Hidamari.Engine.Objects;
using Hidamari.Engine.Streams;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Buttons;
using Hidamari.Game.Ui.Dialogs;
using Hidamari.Game.Ui.Kit;
using Hidamari.Masters;
using R3;

namespace Hidamari.Game.RestaurantScreen.StoreLevelUp;

public sealed class StoreLevelUpRewardDialogModel(StoreLevelUpRewardDialog.Input input) : DialogModelBase
{
    public string BodyText => input.BodyText;
    /// <summary>
    /// Trying, rather than setting, means that a second close, such as a tap followed by the back
    /// key, changes nothing and does not throw.
    /// </summary>
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new StoreLevelUpRewardDialog.Output());
}

public sealed class StoreLevelUpRewardDialogView : DialogViewBase
{
    public required Label Body { get; init; }
    public required AppButton CloseButton { get; init; }

    StoreLevelUpRewardDialogModel model = null!;

    void Constructor(StoreLevelUpRewardDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Body.Text = model.BodyText;
        // Tied to the view, so that the subscription ends with it.
        CloseButton.OnClickAsObservable.Subscribe(_ => model.OnCloseButton()).AddTo(this);
        return Task.CompletedTask;
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

/// <summary>A card below the star of the new level, which stays in sight.</summary>
sealed class StoreLevelUpRewardDialogLayout : DialogLayout<StoreLevelUpRewardDialog, StoreLevelUpRewardDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var frame = new DialogFrame(928, 478);
        var view = new StoreLevelUpRewardDialogView
        {
            Body = new Label("", TextLook.Title(42) with { Wraps = true, MostLines = 3 }), CloseButton = new TextButton(SceneText.Common.CloseButton, ButtonLook.Teal, Place.Bottom(0, 104, 480, 108)),
        };
        frame.Object.Add(new SceneObject("Row", Place.Top(0, 154, 840, 204))
        {
            new Skin(Sprites.RowPlain) { TakesTouches = false }, Standing.At(Sprites.Sparkle, -372, -58, .5f), Standing.At(Sprites.Sparkle, 376, 52, .4f),
            new SceneObject("Body", Place.Fill(48, 16, 48, 16)) { view.Body },
        });
        // The view knows the button only as an AppButton, so reaching its Object takes a cast. It
        // holds because the initializer above makes a TextButton; another kind of button there
        // would fail here at run time.
        frame.Object.Add(((TextButton)view.CloseButton).Object);
        ((RectTransform)frame.Object.Transform).AnchoredPosition = new(0, -279);
        return (view, frame.Object);
    }
}
