using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Editing;

static class DecoEditItemIconLayout
{
    public const float Size = 204;

    public static SceneObject Build()
    {
        // The word of the icon itself would shine through the cover.
        SceneObject placed = new Tag(SceneText.Decoration.Placed, Sprites.TagInk, Place.Top(0, 6, 190, 42)).Object;
        var icon = new DecorationItemIconView(Place.Center(Size, Size), new(new() { EnableQuantity = false }, EnableBreakLimitCount: false));
        SceneObject day = Lock("Day", Sprites.FrameDay, Sprites.Sun, SceneText.Decoration.Day), night = Lock("Night", Sprites.FrameNight, Sprites.Moon, SceneText.Decoration.Night);
        icon.AddCover(day);
        icon.AddCover(night);
        return new("Decoration", Place.Sized(Size, Size))
        {
            new DecoEditItemIconView { DecorationItemIconView = icon, PlacedObject = placed, IconDayObject = day, IconNightObject = night },
            icon, placed,
        };
    }

    /// <summary>When the decoration can be changed. It still shows through, or all of them would look alike.</summary>
    static SceneObject Lock(string name, string frame, string sprite, SceneTextId when) => new(name, Place.Fill())
    {
        new SceneObject("Cover", Place.Fill()) { new Skin(frame) { TakesTouches = false, Color = Color.White.WithAlpha(.5f) } },
        new SceneObject("Mark", Place.Center(-62, -28, 68, 68)) { Pictures.Of(sprite) }, new Tag(when, Sprites.TagInk, Place.Center(0, 58, 0, 42)).Object,
    };
}
