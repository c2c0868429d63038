using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Pictures, sounds, films and animations that rows ask for.</summary>
static class AssetCheck
{
    public static void Run(MemoryDatabase db, IContentIndex content, ProblemList problems)
    {
        void Picture(object row, string path) => Demand(path.Length == 0 || content.HasPicture(path), row, $"picture {path} is missing", "Draw it: a recipe in Art.");
        void File(object row, string path) =>
            Demand(content.HasFile(path), row, $"{path} is missing", path.StartsWith("Movies", StringComparison.Ordinal) ? "Film it: a recipe in Films." : "Add a recipe for the file, or a layout of that name to the game.");
        void Cue(object row, string sheet, string cue) => Demand(content.HasCue(sheet, cue), row, $"cue {cue} is missing in {sheet}", "Record it, and add a line to Sounds/cues.json.");
        void Demand(bool isThere, object row, string problem, string remedy)
        {
            problems.Remedy = remedy;
            problems.Unless(isThere, row, problem);
        }

        foreach (var item in db.ItemMasterTable.All) Picture(item, ItemPicture(item));
        foreach (var row in db.ComicMasterTable.All)
        {
            File(row, $"Movies/Comics/{row.Id}");
            Picture(row, $"Images/Archives/Comics/Thumbnails/thumb_archive_anime_{row.Id}");
        }
        foreach (var row in db.IllustrationMasterTable.All)
        {
            Picture(row, $"Images/Archives/Illustrations/archive_illust_{row.Id}");
            Picture(row, $"Images/Archives/Illustrations/Thumbnails/thumb_archive_illust_{row.Id}");
        }
        foreach (var row in db.BrushingBackgroundMasterTable.All) Picture(row, $"Images/Brushing/Backgrounds/brushing_bg_{row.ResourceId}");
        foreach (var row in db.FurnitureMasterTable.All)
            foreach (var part in FurnitureParts((FurnitureType)row.FurnitureType)) Picture(row, $"Images/Furnitures/furniture_{row.ResourceId}{part}");
        foreach (var row in db.EventMasterTable.All)
        {
            Cue(row, $"Sounds/Bgm/{row.BgmPath}", row.BgmCueName);
            foreach (var name in new[] { "logo_event", "bg_event", "bg_event_soft", "centrepiece_event", "icon_event_ranking", "icon_event", "banner_event_pass", "banner_event" })
                Picture(row, $"Images/Event/{row.Id:0000}/{name}_{row.Id:0000}");
        }
        foreach (var row in db.MainBannerMasterTable.All)
            Picture(row, (MainBannerType)row.BannerType switch
            {
                MainBannerType.Event => $"Images/Event/{row.BannerParam:0000}/banner_event_{row.BannerParam:0000}",
                MainBannerType.EventGacha => $"Images/Event/{row.BannerParam:0000}/banner_gacha_{row.BannerParam:0000}",
                _ => $"Images/MainBanners/banner_gacha_{row.BannerParam}",
            });
        foreach (var row in db.GachaGroupMasterTable.All) Picture(row, row.GachaPointIconName.Length == 0 ? "" : $"Images/Gacha/GachaPoint/{row.GachaPointIconName}");
        foreach (var row in db.GachaGroupBackgroundMasterTable.All)
        {
            Picture(row, $"Images/Gacha/Banners/{row.LogoImagePath}");
            Picture(row, $"Images/Gacha/Banners/{row.ContentImagePath}");
            Picture(row, $"Images/Gacha/Backgrounds/{row.BackgroundPath}");
            foreach (var texture in new[] { row.ParticleTexture_1, row.ParticleTexture_2, row.ParticleTexture_3 })
                Picture(row, string.IsNullOrEmpty(texture) ? "" : $"Images/Gacha/Particles/{texture}");
            if (row.ParticleType != 0) File(row, $"Prefab/Particles/gacha_select_bg_particle_{row.ParticleType}");
        }
        foreach (var row in db.GachaMovieMasterTable.All) File(row, row.MoviePath);
        foreach (var row in db.TutorialMovieMasterTable.All) File(row, row.MoviePath);
        foreach (var row in db.TutorialImageMasterTable.All) Picture(row, row.ImagePath);
        foreach (var row in db.HelpContentMasterTable.All) Picture(row, row.ImagePath);
        foreach (var row in db.LeavingReportImageMasterTable.All) Picture(row, row.ImageName);
        foreach (var row in db.PromotionMasterTable.All) Picture(row, $"Images/Promotion/Dialogs/{row.ImageName}");
        foreach (var row in db.TermsMasterTable.All)
        {
            File(row, row.TermsOfUseTextPath);
            File(row, row.PrivacyPolicyTextPath);
        }
        foreach (var row in db.LoginBonusMasterTable.All) Picture(row, $"Images/LoginBonus/Logos/login_bonus_logo_{row.LogoId}");
        foreach (var row in db.LoginBonusSheetMasterTable.All) Picture(row, $"Images/LoginBonus/Backgrounds/login_bonus_bg_{row.BackgroundId}");
        foreach (var row in db.ShopMasterTable.All)
        {
            Picture(row, row.IconImagePath);
            Picture(row, row.BackgroundImagePath);
        }
        foreach (var row in db.VoiceMasterTable.All) Cue(row, $"Sounds/Voice/{row.CueSheetName}", row.CueName);
        foreach (var row in db.OpenStoreVoiceMasterTable.All) Cue(row, $"Sounds/Voice/{row.CueSheetName}", row.CueName);
        foreach (var row in db.LoginBonusSheetVoiceMasterTable.All) Cue(row, $"Sounds/Voice/{row.CueSheetName}", row.CueName);
        foreach (var step in db.MainTutorialStepMasterTable.All.Where(step => step.Type == (int)MainTutorialStepType.ShowMessage))
            if (step.Param2.Split(',') is [_, var sheet, var cue]) Cue(step, $"Sounds/Voice/{sheet}", cue);
        foreach (var step in db.MainTutorialStepMasterTable.All.Where(step => step.Type == (int)MainTutorialStepType.ShowDialogWithImage)) Picture(step, step.Param1);

        CheckMiniGames(db, Picture, File);
        CheckNights(db, content, problems);
    }

