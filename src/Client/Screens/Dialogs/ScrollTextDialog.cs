/*
 * Shows a title and a scrolling body until the player closes the dialog. The layout builds the
 * frame, text and button without their words, and PrepareAsync fills them in from the model, which
 * wraps the input. Closing completes the result with an Output that holds nothing: the completion
 * itself is the whole answer.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Texts;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Shows a long text.</summary>
public sealed class ScrollTextDialog : DialogBase
{
    /// <param name="CloseButtonName">None or empty gives the usual word.</param>
    public sealed record Input(string Title, string Body, string? CloseButtonName = null) : IDialogInput<Output>;

    public sealed record Output;
}

public sealed class ScrollTextDialogModel(ScrollTextDialog.Input input) : DialogModelBase
{
    public ScrollTextDialog.Input Input => input;
    public string CloseButtonName => string.IsNullOrEmpty(input.CloseButtonName) ? SceneText.Common.CloseButton.ToText() : input.CloseButtonName;
    /// <summary>
    /// Only the first call sets the result; TrySetResult ignores a later one, so a second press
    /// changes nothing.
    /// </summary>
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new ScrollTextDialog.Output());
}

public sealed class ScrollTextDialogView : DialogViewBase
{
    public required DialogFrame Frame { get; init; }
    public required ScrollText Body { get; init; }
    public required TextButton CloseButton { get; init; }

    ScrollTextDialogModel model = null!;

    void Constructor(ScrollTextDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Frame.Title = model.Input.Title;
        Body.Text = model.Input.Body;
        // The layout gives the button an empty text, so its word comes from here.
        CloseButton.Text = model.CloseButtonName;
        return Task.CompletedTask;
    }

    public override Task OpenAnimationAsync()
    {
        // Scrolls back before the base animation starts, so that the text does not jump while the
        // dialog opens.
        Body.ResetScroll();
        return base.OpenAnimationAsync();
    }

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class ScrollTextDialogLayout : DialogLayout<ScrollTextDialog, ScrollTextDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new ScrollTextDialogView
        {
            Frame = new DialogFrame(980, 1400), Body = new ScrollText(Place.Fill(70, 84, 70, 190), TextLook.Text(32)),
            CloseButton = new TextButton("", ButtonLook.Paper, Place.Bottom(0, 116, 480, 108)) { Name = "Close", Sound = AppButton.SeType.Cancel },
        };
        view.Frame.Add(view.Body);
        // No click is subscribed in this view; the button enters the frame through ClosedBy.
        view.Frame.Add(view.ClosedBy(view.CloseButton));
        return (view, view.Frame.Object);
    }
}
