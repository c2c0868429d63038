/*
 * Wraps an ItemIconView for a costume and fits it into its own place. Nearly all calls go straight
 * to the inner icon; what is added here is the hidden quantity and the mark for a costume that is
 * being worn.
 */
namespace Hidamari.Game.Items.Icons;

/// <summary>A costume in its frame. There is only ever one of each.</summary>
public sealed class CostumeItemIconView : Component, ICompound
{
    readonly ItemIconView icon;
    ItemIconOption option;

    public CostumeItemIconView(RectTransform place, ItemIconOption option)
    {
        this.option = option;
        icon = new(Place.Center(0, 0), option);
        _ = new SceneObject("Costume", place) { this, icon.Object };
    }

    public RectTransform RectTransform => (RectTransform)Transform;

    public void Initialize(CostumeItemIconPresenter presenter, ItemIconOption? overrideOption = null)
    {
        icon.Initialize(presenter.ItemIconPresenter, option);
        // An override is also stored, so it holds for later calls of Initialize that bring none.
        SetOption(overrideOption ?? option);
        // Has to come after SetOption, which shows the quantity whenever the option allows it.
        icon.EnableQtyText(false);
    }

    public void SetOption(ItemIconOption option)
    {
        this.option = option;
        icon.SetOption(option);
        SetIconSize(option.IconSize);
    }

    public void SetIconSize(ItemIconSize size) => icon.FitInto(RectTransform, size);

    /// <summary>
    /// Uses the same grey and the same text as EnableNonPossession, so of the two the later call
    /// decides what is seen.
    /// </summary>
    public void EnableWoreIcon(bool isEnable)
    {
        icon.EnableGrayOut(isEnable);
        icon.EnableGrayText(isEnable, SceneText.Costume.Wore.ToText());
    }

    public void EnableNonPossession(bool isEnable) => icon.EnableNonPossession(isEnable);
    public void EnableSelect(bool isEnable) => icon.EnableSelect(isEnable);
    public void EnableGrayOut(bool isEnable) => icon.EnableGrayOut(isEnable);
    public void EnableGrayText(bool isEnable, string text) => icon.EnableGrayText(isEnable, text);
}
