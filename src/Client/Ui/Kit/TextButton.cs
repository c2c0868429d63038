using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// A button with a caption: new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Bottom(0, 110, 420, 108), OnOk). An icon can
/// stand before the words and a price behind them.
/// </summary>
public sealed class TextButton : SurfaceButton
{
    const float Gap = 12, PriceHeight = 58, TwoLines = .62f;
    const float LargeSize = 44, SmallSize = 30;

    readonly Label label;
    readonly bool isSmall;
    SceneObject? icon, price;
    bool isArranged;

    /// <param name="place">108 high, or 72 for the small form.</param>
    /// <param name="onClick">Only while the button is enabled.</param>
    public TextButton(Caption caption, ButtonLook look, RectTransform place, Action? onClick = null) : base(IsSmall(place) ? look.Small : look.Large, place, onClick)
    {
        Name = caption.Name;
        isSmall = IsSmall(place);
        label = new Label(caption.Text, TextLook.Title(isSmall ? SmallSize : LargeSize, look.Ink));
        Add(new SceneObject("Caption", Place.Center(0, isSmall ? -2 : -3, 0, isSmall ? 60 : 84)) { label });
    }

    /// <summary>The way out of a dialog, at its foot.</summary>
    public static TextButton Close(RectTransform place) => new(SceneText.Common.CloseButton, ButtonLook.Paper, place) { Sound = SeType.Cancel };

    static bool IsSmall(RectTransform place) => place.StoredSize.Y is > 0 and < 90;

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            isArranged = false;
        }
    }

    /// <summary>One of <see cref="Sprites"/>, before the words.</summary>
    public string? Icon { set => Picture = value == null ? null : World.Current.Content.Sprite(value); }

    /// <summary>Any picture, before the words.</summary>
    public Sprite? Picture
    {
        set => Replace(ref icon, value == null ? null : new SceneObject("Icon", Place.Center(isSmall ? 56 : 84, isSmall ? 56 : 84)) { KeepShape(new Image(value) { TakesTouches = false }) });
    }

    /// <summary>The picture of a currency and how much of it the click takes, such as (Sprites.Gem, "150"); a word alone for what takes nothing.</summary>
    public (string? Currency, string Amount)? Price
    {
        set
        {
            if (value is not { } cost) { Replace(ref price, null); return; }
            var amount = new Label(cost.Amount, TextLook.Title(isSmall ? 28 : 35) with { SmallestSize = null });
            var room = cost.Currency == null ? 26 : 58;
            var tag = new SceneObject("Price", Place.Center(amount.Layout.PreferredWidth + room + 26, isSmall ? 46 : PriceHeight))
            {
                new Skin(Sprites.TagPaper) { TakesTouches = false }, new SceneObject("Amount", Place.Fill(room, 0, 20, 2)) { amount },
            };
            if (cost.Currency is { } currency) tag.Add(new SceneObject("Currency", Place.Left(32, 0, 42, 42)) { KeepShape(Pictures.Of(currency)) });
            Replace(ref price, tag);
        }
    }

    static Image KeepShape(Image image)
    {
        image.KeepsShape = true;
        return image;
    }

    void Replace(ref SceneObject? part, SceneObject? next)
    {
        part?.Destroy();
        part = next;
        if (next != null) Add(next);
        isArranged = false;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isArranged) Arrange();
        label.Color = IsEnable ? null : TextLook.Cream;
    }

    protected override void OnEnable() => Arrange();

    /// <summary>Gives buttons that stand side by side captions of one size: the largest that suits the longest words.</summary>
    public static void Match(IReadOnlyList<TextButton> row)
    {
        foreach (var button in row) button.CaptionSize = button.isSmall ? SmallSize : LargeSize;
        var size = row.Min(button => button.CaptionSize * Math.Clamp(button.Room / button.Wish, TwoLines, 1));
        foreach (var button in row) button.CaptionSize = size;
    }

    float CaptionSize
    {
        get => label.Style.Size;
        set
        {
            label.Style = label.Style with { Size = value, SmallestSize = Math.Min(value, label.Style.SmallestSize ?? value) };
            isArranged = false;
        }
    }

    float Wish => label.Layout.PreferredWidth + 2;
    float Room => ((RectTransform)Transform).Size.X - (isSmall ? 36 : 48) - WidthOf(icon) - WidthOf(price);

    /// <summary>Icon, words and price stand in the middle together; the words give way when there is too little room.</summary>
    void Arrange()
    {
        isArranged = true;
        var others = WidthOf(icon) + WidthOf(price);
        var (wish, room) = (Wish, Room);
        var text = Math.Min(wish, room);
        // A long caption is easier to read in two lines than in tiny letters.
        label.Style = label.Style with { Wraps = room < wish * TwoLines, LineSpacing = room < wish * TwoLines ? 1.1f : 1.5f };
        var at = -(text + others) / 2;
        foreach (var part in (ReadOnlySpan<SceneObject?>)[icon, label.Object, price])
        {
            if (part == null) continue;
            var place = (RectTransform)part.Transform;
            if (part == label.Object) place.Width = text;
            place.AnchoredPosition = place.AnchoredPosition with { X = at + place.Size.X / 2 };
            at += place.Size.X + Gap;
        }
    }

    static float WidthOf(SceneObject? part) => part == null ? 0 : ((RectTransform)part.Transform).Size.X + Gap;
}
