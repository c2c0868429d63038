/*
 * Builds the objects of the sales report: a card with the date, a scrolling list of dishes, and
 * below it the sums, the time bar and the buttons. Build makes the labels, hands them to the view
 * and places the same ones in the card. The sums appear with a clip, whose last event reaches the
 * view through EndOfReport. SalesReportLineLayout makes the row of one dish, and HeightFor gives
 * the height of the card for a number of rows.
 */
using Hidamari.Client.Core.Values;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Restaurant.Screen.SalesReport;

sealed class SalesReportDialogLayout : DialogLayout<SalesReportDialog, SalesReportDialogModel, SalesReportDialogPresenter>
{
    /// <summary>
    /// Shared with SalesReportLineLayout, so that the rows are as high as HeightFor reckons.
    /// </summary>
    public const float LineHeight = 124;
    /// <summary>
    /// The list has room for exactly MostLines rows: 5 × 124 + 4 × 14 = 676. Whoever changes the
    /// row, the gap or the number of rows must change ListHeight too.
    /// </summary>
    const float Width = 928, Height = 1376, ListTop = 124, ListHeight = 676, LineGap = 14;

    /// <summary>More lines scroll, fewer make the card shorter.</summary>
    public const int LeastLines = 1, MostLines = 5;

    protected override (DialogViewBase, SceneObject) Build()
    {
        // Each label goes to two places, to the view that writes into it and to the frame that
        // shows it. One left out of either would stay empty or unseen.
        Label date = new("", TextLook.Title(29, TextLook.SoftInk)), guests = Value(), coins = Value(), likes = Value(), effect = Value();
        Label total = new("", TextLook.Title(76, TextLook.Price).Behind(Sprites.Coin) with { Horizontal = HorizontalAlignment.Right });
        // The lower margin is 1376 - 124 - 676 = 576, the room for the sums and buttons.
        var list = new ScrollBox(Place.Fill(44, ListTop, 44, Height - ListTop - ListHeight), LineGap);
        // Covers what is over, so that the bar runs out.
        var over = Pictures.Of(Sprites.Gauge);
        (over.Kind, over.Fill, over.FillAmount) = (ImageKind.Filled, Fill.FromRight, 0);
        TextButton close = new(SceneText.Common.CloseButton, ButtonLook.Teal, Place.Bottom(0, 92, 480, 108)) { Sound = AppButton.SeType.Cancel };
        close.Object.Add(new EnterPress());
        AppButton corner = RoundButton.Close(26, 20);
        // Hidden holds the result at alpha 0, so that no sums are seen before MainResultEnd fades
        // them in.
        Animator ending = new() { Plan = AnimatorPlan.Of(new("Hidden", new("Hidden") { ClipTrack.Alpha("", (0, 0)) }), new("MainResultEnd", Ending())) };
        // The view and the outermost object below get the same place, so a height that the view
        // sets here is that of the whole window.
        var window = Place.Center(0, 93, Width, Height);
        var view = new SalesReportDialogView
        {
            Window = window, DateText = date, TotalCustomerCountText = guests, TotalCoinValueText = coins, TotalLikeValueText = likes, TotalEffectValueText = effect, TotalSalesValueText = total,
            List = list, ElapsedTimeGauge = over, CloseButtons = [close, corner], InAnimator = ending,
        };
        var frame = new DialogFrame(Width, Height, SceneText.SalesReportDialog.Title);
        frame.Object.Add(new SceneObject("Date", Place.Top(0, 82, 700, 40)) { date });
        frame.Object.Add(list.Object);
        // Its height is the full Height even when the card is shorter, so the offsets of its
        // children are always those of the tallest card. The animator and EndOfReport sit together
        // on this object, where the clip's event finds its method.
        frame.Object.Add(new SceneObject("Result", Place.BottomBar(Height))
        {
            ending, new EndOfReport(view),
            Fact(SceneText.SalesReportDialog.CustomerCount, guests, 254, 848), Fact(SceneText.SalesReportDialog.DailySales, coins, 674, 848),
            Fact(SceneText.SalesReportDialog.DailyGood, likes, 254, 916), Fact(SceneText.SalesReportDialog.TotalEffect, effect, 674, 916),
            // Likes times their bonus come on top of the sales.
            new SceneObject("Times", Place.TopLeft(464, 916, 40, 54)) { new Label("×", TextLook.Title(33, TextLook.SoftInk)) },
            new SceneObject("Line", Place.Top(0, 972, 812, 6)) { Pictures.Of(Sprites.DottedLine) },
            new SceneObject("TotalCaption", Place.TopLeft(200, 1044, 260, 60)) { new Label(SceneText.SalesReportDialog.Total.ToText(), TextLook.Title(38) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Total", Place.TopLeft(620, 1044, 500, 100)) { total },
            new SceneObject("TimeCaption", Place.TopLeft(160, 1132, 180, 40)) { new Label(SceneText.LeavingReportDialog.RemainingDuration.ToText(), TextLook.Title(26, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Time", Place.TopLeft(551, 1132, 562, 16)) { Pictures.Of(Sprites.GaugeFill), new SceneObject("Over", Place.Fill()) { over } },
        });
        frame.Object.Add(close);
        frame.Object.Add(corner.Object);
        // Stretched from corner to corner with no size of its own, the card follows the window
        // when its height changes.
        var paper = (RectTransform)frame.Object.Transform;
        (paper.AnchorMin, paper.AnchorMax, paper.StoredSize) = (new(0, 0), new(1, 1), new(0, 0));
        // The order is that of drawing: the cats come before the card and are partly covered by
        // it, the paws come after and lie on its edge.
        return (view, new SceneObject("Window", window)
        {
            Cat(DinerCat.Kuro, -304, 1.08f), Cat(DinerCat.Yuzu, 296, 1.08f), Cat(DinerCat.Momo, 0, 1.25f, "action"), frame.Object, Paws(),
        });
    }

    /// <summary>
    /// Each row short of five takes 124 + 14 = 138 away: two rows give 1376 - 3 × 138 = 962. No
    /// rows count as one and give 824; eight count as five and give the full 1376, and the list
    /// scrolls.
    /// </summary>
    public static float HeightFor(int lines) => Height - (MostLines - Math.Clamp(lines, LeastLines, MostLines)) * (LineHeight + LineGap);

    /// <summary>They look over the upper edge of the card.</summary>
    static SceneObject Cat(int id, float x, float size, string motion = "idle") =>
        DinerCat.Build($"Cat {id}", id, Place.Top(x, size > 1.2f ? 104 : 84, 0, 0), size, motion);

    /// <summary>
    /// These places belong to those of the cats in Build: Kuro at -304 has paws at -344 and -268,
    /// Yuzu at 296 has one at 268. A cat that is moved needs its paws moved along.
    /// </summary>
    static SceneObject Paws() => new("Paws", Place.Top(0, 0, 0, 0))
    {
        Standing.At(PropSprites.Paw(DinerCat.Kuro), -344, 0), Standing.At(PropSprites.Paw(DinerCat.Kuro), -268, 0), Standing.At(PropSprites.Paw(DinerCat.Yuzu), 268, 0),
    };

    static Label Value() => new("", TextLook.Title(33) with { Horizontal = HorizontalAlignment.Right });

    /// <summary>
    /// A caption on the left and its value on the right of a row 404 wide. The margins leave the
    /// value 404 - 230 - 22 = 152, which limits how long an amount may get.
    /// </summary>
    static SceneObject Fact(SceneTextId caption, Label value, float x, float y) => new(caption.Id, Place.TopLeft(x, y, 404, 54))
    {
        new Skin(Sprites.RowPlain) { TakesTouches = false },
        new SceneObject("Caption", Place.Fill(22, 0, 150, 0)) { new Label(caption.ToText(), TextLook.Title(26, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Value", Place.Fill(230, 0, 22, 0)) { value },
    };

    /// <summary>
    /// The whole result fades in within .15 seconds. The total waits at .4 of its size until .2,
    /// grows to 1.15 at .42 and settles at 1 by .6; the event follows at .7, when nothing moves any
    /// more. The track finds its object by the name "Total", so that name in Build must stay the
    /// same.
    /// </summary>
    static Clip Ending() => new("MainResultEnd", .7f)
    {
        ClipTrack.Alpha("", (0, 0), (.15f, 1)), ClipTrack.Scale("Total", (0, .4f), (.2f, .4f), (.42f, 1.15f), (.6f, 1)),
        ClipEvent.End(.7f, nameof(EndOfReport.OnEndAnimation)),
    };

    /// <summary>Hears the end of the clip for the view, which lies on another object.</summary>
    sealed class EndOfReport(SalesReportDialogView view) : Component
    {
        /// <summary>
        /// Called by the clip's event through its name; nameof in Ending keeps the two together
        /// when it is renamed.
        /// </summary>
        public void OnEndAnimation() => view.OnEndAnimation();
    }
}

static class SalesReportLineLayout
{
    /// <summary>
    /// Share, income and the mark of the favourite come ready in the line and are only shown here.
    /// They are read once, so a later change of the line does not reach the row.
    /// </summary>
    public static SceneObject Build(SalesReportLine line)
    {
        // The dish keeps its proportions within its frame of 156 by 128.
        var picture = Pictures.Of("");
        (picture.Sprite, picture.KeepsShape) = (line.Picture, true);
        // The share is a part of 1: .25 fills 42.5 of the bar's 170.
        var share = Pictures.Of(Sprites.GaugeFill);
        (share.Kind, share.FillAmount) = (ImageKind.Filled, line.Share);
        // The width of 840 is what the list has between its margins: 928 - 2 × 44.
        var row = new SceneObject("Line", Place.Sized(840, SalesReportDialogLayout.LineHeight))
        {
            new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Come", new Clip("Come", .22f) { ClipTrack.Alpha("", (0, 0), (.12f, 1)), ClipTrack.Scale("", (0, .92f), (.14f, 1.02f), (.22f, 1)) })) },
            new Skin(Sprites.RowPlain) { TakesTouches = false },
            new SceneObject("Dish", Place.Left(76, 0, 124, 100)) { new Skin(Sprites.IconTile) { TakesTouches = false }, new SceneObject("Picture", Place.Center(0, 0, 156, 128)) { picture } },
            new SceneObject("Name", Place.Left(345, -22, 360, 50)) { new Label(line.Menu.Name, Left(35, TextLook.Ink)) },
            new SceneObject("Share", Place.Left(250, 26, 170, 18)) { Pictures.Of(Sprites.Gauge), new SceneObject("Fill", Place.Fill()) { share } },
            new SceneObject("Count", Place.Right(240, 0, 100, 60))
            {
                new Label($"<size=28>×</size>{line.OrderCount:N0}", TextLook.Title(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right }),
            },
            new SceneObject("Income", Place.Right(102, 0, 168, 60))
            {
                new Label(AmountText.Of(line.Income.ToStringWithUnit()), TextLook.Title(36).Behind(Sprites.Coin) with { Horizontal = HorizontalAlignment.Right }),
            },
        };
        // Stands beside the share bar at the same height; in other rows this place stays empty.
        if (line.IsFavourite) row.Add(new Tag(SceneText.SalesReportDialog.Favourite, Sprites.TagMustard, Place.Left(430, 26, 160, 38)));
        return row;
    }

    static TextStyle Left(float size, Color color) => TextLook.Title(size, color) with { Horizontal = HorizontalAlignment.Left };
}
