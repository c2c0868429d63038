/*
 * Puts a decoration's tags, its new mark and optional covers onto an ItemIconView, inside its
 * Look, so that they scale with it. Initialize writes all texts at once; afterwards the Enable
 * methods only choose which is visible. Quantity and the four tags take turns: switching one on
 * goes through DisableAllText first. The order of calls therefore matters, and the last one
 * switched on wins.
 */
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Decorating;

namespace Hidamari.Game.Items.Icons;

/// <summary>A decoration in its frame with one fact about it: that by which its list is ordered.</summary>
public sealed class DecorationItemIconView : Component, ICompound
{
    const float AboveStars = 50;

    readonly ItemIconView icon;
    /// <summary>
    /// All four lie on the same spot, so no two may be active together.
    /// </summary>
    readonly Tag breakLimit = Fact(Sprites.TagPaper), maxBreakLimit = Fact(Sprites.TagCoral), effectValue = Fact(Sprites.TagPaper), createAt = Fact(Sprites.TagPaper);
    readonly SceneObject newIcon = NewMark.Build(Place.TopLeft(34, 16, 124, 62));
    DecorationItemIconPresenter? presenter;
    DecorationItemIconOption option;

    public DecorationItemIconView(RectTransform place, DecorationItemIconOption option)
    {
        this.option = option;
        icon = new(Place.Center(0, 0), option.ItemIconOption);
        foreach (var part in (ReadOnlySpan<SceneObject>)[breakLimit.Object, maxBreakLimit.Object, effectValue.Object, createAt.Object, newIcon])
        {
            part.Active = false;
            icon.Look.Add(part);
        }
        _ = new SceneObject("Decoration", place) { this, icon.Object };
    }

    static Tag Fact(string look) => new("", look, ItemIconView.LowerRight(AboveStars));

    public RectTransform RectTransform => (RectTransform)Transform;

    /// <summary>Lies over the picture; the stars stay above it.</summary>
    public void AddCover(SceneObject cover)
    {
        icon.Look.Add(cover);
        // Adding put the cover last, over everything; this moves it down to the stars. They are
        // found by the name that ItemIconView gives them, so a new name there must be repeated
        // here.
        cover.SiblingIndex = icon.Look.Find("Stars")!.SiblingIndex;
    }

    public void Initialize(DecorationItemIconPresenter presenter, DecorationItemIconOption? overrideOption = null)
    {
        this.presenter = presenter;
        var decoration = presenter.Decoration;
        icon.Initialize(presenter.ItemIconPresenter, option.ItemIconOption);
        icon.SetRarity(decoration.Rarity);
        // The count includes the first copy: a count of 3 reads "+2". A count of 1 would read
        // "+0", but EnableBreakLimitCountText does not show it.
        breakLimit.Text = $"+{decoration.BreakLimitCount - 1}";
        maxBreakLimit.Text = SceneText.Common.Max.ToText();
        effectValue.Text = ((decimal)decoration.EffectValue).ToStringWithUnit("F2");
        Write(decoration.CreateAt);
        DisableAllText();
        EnableNewIcon(decoration.IsNewDecoration);
        // Must precede SetOption, because it clears quantity and tags, even when the decoration is
        // owned, and SetOption then switches on what the option wants.
        EnableNonPossession(decoration.Qty == 0);
        SetOption(overrideOption ?? option);
    }

    /// <summary>
    /// Quantity comes first and limit breaks second, so with both enabled the limit breaks hide the
    /// quantity. That also happens for a count of 1, where neither is seen. With
    /// EnableBreakLimitCount off, the quantity stays.
    /// </summary>
    public void SetOption(DecorationItemIconOption option)
    {
        this.option = option;
        icon.SetOption(option.ItemIconOption);
        SetIconSize(option.ItemIconOption.IconSize);
        EnableQtyText(option.ItemIconOption.EnableQuantity);
        // Before the first Initialize there is no decoration to ask; Initialize calls this again
        // once there is one.
        if (presenter == null) return;
        EnableBreakLimitCountText(option.EnableBreakLimitCount);
        EnableNewIcon(presenter.Decoration.IsNewDecoration);
    }

