/*
 * Shows a friendship before a brushing and animates what the brushing added. Prepare puts the old
 * level, gauge and points in place and undoes the layout of an earlier level-up; GrowAsync then
 * has to get the same result. Its steps wait for one another: the gauge fills, the caller is told
 * of a level-up, the old level moves aside for the new one, and the gauge starts again from zero.
 * A friendship that was already at the highest level stays as Prepare left it.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Brushing.Play;

/// <summary>Level and points of a friendship, which grow before the player's eyes.</summary>
public sealed class FriendshipGrowth : Component, ICompound
{
    const float GaugeUpSeconds = .35f, NextGaugeSeconds = .25f, AsideSeconds = .16f, PopSeconds = .32f;
    /// <summary>To the middle of the level: at the edge until it makes room for the next one.</summary>
    const float Edge = -65, BesideNext = -246;

    /// <summary>
    /// Overshoots to 1.25 halfway through PopSeconds and settles at 1.
    /// </summary>
    static readonly Curve pop = new((0, 0), (.5f, 1.25f), (1, 1));

    readonly Gauge gauge = new(Place.Top(0, 120, 804, 24));
    readonly Label level = new("", TextLook.Title(52)), nextLevel = new("", TextLook.Title(76, TextLook.Price)), points = new("", TextLook.Title(30, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }),
        gain = new("", TextLook.Title(30, TextLook.Price) with { Horizontal = HorizontalAlignment.Right });
    readonly SceneObject next;
    /// <summary>
    /// Kept as a field because MoveLevel shifts it after the tree is built.
    /// </summary>
    readonly RectTransform levelPlace = Place.TopRight(0, 46, 130, 70);

    public FriendshipGrowth(RectTransform place, Label name)
    {
        next = new("Next", Place.TopRight(88, 44, 176, 90))
        {
            new SceneObject("Arrow", Place.Left(24, 0, 48, 48)) { Pictures.Of(Sprites.Arrow) }, new SceneObject("Level", Place.Right(54, 0, 108, 90)) { nextLevel },
        };
        _ = new SceneObject("Friendship", place)
        {
            this, new SceneObject("Heart", Place.TopLeft(40, 44, 76, 76)) { Pictures.Of(Sprites.Heart) }, new SceneObject("Name", Place.TopLeft(320, 44, 440, 60)) { name },
            new SceneObject("Level", levelPlace) { level }, next, gauge,
            new SceneObject("Points", Place.TopLeft(200, 168, 400, 44)) { points }, new SceneObject("Gain", Place.TopRight(140, 168, 280, 44)) { gain },
        };
    }

    public void Prepare(BrushingResultData result)
    {
        // At the highest level there is nothing left to gain, so gauge and points are shown full,
        // whatever the result says of the points before.
        gauge.Value = result.IsLevelMax ? 1 : result.BeforeGaugeAmount;
        level.Text = $"Lv {result.BeforeLv}";
        next.Active = false;
        MoveLevel(Edge);
        gain.Text = "";
        ShowPoints(result.IsLevelMax ? result.RequiredPoint : result.BeforePoint, result.RequiredPoint);
    }

    public async Task GrowAsync(BrushingResultData result, Action onLevelUp)
    {
        if (result.IsLevelMax) return;
        // After a level-up AfterPoint counts from the new level, so the old level's requirement is
        // added back: from 80 of 100 to 10 in the next level gives 10 - 80 + 100 = +30.
        gain.Text = $"+{result.AfterPoint - result.BeforePoint + (result.IsLevelUp ? result.RequiredPoint : 0)}";
        // On a level-up the old level is first shown as full, 100 of 100 in that example; the rest
        // appears after the new level has popped up.
        ShowPoints(result.IsLevelUp ? result.RequiredPoint : result.AfterPoint, result.RequiredPoint);
        await gauge.MoveTo(result.AfterGaugeAmount, GaugeUpSeconds);
        if (!result.IsLevelUp) return;

        onLevelUp();
        nextLevel.Text = result.IsReachedLevelMax ? SceneText.Common.Max.ToText() : $"{result.AfterLv}";
        await Tween.Value(levelPlace, Edge, BesideNext, AsideSeconds, MoveLevel);
        next.Active = true;
        await Tween.Run(this, PopSeconds, size => next.Transform.LocalScale = new(size, size, 1), pop);
        // No further level to fill, so the gauge and the points stay where the last level ended.
        if (result.IsReachedLevelMax) return;
        gauge.Value = 0;
        ShowPoints(result.AfterPoint, result.NextRequiredPoint);
        await gauge.MoveTo(result.NextAfterGaugeAmount, NextGaugeSeconds);
    }

    /// <summary>
    /// Only X changes; the height given by levelPlace is kept.
    /// </summary>
    void MoveLevel(float x) => levelPlace.AnchoredPosition = levelPlace.AnchoredPosition with { X = x };

    void ShowPoints(int point, int required) => points.Text = SceneText.Brushing.PointRatio.ToText(point, required);
}
