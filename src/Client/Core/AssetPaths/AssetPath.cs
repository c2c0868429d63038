/*
 * Builds the strings under which content is loaded and loads nothing itself, so a wrong id shows
 * up only when a caller uses the path. Each nested class serves one feature and puts an id or a
 * name into a fixed pattern; numbers pass through Of or its callers where the pattern must not
 * depend on the locale. Some classes lean on others: Banner takes its event pictures from
 * Event.Get, and Item borrows character icons from Character. The results must match the names of
 * the content exactly, zero padding included. Paths that begin with AppFacts.ShippedPath point to
 * files shipped with the program.
 */
using System.Globalization;
using Hidamari.Engine.Hosting;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Core.AssetPaths;

/// <summary>Load paths of the content, by feature. Names and ids come from the master data.</summary>
public static class AssetPath
{
    /// <summary>
    /// The parameter type keeps an interpolated string unformatted until it arrives here, so its
    /// numbers are written in the invariant culture. With a plain string parameter the current
    /// culture would format them first, and a minus sign, for one, could then differ between
    /// players.
    /// </summary>
    static string Of(FormattableString path) => path.ToString(CultureInfo.InvariantCulture);

    public static class Banner
    {
        /// <summary>
        /// The type decides both folder and padding. For id 7, Event gives
        /// Images/Event/0007/banner_event_0007 and EventGacha gives
        /// Images/Event/0007/banner_gacha_0007, so both expect the id of an event; Gacha gives
        /// Images/MainBanners/banner_gacha_7. A type without a case throws instead of yielding a
        /// path that leads nowhere.
        /// </summary>
        public static string GetBannerImagePath(MainBannerType bannerType, int id) => bannerType switch
        {
            MainBannerType.Event => Event.Get("banner_event", id),
            MainBannerType.EventGacha => Event.Get("banner_gacha", id),
            MainBannerType.Gacha => Of($"Images/MainBanners/banner_gacha_{id}"),
            _ => throw new InvalidOperationException($"{nameof(MainBannerType)}に想定外の値が渡されました。 : {bannerType}"),
        };
    }

    public static class Brushing
    {
        /// <summary>
        /// Pads to at least three digits, so posture 3 ends in Illust_cat_003. The background ids
        /// below are not padded.
        /// </summary>
        public static string GetIllustrationPosturePath(int postureType) => Of($"Images/BrushingPostures/Illust_cat_{postureType:000}");
        public static string GetBrushingBackgroundPath(int backgroundId) => Of($"Images/Brushing/Backgrounds/brushing_bg_{backgroundId}");
    }

    public static class CatRun
    {
        public static string GetSkinTilesetSpriteAtlasPaths(int tilesetId) => Of($"CatRun/Tilesets/catrun_tileset_{tilesetId}");
        /// <summary>
        /// The segment goes by its name, which is appended as it stands and must already have the
        /// spelling of the content.
        /// </summary>
        public static string GetRoadSegmentTemplatePaths(string segmentName) => "Prefab/MiniGame/CatRun/Tilemaps/" + segmentName;
    }

    public static class Character
    {
        public static string GetIconPath(int itemId) => Of($"Images/Characters/Icons/icon_chara{itemId}");
    }

    public static class Comic
    {
        public static string GetMovieRawAssetPath(int comicId) => Of($"Movies/Comics/{comicId}");
        public static string GetThumbnailPath(int comicId) => Of($"Images/Archives/Comics/Thumbnails/thumb_archive_anime_{comicId}");
    }

    public static class Event
    {
        public static string GetBackgroundPath(int eventId) => Get("bg_event", eventId);
        public static string GetEventLogoPath(int eventId) => Get("logo_event", eventId);
        public static string GetRankingPointIconPath(int eventId) => Get("icon_event_ranking", eventId);
        public static string GetGoodSignIconPath(int eventId) => Get("icon_event", eventId);
        public static string GetMissionPassBannerPath(int eventId) => Get("banner_event_pass", eventId);
        /// <summary>
        /// Expects the id of an item, unlike its neighbours, which take the id of the event.
        /// </summary>
        public static string GetEventPointIconPath(int itemId) => Item.GetIconPath(itemId);

