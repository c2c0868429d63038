using System.Globalization;
using System.Numerics;
using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Items.Icons;

/// <summary>
/// An item in its frame. Lists use one view for one item after another: what a caller switched on by hand (grey, chosen) stays until it
/// is switched off.
/// </summary>
public sealed partial class ItemIconView : Component, ICompound
{
    readonly SerialDisposable subscriptions = new();
    ItemIconPresenter? presenter;
    ItemIconOption option;

    public void Initialize(ItemIconPresenter presenter, ItemIconOption? overrideOption = null)
    {
        this.presenter = presenter;
        icon.Sprite = null;
        subscriptions.Disposable = presenter.IconSprite.Subscribe(sprite => icon.Sprite = sprite ?? icon.Sprite);
        quantity.Text = "×" + presenter.Item.Qty.ToString("#,0.##", CultureInfo.InvariantCulture);
        SetOption(overrideOption ?? option);
        FitQuantity();
    }

    protected override void OnWake()
    {
        button.OnClickAsObservable.Where(_ => option.EnableButtonTap).Subscribe(_ => presenter?.OnClickButton()).AddTo(this);
        button.OnHoldStartAsObservable.Where(isEnable => isEnable && option.EnableButtonLongTap).Subscribe(_ => presenter?.OnLongTapButton()).AddTo(this);
        subscriptions.AddTo(this);
    }

    public void SetOption(ItemIconOption option)
    {
        this.option = option;
        SetIconSize(option.IconSize);
        PlaceStars(option.AreStarsAbove);
        quantity.Object.Active = option.EnableQuantity;
        EnableButton(option.EnableButtonTap, option.EnableButtonLongTap);
    }

    void PlaceStars(bool isAbove)
    {
        var place = (RectTransform)stars.Transform;
        place.AnchorMin = place.AnchorMax = new(.5f, isAbove ? 1 : 0);
        place.AnchoredPosition = new(0, isAbove ? -3 : 2);
    }

    public void EnableButton(bool isEnableTap, bool isLongTap)
    {
        (button.IsHoldable, button.IsAvailable, touches.TakesTouches) = (isLongTap, isEnableTap || isLongTap, isEnableTap || isLongTap);
        button.SoundMoments = (isEnableTap ? AppButton.SeTrigger.OnClick : 0) | (isLongTap ? AppButton.SeTrigger.OnLongTap : 0);
    }

    /// <summary>Whether a tap does anything now.</summary>
    public void SetLocked(bool isLocked) => button.Sound = isLocked ? AppButton.SeType.Locked : AppButton.SeType.Ok;

    public void SetIconSize(ItemIconSize size)
    {
        if (ScaleOf(size) is not { } scale) return;
        Transform.LocalScale = new(scale, 1);
        FitQuantity();
    }

    /// <summary>Small icons have letters as large as the others, as far as the frame has room.</summary>
    void FitQuantity()
    {
        var room = Side / ((RectTransform)quantity.Transform).Width;
        var scale = Math.Max(1, Math.Min(ReadableScale / Transform.LocalScale.X, room));
        quantity.Transform.LocalScale = new(scale, scale, 1);
    }

    /// <summary>None for a free one.</summary>
    static Vector2? ScaleOf(ItemIconSize size) => size switch
    {
        ItemIconSize.S => ItemConstants.IconScaleS, ItemIconSize.M => ItemConstants.IconScaleM, ItemIconSize.L => ItemConstants.IconScaleL, _ => null,
    };

    /// <summary>For an element around the icon: gives it the size, or fills it when the size is free.</summary>
    internal void FitInto(RectTransform frame, ItemIconSize size)
    {
        SetIconSize(size);
        if (ScaleOf(size) is { } scale) (frame.Width, frame.Height) = (scale.X * Side, scale.Y * Side);
        else
        {
            Transform.LocalScale = new(frame.Width / Side, frame.Height / Side, 1);
            FitQuantity();
        }
    }

    /// <summary>Ground, stars and light. Icons of items without a rarity need no call.</summary>
    public void SetRarity(Rarity rarity)
    {
        ground.Sprite = ItemConstants.GetItemIconBgName(rarity);
        stars.SetSprite(rarity == Rarity.None ? "" : Sprites.Stars((int)rarity), nativeSize: true);
        glow.Active = rarity == Rarity.ThreeStar && !grayOut.Active;
    }

    public void EnableQtyText(bool isEnable) => quantity.Object.Active = isEnable;

    public void EnableGrayOut(bool isEnable)
    {
        grayOut.Active = isEnable;
        icon.Color = Color.White.WithAlpha(isEnable ? .5f : 1);
        stars.Alpha = isEnable ? .5f : 1;
        glow.Active = !isEnable && ground.Sprite == Sprites.Frame((int)Rarity.ThreeStar);
    }

    public void EnableGrayText(bool isEnable, string text)
    {
        grayText.Object.Active = isEnable;
        grayText.Text = text;
    }

    public void EnableNonPossession(bool isEnable)
    {
        EnableGrayOut(isEnable);
        EnableGrayText(isEnable, isEnable ? SceneText.Common.NonPossession.ToText() : "");
    }

    /// <summary>Marks the icon as chosen, also a greyed one.</summary>
    public void EnableSelect(bool isEnable)
    {
        chosen.Active = isEnable;
        tick.Active = isEnable;
    }
}
