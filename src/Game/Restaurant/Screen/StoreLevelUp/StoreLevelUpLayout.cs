/*
 * Builds the objects of the level-up celebration and the plan that animates them. The clips call
 * methods of IndicatorAnimator by name, and it answers with triggers, so both sides have to agree
 * on the names. A normal run goes from Rest through In, Loop and Out back to Rest, and stays in
 * Loop until the second "Play". The tutorial run goes from its In straight to its Out. Tracks find
 * their objects by path, so renaming an object means changing its tracks too.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Restaurant.Screen.StoreLevelUp;

/// <summary>Rays, a star whose number turns over, two cheering cats and confetti under a ribbon.</summary>
static class StoreLevelUpLayout
{
    /// <summary>
    /// In seconds. NumberTurns and CardComes are moments within the In clip, and both have to stay
    /// below InLength for their events to come.
    /// </summary>
    const float InLength = 2.5f, OutLength = .7f, NumberTurns = 1.2f, CardComes = 1.85f;

    /// <summary>From behind the card to the foot of the screen.</summary>
    const float ToFloor = -720;

    static readonly Color starInk = Color.Hex("#8a4f1f"), cream = Color.Hex("#fffaf0"), dim = Color.Hex("#43265c");

    const float StarSize = 2.27f;

    public static (SceneObject Root, IndicatorAnimator Animator) Build()
    {
        // The same label goes into the tree and to the animator, which writes the old and the new
        // level into it.
        Label number = new("", new()
        {
            Font = FontFamilies.Black, Size = 212, SmallestSize = 120, Wraps = false, Paint = new(cream) { Outline = 10, OutlineColor = starInk },
        });
        var animator = new IndicatorAnimator { LevelText = number };
        // Shared by the ribbon and the In clips, so that the hops are made for the very letters
        // that the ribbon shows.
        var letters = SceneText.StoreLevelupDialog.Title.ToText();
        var root = new SceneObject("StoreLevelUp", Place.Fill())
        {
            animator, new Animator { Plan = Plan(letters) },
            new SceneObject("Stage", Place.Fill())
            {
                new CanvasGroup { Alpha = 0 }, new TouchArea(),
                new SceneObject("Dim", Place.Fill(-20, -20, -20, -20)) { new Image(dim.WithAlpha(.5f)) { TakesTouches = false } },
                new SceneObject("Rays", Place.Center(0, -310, 2600, 2600)) { Pictures.Of(Sprites.Rays, Color.Hex("#ffd98c").WithAlpha(.55f)) },
                new SceneObject("Glow", Place.Center(0, -310, 1500, 1500)) { Pictures.Of(Sprites.Glow, Color.Hex("#ffe2a0").WithAlpha(.8f)) },
                FestiveLight.Confetti(),
                new SceneObject("Star", Place.Center(0, -310, 0, 0))
                {
                    Standing.At(Sprites.LargeStarRimmed, 0, 0, StarSize),
                    new SceneObject("Caption", Place.Center(0, -94, 300, 60)) { new Label(SceneText.MainScreen.StoreLevel.ToText(), Word(39, starInk)) },
                    new SceneObject("Number", Place.Center(0, 34, 380, 240)) { number },
                },
                DinerCat.Build("CatLeft", DinerCat.Kuro, Place.Center(-336, 152, 0, 0), 1.26f, "action"),
                DinerCat.Build("CatRight", DinerCat.Momo, Place.Center(336, 152, 0, 0), 1.26f, "action"),
                HoppingWords.OnRibbon("Banner", letters, 215, 98),
            },
        };
        // Only the stage is switched off. The animator sits on the root, which has to stay active
        // to take the trigger that starts a run.
        root.Find("Stage")!.Active = false;
        return (root, animator);
    }

    static TextStyle Word(float size, Color color) => new() { Font = FontFamilies.ExtraBold, Size = size, Wraps = false, Paint = new(color) };

    /// <summary>
    /// Rest switches the stage off again after either Out. Both runs use the same builders, and the
    /// flag picks the timing.
    /// </summary>
    static AnimatorPlan Plan(string letters) => new(
        [
            new("Rest", new("Rest") { ClipTrack.Active("Stage", (0, 0)) }), new("In", In(letters, false)), new("Loop", Loop()), new("Out", Out(false)),
            new("TutorialIn", In(letters, true)), new("TutorialOut", Out(true)),
        ],
        [
            // A second "Play" that comes early waits for the loop.
            new("Rest", "In") { Trigger = "Play" }, new("In", "Loop") { AtEnd = true }, new("Loop", "Out") { Trigger = "Play" }, new("Out", "Rest") { AtEnd = true },
            new("Rest", "TutorialIn") { Trigger = "PlayTutorial" }, new("TutorialIn", "TutorialOut") { AtEnd = true }, new("TutorialOut", "Rest") { AtEnd = true },
        ]);

    static Clip In(string letters, bool isTutorial)
    {
        var clip = new Clip("In", InLength)
        {
            ClipTrack.Active("Stage", (0, 1)), ClipTrack.Alpha("Stage", (0, 0), (.3f, 1)),
            ClipTrack.Turn("Stage/Rays", (0, 0), (InLength, 14)),
            ClipTrack.Scale("Stage/Star", (0, .2f), (.3f, .2f), (.62f, 1.1f), (.78f, .96f), (.9f, 1), (NumberTurns, 1), (NumberTurns + .12f, 1.14f), (NumberTurns + .4f, 1)),
            ClipTrack.Scale("Stage/Star/Number", (0, 1), (NumberTurns - .12f, 1), (NumberTurns, .02f), (NumberTurns + .22f, 1.2f), (NumberTurns + .4f, 1)),
            ClipTrack.ScaleX("Stage/Banner", (0, 0), (.2f, 0), (.45f, 1.06f), (.6f, 1)),
            new ClipEvent(0, "OnStartAnimation"),
        };
        // Starts at .45, the moment the ribbon has opened to its widest.
        clip.HopIn("Stage/Banner", letters, .45f);
        // Without a card they stand on the floor, and have nothing to wait for.
        var (feet, first) = isTutorial ? (ToFloor, NumberTurns) : (0, CardComes);
        // The right cat follows .12 seconds after the left one. In a normal run they start at 1.85
        // and 1.97, so the second has landed at 2.42, just before the clip ends at 2.5.
        foreach (var (cat, start) in new[] { ("Stage/CatLeft", first), ("Stage/CatRight", first + .12f) })
        {
            // Each cat waits 460 below its feet, jumps 24 too high and settles. With feet at 0
            // that is -460, 24, 0; on the floor it is -1180, -696, -720.
            clip.Add(ClipTrack.MoveY(cat, (0, feet - 460), (start, feet - 460), (start + .3f, feet + 24), (start + .45f, feet)));
            clip.Add(ClipTrack.Alpha(cat, (0, 0), (start, 0), (start + .1f, 1)));
        }
        // At this moment the number is shrunk to .02 of its size, so the text changes unseen.
        clip.Add(new ClipEvent(NumberTurns, "OnLevelTextChange"));
        // Left out of the tutorial, whose run has no loop in which rewards could be awaited.
        if (!isTutorial) clip.Add(new ClipEvent(CardComes, "OnPlayLoopAnimation"));
        return clip;
    }

    /// <summary>
    /// Begins at the angle of 14 where In leaves the rays and ends a full turn later at 374, so
    /// neither the change of clips nor the repeat makes them jump.
    /// </summary>
    static Clip Loop() => new("Loop", 25, loops: true) { ClipTrack.Turn("Stage/Rays", (0, 14), (25, 374)) };

    /// <summary>
    /// A normal run starts to fade at .1, is gone at .6 and ends at .7. The tutorial adds .6 to
    /// each, so the stage stays fully visible until .7 and the clip ends at 1.3.
    /// </summary>
    static Clip Out(bool isTutorial) => new("Out", OutLength + (isTutorial ? .6f : 0))
    {
        ClipTrack.Alpha("Stage", (0, 1), (isTutorial ? .7f : .1f, 1), (OutLength - .1f + (isTutorial ? .6f : 0), 0)),
        ClipEvent.End(OutLength + (isTutorial ? .6f : 0), "OnEndPlayAnimation"),
    };
}
