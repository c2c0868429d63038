/*
 * Builds the sign for one step with two looks of the same caption: a plain label at rest and a
 * ringed tag for its turn, one of which is active at a time. The view sets HasTurn on each step as
 * a phase begins.
 */
namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>One of the things to do for a bowl. The one whose turn it is stands out.</summary>
public sealed class CookingStep : Component, ICompound
{
    const float PopIn = .25f;

    readonly SceneObject rest, turn, icon;

    public CookingStep(PhaseType type, Caption caption, float x)
    {
        Type = type;
        rest = new("Rest", Place.Center(0, 62, 220, 44)) { new Label(caption.Text, TextLook.Title(30)) };
        turn = new("Turn", Place.Center(0, 0)) { new SceneObject("Ring", Place.Center(0, -26, 128, 128)) { Pictures.Of(Sprites.RingTeal) }, new Tag(caption, Sprites.TagTeal, Place.Center(0, 62, 0, 48)) };
        icon = new("Icon", Place.Center(0, -26, 92, 92)) { Pictures.Of(MiniGameSprites.Phase((int)type)) };
        _ = new SceneObject($"Step{type}", Place.Center(x, 0, 0, 0)) { this, turn, rest, icon };
        // Goes through the setter, so the sign starts at rest and the icon doesn't pop.
        HasTurn = false;
    }

    public PhaseType Type { get; }

    public bool HasTurn
    {
        get => turn.Active;
        set
        {
            (turn.Active, rest.Active) = (value, !value);
            // Runs whenever true is set, even if it was true before. OutBack carries the scale a
            // little beyond 1 before it settles.
            if (value) Tween.Run(icon, PopIn, t => icon.Transform.LocalScale = new(t, t, 1), Ease.OutBack);
        }
    }
}
