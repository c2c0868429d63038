using System.Numerics;
using Hidamari.Engine.Ui.Pointers;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

/// <summary>Catches every touch beside the card of a facility, but leaves the pills theirs: a tap on one opens its card instead.</summary>
sealed class BesideCard(SceneObject pills) : Component, ITouchTarget
{
    /// <summary>Off while it asks what lies below it.</summary>
    public bool TakesTouches { get; private set; } = true;

    public bool Hits(Vector2 canvasPoint)
    {
        var canvas = Object.GetAbove<Canvas>()!;
        TakesTouches = false;
        try { return canvas.Pick(canvas.ToWindow(canvasPoint))?.IsWithin(pills) != true; }
        finally { TakesTouches = true; }
    }
}
