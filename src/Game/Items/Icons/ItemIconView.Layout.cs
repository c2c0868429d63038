namespace Hidamari.Game.Items.Icons;

partial class ItemIconView
{
    /// <summary>Icons are laid out at medium size and scaled as a whole.</summary>
    public const float Side = 220;

    const float ReadableScale = .86f;

    readonly AppButton button = new() { IsHoldable = true };
    readonly TouchArea touches = new();
    readonly Skin ground = new(Sprites.Frame(0)) { TakesTouches = false };
    readonly Image icon = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Image stars = new() { TakesTouches = false, HidesWithoutSprite = true };
    readonly Tag quantity = new("", Sprites.TagInk, LowerRight(26)), grayText = new("", Sprites.TagInk, Place.Center(0, 0, 214, 46));
    readonly SceneObject glow = new("Glow", Place.Fill()) { new Skin(Sprites.FrameGlow) { TakesTouches = false } };
    readonly SceneObject chosen = new("Chosen", Place.Fill()) { new Skin(Sprites.FrameChosen) { TakesTouches = false } };
    readonly SceneObject tick = new("Tick", Place.TopRight(4, 4, 56, 56)) { Pictures.Of(Sprites.Tick) };
    readonly SceneObject grayOut = new("Off", Place.Fill()) { new Skin(Sprites.FrameOff) { TakesTouches = false } };

    /// <summary>Everything that is seen, for those who add to it.</summary>
    internal SceneObject Look { get; }

    /// <param name="place">Its size only counts for a free icon; put the others into a place of <see cref="Side"/>.</param>
    public ItemIconView(RectTransform place, ItemIconOption? option = null)
    {
        this.option = option ?? new();
        foreach (var rare in (ReadOnlySpan<SceneObject>)[glow, chosen, tick, grayOut, grayText.Object]) rare.Active = false;
        place.StoredSize = new(Side, Side);
        Look = new("Look", Place.Fill())
        {
            glow, chosen, new SceneObject("Ground", Place.Fill()) { ground }, grayOut, new SceneObject("Icon", Place.Fill(12, 12, 12, 12)) { icon },
            new SceneObject("Stars", Place.Bottom(0, 2, 0, 0)) { stars }, quantity, grayText, tick,
        };
        _ = new SceneObject("Item", place) { this, button, touches, new Animator { Plan = ButtonMotion.Plan }, Look };
    }

    /// <summary>Grows to the left.</summary>
    internal static RectTransform LowerRight(float y) => Place.BottomRight(107, y, 202, 42).WithPivot(1, .5f);
}
