using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Text;
using System.Collections;

namespace Hidamari.Game.Items.Details;

/// <summary>
/// The paper of a dialog that explains one thing: its picture, beside it the name with some facts, below them a description that scrolls
/// when it is long, and a button to close it. What is added stands below the name: new DetailSheet(title, picture) { fact, .. }.
/// </summary>
public sealed class DetailSheet : Component, ICompound, IEnumerable
{
    const float Width = 980, Margin = 90, Top = 130, Gap = 40, MostNameHeight = 112, NameGap = 10;

    readonly Label name = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.2f });
    readonly ScrollText description;
    readonly SceneObject facts;
    readonly float factWidth;
    readonly DialogFrame frame;

    /// <param name="picture">Its place gives the size.</param>
    /// <param name="room">Height of the description.</param>
    public DetailSheet(Caption title, SceneObject picture, float room = 120)
    {
        var size = ((RectTransform)picture.Transform).StoredSize;
        factWidth = Width - 2 * Margin - size.X - Gap;
        description = new(Place.Top(0, Top + size.Y + 40 + room / 2, Width - 2 * Margin, room), TextLook.Text(35));
        facts = new("Facts", Place.TopRight(Margin + factWidth / 2, Top + size.Y / 2, factWidth, size.Y)) { new Column { Gap = 14, Align = new(0, .5f), KeepSizes = true } };
        Add(new SceneObject("Name", Place.Sized(0, 0)) { name });
        frame = new DialogFrame(Width, Top + size.Y + 40 + room + 190, title)
        {
            new SceneObject("Picture", Place.TopLeft(Margin + size.X / 2, Top + size.Y / 2, size.X, size.Y)) { picture }, facts, description, Close,
        };
        frame.Object.Add(this);
    }

    public TextButton Close { get; } = TextButton.Close(Place.Bottom(0, 116, 480, 108));

    /// <summary>Who looks over the upper edge.</summary>
    public int Guest { set => frame.Guest = value; }

    public void Show(string name, string description)
    {
        (this.name.Text, this.description.Text) = (name, description);
        ((RectTransform)this.name.Transform).Height = Math.Min(MostNameHeight, this.name.Layout.PreferredHeight(factWidth)) + NameGap;
    }

    public void Add(SceneObject fact)
    {
        ((RectTransform)fact.Transform).Width = factWidth;
        facts.Add(fact);
    }

    public void Add(DetailFact fact) => Add(fact.Object);

    IEnumerator IEnumerable.GetEnumerator() => facts.Children.GetEnumerator();
}

/// <summary>A dialog that is such a sheet.</summary>
public abstract class DetailDialogView : DialogViewBase
{
    public required DetailSheet Sheet { get; init => ClosedBy((field = value).Close); }
}

/// <summary>A row with a caption and a value; without one it is not there.</summary>
public sealed class DetailFact : Component, ICompound
{
    readonly Label words = new("", TextLook.Title(44, TextLook.Teal) with { Horizontal = HorizontalAlignment.Right });

    /// <param name="mark">A picture before the caption.</param>
    public DetailFact(Caption caption, string? mark = null)
    {
        _ = new SceneObject(caption.Name, Place.Sized(0, 84))
        {
            this, new Skin(Sprites.RowPlain), new SceneObject("Mark", Place.Left(56, 0, 56, 56)) { Pictures.Of(mark ?? "") },
            new SceneObject("Caption", mark == null ? Place.Fill(30, 0, 180) : Place.Fill(96, 0, 110)) { new Label(caption.Text, TextLook.Text(30) with { SmallestSize = 20, Wraps = false }) },
            new SceneObject("Value", Place.Right(104, 0, 156, 64)) { words },
        };
    }

    public string Text
    {
        set
        {
            words.Text = value;
            Object.Active = value.Length > 0;
        }
    }
}
