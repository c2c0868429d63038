namespace Hidamari.Game.Brushing.Limit;

/// <summary>One way to a further brushing today: what is left of it, and the button that takes it.</summary>
public sealed class BrushingOffer : Component, ICompound
{
    readonly Label left = new("", TextLook.Title(50)), after = new("", TextLook.Title(58, TextLook.Price));
    readonly SceneObject becomes;

    public BrushingOffer(Caption caption, ButtonLook look, SceneObject icon)
    {
        Button = new(caption, look, Place.Right(218, 0, 380, 104));
        becomes = new("Becomes", Place.Left(286, 0, 140, 80))
        {
            new SceneObject("Arrow", Place.Left(26, 0, 44, 44)) { Pictures.Of(Sprites.ChevronRight) }, new SceneObject("After", Place.Right(36, 0, 84, 80)) { after },
        };
        _ = new SceneObject("Offer", Place.Top(0, 0, 840, 176))
        {
            this, new Skin(Sprites.RowPlain) { TakesTouches = false }, icon, new SceneObject("Left", Place.Left(196, 0, 130, 80)) { left }, becomes, Button,
        };
    }

    public TextButton Button { get; }
    public bool IsAvailable { get; private set; }

    /// <param name="now">How many are left.</param>
    /// <param name="then">How many will be.</param>
    public void Show(bool isAvailable, string now, string? then = null)
    {
        (IsAvailable, Object.Active, Button.IsEnable) = (isAvailable, isAvailable, isAvailable);
        (left.Text, after.Text, becomes.Active) = (now, then, then != null);
    }
}
