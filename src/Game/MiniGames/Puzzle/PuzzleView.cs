/*
 * Runs a round of the puzzle on the screen. Load fetches pictures and sounds, BuildAsync sizes the
 * board and gives each piece a slot on it and a cell in the tray, PlayAsync counts the time until
 * all pieces lie right, and FinishAsync shows the whole picture and sends the result. The pieces
 * call back for sounds, areas and places on the board. They mark their own model as corrected, and
 * PlayAsync finds that out by asking the model every frame.
 */
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Game.MiniGames.Frame;
using System.Numerics;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>The board, the tray with the pieces, and what the player does with them.</summary>
public sealed class PuzzleView : MiniGameView
{
    /// <summary>The board is as large as its picture's shape allows within this box.</summary>
    static readonly Vector2 most = new(1000, 1200);

    /// <summary>The frame round the board, with its shadow.</summary>
    public static RectTransform FramePlace => Place.Fill(-66, -66, -66, -66);

    readonly List<PieceView> pieces = [];
    PuzzleModel model = null!;
    Sprite picture = null!;
    CueSoundData take = null!, fit = null!, notFit = null!;

    public required Image Background { get; init; }

    /// <summary>Held by its upper left corner, from which places on the board count.</summary>
    public required SceneObject Board { get; init; }
    public required SceneObject StockArea { get; init; }

    /// <summary>Above everything else that can be touched.</summary>
    public required SceneObject DragArea { get; init; }
    public required Label TimerText { get; init; }
    public required Label CountText { get; init; }
    public required PuzzleFinish Finish { get; init; }

    public SceneObject PuzzleArea { get; } = new("Pieces", Place.Fill());
    public bool IsPaused => Pause.IsPaused.CurrentValue;

    protected override string Music => Bgm.MiniGame.MiddleTempoBgmCueSheetName;
    protected override string StartCue => Se.MiniGame.PuzzleGameStartCueName;
    protected override string ClearCue => Se.MiniGame.PuzzleCompleteCueName;
    protected override string Difficulty => model.Stage.Name;
    protected override int Score => model.Score;
    protected override double PlaySeconds => model.PlaySeconds;

    void Constructor(PuzzleModel model) => this.model = model;

    /// <summary>
    /// The board's position is its upper left corner and y grows upwards, so places on the board
    /// have a negative y, as in PieceModel.CorrectPosition. Only the corner is subtracted, which
    /// needs one unit of the board to be one unit of the world.
    /// </summary>
    public Vector2 ToBoard(Vector3 place) => new(place.X - Board.Transform.Position.X, place.Y - Board.Transform.Position.Y);
    public Vector3 FromBoard(Vector2 place) => Board.Transform.Position + new Vector3(place, 0);

    public void PlayTake() => Sounds.Play(take.SetUniqueKeyId());
    public void PlayFit() => Sounds.Play(fit.SetUniqueKeyId());
    public void PlayNotFit() => Sounds.Play(notFit.SetUniqueKeyId());

    protected override void Load()
    {
        var stage = model.Stage;
        // The callbacks fill the fields, so nothing may use the picture or the sounds until
        // loading is over; BuildAsync relies on that.
        Assets.Load<Sprite>(stage.ImagePath, loaded => picture = loaded!);
        // An empty path means that the stage brings no background of its own.
        if (stage.BackgroundImagePath.Length > 0) Assets.Load<Sprite>(stage.BackgroundImagePath, loaded => Background.Sprite = loaded);
        void LoadSe(string cue, Action<CueSoundData> onLoaded) => Assets.LoadSe(Se.MiniGame.CueSheetName, cue, onLoaded);
        LoadSe(Se.MiniGame.PuzzleTakeCueName, loaded => take = loaded);
        LoadSe(Se.MiniGame.PuzzleFitCueName, loaded => fit = loaded);
        LoadSe(Se.MiniGame.PuzzleNotFitCueName, loaded => notFit = loaded);
    }

    protected override Task BuildAsync()
    {
        var size = SizeOf(model.Stage);
        ((RectTransform)Board.Transform).StoredSize = size;
        ((RectTransform)Board.Transform).AnchoredPosition -= new Vector2(size.X / 2, 0);
        Board.Add(new SceneObject("Paper", Place.Fill()) { new Image(TextLook.Cream) { TakesTouches = false } });
        Board.Add(new SceneObject("Target", Place.Fill()) { new Image(picture) { TakesTouches = false, Alpha = .27f } });
        // Needs the final size of the board, from which the cells and the right places of the
        // pieces follow.
        model.Prepare(size);
        foreach (var piece in model.Pieces) Add(piece);
        // Added after the slots and before the frame, so that pieces which fit cover their seams
        // and lie under the frame's edge.
        Board.Add(PuzzleArea);
        Board.Add(new SceneObject("Frame", FramePlace) { new Skin(MiniGameSprites.PuzzleFrame) { TakesTouches = false } });
        Finish.Prepare(picture, (RectTransform)Board.Transform);
        ShowProgress();
        return Task.CompletedTask;
    }

    static Vector2 SizeOf(Stage stage)
    {
        var shape = new Vector2(stage.ImageWidth, stage.ImageHeight);
        // The smaller ratio keeps both sides within the box: 1600 by 1200 gives 0.625 and so 1000
        // by 750, while 500 by 300 is enlarged by 2 to 1000 by 600.
        return shape * Math.Min(most.X / shape.X, most.Y / shape.Y);
    }

    void Add(PieceModel piece)
    {
        var (rows, columns) = (model.Stage.RowCount, model.Stage.ColumnCount);
        var view = new PieceView(piece, new PieceImage(picture, piece, rows, columns), this) { Slot = new(picture, piece) };
        Board.Add(view.Slot);
        pieces.Add(view);
        StockArea.Add(view.Cell);
    }

    void ShowProgress()
    {
        CountText.Text = $"{model.CollectedCount} <size=32><color=#9a7a70>/{model.Pieces.Count}</color></size>";
        // Parts of a second are cut off, not rounded: 75.9 seconds read 01:15.
        TimerText.Text = TimeSpan.FromSeconds(model.PlaySeconds).ToString(@"mm\:ss", System.Globalization.CultureInfo.InvariantCulture);
    }

    protected override async Task PlayAsync(CancellationToken token)
    {
        // Pieces are made with dragging switched off, and this is what switches it on and off with
        // the pause. It ends with the method, also when the token cancels the wait.
        using var holding = Pause.IsPaused.Subscribe(isPaused => pieces.ForEach(piece => piece.SetPaused(isPaused)));
        while (!model.IsCollectAll)
        {
            await Wait.NextFrame(token);
            // A paused frame adds no time and leaves the slots as they are.
            if (IsPaused) continue;
            model.Advance(World.Clock.Delta);
            ShowProgress();
            // The same test decides when the piece is let go, so a slot lights up just where the
            // piece would stay.
            foreach (var piece in pieces) piece.Slot.IsAimedAt = piece.IsHeld && piece.Model.Fits(piece.OnBoard);
        }
        // The last piece can be marked after the loop has written the count, which would then stay
        // one short.
        ShowProgress();
    }

    protected override async Task FinishAsync()
    {
        // The result goes out after the player has tapped the picture away and the cheer has
        // blurred.
        await Finish.ShowAsync(Frame.ClearAnimator, DestroyToken);
        await SendResultAsync();
    }
}
