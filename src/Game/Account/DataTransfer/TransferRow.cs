/*
 * Builds one row of a list: an icon in a frame, two lines of text, a button and a mark that can be
 * shown or hidden. The constructor hangs it all on a new scene object; afterwards the owner
 * listens to Button and sets IsReady.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>One way to another device, with a mark when it stands open.</summary>
public sealed class TransferRow : Component, ICompound
{
    /// <summary>From one row to the next.</summary>
    public const float Pitch = 264;

    readonly Tag readyMark;

    public TransferRow(float y, string icon, SceneTextId name, SceneTextId hint, SceneTextId ready)
    {
        Button = new(SceneText.DataTransfer.Open, ButtonLook.Teal, Place.Right(150, 0, 228, 72));
        readyMark = new(ready, Sprites.TagTeal, Place.TopLeft(360, 204, 240, 46).WithPivot(0, .5f));
        // The object is not kept, because this component is one of its children and the row is
        // reached through it.
        _ = new SceneObject(name.Id, Place.Top(0, y, 984, 250))
        {
            this, new Skin(Sprites.RowPlain),
            new SceneObject("Frame", Place.Left(120, 0, 168, 168)) { new Skin(Sprites.FrameCream), new SceneObject("Icon", Place.Center(148, 148)) { Pictures.Of(icon) } },
            Line("Name", 92, TextLook.Title(42), name), Line("Text", 148, TextLook.Title(28, TextLook.SoftInk), hint), readyMark, Button,
        };
    }

    public TextButton Button { get; }
    /// <summary>
    /// The constructor does not set this. Until the owner does, the mark stays as Tag built it.
    /// </summary>
    public bool IsReady { set => readyMark.Object.Active = value; }

    static SceneObject Line(string name, float y, TextStyle style, SceneTextId text) =>
        new(name, Place.TopLeft(470, y, 460, 60)) { new Label(text.ToText(), style with { Horizontal = HorizontalAlignment.Left }) };
}