        /// <summary>The same square out of focus, for lists.</summary>
        public static string GetSoftBackgroundPath(int eventId) => Get("bg_event_soft", eventId);

        /// <summary>What the festival is proud of, 380 high; the pivot is its foot.</summary>
        public static string GetCentrepiecePath(int eventId) => Get("centrepiece_event", eventId);

        /// <summary>One piece of what floats through the air.</summary>
        public static string GetFloatingPath(int eventId) => Get("air_event", eventId);

        /// <summary>One of the crew, dressed for the festival: Momo, Yuzu, Kuro or Sora.</summary>
        public static string GetCrewPath(int eventId, int characterItemId) => Of($"Prefab/Event/{eventId:D4}_{characterItemId}");

        /// <summary>
        /// Writes the padded id twice, for the folder and for the file: "bg_event" with 12 gives
        /// Images/Event/0012/bg_event_0012. Four digits are a minimum, so 12345 stays whole. Banner
        /// calls this too, so a change of the pattern moves its event banners as well.
        /// </summary>
        internal static string Get(string picture, int eventId) => Of($"Images/Event/{eventId:D4}/{picture}_{eventId:D4}");
    }

    public static class Field
    {
        /// <summary>
        /// These pictures depend on no id, so each path is fixed and has to change together with
        /// the content.
        /// </summary>
        public static string GetSoupResourcePath() => "Images/Fields/soup";
        public static string GetNoodleResourcePath() => "Images/Fields/noodle";
        public static string GetTanvelResourcePath() => "Images/Fields/tanvel";
        public static string GetTrayXResourcePath() => "Images/Fields/tray_x";
        public static string GetTrayZResourcePath() => "Images/Fields/tray_z";
    }

    public static class Fruit
    {
        public static string GetIconImagePath(int fruitId) => Of($"Images/Sample/fruit_{fruitId}");
    }

    public static class Furniture
    {
        public static string GetFurnitureResourcePath(int resourceId) => Of($"Images/Furnitures/furniture_{resourceId}");
    }

    /// <summary>
    /// Pictures here go by name, while the particle prefab goes by a type number. GetParticlesPath
    /// builds a path for type 0 like for any other, so the caller has to test for it before
    /// loading.
    /// </summary>
    public static class Gacha
    {
        public static string GetBannersImagePath(string name) => "Images/Gacha/Banners/" + name;
        public static string GetBackgroundsImagePath(string name) => "Images/Gacha/Backgrounds/" + name;
        public static string GetParticlesImagePath(string name) => "Images/Gacha/Particles/" + name;

        /// <summary>Type 0 has none.</summary>
        public static string GetParticlesPath(int particleType) => Of($"Prefab/Particles/gacha_select_bg_particle_{particleType}");

        /// <summary>One of the crew, dressed for the festival of that machine. Other machines have none: there everybody wears everyday clothes.</summary>
        public static string GetCrewPath(string contentName, int characterItemId) => $"Prefab/Gacha/{contentName}_{characterItemId}";

        public static string GetGachaPointIconPath(string iconName) => "Images/Gacha/GachaPoint/" + iconName;
    }

    public static class Illustration
    {
        public static string GetIllustrationAssetPath(int illustrationId) => Of($"Images/Archives/Illustrations/archive_illust_{illustrationId}");
        public static string GetThumbnailPath(int illustrationId) => Of($"Images/Archives/Illustrations/Thumbnails/thumb_archive_illust_{illustrationId}");
    }

    public static class Item
    {
        /// <summary>Currencies, decorations, costumes, brushes, tickets and the like each have a picture of their own.</summary>
        public static string GetIconPath(int itemId) => Of($"Images/Items/{itemId}");

