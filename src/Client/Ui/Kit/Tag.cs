namespace Hidamari.Client.Ui.Kit;

/// <summary>A pill as wide as its words: names under icons, marks on rows, the title of a screen.</summary>
public sealed class Tag : Component, ICompound
{
    readonly Label label;
    readonly float padding;

    /// <param name="sprite">TagInk, TagTeal, TagCoral, TagMustard, TagPaper, TagRule, Pill or PillTeal.</param>
    /// <param name="place">Its height decides about the size of the words; its width is the most that the tag may take, or 0 for any.</param>
    public Tag(Caption caption, string sprite, RectTransform place)
    {
        var height = place.StoredSize.Y;
        (padding, MostWidth) = (height * .8f, place.StoredSize.X <= 0 ? float.MaxValue : place.StoredSize.X);
        label = new Label("", TextLook.Title(height * (height > 80 ? .52f : .62f), sprite is Sprites.TagPaper or Sprites.TagRule or Sprites.TagMustard or Sprites.Pill ? TextLook.Ink : TextLook.Cream));
        _ = new SceneObject(caption.Name, place) { this, new Skin(sprite) { TakesTouches = false }, new SceneObject("Text", Place.Fill(padding * .4f, 0, padding * .4f, 2)) { label } };
        Text = caption.Text;
    }

    float MostWidth { get; }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            ((RectTransform)Transform).Width = Math.Min(MostWidth, label.Layout.PreferredWidth + padding);
        }
    }

    /// <summary>The name of a screen at its upper edge.</summary>
    public static Tag TitleOf(Caption caption) => new(caption, Sprites.Pill, Place.Top(0, 82, 520, 88));
}
