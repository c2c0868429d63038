/*
 * Builds the object tree of the day-and-night picture and the clips that move it. Build puts a
 * TurnChangeAnimator and an Animator on one root, since the first looks for the second on its own
 * object. TurnChangeAnimator sets a trigger, Plan leads from Rest through the opening, loop and
 * closing clips back to Rest, and the clip events name the TurnChangeAnimator methods that report
 * progress. Tracks find their objects by path strings, so whoever renames an object, a state or
 * one of those methods has to change the strings too.
 */
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Restaurant.Screen.TurnChange;

/// <summary>The sky's wheel turns behind two cats on a hill: the moon comes up, or the sun. A ribbon names the hours that begin.</summary>
static class TurnChangeLayout
{
    /// <summary>
    /// InLength has to agree with TurnChangeAnimator.TimeOffset, 4 by default: the picture starts
    /// that many seconds before the clock turns, and the cover is closed at 3.9. With a longer
    /// opening the clock could turn before the cover has closed.
    /// </summary>
    const float InLength = 4, LoopLength = 2.4f, OutLength = .8f;
    const float Narrow = .84f;
    /// <summary>
    /// The edge is laid out 3400 long and 500 high; the turn of -90 sets its length along the
    /// veil's height, so 500 becomes its reach ahead of the veil.
    /// </summary>
    const float EdgeWidth = 500, EdgeTurn = -90;
    /// <summary>Degrees of the sky. By day the sun stands high and the moon goes down behind the hill.</summary>
    const float NightSky = 0, DaySky = -66;

    /// <summary>Turn back as the sky turns, so that faces stay upright.</summary>
    static readonly string[] upright = ["Sun", "Moon", "Cloud0", "Cloud1", "Cloud2"];

    static readonly Color nightVeil = Color.Hex("#3d3486"), dayVeil = Color.Hex("#ffd9a0");

    public static (SceneObject Root, TurnChangeAnimator Animator) Build()
    {
        var animator = new TurnChangeAnimator();
        var root = new SceneObject("TurnChange", Place.Fill())
        {
            animator, new Animator { Plan = Plan() },
            new SceneObject("Stage", Place.Fill())
            {
                new CanvasGroup { Alpha = 0 }, new TouchArea(),
                Veil("NightVeil", nightVeil), Veil("DayVeil", dayVeil),
                new SceneObject("Wheel", Place.Center(0, -88, 0, 0))
                {
                    new SceneObject("Sky", Place.Center(0, 0, 0, 0))
                    {
                        // What lies under Sky turns with it. The hill is a sibling of Sky under
                        // Wheel, so it grows and shrinks with the wheel but stays level.
                        Standing.At(PropSprites.SkyWheel, 0, 0),
                        Twinkling(),
                        Cloud(0, -190, -230, .98f, "#fff1de"), Cloud(1, -316, -110, .62f, "#ffe6d2"), Cloud(2, 316, 62, .75f, "#a9a2da"),
                        OnSky("Sun", PropSprites.SunPlace.X, PropSprites.SunPlace.Y, Standing.At(PropSprites.Sun, 0, 0)),
                        OnSky("Moon", PropSprites.MoonPlace.X, PropSprites.MoonPlace.Y, Standing.At(PropSprites.Moon, 0, 0)),
                    },
                    Standing.At(PropSprites.Hill, 0, 0),
                },
                Ribbon("NightRibbon", Sprites.HeadlineViolet, Sprites.Moon, SceneText.MainScreen.Night, Color.Hex("#514a90")),
                Ribbon("DayRibbon", Sprites.HeadlineCoral, Sprites.Sun, SceneText.MainScreen.Day, Color.Hex("#b84a43")),
            },
        };
        // The touch area lies under Stage, so it is off as well until the first key of an opening
        // clip switches Stage on.
        root.Find("Stage")!.Active = false;
        return (root, animator);
    }

    /// <summary>
    /// Two nested objects keep two movements apart: the outer one is turned against the sky, the
    /// inner one bobs. As the outer one stays upright, the bobbing goes straight up and down at
    /// whatever angle the sky stands.
    /// </summary>
    static SceneObject OnSky(string name, float x, float y, SceneObject picture) => new(name, Place.Center(x, y, 0, 0)) { new SceneObject("Bobbing", Place.Center(0, 0)) { picture } };

    /// <summary>
    /// The number becomes part of the name, which has to be listed in upright; a cloud missing
    /// there would tilt with the sky.
    /// </summary>
    static SceneObject Cloud(int number, float x, float y, float size, string color) =>
        OnSky($"Cloud{number}", x, y, Standing.At(PropSprites.Cloud, 0, 0, size, Color.Hex(color)));