        /// <summary>
        /// Types in the first group have one picture per item id, and characters have theirs in a
        /// folder of their own. Voices and comics share one picture per type, so there the id has
        /// no effect. A new ItemType throws until it gets a case here.
        /// </summary>
        public static string GetIconPath(ItemType itemType, int itemId) => itemType switch
        {
            ItemType.Currency or ItemType.Decoration or ItemType.Costume or ItemType.Brush or ItemType.Ticket or ItemType.Facility or ItemType.DecoPouch
                or ItemType.EventPoint or ItemType.Illustration or ItemType.Subscription or ItemType.OvalCoin => GetIconPath(itemId),
            ItemType.Character => Character.GetIconPath(itemId),
            ItemType.Voice => "Images/Items/Common/voice_common",
            ItemType.Comic => "Images/Items/Common/anime_cut_common",
            _ => throw new ArgumentOutOfRangeException(nameof(ItemType), itemType, "未実装のItemTypeが指定されました"),
        };
    }

    public static class LoginBonus
    {
        public static string GetBackgroundPath(int backgroundId) => Of($"Images/LoginBonus/Backgrounds/login_bonus_bg_{backgroundId}");
        public static string GetLogoPath(int logoId) => Of($"Images/LoginBonus/Logos/login_bonus_logo_{logoId}");
    }

    public static class Promotion
    {
        public static string GetPromotionDialogImagePath(string name) => "Images/Promotion/Dialogs/" + name;
    }

    public static class Shop
    {
        public const string ConsumeGemIconName = "Images/Shop/consume_icon_gem";
        /// <summary>
        /// Pads the group to four digits: 12 gives item_pack_icon_0012.
        /// </summary>
        public static string GetItemPackIconPath(int shopItemGroupId) => Of($"Images/Shop/item_pack_icon_{shopItemGroupId:D4}");
    }

    /// <summary>Skeletal figures.</summary>
    public static class Rig
    {
        public static string GetMainPath(int templateId) => Of($"Prefab/Spines/Main/{templateId}");
        /// <summary>
        /// Each pair of item and posture has its own prefab: item 101 in posture 2 gives
        /// Prefab/Spines/Brushing/101_2. The other figures need one id only, of a template or, for
        /// furniture, of a resource.
        /// </summary>
        public static string GetBrushingPath(int itemId, int postureType) => Of($"Prefab/Spines/Brushing/{itemId}_{postureType}");
        public static string GetFrontRigPath(int templateId) => Of($"Prefab/Spines/FrontSpine/{templateId}");
        public static string GetFurniturePath(int resourceId) => Of($"Prefab/Spines/Furniture/{resourceId}");
    }

    /// <summary>Cue sheets by name; where there are two files, the second holds the waves.</summary>
    public static class Sound
    {
        public const string AcfFileName = "kivo_acf.acf", DspSettingName = "Mixer";
        /// <summary>
        /// Put together at each call and not stored, so it follows the current value of
        /// AppFacts.ShippedPath.
        /// </summary>
        public static string ResourceFilePath => AppFacts.ShippedPath + "/Sounds";

        public static (string Sheet, string Waves) GetBgmPath(string name) => WithWaves("Sounds/Bgm/" + name);
        public static (string Sheet, string Waves) GetMePath(string name) => WithWaves("Sounds/Me/" + name);
        public static (string Sheet, string Waves) GetVoicePath(string name) => WithWaves("Sounds/Voice/" + name);
        public static string GetSePath(string name) => "Sounds/Se/" + name;
        public static string GetEnvPath(string name) => "Sounds/Env/" + name;

        /// <summary>
        /// Both files lie side by side and differ only in the suffix: the sheet Sounds/Bgm/a goes
        /// with the waves Sounds/Bgm/a_awb. Se and Env sheets come without a second path.
        /// </summary>
        static (string, string) WithWaves(string sheet) => (sheet, sheet + "_awb");
    }
}

/// <summary>Files that come with the program.</summary>
public static class EmbedAssetPath
{
    public static class Movie
    {
        public static string TitlePath => AppFacts.ShippedPath + "/Movies/Title/pelnori_TT_half.usme";
    }
}
