/*
 * Builds the object tree of the loader: a touch blocker, three sizes of connecting sign, the
 * loading screen, the tips and the download display. Build creates the parts that change later as
 * locals first, because each is placed in the tree and also handed to LoaderView or to an
 * indicator. The animator plans find their targets by object name, so the names given here and
 * those in the clips have to agree.
 */
using Hidamari.Client.Ui;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Screens.Loading;

/// <summary>The cover of every wait: paws that hop at the lower edge, larger signs for longer waits, and the download with its tip.</summary>
static class LoaderLayout
{
    static readonly Color ink = Color.Hex("#5b3a36"), soft = Color.Hex("#8d6f66"), cream = Color.Hex("#f7e7cb"), paw = Color.Hex("#f0846f");

    static TextStyle Ink(float size) => new() { Size = size, Paint = new(ink), Horizontal = HorizontalAlignment.Left };

    /// <summary>
    /// The tracks name the three paws that Pill creates. Their peaks come at .15, .3 and .45
    /// seconds, so the hop runs from left to right, and all rest until the loop starts again at .9.
    /// </summary>
    static readonly AnimatorPlan hop = AnimatorPlan.Of(new AnimatorState("Hop", new Clip("Hop", .9f, loops: true)
    {
        ClipTrack.MoveY("0", (0, 0), (.15f, 18), (.3f, 0), (.9f, 0)),
        ClipTrack.MoveY("1", (0, 0), (.15f, 0), (.3f, 18), (.45f, 0), (.9f, 0)),
        ClipTrack.MoveY("2", (0, 0), (.3f, 0), (.45f, 18), (.6f, 0), (.9f, 0)),
    }));

    /// <summary>When the sign begins to be seen, and when all of it is.</summary>
    const float Comes = LoaderBottomAnimator.Patience, IsThere = Comes + LoaderBottomAnimator.Rising;

    /// <summary>
    /// The tracks move the child called Sign. On the way in it stays hidden for .4 seconds, is
    /// opaque at .55, rises 6 units too far by .6 and settles at .65. The way out ends with an
    /// event that names CompleteOutAnimation; LoaderBottomAnimator.PlayOut waits for that call, so
    /// a renamed method has to be renamed here too.
    /// </summary>
    static readonly AnimatorPlan bottom = new(
    [
        new("Rest"),
        new(LoaderBottomAnimator.In, new Clip("In", IsThere + .1f)
        {
            ClipTrack.Alpha("Sign", (0, 0), (Comes, 0), (IsThere, 1)),
            ClipTrack.MoveY("Sign", (0, -70), (Comes, -70), (IsThere + .05f, 6), (IsThere + .1f, 0)),
        }),
        new(LoaderBottomAnimator.Out, new Clip("Out", LoaderBottomAnimator.Sinking) { ClipTrack.Alpha("Sign", (0, 1), (LoaderBottomAnimator.Sinking, 0)), ClipEvent.End(LoaderBottomAnimator.Sinking, "CompleteOutAnimation") }),
    ], []);

