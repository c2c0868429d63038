/*
 * Draws the state of a Timing, with a gauge of its own for each of the three phases. The
 * constructor builds them all and keeps them by phase; Show activates one and hides the others.
 * Follow then turns the progress into an angle, a scale or an offset each time the view calls it,
 * and Finish swaps the bowl after topping. Follow moves parts but doesn't make them visible, so a
 * phase needs Show first.
 */
using System.Numerics;

namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>What the player watches during a phase: the turning knife, the drop above its gauge, or the ring that shrinks.</summary>
public sealed class PhaseGauge : Component, ICompound
{
    const float GaugeWidth = 800, GaugeHeight = 130, PopIn = .25f;

    readonly SceneObject knife, drop, mark, ring, plainBowl, fullBowl;
    readonly Dictionary<PhaseType, SceneObject> gauges;

    public PhaseGauge(RectTransform place)
    {
        knife = Part(MiniGameSprites.DialKnife, 130, 440);
        mark = Part(MiniGameSprites.DrainMark, 110, 110);
        drop = Part(MiniGameSprites.DrainArrow, 90, 110);
        ring = new("Aim", Place.Center(380, 380)) { Pictures.Of(MiniGameSprites.ToppingRing, Color.Hex("#f08a6c")) };
        (plainBowl, fullBowl) = (Part(MiniGameSprites.PlainBowl, 340, 340), Part(MiniGameSprites.FullBowl, 340, 340));
        gauges = new()
        {
            [PhaseType.Shredding] = new("Dial", Place.Center(520, 540)) { Part(MiniGameSprites.DialFace, 520, 540), knife },
            [PhaseType.Draining] = new("Gauge", Place.Center(0, 60, GaugeWidth, GaugeHeight))
            {
                new SceneObject("Card", Place.Fill(-100, -110, -100, -34)) { new Skin(Sprites.Card) { TakesTouches = false } },
                new SceneObject("Bar", Place.Fill(-70, 0, -70, 0)) { new Skin(MiniGameSprites.DrainGauge) { TakesTouches = false } }, mark, drop,
            },
            [PhaseType.Topping] = new("Rings", Place.Center(380, 380))
            {
                new SceneObject("Plate", Place.Center(470, 470)) { Pictures.Of(Sprites.Disc, TextLook.Cream.WithAlpha(.8f)) }, plainBowl, fullBowl,
                Part(MiniGameSprites.ToppingRing, 380, 380), ring,
            },
        };
        _ = new SceneObject("PhaseGauge", place) { this, gauges.Values };
        Hide();
    }

    static SceneObject Part(string sprite, float width, float height) => new(sprite, Place.Center(width, height)) { Pictures.Of(sprite) };

    public void Hide()
    {
        foreach (var gauge in gauges.Values) gauge.Active = false;
    }

    public void Show(PhaseType type)
    {
        // Resets what the last phase left behind: its gauge, and the full bowl if it was a
        // topping.
        Hide();
        (plainBowl.Active, fullBowl.Active) = (true, false);
        Pop(gauges[type], 0);
    }

    /// <summary>The tap has come: what was cut falls onto the noodles.</summary>
    public void Finish(PhaseType type)
    {
        if (type != PhaseType.Topping) return;
        plainBowl.Active = false;
        Pop(fullBowl, .8f);
    }

    /// <summary>
    /// Scales from the given start to 1: from .8, half the way gives .8 + .2 × .5 = .9. OutBack
    /// lets t pass 1 for a moment, so the thing swells slightly before it settles.
    /// </summary>
    static void Pop(SceneObject thing, float from)
    {
        thing.Active = true;
        Tween.Run(thing, PopIn, t => thing.Transform.LocalScale = new(from + (1 - from) * t, from + (1 - from) * t, 1), Ease.OutBack);
    }

    public void Follow(PhaseType type, Timing timing)
    {
        // One progress is one full turn. At .5 the knife stands at 180 degrees, which Judge counts
        // as a hit just like 0; at .25 it lies at 90 degrees, the largest miss.
        if (type == PhaseType.Shredding) knife.Transform.LocalAngle = timing.Progress * 360;
        // Shrinks from double size to nothing. At .5 the scale is 1 and the ring covers the still
        // one of the same 380, which is the moment Judge rewards most.
        if (type == PhaseType.Topping) ring.Transform.LocalScale = new((1 - timing.Progress) * 2, (1 - timing.Progress) * 2, 1);
        if (type != PhaseType.Draining) return;
        Put(drop, timing.Progress, 92);
        Put(mark, timing.Target, 0);
    }

    /// <summary>
    /// Spreads the progress over the gauge's width around its middle: 0 gives -400, .5 gives 0 and
    /// .9 gives 320. The cast needs a thing that was built with a RectTransform.
    /// </summary>
    static void Put(SceneObject thing, float progress, float height) => ((RectTransform)thing.Transform).AnchoredPosition = new Vector2((progress - .5f) * GaugeWidth, height);
}
