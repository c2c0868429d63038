/*
 * Lays out the dialog of chances and the cells of its list. Build makes the view with its two
 * containers first and then places those same objects in the frame; the view fills them later,
 * calling Rarity for each panel. The list makes its cells through the factory given here, and
 * UpdateContent turns a cell into a heading or a decoration, depending on whether the line has a
 * name.
 */
using Hidamari.Client.Domain.Gachas;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Gachas.Rates;

sealed class ProvisionRatioDialogLayout : DialogLayout<ProvisionRatioDialog, ProvisionRatioDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new ProvisionRatioDialogView
        {
            Rarities = new SceneObject("Rarities", Place.Top(0, 284, 896, 264)) { new Row { Gap = 16, Align = new(.5f, .5f), KeepSizes = true } },
            Lines = new ListBox<RateLine>(Place.Fill(0, 2, 0, 2), new(896, RateLineCell.Height), () => new RateLineCell().Object, gap: System.Numerics.Vector2.Zero) { Margin = 0 },
        };
        var frame = new DialogFrame(984, 1510, SceneText.GachaDialog.ProvisionRateDialogTitle)
        {
            Headline(SceneText.GachaDialog.RarityProvisionRate, 112), view.Rarities, Headline(SceneText.GachaDialog.DetailRate, 472),
            new SceneObject("Items", Place.Top(0, 872, 896, 744)) { new Skin(Sprites.RowPlain), view.Lines },
            new SceneObject("Notice", Place.Bottom(0, 203, 896, 70)) { new Label(SceneText.GachaDialog.ProvisionRateDialogNoticeMessage.ToText(), TextLook.Text(24, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) },
            view.ClosedBy(new TextButton(SceneText.Common.CloseButton, ButtonLook.Teal, Place.Bottom(0, 92, 480, 108)) { Sound = AppButton.SeType.Cancel }),
        };
        ((RectTransform)frame.Transform).AnchoredPosition = new(0, -125);
        frame.Guest = DinerCat.Kuro;
        return (view, frame.Object);
    }

    static SceneObject Headline(SceneTextId text, float y) => new("Headline", Place.Top(0, y, 880, 50)) { new Label(text.ToText(), TextLook.Text(31, TextLook.SoftInk)) };

    static Image Stars(Rarity rarity)
    {
        var stars = Pictures.Of(Sprites.Stars((int)rarity));
        stars.KeepsShape = true;
        return stars;
    }

    /// <summary>
    /// Three panels with their gaps fill the row exactly: 3 * 288 + 2 * 16 = 896. A fourth would
    /// not fit, as the row keeps their sizes.
    /// </summary>
    public static SceneObject Rarity(RarityProbability line) => new("Rarity", Place.Sized(288, 264))
    {
        new Skin(Sprites.Frame((int)line.Rarity)),
        new SceneObject("Stars", Place.Top(0, 74, 190, 68)) { Stars(line.Rarity) },
        new SceneObject("Rate", Place.Top(0, 176, 260, 110)) { new Label(ProvisionRatioDialogModel.Percent(line.Rate), TextLook.Title(84)) },
    };
}

/// <summary>Either the stars of a rarity or one decoration with its rate.</summary>
sealed class RateLineCell : Component, IListCell<RateLine>
{
    /// <summary>
    /// The list and the cell both measure by this, so that lines meet without a gap.
    /// </summary>
    public const float Height = 75;

    /// <summary>
    /// Indexed by the number of the rarity, so only 0 to 3 have a colour; a higher one would throw.
    /// </summary>
    static readonly Color[] grounds = [Color.Hex("#e6d6c4"), Color.Hex("#c9dabb"), Color.Hex("#bdc9da"), Color.Hex("#f2d493")];

    readonly Label name = new("", TextLook.Title(33) with { Horizontal = HorizontalAlignment.Left }), rate = new("", TextLook.Title(35) with { Horizontal = HorizontalAlignment.Right });
    readonly Image ground = new(Color.White) { TakesTouches = false }, stars = new() { TakesTouches = false, HidesWithoutSprite = true };
    readonly SceneObject head, item, line = new("Line", Place.Bottom(0, 0, 816, 6)) { Pictures.Of(Sprites.DottedLine) };

    public RateLineCell()
    {
        head = new("Head", Place.Fill()) { new SceneObject("Ground", Place.Fill()) { ground }, new SceneObject("Stars", Place.Center(0, 0)) { stars } };
        // The rate is 180 wide around a point 130 from the right, so it reaches 220 inwards; the
        // name stops at 250.
        item = new("Item", Place.Fill()) { new SceneObject("Name", Place.Fill(40, 0, 250)) { name }, new SceneObject("Rate", Place.Right(130, 0, 180, 60)) { rate }, line };
        // Adding the cell itself makes this the Object that the list's factory returns.
        _ = new SceneObject("Line", Place.Sized(896, Height)) { this, head, item };
    }

    /// <summary>
    /// Sets every part for both kinds of line, so nothing remains from a value shown before. A
    /// heading also gets a rate of "0%", but in the hidden item.
    /// </summary>
    public void UpdateContent(RateLine value, int index)
    {
        (head.Active, item.Active, line.Active) = (value.Name == null, value.Name != null, !value.IsLastOfTable);
        (ground.Color, name.Text, rate.Text) = (grounds[(int)value.Rarity], value.Name ?? "", ProvisionRatioDialogModel.Percent(value.Rate));
        // The stars have a place without a size, so they take that of their picture.
        stars.SetSprite(value.Rarity == Rarity.None ? "" : Sprites.Stars((int)value.Rarity), nativeSize: true);
    }
}
