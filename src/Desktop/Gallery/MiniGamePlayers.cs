using System.Numerics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Tower;

namespace Hidamari.Desktop.Gallery;

/// <summary>Plays mini-games through the same input as a person.</summary>
static class MiniGamePlayers
{
    /// <summary>The large button at the foot of the screen.</summary>
    public static void Tap(GameHost host)
    {
        var area = Stage.Of(host.World).Area;
        var at = area.Position + area.Size * new Vector2(.5f, .1f);
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, at));
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, at));
    }

    /// <summary>Jumps whenever a steamer is near enough, until it has had enough.</summary>
    public static void ClimbTower(GameHost host, int steamers)
    {
        ObstacleView? last = null;
        host.World.Every(FramePhase.Begin, () =>
        {
            if (host.World.Scenes.All<ObstacleView>() is not [.., var next] || next == last || next.Model.IsStopped || steamers <= 0) return;
            if (MathF.Abs(next.Model.Position.X) > 3.4f) return;
            (last, steamers) = (next, steamers - 1);
            Tap(host);
        });
    }
}
