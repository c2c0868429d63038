/*
 * Plays the mini-games by adding pointer events to the host's input. Apart from Tap, each public
 * method registers a callback at the beginning of the frame and returns at once; the callback then
 * watches the scene and acts when the moment has come. What it has to remember, such as the last
 * steamer, the frame of a drag or the time of the next tap, lives in captured locals, so each call
 * has its own state. While the view it looks for is missing, a callback just waits, and it stays
 * registered even when it has nothing left to do.
 */
using Hidamari.Game.MiniGames;
using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Cooking;
using Hidamari.Game.MiniGames.Delivery;
using Hidamari.Game.MiniGames.Puzzle;
using Hidamari.Game.MiniGames.Tower;

namespace Hidamari.Desktop.Gallery;

/// <summary>Plays mini-games through the same input as a person.</summary>
static class MiniGamePlayers
{
    /// <summary>The large button at the foot of the screen.</summary>
    public static void Tap(GameHost host) => Tap(host, new(.5f, .1f));

    /// <summary>
    /// The share counts from the lower left corner of the stage: (.5, .1) on an area of 540 by 960
    /// is 270 to the right and 96 up. Down and up at the same point make one tap.
    /// </summary>
    static void Tap(GameHost host, Vector2 share)
    {
        var area = Stage.Of(host.World).Area;
        var at = area.Position + area.Size * share;
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, at));
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, at));
    }

    /// <summary>Jumps whenever a steamer is near enough, until it has had enough.</summary>
    public static void ClimbTower(GameHost host, int steamers)
    {
        ObstacleView? last = null;
        host.World.Every(FramePhase.Begin, () =>
        {
            // Looks only at the last steamer in the list, and remembering it keeps one steamer
            // from causing a jump in each frame that it is near.
            if (host.World.Scenes.All<ObstacleView>() is not [.., var next] || next == last || next.Model.IsStopped || steamers <= 0) return;
            // The distance counts on both sides, so steamers from the left and from the right are
            // treated alike.
            if (MathF.Abs(next.Model.Position.X) > 3.4f) return;
            (last, steamers) = (next, steamers - 1);
            Tap(host);
        });
    }

    /// <summary>Draws pieces out of the tray and puts them down where they belong.</summary>
    public static void SolvePuzzle(GameHost host)
    {
        // One piece takes a round of 28 frames: down at 0, lifted until 4, carried until 16, let
        // go at 17, and nothing from 18 to 27. At frame 10 it is half way to its place, (10 - 4) /
        // (16 - 4).
        const int pull = 4, flight = 16, rest = 12;
        var (frame, way) = (0, (From: Vector2.Zero, To: Vector2.Zero));
        host.World.Every(FramePhase.Begin, () =>
        {
            if (host.World.Scenes.All<PuzzleView>() is not [var puzzle, ..]) return;
            // Start and goal are fixed once for the whole round, so the drag does not swerve when
            // the piece itself moves. With no piece left to place, the frame stays 0 and the
            // search is repeated in the next one.
            if (frame == 0)
            {
                if (puzzle.StockArea.AllBelow<PieceView>().FirstOrDefault(piece => !piece.Model.IsCorrected) is not { } next) return;
                var canvas = puzzle.Board.GetAbove<Canvas>()!;
                Vector2 Pixel(Vector3 point) => canvas.ToWindow(point.AsVector2());
                way = (Pixel(next.Transform.Position), Pixel(puzzle.FromBoard(next.Model.CorrectPosition)));
            }
            var lifted = way.From + new Vector2(0, 60);
            if (frame == 0) Point(PointerAction.Down, way.From);
            else if (frame <= pull) Point(PointerAction.Move, Vector2.Lerp(way.From, lifted, (float)frame / pull));
            else if (frame <= flight) Point(PointerAction.Move, Vector2.Lerp(lifted, way.To, (float)(frame - pull) / (flight - pull)));
            else if (frame == flight + 1) Point(PointerAction.Up, way.To);
            frame = (frame + 1) % (flight + rest);
        });

        void Point(PointerAction action, Vector2 at) => host.Input.Add(new InputEvent.Pointer(0, action, at));
    }

    /// <summary>Jumps when something on the road is near, until it has had enough.</summary>
    public static void RunDelivery(GameHost host, double seconds)
    {
        host.World.Every(FramePhase.Begin, () =>
        {
            // No tap while the runner is in the air, and none once the given time has been played.
            if (host.World.Scenes.All<DeliveryView>() is not [var delivery, ..] || delivery.Model.PlaySeconds > seconds || !delivery.Model.Runner.IsGrounded) return;
            var (stage, speed) = (delivery.Model.Stage, delivery.Model.Speed);
            // The root is the time of a fall from JumpHeight when gravity is GravityScale times
            // speed. With a height of 2 and a gravity of 16 it is .5, and the reach becomes a
            // sixth of speed times Step.X.
            var reach = speed * RunSprites.Step.X / 3 * MathF.Sqrt(2 * stage.JumpHeight / (stage.GravityScale * speed));
            // Counts only things whose middle lies between zero and the reach; road segments
            // without a shape are passed over.
            if (host.World.Scenes.All<CatRunRoadSegment>().Any(segment => segment.Object.Get<PolygonShape>() is { } thing && thing.Bounds.Center.X is var x && x > 0 && x < reach))
                Tap(host);
        });
    }

    /// <summary>Taps whenever the marker is where it should be.</summary>
    public static void CookBowl(GameHost host)
    {
        const float near = .02f, look = 1;
        var next = 0.0;
        host.World.Every(FramePhase.Begin, () =>
        {
            if (host.World.Clock.Time < next || host.World.Scenes.All<PhaseGauge>() is not [var gauge, ..] || !IsRight(gauge.Object)) return;
            // The marker can stay in range for several frames, so a second has to pass before the
            // next tap.
            next = host.World.Clock.Time + look;
            Tap(host);
        });

        // Judges the first active child and scales the tolerance of .02 to its unit: a sine below
        // .1, about 5.7 degrees around 0 or 180, for the dial, 16 units of distance for the arrow,
        // and .04 of scale for the ring. With another child or none there is no tap.
        static bool IsRight(SceneObject gauge) => gauge.Children.FirstOrDefault(shown => shown.Active) switch
        {
            { Name: "Dial" } dial => MathF.Abs(MathF.Sin(dial.Find(MiniGameSprites.DialKnife)!.Transform.LocalAngle * MathF.PI / 180)) < near * 5,
            { Name: "Gauge" } drain => MathF.Abs(drain.Find(MiniGameSprites.DrainArrow)!.Transform.LocalPosition.X - drain.Find(MiniGameSprites.DrainMark)!.Transform.LocalPosition.X) < near * 800,
            { Name: "Rings" } rings => MathF.Abs(rings.Find("Aim")!.Transform.LocalScale.X - 1) < near * 2,
            _ => false,
        };
    }

    public static void TapNowAndThen(GameHost host, double seconds)
    {
        var next = host.World.Clock.Time + 2 * seconds;
        host.World.Every(FramePhase.Begin, () =>
        {
            if (host.World.Clock.Time < next) return;
            // Adds to the planned time and not to the current one, so a frame that comes late does
            // not shift the later taps. With a pause of 2.5 they fall at 5, 7.5 and 10 seconds
            // after the call.
            next += seconds;
            Tap(host);
        });
    }

    /// <param name="taps">When, and where on the stage of 1080 x 1920, from its upper left corner.</param>
    public static void TapInTurn(GameHost host, params (double Seconds, float X, float Y)[] taps)
    {
        // The times count from this call and not from the start of the world's clock.
        var (start, next) = (host.World.Clock.Time, 0);
        host.World.Every(FramePhase.Begin, () =>
        {
            // At most one tap is made in a frame, and only the next in the list is looked at. The
            // list must be in order of time, or an early tap would wait behind a later one.
            if (next >= taps.Length || host.World.Clock.Time < start + taps[next].Seconds) return;
            var (_, x, y) = taps[next++];
            // The given y runs downwards and the share upwards, hence the 1 minus: (270, 1300)
            // becomes about (.25, .32).
            Tap(host, new(x / 1080, 1 - y / 1920));
        });
    }
}
