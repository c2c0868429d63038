/*
 * Shows a dialog with two buttons, one that opens another dialog of the same kind and one that
 * closes this one. The layout builds the frame and buttons and hands them to the view, which ties
 * them to the model in PrepareAsync. The model opens dialogs through the dialog manager and closes
 * its own by setting a result.
 */
namespace Hidamari.Game.Samples.NestedDialogs;

/// <summary>Opens its like above itself. Each lies elsewhere, so that the whole stack is seen.</summary>
public sealed class SampleNestedDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;
    public sealed record Output;
}

/// <param name="dialogManager">That of the screen, so that all dialogs make one stack.</param>
public sealed class SampleNestedDialogModel(IDialogManager dialogManager) : DialogModelBase
{
    /// <summary>
    /// Not awaited: the result of the upper dialog does not affect this one.
    /// </summary>
    public void ShowNestedDialog() => dialogManager.ShowAsync(new SampleNestedDialog.Input()).Forget();
    /// <summary>
    /// A second press changes nothing, since TrySetResult leaves a result that is already set.
    /// </summary>
    public void Close() => ResultCompletionSource.TrySetResult(new SampleNestedDialog.Output());
}

public sealed class SampleNestedDialogView : DialogViewBase
{
    const float MostOffset = 300;

    public required SceneObject Window { get; init; }
    public required TextButton DialogButton { get; init; }
    public required TextButton DoneButton { get; init; }

    SampleNestedDialogModel model = null!;

    void Constructor(SampleNestedDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        DialogButton.OnClickAsObservable.Subscribe(_ => model.ShowNestedDialog()).AddTo(this);
        DoneButton.OnClickAsObservable.Subscribe(_ => model.Close()).AddTo(this);
        ((RectTransform)Window.Transform).AnchoredPosition = new(Offset(), Offset());
        return Task.CompletedTask;
    }

    /// <summary>
    /// From -300 up to but not including 300: a random 0.25 gives -150, and 0.5 gives 0. It is
    /// called once for each axis, so the two are independent.
    /// </summary>
    static float Offset() => (Random.Shared.NextSingle() * 2 - 1) * MostOffset;

    /// <summary>Only its button closes it.</summary>
    protected override void OnAndroidBackKeyCore() { }
}

sealed class SampleNestedDialogLayout : DialogLayout<SampleNestedDialog, SampleNestedDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        TextButton another = new(SceneText.Sample.OpenAnother, ButtonLook.Teal, Place.Bottom(0, 240, 400, 108)), close = TextButton.Close(Place.Bottom(0, 110, 400, 108));
        var frame = new DialogFrame(470, 460, SceneText.Sample.Dialogs) { another, close };
        return (new SampleNestedDialogView { Window = frame.Object, DialogButton = another, DoneButton = close }, frame.Object);
    }
}
