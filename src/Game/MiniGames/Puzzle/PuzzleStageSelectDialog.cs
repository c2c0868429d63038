/*
 * Asks which picture to put together and returns the stage. The model gets the stages for the
 * present time, the view makes a button for each of them in PrepareAsync, and the layout puts the
 * list into a dialog frame. The answer goes through the model's Select: a button passes its stage,
 * the back key passes null.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using System.Globalization;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>Lets the player choose one of the pictures that can be put together now.</summary>
public sealed class PuzzleStageSelectDialog : DialogBase
{
    public sealed record Input(int MiniGameId) : IDialogInput<Output>;

    /// <param name="SelectedStage">None when the player closed the dialog.</param>
    public sealed record Output(Stage? SelectedStage);
}

/// <summary>
/// The clock is read once, when the model is made, so the list stays the same while the dialog is
/// open.
/// </summary>
public sealed class PuzzleStageSelectDialogModel(PuzzleStageSelectDialog.Input input, PuzzleFactory puzzleFactory, AppDateTime dateTime) : DialogModelBase
{
    /// <summary>The easiest first.</summary>
    public IReadOnlyList<Stage> StageList { get; } = [.. puzzleFactory.CreateStageAll(input.MiniGameId, dateTime.Now).OrderByDescending(stage => stage.Priority)];

    /// <summary>
    /// The first answer counts: a second tap, or the back key after a tap, finds the result already
    /// set and changes nothing.
    /// </summary>
    public void Select(Stage? stage) => ResultCompletionSource.TrySetResult(new PuzzleStageSelectDialog.Output(stage));
}

public sealed class PuzzleStageSelectDialogView : DialogViewBase
{
    public required ScrollBox List { get; init; }

    PuzzleStageSelectDialogModel model = null!;

    IAssetManager assets = null!;

    /// <summary>
    /// An ordinary method despite its name; it has to run before PrepareAsync, which reads both
    /// fields.
    /// </summary>
    void Constructor(PuzzleStageSelectDialogModel model, IAssetManager assetManager) => (this.model, assets) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        // The atlas has to be there first, because the buttons made next take their pictures from
        // it.
        await assets.LoadImmediatelyAsync<SpriteAtlas>(MiniGameSprites.Atlas);
        foreach (var stage in model.StageList) List.Add(new PuzzleStageButton(stage, () => model.Select(stage)));
    }

    protected override void OnAndroidBackKeyCore() => model.Select(null);
}

/// <summary>A picture by its name and the number of its pieces, in a colour of its own.</summary>
public sealed class PuzzleStageButton : SurfaceButton
{
    static readonly Color shade = Color.Hex("#c9bfd0");

    public PuzzleStageButton(Stage stage, Action onClick) : base(Sprites.Tile, Place.Sized(840, 249), onClick)
    {
        Name = stage.Name;
        // Goes 62 percent of the way to white: a channel of 0.5 becomes 0.5 + 0.5 * 0.62 = 0.81.
        var light = Color.Lerp(stage.Color, Color.White, .62f);
        SceneObject Surface(string name, RectTransform place, Color color) => new(name, place) { new Skin(Sprites.FrameWhite, color) { TakesTouches = false } };
        SceneObject Tinted(string sprite, RectTransform place) => new(sprite, place) { Pictures.Of(sprite, stage.Color) };
        var words = TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left };
        // The surfaces are stacked from back to front, so the order of these calls counts. The lip
        // fills the whole button in a darker tone; the line ends 9 above the bottom and leaves
        // that much lip in sight; field and paper end at 17, which leaves 8 of the line, as wide
        // as on the other sides.
        Add(Surface("Lip", Place.Fill(), stage.Color * shade));
        Add(Surface("Line", Place.Fill(0, 0, 0, 9), stage.Color));
        Add(Surface("Field", Place.Fill(8, 8, 8, 17), light));
        Add(Surface("Paper", Place.Fill(256, 8, 8, 17), Color.White));
        Add(Tinted(MiniGameSprites.PuzzlePieces, Place.Left(134, 4, 236, 207)));
        Add(new SceneObject("Name", Place.Fill(300, 44, 100, 135)) { new Label(stage.Name, words) });
        Add(Tinted(MiniGameSprites.PuzzlePieceWhite, Place.Left(328, 38, 60, 60)));
        Add(new SceneObject("Count", Place.Left(440, 38, 140, 60)) { new Label(stage.TotalPieceCount.ToString(CultureInfo.InvariantCulture), words) });
        Add(Tinted(Sprites.ChevronRight, Place.Right(58, -4, 52, 52)));
    }
}

sealed class PuzzleStageSelectDialogLayout : DialogLayout<PuzzleStageSelectDialog, PuzzleStageSelectDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The view comes before the frame, which takes in its list and the close button that the
        // view binds.
        var view = new PuzzleStageSelectDialogView
        {
            List = new(Place.Fill(44, 84, 44, 30), gap: 16),
        };
        var frame = new DialogFrame(928, 932, SceneText.PuzzleStageSelectDialog.Title) { view.List, view.ClosedBy(RoundButton.Close(26, 16)) };
        frame.Guest = DinerCat.Yuzu;
        return (view, frame.Object);
    }
}
