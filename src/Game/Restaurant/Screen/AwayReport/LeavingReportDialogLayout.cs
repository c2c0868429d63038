/*
 * Builds the report dialog in code and registers the repository that its model needs. Build first
 * makes the labels, images and buttons that change later and hands them to the view, then places
 * the same objects in the frame among fixed captions. From then on the view fills them, so texts
 * that depend on the report start empty here.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Restaurant.Screen.AwayReport;

sealed class LeavingReportDialogLayout : DialogLayout<LeavingReportDialog, LeavingReportDialogModel, LeavingReportDialogPresenter>
{
    static readonly Color mustard = Color.Hex("#f2b84b");

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // The model receives this through its constructor; one instance serves the whole lifetime
        // scope.
        builder.RegisterType<LeaveRevenueRepository>().As<ILeaveRevenueRepository>().InstancePerLifetimeScope();
    }

    protected override (DialogViewBase, SceneObject) Build()
    {
        // Places below count in the frame's units: the button starts at 1258 and is 124 high, so
        // it ends at 1382, 10 above the lower edge.
        var frame = new DialogFrame(928, 1392, SceneText.LeavingReportDialog.Title);
        Label coins = new("", TextLook.Title(110, TextLook.Price).Behind(Sprites.Coin)), date = new("", TextLook.Title(31, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right });
        // The picture may stay without a sprite when none was loaded, and then hides instead of
        // showing an empty box.
        Image picture = new() { TakesTouches = false, HidesWithoutSprite = true }, over = Pictures.Of(Sprites.Gauge);
        (over.Kind, over.Fill) = (ImageKind.Filled, Fill.FromRight);
        // The view holds references and places nothing. A control added here must also go into the
        // frame below, or it is filled but not seen.
        var view = new LeavingReportDialogView
        {
            SalesValueText = coins, DateText = date, PaidDecideButton = new TextButton("Collect", ButtonLook.Coral, Place.Top(0, 1258, 600, 124)), DoneButton = RoundButton.Close(26, 20),
            CharacterImage = picture, ProgressGauge = over,
        };
        // It has no size of its own: its parts lie around one point, so the tilt and the scale
        // below apply to paper, picture and captions as a whole.
        var print = new SceneObject("Print", Place.Top(0, 484, 0, 0))
        {
            Standing.At(PropSprites.Print, 0, 0),
            // It lies askew, which would show steps along a hard edge.
            new SceneObject("Picture", Place.Center(0, -30, 760, 540)) { new ClipBox { Fade = new(2) }, Pictures.Rounded(Place.Fill(), picture) },
            new SceneObject("Record", Place.Center(-160, 282, 340, 44)) { new Label(SceneText.LeavingReportDialog.Record.ToText(), TextLook.Title(28, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Date", Place.Center(226, 282, 300, 44)) { date },
        };
        print.Transform.LocalAngle = 1.6f;
        // The picture's 760 by 540 thus appear as 722 by 513.
        print.Transform.LocalScale = new(.95f, .95f, 1);
        // In the time bar the full gauge lies first and the cover over it. The view raises the
        // cover's fill from 0 to 1, so the bar seems to run empty.
        SceneObject[] parts =
        [
            new("Body", Place.Top(0, 106, 820, 56)) { new Label(SceneText.LeavingReportDialog.Body.ToText(), TextLook.Title(33)) },
            print,
            new("Coins", Place.Top(0, 920, 800, 130)) { coins },
            new("TimeCaption", Place.TopLeft(140, 1031, 160, 40)) { new Label(SceneText.LeavingReportDialog.RemainingDuration.ToText(), TextLook.Title(27, TextLook.SoftInk)) },
            new("Time", Place.TopLeft(539, 1031, 626, 18)) { Pictures.Of(Sprites.GaugeFill), new SceneObject("Over", Place.Fill()) { over } },
            Chance(),
        ];
        foreach (var part in parts) frame.Object.Add(part);
        frame.Object.Add(view.PaidDecideButton);
        frame.Object.Add(view.DoneButton.Object);
        return (view, frame.Object);
    }

    /// <summary>Speaks for the button below it.</summary>
    static SceneObject Chance()
    {
        // Scaling undoes the division: the ground is 330 / 1.35, about 244, wide and 40 high, and
        // appears as 330 by 54, just the size of the tag. Change the tag's size and these numbers
        // together.
        const float size = 1.35f;
        // The tag is round only in its own height, and letters stay sharp only in their own size.
        var ground = new SceneObject("Ground", Place.Center(0, 0, 330 / size, 40)) { new Skin(Sprites.TagMustard) { TakesTouches = false } };
        ground.Transform.LocalScale = new(size, size, 1);
        // The text is a sibling of the ground, not its child, so the scale does not reach it.
        return new("Chance", Place.Top(0, 1136, 330, 54))
        {
            new SceneObject("Tail", Place.Center(0, 28, 116, 116)) { Pictures.Of(Sprites.SpeechTailDown, mustard) }, ground,
            new SceneObject("Text", Place.Fill(20, 0, 20, 2)) { new Label(SceneText.LeavingReportDialog.ChanceLabel.ToText(), TextLook.Title(31)) },
        };
    }
}
