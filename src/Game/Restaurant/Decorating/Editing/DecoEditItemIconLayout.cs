/*
 * Builds the square icon of a decoration in the editor: the item icon, a dark cover over it, and a
 * day and a night mark. Build hands the icon, the cover and both marks to the view component on
 * the root, which thereby holds references to the same objects that stand in the tree.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Icons;
using Hidamari.Game.Ui.Kit;
using Hidamari.Masters;

namespace Hidamari.Game.Restaurant.Decorating.Editing;

static class DecoEditItemIconLayout
{
    public const float Size = 204;

    public static SceneObject Build()
    {
        var icon = new DecorationItemIconView(Place.Center(Size, Size), new(new() { EnableQuantity = false }, EnableBreakLimitCount: false));
        // Both marks are built for every icon and fill the same square, so they lie on one another
        // when both are shown.
        SceneObject day = Lock("Day", Sprites.Sun, SceneText.Decoration.Day), night = Lock("Night", Sprites.Moon, SceneText.Decoration.Night);
        // At .93 the icon still shines through faintly. The cover comes after the icon and before
        // the marks in the tree below, so that it dims the icon and not the marks.
        var cover = new SceneObject("Cover", Place.Fill()) { Pictures.Of(Sprites.FrameNight, Color.White.WithAlpha(.93f)) };
        return new("Decoration", Place.Sized(Size, Size))
        {
            new DecoEditItemIconView { DecorationItemIconView = icon, OffButtonObject = cover, IconDayObject = day, IconNightObject = night },
            icon, cover, day, night,
        };
    }

    /// <summary>When the decoration can be changed.</summary>
    static SceneObject Lock(string name, string sprite, SceneTextId when) => new(name, Place.Fill())
    {
        new SceneObject("Mark", Place.Center(0, -20, 92, 92)) { Pictures.Of(sprite) },
        new SceneObject("Text", Place.Center(0, 48, 184, 44)) { new Label(when.ToText(), TextLook.Title(28, TextLook.Cream)) },
    };
}
