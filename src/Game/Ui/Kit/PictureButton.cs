using Hidamari.Engine.Animation;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Buttons;

namespace Hidamari.Game.Ui.Kit;

/// <summary>A button that looks like whatever is put on it, and gives way under the finger like all others.</summary>
public sealed class PictureButton : AppButton, ICompound
{
    /// <param name="name">Serves whoever looks for the control.</param>
    public PictureButton(string name, RectTransform place, params ReadOnlySpan<SceneObject> look)
    {
        Look = new("Look", Place.Fill());
        foreach (var part in look) Look.Add(part);
        _ = new SceneObject(name, place) { this, new TouchArea(), new Animator { Plan = ButtonMotion.Plan }, Look };
    }

    /// <param name="sprite">Fills the place, with its shadow around it.</param>
    public PictureButton(string name, RectTransform place, string sprite)
        : this(name, place, new SceneObject("Picture", Place.Fill()) { new Skin(sprite) { TakesTouches = false } }) { }

    public SceneObject Look { get; }
}
