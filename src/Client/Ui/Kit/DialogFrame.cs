using System.Collections;

namespace Hidamari.Client.Ui.Kit;

/// <summary>The paper of a dialog with its title on a ribbon over the upper edge: new DialogFrame(980, 830, SceneText.X) { new TextButton(..), .. }.</summary>
public sealed class DialogFrame : Component, ICompound, IEnumerable
{
    const float Widest = 860, Narrowest = 440;

    readonly Label title = new("", TextLook.Title(46, TextLook.Cream));
    readonly Skin band = new(Sprites.Ribbon);
    readonly SceneObject ribbon;

    public DialogFrame(float width, float height, Caption title = default)
    {
        ribbon = new SceneObject("Title", Place.Top(0, 0, Narrowest, 96)) { band, new SceneObject("Text", Place.Fill(56, 0, 56, 4)) { this.title } };
        _ = new SceneObject("Window", Place.Center(width, height)) { this, new SceneObject("Paper", Place.Fill()) { new Skin(Sprites.Dialog) }, ribbon };
        Title = title.Text ?? "";
    }

    /// <summary>None hides the ribbon.</summary>
    public string Title
    {
        get => title.Text;
        set
        {
            title.Text = value;
            ribbon.Active = value.Length > 0;
            ((RectTransform)ribbon.Transform).Width = Math.Clamp(title.Layout.PreferredWidth + 150, Narrowest, Widest);
        }
    }

    /// <summary>A ribbon that brings its own words takes the place of the title. Paws stay on it.</summary>
    public void ReplaceTitle(SceneObject picture)
    {
        (band.Enabled, title.Enabled) = (false, false);
        ribbon.Add(picture);
        picture.SiblingIndex = 0;
    }

    /// <summary>One of <see cref="DinerCat"/> looks over the upper edge. Set it last: its size follows from the room above the paper.</summary>
    public int Guest { set => AddGuest(value, 0); }

    /// <summary>Two of them, beside the title.</summary>
    public (int Left, int Right) Guests
    {
        set
        {
            AddGuest(value.Left, -286);
            AddGuest(value.Right, 286);
        }
    }

    /// <summary>One of them throws its paws up in rays and sparkles, for something won.</summary>
    public int Winner
    {
        init
        {
            var (light, cat) = (FestiveLight.Build(Place.Top(0, -150, 0, 0)), DinerCat.Build("Winner", value, Place.Top(0, 96, 0, 0), 1.5f, "cheer"));
            Object.Add([light, cat]);
            (light.SiblingIndex, cat.SiblingIndex) = (0, 1);
        }
    }

    /// <param name="x">From the middle. A cat in the middle holds on to the ribbon, others to the edge of the paper.</param>
    public void AddGuest(int cat, float x)
    {
        const float stage = 1920, enough = 400, largest = 1.36f, height = 326, heightWithHat = 362;
        var place = (RectTransform)Transform;
        var room = (stage - place.Height) / 2 - place.AnchoredPosition.Y;
        // Who has little room ducks behind the paper before he gets smaller.
        var feet = x == 0 && room >= enough ? 62 : 104;
        var size = Math.Min(largest, (room + feet) / (cat == DinerCat.Latte ? heightWithHat : height));
        var guest = DinerCat.Build("Guest", cat, Place.Top(x, feet, 0, 0), size);
        Object.Add(guest);
        guest.SiblingIndex = ribbon.SiblingIndex - 1;
        // On the ribbon with both paws, on the paper with the outer one.
        if (x == 0) ribbon.Add([Paw(-128), Paw(128)]);
        else Add(Paw(x + MathF.Sign(x) * 112));

        SceneObject Paw(float at) => new("Paw", Place.Top(at, -4, 0, 0)) { Standing.At(PropSprites.Paw(cat), 0, 0) };
    }

    public void Add(SceneObject part) => Object.Add(part);
    public void Add<T>(T control) where T : Component, ICompound => Object.Add(control);

    IEnumerator IEnumerable.GetEnumerator() => Object.Children.GetEnumerator();
}