    /// <summary>Over the dark half.</summary>
    static SceneObject Twinkling() => new("Stars", Place.Center(170, 0, 0, 0))
    {
        new ParticleGraphic(new ParticleEmitter(new()
        {
            IsLoop = true, StartsFull = true, Rate = 5, Sprites = World.Current.Content.Sprite(Sprites.Sparkle) is { } spark ? [spark] : [], Shape = BirthShape.Disc, Radius = 215, Speed = 0,
            Life = new(.9f, 1.8f), Size = new(22, 46), SizeOverLife = new((0, 0), (.5f, 1), (1, 0)), Colors = Color.Hex("#fffbe6"),
        })) { PlaysOnEnable = true },
    };

    /// <summary>Comes in over the screen from the right, behind a soft, slanted edge.</summary>
    static SceneObject Veil(string name, Color color)
    {
        // Set before the edge and the plain image are made, so that both carry the same tint where
        // they meet.
        color = color.WithAlpha(.42f);
        var edge = new SceneObject("Edge", Place.Left(-EdgeWidth / 2, 0, 3400, EdgeWidth)) { Pictures.Of(Sprites.FadeDown, color) };
        edge.Transform.LocalAngle = EdgeTurn;
        // Nearly closed while the light in the room changes.
        var cover = new SceneObject("Cover", Place.Fill()) { new CanvasGroup { Alpha = 0 }, new Image(color.WithAlpha(.86f)) { TakesTouches = false } };
        var veil = new SceneObject(name, Place.Center(0, 0, 2700, 3400)) { new CanvasGroup(), new Image(color) { TakesTouches = false }, edge, cover };
        // The slant sits on the veil itself, so edge and cover lean with it, and the clips that
        // slide the veil in leave it alone.
        veil.Transform.LocalAngle = -14;
        return veil;
    }

    static SceneObject Ribbon(string name, string sprite, string mark, SceneTextId text, Color shade)
    {
        // Negative insets let the ground reach past the ribbon's 1016 by 190 on each side by the
        // margin of its sprite.
        var margin = Sprites.Margin(sprite);
        return new(name, Place.Center(0, 305, 1016, 190))
        {
            new SceneObject("Ground", Place.Fill(-margin, -margin, -margin, -margin)) { Pictures.Of(sprite) },
            Standing.At(mark, -350, -10, 1.25f),
            Standing.At(Sprites.Paw, 350, -10, .72f, Color.White.WithAlpha(.85f)),
            new SceneObject("Caption", Place.Center(0, -12, 600, 140))
            {
                new Label(text.ToText(), new()
                {
                    Font = FontFamilies.Black, Size = 98, SmallestSize = 50, Wraps = false,
                    Paint = new(Color.Hex("#fffaf0")) { Shadow = new(0, -6), ShadowColor = shade },
                }),
            },
        };
    }

    /// <summary>
    /// One trigger serves twice for each half: the first time it leaves Rest, the second time it
    /// leaves the loop. That is why ContinueCurrentAnimation can set the same name again. The night
    /// has one more step, in which the ribbon narrows before the loop starts.
    /// </summary>
    static AnimatorPlan Plan() => new(
        [
            new("Rest", Rest()),
            new("NightIn", In("Night", "Day", DaySky, NightSky)), new("NightNamed", NameNarrows()), new("NightLoop", WithNarrowName(Loop())), new("NightOut", WithNarrowName(Out())),
            new("MorningIn", In("Day", "Night", NightSky, DaySky)), new("MorningLoop", Loop()), new("MorningOut", Out()),
        ],
        [
            new("Rest", "NightIn") { Trigger = TurnChangeAnimator.Night }, new("NightIn", "NightNamed") { AtEnd = true }, new("NightNamed", "NightLoop") { AtEnd = true },
            new("NightLoop", "NightOut") { Trigger = TurnChangeAnimator.Night }, new("NightOut", "Rest") { AtEnd = true },
            new("Rest", "MorningIn") { Trigger = TurnChangeAnimator.Morning }, new("MorningIn", "MorningLoop") { AtEnd = true },
            new("MorningLoop", "MorningOut") { Trigger = TurnChangeAnimator.Morning }, new("MorningOut", "Rest") { AtEnd = true },
        ]);

    /// <summary>
    /// NightIn moves only the width of the ribbon, so its height, left at .84 by the last night, is
    /// put back to 1 here.
    /// </summary>
    static Clip Rest() => new("Rest") { ClipTrack.Active("Stage", (0, 0)), ClipTrack.Scale("Stage/NightRibbon", (0, 1)) };