    static string ItemPicture(ItemMaster item) => (ItemType)item.Type switch
    {
        ItemType.Character => $"Images/Characters/Icons/icon_chara{item.Id}",
        ItemType.Voice => "Images/Items/Common/voice_common",
        ItemType.Comic => "Images/Items/Common/anime_cut_common",
        ItemType.None or ItemType.EventMissionPass => "",
        _ => $"Images/Items/{item.Id}",
    };

    /// <summary>Furniture that guests sit in has a part behind and a part before them; a booth is only the sum of its pieces.</summary>
    static string[] FurnitureParts(FurnitureType type) => type switch
    {
        FurnitureType.Box => [],
        FurnitureType.Default or FurnitureType.Kitchen => [""],
        _ => ["_back", "_front"],
    };

    static void CheckMiniGames(MemoryDatabase db, Action<object, string> picture, Action<object, string> file)
    {
        foreach (var row in db.MiniGameMasterTable.All) file(row, row.IconPath);
        foreach (var row in db.MiniGameMedalMasterTable.All) picture(row, string.Format(row.IconImagePath, row.MedalType));
        foreach (var row in db.MiniGamePuzzleStageMasterTable.All)
        {
            picture(row, string.Format(row.ImagePath, row.Id));
            picture(row, row.BackgroundImagePath);
        }
        foreach (var row in db.MiniGameTowerStageMasterTable.All)
            foreach (var path in new[] { row.BackgroundSpritePath, row.FloorSpritePath, row.HandSpritePath }) picture(row, path);
        foreach (var row in db.MiniGameTowerSpawnObstacleSetMasterTable.All) picture(row, row.SpritePath);
        foreach (var row in db.MiniGameCatrunSegmentMasterTable.All) file(row, $"Prefab/MiniGame/CatRun/Tilemaps/{row.SegmentName}");
        foreach (var row in db.MiniGameCatrunStageMasterTable.All) file(row, $"CatRun/Tilesets/catrun_tileset_{row.TilesetId}");
    }

    /// <summary>Every cat can be drawn for every action of the night, in whatever it wears.</summary>
    static void CheckNights(MemoryDatabase db, IContentIndex content, ProblemList problems)
    {
        problems.Remedy = "Add the movement in Art/Cats/Data, or the voice in Sounds/cues.json.";
        foreach (var action in db.NightActionMasterTable.All)
            foreach (var cat in db.PlayableCharacterMasterTable.All)
            {
                foreach (var name in new[] { action.AnimationName, action.AnimationName2 }.Where(name => name is not ("" or "null")))
                    foreach (var costume in db.CostumeMasterTable.FindByPlayableCharacterId(cat.Id))
                        problems.Unless(content.HasAnimation($"Prefab/Spines/Main/{costume.ItemId}", name), action,
                            $"animation {name} is missing in costume {costume.ItemId}");
                var voices = $"Sounds/Voice/Main/NightAction/voice_chara{cat.Id:000}_nightAction";
                problems.Unless(action.VoiceName.Length == 0 || content.HasCue(voices, action.VoiceName), action, $"cue {action.VoiceName} is missing in {voices}");
            }
        foreach (var customer in db.CustomerMasterTable.All)
            problems.Unless(content.HasAnimation(customer.RigPath, "idle"), customer, $"{customer.RigPath} has no animation idle");
    }
}
