using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Items;

public static class ItemConstants
{
    /// <summary>Also the ids of the currencies; only paid gems have a currency for each platform.</summary>
    public const int COIN_ID = 101000001, FREE_GEM_ID = 101000002, PAID_GEM_ID = 101000003;
    public const int IOS_PAID_GEM_CURRENCY_ID = 101000003, ANDROID_PAID_GEM_CURRENCY_ID = 101000004;

    public const string NON_RARITY_ITEM_BG_NAME = "frame_thumbnail_bg_common", RARITY_ITEM_BG_NAME = "frame_thumbnail_bg_";
    public const string GRAY_OUT_ITEM_ICON_FRAME_NAME = "frame_thumbnail_gry", SELECTED_GRAY_OUT_ITEM_ICON_FRAME_NAME = "frame_thumbnail_red_gry";

    public static readonly Vector2 ItemIconSizeS = new(160), ItemIconSizeM = new(220), ItemIconSizeL = new(280);

    /// <summary>Icons are laid out at medium size.</summary>
    public static readonly Vector2 IconScaleS = ItemIconSizeS / ItemIconSizeM, IconScaleM = Vector2.One, IconScaleL = ItemIconSizeL / ItemIconSizeM;

    static readonly Color[] frameColors = [Color.Hex("#FAE6C3"), Color.Hex("#C7C7C7"), Color.Hex("#F2C089"), Color.Hex("#FAB997")];

    public static string GetItemIconBgName(Rarity rarity) => rarity switch
    {
        Rarity.None => NON_RARITY_ITEM_BG_NAME,
        <= Rarity.ThreeStar => RARITY_ITEM_BG_NAME + (int)rarity,
        _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null),
    };

    public static Color GetItemIconFrameColor(Rarity rarity) =>
        (int)rarity < frameColors.Length ? frameColors[(int)rarity] : throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null);

    public static string GetGrayOutItemIconFrameName(bool isSelected) => isSelected ? SELECTED_GRAY_OUT_ITEM_ICON_FRAME_NAME : GRAY_OUT_ITEM_ICON_FRAME_NAME;

    /// <summary>On the day that something was obtained and for seven days after it, by the calendar.</summary>
    public static bool IsNew(DateTime obtainedAt, DateTime now) => (now.Date - obtainedAt.Date).Days < 8;
}
