/*
 * Builds the bar at the bottom in two steps. Build sets up the canvas with an empty bar and its
 * FooterView, and Fill later adds the characters' panel, the wood, the buttons and the animator.
 * Fill returns the same objects as FooterParts, so that the caller can reach them by button type
 * without searching the scene.
 */
using Hidamari.Game.Hud.Panel;

namespace Hidamari.Game.Hud.Footer;

/// <summary>What the bar consists of.</summary>
public sealed record FooterParts(IReadOnlyList<FooterButton> Buttons, Animator Animator, CharacterInfoPanelView CharacterInfoPanel, CanvasGroup NightWood)
{
    /// <summary>
    /// Throws for a type without a button; Fill makes one for each type it lists.
    /// </summary>
    public FooterButton this[FooterButtonType type] => Buttons.First(button => button.Type == type);
}

static class FooterLayout
{
    /// <summary>
    /// Character and Close share the middle column, so only these two have a clip with which they
    /// appear.
    /// </summary>
    static readonly AnimatorPlan layouts = AnimatorPlan.Of(new("Rest"), new("Open", Appear(FooterButtonType.Character)), new("Close", Appear(FooterButtonType.Close)));

    /// <summary>
    /// Grows from half size past full size, 1.08 at 0.18 s, and settles at 1 after 0.3 s. It is
    /// fully opaque after 0.1 s already.
    /// </summary>
    static Clip Appear(FooterButtonType button) =>
        new($"{button}", .3f) { ClipTrack.Scale($"{button}", (0, .5f), (.18f, 1.08f), (.3f, 1)), ClipTrack.Alpha($"{button}", (0, 0), (.1f, 1)) };

    public static SceneObject Build() => new("Footer", new RectTransform()) { new Canvas { Order = CanvasOrder.Bars }, new SceneObject("Bar", Place.Fill()) { new FooterView() } };

    /// <summary>Needs the texts of the master data, which are not there yet when the scene is built.</summary>
    public static FooterParts Fill(SceneObject bar)
    {
        // The night wood starts invisible above the day wood. It goes into the parts as well, so
        // that their holder can fade it in.
        var night = new CanvasGroup { Alpha = 0 };
        var parts = new FooterParts(
        [
            Button(FooterButtonType.Deco, 0, SceneText.Fotter.DecorationButton, Sprites.RingCoral, Sprites.Sofa),
            Button(FooterButtonType.Gacha, 1, SceneText.Fotter.GachaButton, Sprites.RingLavender, Sprites.Capsules),
            Button(FooterButtonType.Character, 2, SceneText.Fotter.CharacterButton, Sprites.RingMustard, Sprites.Paw),
            Button(FooterButtonType.Close, 2, SceneText.Fotter.CloseButton, Sprites.RingWood, Sprites.Home),
            Button(FooterButtonType.Mission, 3, SceneText.Fotter.MissionButton, Sprites.RingTeal, Sprites.Missions),
            Button(FooterButtonType.Menu, 4, SceneText.Fotter.MenuButton, Sprites.RingSky, Sprites.Menu),
        ], new Animator { Plan = layouts }, CharacterInfoPanelLayout.Build(), night);
        parts[FooterButtonType.Close].Button.Sound = AppButton.SeType.Cancel;
        // A face fills its ring, unlike a sign.
        parts[FooterButtonType.Character].Button.Icon.Place.StoredSize = new(136, 136);
        bar.Add(parts.CharacterInfoPanel.Object);
        bar.Add(new SceneObject("Wood", Place.BottomBar(210, -2)) { new Skin(Sprites.Wood), new SceneObject("Night", Place.Fill()) { night, new Skin(Sprites.WoodNight) { TakesTouches = false } } });
        foreach (var button in parts.Buttons) bar.Add(button.Button.Object);
        bar.Add(parts.Animator);
        return parts;
    }

    /// <summary>The middle of the bar is higher, and its button larger.</summary>
    static FooterButton Button(FooterButtonType type, int column, SceneTextId name, string ring, string icon)
    {
        // Columns stand 211 apart around the middle of a width of 1080: column 0 lies at 118 - 540
        // = -422, column 2 at 0 and column 4 at 422. The heights fall off evenly to both sides,
        // 140, 128, 122.
        var (size, height) = column == 2 ? (160, 140) : (146, column is 1 or 3 ? 128 : 122);
        var button = new RingButton(name, ring, icon, Place.Bottom(118 + column * 211 - 540, height, size, size));
        // The clips in Appear name their tracks by button type, so the object must carry the same
        // name.
        button.Object.Name = $"{type}";
        return new(type, button);
    }
}