    public static SceneObject Build()
    {
        var largeBar = Bar();
        var largeText = new Label("0", Ink(40) with { Horizontal = HorizontalAlignment.Center });
        var blocker = new TouchArea();
        var loading = new SceneObject("Loading", Place.Fill()) { Ground(), Runner.Build(Place.Top(0, 560, 680, 680)) };
        // Two cards, since one lies under Tips and the other inside the download display. The view
        // receives both in one list.
        TipCard tip = new(), downloadTip = new();
        var tips = new SceneObject("Tips", Place.Fill()) { tip };
        var smallSign = new CanvasGroup();
        // The group sits on the outer object while the clip fades the inner Sign, so the view's
        // alpha and the animation's do not overwrite each other.
        var small = new SceneObject("Small", Place.Bottom(0, 150, 300, 130)) { smallSign, new SceneObject("Sign", Place.Fill()) { Pill() } };
        var medium = new SceneObject("Medium", Place.Center(360, 150)) { Pill() };
        var large = new SceneObject("Large", Place.Fill())
        {
            Ground(), Runner.Build(Place.Top(0, 560, 680, 680)),
            new SceneObject("Bar", Place.Bottom(0, 300, 936, 42)) { new SceneObject("Fill", Place.Fill()) { largeBar } },
            new SceneObject("Percent", Place.Bottom(0, 380, 300, 60)) { largeText },
        };
        // The animator component looks up the Animator on its own object, so both have to be added
        // to this one; it also switches this object on in PlayIn.
        var bottomAnimator = new LoaderBottomAnimator(small);
        small.Add(bottomAnimator);
        small.Add(new Animator { Plan = bottom });
        // Holds only the medium and large signs. The small one hangs directly under the root,
        // outside of what the view gets as ConnectingRoot.
        var connecting = new SceneObject("Connecting", Place.Fill()) { medium, large };
        var (download, downloadBar) = Download(downloadTip);

        return new SceneObject("Loader", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Loader },
            new LoaderView
            {
                RaycastBlocker = blocker, TipsRoot = tips, Tips = [tip, downloadTip], LoadingRoot = loading, ConnectingRoot = connecting, SmallSign = smallSign,
                Indicators = [new(ConnectingType.Small, small), new(ConnectingType.Medium, medium), new(ConnectingType.Large, large, largeBar, largeText)],
                Bottom = bottomAnimator, DownloadBar = downloadBar,
            },
            new SceneObject("Blocker", Place.Fill()) { blocker },
            small, download, loading, connecting, tips,
        };
    }

    /// <summary>
    /// Makes a new image on each call, one for the large sign and one for the download. The Filled
    /// kind is what lets FillAmount decide how much of it is drawn.
    /// </summary>
    static Image Bar()
    {
        var bar = Pictures.Of(Sprites.TrackFill);
        bar.Kind = ImageKind.Filled;
        return bar;
    }

    /// <summary>
    /// The paws get an Animator of their own, apart from the one that raises the small sign, so
    /// they hop on while the sign comes and goes.
    /// </summary>
    static SceneObject Pill() => new("Pill", Place.Fill())
    {
        new SceneObject("Ground", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.Pill) },
        new SceneObject("Paws", Place.Center(220, 60))
        {
            new Animator { Plan = hop },
            Paw("0", -70), Paw("1", 0), Paw("2", 70),
        },
    };

    /// <summary>
    /// The name is the one the hop clip looks for, so it must stay "0", "1" or "2".
    /// </summary>
    static SceneObject Paw(string name, float x) => new(name, Place.Center(x, 0, 52, 52)) { Pictures.Of(Sprites.Paw, paw) };

    /// <summary>The paper that lies behind every longer wait.</summary>
    public static SceneObject Ground()
    {
        var paper = Pictures.Of(TitleSprites.LoadingGround);
        paper.Kind = ImageKind.Tiled;
        return new SceneObject("Ground", Place.Fill())
        {
            new SceneObject("Colour", Place.Fill()) { new Image(cream) { TakesTouches = false } },
            new SceneObject("Paper", Place.Fill()) { paper },
        };
    }

    /// <summary>
    /// Returns the component beside its object, because the view drives the bar directly while the
    /// object only goes into the tree.
    /// </summary>
    static (SceneObject, DownloadBar) Download(TipCard tip)
    {
        var fill = Bar();
        var percent = new Label("0", new() { Size = 56, Paint = new(ink), Horizontal = HorizontalAlignment.Right, Font = FontFamilies.ExtraBold });
        var size = new Label("", new() { Size = 30, Paint = new(soft) });
        var caption = new Label("", Ink(36));
        // DownloadBar.Show moves the knob by its anchors, as a share of its parent. It therefore
        // has to lie directly in the track: at half progress it stands 468 units along the 936.
        var knob = new SceneObject("Knob", Place.Center(74, 74))
        {
            new SceneObject("Ground", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.Knob) },
            new SceneObject("Bowl", Place.Center(50, 50)) { Pictures.Of(Sprites.Bowl) },
        };
        // Starts invisible; DownloadBar raises the alpha once a download has run long enough. Even
        // then this group does not block touches.
        var group = new CanvasGroup { Alpha = 0, BlocksTouches = false };
        var bar = new DownloadBar { Group = group, Fill = fill, Knob = (RectTransform)knob.Transform, Percent = percent, Size = size, Caption = caption };
        return (new SceneObject("Download", Place.Fill())
        {
            group, bar, Ground(), Runner.Build(Place.Top(0, 560, 680, 680)), tip,
            new SceneObject("Caption", Place.Top(-120, 1548, 680, 70)) { caption },
            new SceneObject("Percent", Place.Top(330, 1544, 180, 76)) { percent },
            new SceneObject("Sign", Place.Top(450, 1554, 50, 50)) { new Label("%", Ink(34)) },
            new SceneObject("Track", Place.Top(0, 1624, 936, 46))
            {
                new SceneObject("Rim", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.Pill) },
                new SceneObject("Groove", Place.Fill(12, 12, 12, 12)) { Pictures.Of(Sprites.Track) },
                new SceneObject("Fill", Place.Fill(12, 12, 12, 12)) { fill },
                knob,
            },
            new SceneObject("Size", Place.Top(0, 1694, 700, 44)) { size },
        }, bar);
    }
}
