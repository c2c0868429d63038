using Hidamari.Client.Core.Input;
using System.Numerics;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>A piece under the player's finger: out of its tray, onto the board, and back when it does not belong there.</summary>
public sealed class PieceView : Component, ICompound
{
    /// <summary>How large a piece lies in the tray.</summary>
    public const float StockSize = 196;

    const float FlightTime = .1f, HeldScale = 1.1f, HeldTurn = -7;

    readonly PieceImage image;
    readonly DragObjectInScroll drag = new() { IsCheckStartVertical = true, DragPositionOffset = Vector2.Zero, Enabled = false };
    readonly RectTransform place = Place.Center(StockSize, StockSize);
    readonly PuzzleView puzzle;
    readonly float restTurn = Random.Shared.NextSingle() * 8 - 4;

    public PieceView(PieceModel model, PieceImage image, PuzzleView puzzle)
    {
        (Model, this.image, this.puzzle) = (model, image, puzzle);
        place.LocalAngle = restTurn;
        _ = new SceneObject($"Piece{model.Row}-{model.Column}", place) { this, drag, new TouchArea(), image };
        Cell = new SceneObject("Cell", Place.Sized(StockSize, StockSize)) { Object };
        drag.OnBeginDragObservable.Subscribe(_ => PickUp()).AddTo(this);
        drag.OnEndDragObservable.Subscribe(_ => PutDownAsync().Forget()).AddTo(this);
    }

    public PieceModel Model { get; }
    public required PuzzleSlot Slot { get; init; }

    /// <summary>Its place in the tray, which closes once the piece has found its own.</summary>
    public SceneObject Cell { get; }

    public bool IsHeld => drag.IsDragging;

    /// <summary>Of its middle, from the upper left corner of the board.</summary>
    public Vector2 OnBoard => puzzle.ToBoard(Transform.Position);

    /// <summary>Nothing can be held during a break, nor before the clock runs.</summary>
    public void SetPaused(bool isPaused)
    {
        if (Model.IsCorrected) return;
        if (isPaused && IsHeld) ReturnAsync().Forget();
        drag.Enabled = !isPaused;
    }

    void PickUp()
    {
        Object.Place(puzzle.DragArea, keepWorld: true);
        image.Hold();
        puzzle.PlayTake();
        Grow(Model.Cell, HeldScale, HeldTurn);
    }

    /// <summary>Its middle stays where it is, under the finger.</summary>
    void Grow(Vector2 size, float scale, float turn)
    {
        var (fromSize, fromScale, fromTurn) = (place.Size, place.LocalScale.X, place.LocalAngle);
        Tween.KillAll(place);
        Tween.Run(place, FlightTime, t =>
        {
            place.StoredSize = Vector2.Lerp(fromSize, size, t);
            var now = float.Lerp(fromScale, scale, t);
            place.LocalScale = new(now, now, 1);
            place.LocalAngle = float.Lerp(fromTurn, turn, t);
        });
    }

    async Task PutDownAsync()
    {
        drag.Enabled = false;
        if (!Model.Fits(OnBoard))
        {
            puzzle.PlayNotFit();
            await ReturnAsync();
            drag.Enabled = !puzzle.IsPaused;
            return;
        }
        Model.IsCorrected = true;
        Object.Place(puzzle.PuzzleArea, keepWorld: true);
        Grow(Model.Cell, 1, 0);
        await FlyAsync(() => puzzle.FromBoard(Model.CorrectPosition));
        image.Fit();
        image.PlayEffect();
        Slot.Object.Active = false;
        puzzle.PlayFit();
        await CloseCellAsync();
    }

    async Task ReturnAsync()
    {
        Grow(new(StockSize), 1, restTurn);
        await FlyAsync(() => Cell.Transform.Position);
        Object.Place(Cell);
        place.AnchoredPosition = Vector2.Zero;
        image.Lie();
    }

    Task FlyAsync(Func<Vector3> target)
    {
        var from = Transform.Position;
        return Tween.Run(this, FlightTime, t => Transform.Position = Vector3.Lerp(from, target(), t)).WaitAsync(DestroyToken);
    }

    async Task CloseCellAsync()
    {
        var cell = (RectTransform)Cell.Transform;
        await Tween.Value(Cell, StockSize, 0, .22f, width =>
        {
            cell.Width = width;
            Layouts.Renew(Cell.Parent!);
        }).WaitAsync(DestroyToken);
        Cell.Destroy();
    }
}