    /// <summary>
    /// The old sky stands for half a second, swings 4 percent too far and settles. Towards the
    /// morning that is 0, then -68.64 at 2.9 seconds, then -66. Each name in upright gets the same
    /// keys with the sign reversed, which cancels the turn.
    /// </summary>
    static Clip In(string half, string other, float fromSky, float toSky)
    {
        (float, float)[] turn = [(0, fromSky), (.5f, fromSky), (2.9f, toSky + (toSky - fromSky) * .04f), (3.3f, toSky)];
        var clip = In(half, other);
        clip.Add(ClipTrack.Turn("Stage/Wheel/Sky", turn));
        foreach (var name in upright) clip.Add(ClipTrack.Turn("Stage/Wheel/Sky/" + name, [.. turn.Select(key => (key.Item1, -key.Item2))]));
        return clip;
    }

    /// <summary>
    /// The other half's veil and ribbon are switched off, since both pairs start out active and an
    /// earlier change may have left them on. The ribbon unfolds from 2.3 seconds, while the sky is
    /// arriving, and the cover closes between 3.3 and 3.9, before OnEndIn is told.
    /// </summary>
    static Clip In(string half, string other) => new(half + "In", InLength)
    {
        ClipTrack.Active("Stage", (0, 1)), ClipTrack.Alpha("Stage", (0, 0), (.3f, 1)),
        ClipTrack.Active($"Stage/{half}Veil", (0, 1)), ClipTrack.Active($"Stage/{other}Veil", (0, 0)),
        ClipTrack.Active($"Stage/{half}Ribbon", (0, 1)), ClipTrack.Active($"Stage/{other}Ribbon", (0, 0)),
        ClipTrack.MoveX($"Stage/{half}Veil", (0, 2900), (1.9f, 0)), ClipTrack.Alpha($"Stage/{half}Veil/Cover", (0, 0), (3.3f, 0), (3.9f, 1)),
        ClipTrack.Scale("Stage/Wheel", (0, .3f), (.34f, 1.06f), (.5f, .98f), (.64f, 1)),
        ClipTrack.ScaleX($"Stage/{half}Ribbon", (0, 0), (2.3f, 0), (2.6f, 1.05f), (2.8f, 1)),
        ClipTrack.Alpha($"Stage/{half}Ribbon", (0, 0), (2.3f, 0), (2.42f, 1)),
        ClipTrack.Scale($"Stage/{half}Ribbon/Caption", (0, .6f), (2.45f, .6f), (2.7f, 1.12f), (2.9f, 1)),
        new ClipEvent(0, "OnStartBlurIn"), ClipEvent.End(InLength, "OnEndIn"),
    };

    /// <summary>The sales report comes next, and the ends of the ribbon would stick out behind it.</summary>
    static Clip NameNarrows() => new("NameNarrows", .25f) { ClipTrack.Scale("Stage/NightRibbon", (0, 1), (.25f, Narrow)) };

    /// <summary>
    /// Holds the width that NameNarrows ended with. Loop and Out make a new clip at each call, so
    /// the added track does not reach the morning's clips.
    /// </summary>
    static Clip WithNarrowName(Clip clip)
    {
        clip.Add(ClipTrack.Scale("Stage/NightRibbon", (0, Narrow)));
        return clip;
    }

    /// <summary>
    /// Sun and moon bob in opposite directions and end at the 0 they began with, so the rounds join
    /// without a jump. OnStartLoop goes straight on to the closing part unless the context asks to
    /// wait.
    /// </summary>
    static Clip Loop() => new("Loop", LoopLength, loops: true)
    {
        ClipTrack.MoveY("Stage/Wheel/Sky/Sun/Bobbing", (0, 0), (LoopLength / 4, 6), (LoopLength * .75f, -6), (LoopLength, 0)),
        ClipTrack.MoveY("Stage/Wheel/Sky/Moon/Bobbing", (0, 0), (LoopLength / 4, -6), (LoopLength * .75f, 6), (LoopLength, 0)),
        new ClipEvent(0, "OnStartLoop"),
    };

    /// <summary>
    /// The stage has faded at .55 seconds, and the blur, given back from .1 over a third of a
    /// second, is gone at about .43. The end event at .8 clears IsPlaying; until then TurnOfDay
    /// starts no other change.
    /// </summary>
    static Clip Out() => new("Out", OutLength)
    {
        ClipTrack.Scale("Stage/Wheel", (0, 1), (.16f, 1.05f), (.5f, .2f)), ClipTrack.Alpha("Stage", (0, 1), (.3f, 1), (.55f, 0)),
        new ClipEvent(0, "OnStartOut"), new ClipEvent(.1f, "OnStartBlurOut"), ClipEvent.End(OutLength, "OnEndPlayAnimation"),
    };
}