    public void SetIconSize(ItemIconSize size) => icon.FitInto(RectTransform, size);

    /// <summary>Shows what the list is ordered by, if it can be shown.</summary>
    public void SetSortType(DecorationSortType sortType)
    {
        // Every other order clears the icon, the quantity included.
        switch (sortType)
        {
            case DecorationSortType.EffectValue: EnableEffectValueText(true); break;
            case DecorationSortType.LimitBreakCount: EnableBreakLimitCountText(true); break;
            case DecorationSortType.CreateAt: EnableCreateAtText(true); break;
            default: DisableAllText(); break;
        }
    }

    public void DisableAllText()
    {
        icon.EnableQtyText(false);
        foreach (var fact in (ReadOnlySpan<Tag>)[breakLimit, maxBreakLimit, effectValue, createAt]) fact.Object.Active = false;
    }

    public void EnableQtyText(bool isEnable)
    {
        // Switching off leaves the tags as they are, so a fact that is already shown survives it.
        if (isEnable) DisableAllText();
        icon.EnableQtyText(isEnable);
    }

    /// <summary>A single copy has nothing to tell.</summary>
    public void EnableBreakLimitCountText(bool isEnable) => EnableAlone(presenter is { Decoration.IsMaxBreakLimit: true } ? maxBreakLimit : breakLimit, isEnable, presenter?.Decoration.BreakLimitCount > 1);
    public void EnableEffectValueText(bool isEnable) => EnableAlone(effectValue, isEnable);
    /// <summary>
    /// A decoration without a date has an empty text here and shows no tag.
    /// </summary>
    public void EnableCreateAtText(bool isEnable) => EnableAlone(createAt, isEnable, createAt.Text.Length > 0);


    /// <summary>Another one than that of the first copy.</summary>
    public void ShowDate(DateTime date)
    {
        Write(date);
        EnableCreateAtText(true);
    }

    /// <summary>
    /// DateTime.MinValue counts as no date and gives an empty text, by which EnableCreateAtText
    /// knows that there is nothing to show.
    /// </summary>
    void Write(DateTime date) => createAt.Text = date == DateTime.MinValue ? "" : date.FormatToLocal(DateTimeFormatType.YearMonthDay);

    /// <summary>
    /// The others go even when this fact has no content, so a list never mixes two kinds of fact.
    /// With isEnable false only this one tag is hidden.
    /// </summary>
    void EnableAlone(Tag fact, bool isEnable, bool hasContent = true)
    {
        if (isEnable) DisableAllText();
        fact.Object.Active = isEnable && hasContent;
    }

    /// <summary>
    /// The option can only forbid the mark, not force it. SetOption sets it anew from the
    /// decoration.
    /// </summary>
    public void EnableNewIcon(bool isEnable) => newIcon.Active = isEnable && option.EnableNewIcon;

    /// <summary>
    /// Clears the tags for false too; a fact that should be seen has to be enabled after this call.
    /// </summary>
    public void EnableNonPossession(bool isEnable)
    {
        DisableAllText();
        icon.EnableNonPossession(isEnable);
    }

    /// <summary>It stands in the restaurant.</summary>
    public void EnablePlacedIcon(bool isEnable)
    {
        icon.EnableGrayOut(isEnable);
        icon.EnableGrayText(isEnable, SceneText.Decoration.Placed.ToText());
    }

    public void SetLocked(bool isLocked) => icon.SetLocked(isLocked);
    public void EnableSelect(bool isEnable) => icon.EnableSelect(isEnable);
    public void EnableGrayOut(bool isEnable) => icon.EnableGrayOut(isEnable);
    public void EnableGrayText(bool isEnable, string text) => icon.EnableGrayText(isEnable, text);
}
