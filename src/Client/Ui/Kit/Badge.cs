using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>The red mark on the corner of something new. Hidden until it has something to say.</summary>
public sealed class Badge : Component, ICompound
{
    readonly Label label = new("", TextLook.Title(27, Color.White));

    /// <param name="place">Usually Place.TopRight(14, 8, 50, 50).</param>
    public Badge(RectTransform place) => new SceneObject("Badge", place) { Pictures.Of(Sprites.Badge), this, new SceneObject("Count", Place.Fill(4, 0, 4, 2)) { label } }.Active = false;

    /// <summary>"3" or "!"; none hides the badge.</summary>
    public string? Text
    {
        set
        {
            Object.Active = !string.IsNullOrEmpty(value);
            label.Text = value;
        }
    }

    public int Count { set => Text = value switch { <= 0 => null, > 99 => "99", _ => value.ToString(System.Globalization.CultureInfo.InvariantCulture) }; }

    /// <summary>An exclamation mark.</summary>
    public bool IsShown { set => Text = value ? "!" : null; }
}
