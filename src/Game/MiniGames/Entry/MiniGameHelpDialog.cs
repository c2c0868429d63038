using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Engine.Text;

namespace Hidamari.Game.MiniGames.Entry;

/// <summary>Tells how games are played, one below the other.</summary>
public sealed class MiniGameHelpDialog : DialogBase
{
    public sealed record Input(IReadOnlyList<int> MiniGameIds) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class MiniGameHelpDialogModel(MiniGameHelpDialog.Input input, MiniGameFactory miniGameFactory) : DialogModelBase
{
    public IReadOnlyList<MiniGame.Help> Helps { get; } = [.. miniGameFactory.CreateHelpAll(input.MiniGameIds).OrderByDescending(help => help.Priority)];

    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new MiniGameHelpDialog.Output());
}

public sealed class MiniGameHelpDialogView : DialogViewBase
{
    public required ScrollBox List { get; init; }

    MiniGameHelpDialogModel model = null!;
    IAssetManager assets = null!;

    void Constructor(MiniGameHelpDialogModel model, IAssetManager assetManager) => (this.model, assets) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        Image[] pictures = [.. model.Helps.Select(_ => new Image { TakesTouches = false })];
        for (var i = 0; i < pictures.Length; i++)
        {
            var picture = pictures[i];
            assets.Load<Sprite>(model.Helps[i].IconPath, loaded => picture.Sprite = loaded);
        }
        await assets.WaitAsync();
        for (var i = 0; i < pictures.Length; i++)
        {
            if (i > 0) List.Add(new SceneObject("Border", Place.Sized(800, 6)) { new Skin(Sprites.DottedLine) { TakesTouches = false } });
            List.Add(Block(model.Helps[i], pictures[i]));
        }
    }

    static SceneObject Block(MiniGame.Help help, Image picture) => new(help.MiniGameName, Place.Sized(840, 230))
    {
        Pictures.Rounded(Place.Left(115, 0, 210, 210), picture),
        new SceneObject("Name", Place.Fill(260, 16, 10, 150)) { new Label(help.MiniGameName, TextLook.Title(40) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Text", Place.Fill(260, 84, 10, 10)) { new Label(help.Description, TextLook.Text(32) with { SmallestSize = 26, Vertical = VerticalAlignment.Top }) },
    };

    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class MiniGameHelpDialogLayout : DialogLayout<MiniGameHelpDialog, MiniGameHelpDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new MiniGameHelpDialogView
        {
            List = new(Place.Fill(60, 90, 60, 200), gap: 20),
        };
        var frame = new DialogFrame(980, 1330, SceneText.MinigameHelpDialog.Title) { view.List, view.ClosedBy(TextButton.Close(Place.Bottom(0, 116, 480, 108))) };
        frame.Guest = DinerCat.Latte;
        return (view, frame.Object);
    }
}
