/*
 * Builds the result screen of a mini game as one tree of scene objects and hands back its view,
 * with the root still inactive. Build first makes the parts the view must reach, then puts the
 * same instances into both the view and the tree. Movement and timing lie in three animator plans,
 * whose tracks find objects by name. The view starts the main plan, whose events call back into
 * the view; the crown waits for a trigger of its own.
 */
using Hidamari.Client.Core.Animation;
using Hidamari.Client.Ui.Prompts;

namespace Hidamari.Game.MiniGames.Results;

static class MiniGameResultLayout
{
    /// <summary>
    /// Seconds of the whole entrance. The tap prompt fades in over the last .3 of them, from 2.1 to
    /// 2.4, and the end event sits at 2.4, so the other events must come earlier.
    /// </summary>
    const float Length = 2.4f;
    /// <summary>From the end of the number to the middle of its crown.</summary>
    const float CrownGap = 40;

    static readonly Color dim = Color.Hex("#43265c");

    /// <summary>
    /// Rest keeps the screen at alpha 0 until the Play trigger. Paths such as "Card/Score" are the
    /// names given in Build, and the OnAnimationEvent names are methods of MiniGameResultView, so a
    /// rename must be made on both sides. The first medal event comes at .9, after the cat (.55)
    /// and the score (.72) have settled.
    /// </summary>
    static readonly AnimatorPlan plan = new([new("Rest", new("Rest") { ClipTrack.Alpha("", (0, 0)) }), new("Play", new Clip("Play", Length)
    {
        // Only the light fades in. Cat and card come whole, from below the screen: half seen, one would shine through the other.
        ClipTrack.Alpha("", (0, 0), (1 / 60f, 1)), ClipTrack.Alpha("Dim", (0, 0), (.2f, 1)), ClipTrack.Alpha("Light", (0, 0), (.2f, 1)),
        ClipTrack.MoveY("Card", (0, -1000), (.3f, 20), (.42f, 0)), ClipTrack.MoveY("Cat", (0, -1720), (.1f, -1720), (.42f, 20), (.55f, 0)),
        ClipTrack.Scale("Card/Score", (0, 0), (.4f, 0), (.6f, 1.15f), (.72f, 1)),
        ClipTrack.Alpha("Prompt", (0, 0), (Length - .3f, 0), (Length, 1)),
        new ClipEvent(.9f, "OnAnimationEventShowTopMedal"), new ClipEvent(1.5f, "OnAnimationEventShowMedals"), new ClipEvent(1.9f, "OnAnimationEventShowHighScore"),
        ClipEvent.End(Length, "OnEndAnimation"),
    })], [new("Rest", "Play") { Trigger = "Play" }]);

    /// <summary>
    /// Has no trigger: it plays once the view makes BestMedal active. The medal drops from double
    /// size to .92, swings to 1.05 and settles at 1, while the banner only fades in with the whole.
    /// </summary>
    static readonly AnimatorPlan popping = AnimatorPlan.Of(new AnimatorState("In", new Clip("In", .45f)
    {
        ClipTrack.Scale("Medal", (0, 2), (.2f, .92f), (.32f, 1.05f), (.45f, 1)), ClipTrack.Alpha("", (0, 0), (.1f, 1)),
    }));

    /// <summary>Falls onto the number.</summary>
    static readonly AnimatorPlan crown = new([new("Rest", new("Rest") { ClipTrack.Alpha("", (0, 0)) }), new("Play", new Clip("Play", .6f)
    {
        ClipTrack.Alpha("", (0, 0), (.08f, 1)), ClipTrack.MoveY("Crown", (0, 260), (.26f, 0), (.36f, 26), (.46f, 0)), ClipTrack.Turn("Crown", (0, 50), (.26f, -6), (.46f, 0)),
        ClipTrack.Alpha("Sparkles", (0, 0), (.3f, 0), (.4f, 1)),
        new ClipEvent(.24f, "AnimationEventPlaySe"), ClipEvent.End(.6f, "OnEndAnimation"),
    })], [new("Rest", "Play") { Trigger = "Play" }]);

