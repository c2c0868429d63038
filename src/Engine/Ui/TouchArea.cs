using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Pointers;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>Catches touches in the element's box without showing anything.</summary>
public sealed class TouchArea : Component, ITouchTarget
{
    public bool TakesTouches { get; set; } = true;
    public bool Hits(Vector2 canvasPoint) => ((RectTransform)Transform).Contains(canvasPoint);
}
