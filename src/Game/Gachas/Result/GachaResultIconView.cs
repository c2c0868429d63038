namespace Hidamari.Game.Gachas.Result;

/// <summary>One drawn thing in its frame, with a word about what it did. Laid out for a table of ten; a lone one is shown larger as a whole.</summary>
public sealed class GachaResultIconView : Component, ICompound
{
    public const float Width = 204, Height = 267;

    static readonly Color newText = Color.Hex("#e0694f"), raisedText = Color.Hex("#3f9a8c"), fullText = Color.Hex("#8d78cb");

    readonly Animator animator = new() { Plan = ResultIconMotions.Plan };
    readonly string entrance;

    public GachaResultIconView(GachaResultIconPresenter presenter, RectTransform place)
    {
        entrance = presenter.Entrance;
        var text = new Label(presenter.Caption, TextLook.Title(25, entrance == ResultIconMotions.NewIn ? newText : entrance == ResultIconMotions.CountUpIn ? raisedText : fullText));
        _ = new SceneObject(presenter.Name, place)
        {
            this,
            new SceneObject("Icon", Place.Top(0, Width / 2, Width, Width))
            {
                animator, new CanvasGroup { Alpha = 0 },
                new SceneObject("Glow", Place.Fill()) { new Skin(Sprites.FrameGlow) },
                new SceneObject("Ground", Place.Fill()) { new Skin(Sprites.Frame((int)presenter.Rarity)) },
                new SceneObject("Thing", Place.Fill(12, 12, 12, 12)) { Picture(presenter.IconSprite) },
                new SceneObject("Ticket", Place.Fill(20, 20, 20, 20)) { Picture(presenter.DecoTicketSprite) },
                new SceneObject("Stars", Place.Bottom(0, 2, 41 * (int)presenter.Rarity + 10, 50)) { Pictures.Of(Sprites.Stars((int)presenter.Rarity)) },
                new SceneObject("Flash", Place.Fill(-40, -40, -40, -40)) { Pictures.Of(Sprites.Glow) },
                Mark("New", Sprites.NewMark, "NEW"), Mark("Max", Sprites.TagCoral, SceneText.Gacha.MaxBreakLimit.ToText()),
                new SceneObject("Text", Place.Bottom(0, -44, Width + 12, 40)) { text },
            },
        };
        Object.Find("Icon/Glow")!.Active = presenter.Rarity == Rarity.ThreeStar;
    }

    static Image Picture(Sprite? sprite) => new(sprite) { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };

    static SceneObject Mark(string name, string sprite, string text)
    {
        var mark = new SceneObject(name, Place.TopLeft(26, 12, 92, 46)) { new Skin(sprite), new SceneObject("Text", Place.Fill(8, 0, 8, 2)) { new Label(text, TextLook.Title(26, TextLook.Cream)) } };
        mark.Transform.LocalAngle = 10;
        return mark;
    }

    public void PlayStartAnimation() => animator.Play(entrance, 0);
    public void PlayLoopAnimation() => animator.SetTrigger(ResultIconMotions.Loop);
}
