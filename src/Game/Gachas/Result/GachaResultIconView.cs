/*
 * Builds the scene objects for one drawn thing and plays its motions. The constructor reads the
 * sprites once, so the presenter's pictures must be loaded before it runs. The entrance chosen
 * there decides both the caption's colour and the state that PlayStartAnimation plays later. The
 * clips of ResultIconMotions find their targets by the child names given here, so a name changed
 * in one place must change in the other.
 */
namespace Hidamari.Game.Gachas.Result;

/// <summary>One drawn thing in its frame, with a word about what it did.</summary>
public sealed class GachaResultIconView : Component, ICompound
{
    /// <summary>
    /// At size 1. The square picture takes the upper 204, which leaves 63 below it for the caption.
    /// ResultTable spaces its places by the same numbers.
    /// </summary>
    public const float Width = 204, Height = 267;

    static readonly Color newText = Color.Hex("#e0694f"), raisedText = Color.Hex("#3f9a8c"), fullText = Color.Hex("#8d78cb");

    readonly Animator animator = new() { Plan = ResultIconMotions.Plan };
    readonly string entrance;

    /// <param name="size">1 on a table of ten. Letters that are stretched afterwards would blur.</param>
    public GachaResultIconView(GachaResultIconPresenter presenter, RectTransform place, float size = 1)
    {
        entrance = presenter.Entrance;
        // Tickets and a limit reached for the first time share the third colour.
        var text = new Label(presenter.Caption, TextLook.Title(25 * size, entrance == ResultIconMotions.NewIn ? newText : entrance == ResultIconMotions.CountUpIn ? raisedText : fullText));
        // The icon starts at alpha 0 and stays unseen until its entrance raises it, so all icons
        // can be laid out before the first one plays.
        _ = new SceneObject(presenter.Name, place)
        {
            this,
            new SceneObject("Icon", Place.Top(0, Width / 2 * size, Width * size, Width * size))
            {
                animator, new CanvasGroup { Alpha = 0 },
                new SceneObject("Glow", Place.Fill()) { new Skin(Sprites.FrameGlow) },
                new SceneObject("Ground", Place.Fill()) { new Skin(Sprites.Frame((int)presenter.Rarity)) },
                new SceneObject("Thing", Place.Fill(12, 12, 12, 12)) { Picture(presenter.IconSprite) },
                new SceneObject("Ticket", Place.Fill(20, 20, 20, 20)) { Picture(presenter.DecoTicketSprite) },
                new SceneObject("Stars", Place.Bottom(0, 2, (41 * (int)presenter.Rarity + 10) * size, 50 * size)) { Pictures.Of(Sprites.Stars((int)presenter.Rarity)) },
                new SceneObject("Flash", Place.Fill(-40, -40, -40, -40)) { Pictures.Of(Sprites.Glow) },
                Mark("New", "NEW", size), Mark("Max", SceneText.Gacha.MaxBreakLimit.ToText(), size),
                new SceneObject("Text", Place.Bottom(0, -44 * size, (Width + 12) * size, 40 * size)) { text },
            },
        };
        Object.Find("Icon/Glow")!.Active = presenter.Rarity == Rarity.ThreeStar;
    }

    /// <summary>
    /// A thing that became no ticket has no ticket sprite, and hiding on null lets every icon use
    /// the same tree.
    /// </summary>
    static Image Picture(Sprite? sprite) => new(sprite) { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };

    /// <summary>
    /// Both marks are built for each icon; the entrance clip decides which of them is seen, if any.
    /// </summary>
    static SceneObject Mark(string name, string text, float size)
    {
        var mark = new SceneObject(name, Place.TopLeft(26 * size, 12 * size, 92 * size, 46 * size)) { new Skin(Sprites.NewMark), new SceneObject("Text", Place.Fill(8, 0, 8, 2)) { new Label(text, TextLook.Title(26 * size, TextLook.Cream)) } };
        mark.Transform.LocalAngle = 10;
        return mark;
    }

    public void PlayStartAnimation() => animator.Play(entrance, 0);
    /// <summary>
    /// The plan takes this trigger only at the end of a state, so an entrance still under way is
    /// played out first.
    /// </summary>
    public void PlayLoopAnimation() => animator.SetTrigger(ResultIconMotions.Loop);
}
