/*
 * Shows one picture in a dialog whose paper takes on the picture's proportions. The layout builds
 * a square frame with the picture stretched inside a rim, and PrepareAsync then sets the sprite
 * and corrects the height. The close button and the back key end the dialog with an empty output.
 */
namespace Hidamari.Game.Archives;

/// <summary>One picture, as large as it can be.</summary>
public sealed class IllustrationDisplayDialog : DialogBase
{
    public sealed record Input(Sprite? IllustrationSprite) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class IllustrationDisplayDialogModel(IllustrationDisplayDialog.Input input) : DialogModelBase
{
    public Sprite? IllustrationSprite => input.IllustrationSprite;
    /// <summary>
    /// A second call changes nothing, as TrySetResult keeps the first result.
    /// </summary>
    public void OnClose() => ResultCompletionSource.TrySetResult(new IllustrationDisplayDialog.Output());
}

public sealed class IllustrationDisplayDialogView : DialogViewBase
{
    /// <summary>Room between the picture and the edge of its paper.</summary>
    public const float Rim = 30;

    public required RectTransform Frame { get; init; }
    public required Image Picture { get; init; }

    IllustrationDisplayDialogModel model = null!;

    void Constructor(IllustrationDisplayDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Picture.Sprite = model.IllustrationSprite;
        // The width stays and the height follows. At a width of 1010 the picture gets 950, so a
        // sprite of 1000 by 1500 needs 1425, and the frame becomes 1485 high. Without a sprite the
        // frame keeps the height it was built with.
        if (Picture.Sprite is { } picture) Frame.Height = 2 * Rim + (Frame.Width - 2 * Rim) * picture.Size.Y / picture.Size.X;
        return Task.CompletedTask;
    }

    protected override void OnAndroidBackKeyCore() => model.OnClose();
}

sealed class IllustrationDisplayDialogLayout : DialogLayout<IllustrationDisplayDialog, IllustrationDisplayDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        const float rim = IllustrationDisplayDialogView.Rim;
        var frame = new DialogFrame(1010, 1010);
        var view = new IllustrationDisplayDialogView
        {
            Frame = (RectTransform)frame.Transform, Picture = new() { TakesTouches = false, HidesWithoutSprite = true },
        };
        // Held by the rim on all four sides, so the picture grows with the frame when the height
        // is set later.
        frame.Add(Pictures.Rounded(Place.Fill(rim, rim, rim, rim), view.Picture));
        frame.Add(view.ClosedBy(RoundButton.Close(30, 26)));
        return (view, frame.Object);
    }
}
