using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Layout;

/// <summary>Gives the element the size that its content asks for.</summary>
public sealed class FitContent : Component
{
    public bool Across { get; set; }
    public bool Up { get; set; }

    internal void Fit(int axis)
    {
        if (axis == 0 ? !Across : !Up) return;
        ((RectTransform)Transform).SetSize(axis, Layouts.WishOf(Object, axis).Preferred);
    }
}
