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
    public void OnClose() => ResultCompletionSource.TrySetResult(new IllustrationDisplayDialog.Output());
}

public sealed class IllustrationDisplayDialogView : DialogViewBase
{
    public required Image Picture { get; init; }
    public required RoundButton CloseButton { get; init; }

    IllustrationDisplayDialogModel model = null!;

    void Constructor(IllustrationDisplayDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        Picture.Sprite = model.IllustrationSprite;
        CloseButton.OnClickAsObservable.Subscribe(_ => model.OnClose()).AddTo(this);
        return Task.CompletedTask;
    }

    protected override void OnAndroidBackKeyCore() => model.OnClose();
}

sealed class IllustrationDisplayDialogLayout : DialogLayout<IllustrationDisplayDialog, IllustrationDisplayDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new IllustrationDisplayDialogView
        {
            Picture = new() { TakesTouches = false, KeepsShape = true, HidesWithoutSprite = true },
            CloseButton = new(Sprites.Close, Place.TopRight(30, 26, 0, 0)) { Sound = AppButton.SeType.Cancel },
        };
        var frame = new DialogFrame(1010, 1346);
        frame.Add(new SceneObject("Picture", Place.Fill(30, 30, 30, 30)) { view.Picture });
        frame.Add(view.CloseButton);
        return (view, frame.Object);
    }
}