    public static MiniGameResultView Build()
    {
        var score = new Label("", TextLook.Title(200, TextLook.Price));
        var medals = new SceneObject("Medals", Place.Top(0, 490, 840, 140)) { new Row { Gap = 108, Align = new(.5f, .5f), KeepSizes = true } };
        var bestImage = new Image { TakesTouches = false, KeepsShape = true };
        var best = BestMedal(bestImage);
        // Sits on the root, which fills the screen. The pictures above it decline touches, so that
        // a tap on them is left to it.
        var tap = new AppButton { Sound = AppButton.SeType.None };
        var (crownObject, highScore) = Crown();
        var view = new MiniGameResultView { ScoreText = score, MedalRoot = medals, BestMedal = best, BestMedalImage = bestImage, HighScoreAnimator = highScore, TapScreen = tap };
        var root = new SceneObject("Result", Place.Fill())
        {
            view, new Animator { Plan = plan }, new AsyncAnimatorTrigger(), tap, new TouchArea(),
            new SceneObject("Dim", Place.Fill(-20, -20, -20, -20)) { new Image(dim.WithAlpha(.62f)) { TakesTouches = false } },
            FestiveLight.Build(Place.Top(0, 660, 0, 0)),
            DinerCat.Build("Cat", DinerCat.Momo, Place.Top(0, 984, 0, 0), 2.3f, "proud"),
            new SceneObject("Card", Place.Top(0, 1300, 928, 680))
            {
                new Skin(Sprites.Dialog) { TakesTouches = false },
                new SceneObject("Caption", Place.Top(0, 128, 400, 50)) { new Label(SceneText.MiniGameResult.ScoreTitle.ToText(), TextLook.Title(36, TextLook.SoftInk)) },
                new SceneObject("Score", Place.Top(0, 256, 760, 220)) { score },
                crownObject,
                new SceneObject("Box", Place.Top(0, 508, 840, 256)) { new Skin(Sprites.RowPlain) { TakesTouches = false } },
                new Tag(SceneText.MiniGameResult.MedalTitle, Sprites.TagRule, Place.Top(0, 380, 300, 46)),
                medals,
            },
            best,
            TapPromptLayout.Pill(Place.Top(0, 1744, 0, 0), new(SceneText.MiniGameResult.TapScreen.ToText(), TextLook.Title(36, TextLook.Cream))),
        };
        root.Active = false;
        return view;
    }

    /// <summary>
    /// Left active here. PlayAsync hides it before it shows the root, so the medal does not pop in
    /// ahead of its event.
    /// </summary>
    static SceneObject BestMedal(Image image)
    {
        var words = SceneText.MiniGameResult.Get.ToText();
        var root = new SceneObject("BestMedal", Place.Fill())
        {
            new Animator { Plan = popping },
            HoppingWords.OnRibbon("Banner", words, 182, 112),
            new SceneObject("Medal", Place.Top(0, 864, 256, 256))
            {
                new SceneObject("Frill", Place.Center(328, 328)) { Pictures.Of(MiniGameSprites.Frill) }, new SceneObject("Picture", Place.Fill()) { image },
                Standing.At(PropSprites.Paw(DinerCat.Momo), -153, -36, 1.3f), Standing.At(PropSprites.Paw(DinerCat.Momo), 153, -36, 1.3f),
            },
        };
        return root;
    }

    /// <summary>
    /// The crown's place starts 40 right of the middle, and PlayAsync adds half the width of the
    /// number: for a score 500 wide it ends at 40 + 250 = 290.
    /// </summary>
    static (SceneObject, MiniGameResultHighScoreAnimator) Crown()
    {
        // One instance for both uses: the high score animator holds it, and it must also lie
        // beside the Animator in the object below.
        var trigger = new AsyncAnimatorTrigger();
        var animator = new MiniGameResultHighScoreAnimator(trigger);
        var picture = new SceneObject("Crown", Place.Center(120, 100)) { Pictures.Of(MiniGameSprites.Crown) };
        picture.Transform.LocalAngle = -20;
        return (new SceneObject("HighScore", Place.Top(CrownGap, 188, 0, 0))
        {
            animator, trigger, new Animator { Plan = crown }, picture,
            new SceneObject("Sparkles", Place.Center(0, 0)) { new SceneObject("Large", Place.Center(82, -42, 56, 56)) { Pictures.Of(Sprites.Sparkle) }, new SceneObject("Small", Place.Center(106, 34, 36, 36)) { Pictures.Of(Sprites.Sparkle) } },
        }, animator);
    }
}
