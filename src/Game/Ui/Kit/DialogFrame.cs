/*
 * Builds the window of a dialog and lets callers fill it with a collection initializer. The
 * constructor attaches the frame to its own window object, and both Add methods put parts into
 * that object.
 */
using System.Collections;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Ui.Kit;

/// <summary>The paper of a dialog with its title on a ribbon over the upper edge: new DialogFrame(980, 830, SceneText.X) { new TextButton(..), .. }.</summary>
public sealed class DialogFrame : Component, ICompound, IEnumerable
{
    const float Widest = 860, Narrowest = 440;

    readonly Label title = new("", TextLook.Title(46, TextLook.Cream));
    readonly SceneObject ribbon;

    public DialogFrame(float width, float height, Caption title = default)
    {
        ribbon = new SceneObject("Title", Place.Top(0, 0, Narrowest, 96)) { new Skin(Sprites.Ribbon), new SceneObject("Text", Place.Fill(56, 0, 56, 4)) { this.title } };
        _ = new SceneObject("Window", Place.Center(width, height)) { this, new Skin(Sprites.Dialog), ribbon };
        // A default Caption has no text, and the setter needs a string because it reads its
        // length.
        Title = title.Text ?? "";
    }

    /// <summary>None hides the ribbon.</summary>
    public string Title
    {
        get => title.Text;
        set
        {
            // Set before the ribbon is measured, as its width comes from this text: a text 200
            // wide gives 440, 500 gives 650, and 800 gives 860.
            title.Text = value;
            ribbon.Active = value.Length > 0;
            ((RectTransform)ribbon.Transform).Width = Math.Clamp(title.Layout.PreferredWidth + 150, Narrowest, Widest);
        }
    }

    public void Add(SceneObject part) => Object.Add(part);
    public void Add<T>(T control) where T : Component, ICompound => Object.Add(control);

    /// <summary>
    /// The language asks for IEnumerable before it allows the initializer syntax. The ribbon is
    /// among the children returned.
    /// </summary>
    IEnumerator IEnumerable.GetEnumerator() => Object.Children.GetEnumerator();
}
