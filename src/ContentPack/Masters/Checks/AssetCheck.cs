/*
 * Goes through the master tables and reports each row whose picture, file, sound cue or animation
 * the content index does not have. Run is the way in: it makes one instance and calls one method
 * for each area of the game. Most of them build a path, often with AssetPath, and hand it to
 * Picture, File or Cue, which end in Demand. The ProblemList is shared, and its Remedy has to be
 * set before a problem is reported; Demand does so for each row, Nights once for all of its own.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Pictures, sounds, films and animations that rows ask for, at the paths at which the game looks for them.</summary>
sealed class AssetCheck(MemoryDatabase db, IContentIndex content, ProblemList problems)
{
    public static void Run(MemoryDatabase db, IContentIndex content, ProblemList problems)
    {
        var check = new AssetCheck(db, content, problems);
        check.Items();
        check.Archives();
        check.Rooms();
        check.Events();
        check.Gachas();
        check.Films();
        check.Notes();
        check.Gifts();
        check.Voices();
        check.MiniGames();
        check.Nights();
    }

    /// <summary>
    /// An empty path counts as no picture wanted and passes. This works only for paths taken
    /// straight from a row, since a path built around an empty name is not empty.
    /// </summary>
    void Picture(object row, string path) => Demand(path.Length == 0 || content.HasPicture(path), row, $"picture {path} is missing", "Draw it: a recipe in Art.");

    /// <summary>
    /// Has no exception for an empty path. The start of the path decides only which advice is
    /// given.
    /// </summary>
    void File(object row, string path) =>
        Demand(content.HasFile(path), row, $"{path} is missing",
            path.StartsWith("Movies", StringComparison.Ordinal) ? "Film it: a recipe in Films." : "Add a recipe for the file, or a layout of that name to the game.");

    /// <summary>
    /// The cue has to be in that very sheet; the same name in another one does not count.
    /// </summary>
    void Cue(object row, string sheet, string cue) =>
        Demand(content.HasCue(sheet, cue), row, $"cue {cue} is missing in {sheet}", "Record it, and add a line to Sounds/cues.json.");

    /// <summary>
    /// Sets the remedy first, so that the problem is not reported with the advice of an earlier
    /// check.
    /// </summary>
    void Demand(bool isThere, object row, string problem, string remedy)
    {
        problems.Remedy = remedy;
        problems.Unless(isThere, row, problem);
    }

    void Items()
    {
        // The type is part of the path, so a row with a changed type is looked for elsewhere. The
        // two types left out are not asked for an icon.
        foreach (var item in db.ItemMasterTable.All.Where(item => (ItemType)item.Type is not (ItemType.None or ItemType.EventMissionPass)))
            Picture(item, AssetPath.Item.GetIconPath((ItemType)item.Type, item.Id));
    }

    void Archives()
    {
        foreach (var row in db.ComicMasterTable.All)
        {
            // A comic is a film with a thumbnail, so it needs a file and a picture; an
            // illustration needs two pictures.
            File(row, AssetPath.Comic.GetMovieRawAssetPath(row.Id));
            Picture(row, AssetPath.Comic.GetThumbnailPath(row.Id));
        }
        foreach (var row in db.IllustrationMasterTable.All)
        {
            Picture(row, AssetPath.Illustration.GetIllustrationAssetPath(row.Id));
            Picture(row, AssetPath.Illustration.GetThumbnailPath(row.Id));
        }
    }

    /// <summary>
    /// Both tables are looked up by ResourceId, not by the id of the row. For furniture the endings
    /// from FurnitureParts are added to the path: "" asks for the path itself, "_back" and "_front"
    /// for two pictures, and an empty list for none. A furniture type not named there falls under
    /// the two-part rule.
    /// </summary>
    void Rooms()
    {
        foreach (var row in db.BrushingBackgroundMasterTable.All) Picture(row, AssetPath.Brushing.GetBrushingBackgroundPath(row.ResourceId));
        foreach (var row in db.FurnitureMasterTable.All)
            foreach (var part in FurnitureParts((FurnitureType)row.FurnitureType)) Picture(row, AssetPath.Furniture.GetFurnitureResourcePath(row.ResourceId) + part);
    }

    /// <summary>Furniture that guests sit in has a part behind and a part before them; a booth is only the sum of its pieces.</summary>
    static string[] FurnitureParts(FurnitureType type) => type switch
    {
        FurnitureType.Box => [],
        FurnitureType.Default or FurnitureType.Kitchen => [""],
        _ => ["_back", "_front"],
    };

    void Events()
    {
        // Methods that make a path from the id of an event. A new kind of event picture needs only
        // an entry here, and is then demanded of every event.
        Func<int, string>[] pictures =
        [
            AssetPath.Event.GetEventLogoPath, AssetPath.Event.GetBackgroundPath, AssetPath.Event.GetSoftBackgroundPath, AssetPath.Event.GetCentrepiecePath,
            AssetPath.Event.GetRankingPointIconPath, AssetPath.Event.GetGoodSignIconPath, AssetPath.Event.GetMissionPassBannerPath, AssetPath.Event.GetFloatingPath,
        ];
        foreach (var row in db.EventMasterTable.All)
        {
            // The path in the row is first turned into the name of its sheet, which is what the
            // index is asked for.
            Cue(row, AssetPath.Sound.GetBgmPath(row.BgmPath).Sheet, row.BgmCueName);
            foreach (var path in pictures) Picture(row, path(row.Id));
        }
        foreach (var row in db.MainBannerMasterTable.All) Picture(row, AssetPath.Banner.GetBannerImagePath((MainBannerType)row.BannerType, row.BannerParam));
    }

    void Gachas()
    {
        // Rows without an icon name are left out here, because the path is built from the name and
        // Picture would no longer see that it was empty.
        foreach (var row in db.GachaGroupMasterTable.All.Where(row => row.GachaPointIconName.Length > 0)) Picture(row, AssetPath.Gacha.GetGachaPointIconPath(row.GachaPointIconName));
        foreach (var row in db.GachaGroupBackgroundMasterTable.All)
        {
            Picture(row, AssetPath.Gacha.GetBannersImagePath(row.LogoImagePath));
            Picture(row, AssetPath.Gacha.GetBannersImagePath(row.ContentImagePath));
            Picture(row, AssetPath.Gacha.GetBackgroundsImagePath(row.BackgroundPath));
            // Up to three textures, each optional; empty ones are dropped before a path is built,
            // for the same reason.
            foreach (var texture in new[] { row.ParticleTexture_1, row.ParticleTexture_2, row.ParticleTexture_3 }.Where(texture => !string.IsNullOrEmpty(texture)))
                Picture(row, AssetPath.Gacha.GetParticlesImagePath(texture));
            // Type 0 asks for no particle file.
            if (row.ParticleType != 0) File(row, AssetPath.Gacha.GetParticlesPath(row.ParticleType));
        }
    }

    void Films()
    {
        // The paths are used as they stand in the rows, so they must begin with "Movies" for the
        // advice to speak of films.
        foreach (var row in db.GachaMovieMasterTable.All) File(row, row.MoviePath);
        foreach (var row in db.TutorialMovieMasterTable.All) File(row, row.MoviePath);
    }

    void Notes()
    {
        foreach (var row in db.TutorialImageMasterTable.All) Picture(row, row.ImagePath);
        foreach (var row in db.HelpContentMasterTable.All) Picture(row, row.ImagePath);
        foreach (var row in db.LeavingReportImageMasterTable.All) Picture(row, row.ImageName);
        // Unlike the three above, this path is built from a name, so an empty name is not excused.
        foreach (var row in db.PromotionMasterTable.All) Picture(row, AssetPath.Promotion.GetPromotionDialogImagePath(row.ImageName));
        foreach (var row in db.TermsMasterTable.All)
        {
            File(row, row.TermsOfUseTextPath);
            File(row, row.PrivacyPolicyTextPath);
        }
    }

    void Gifts()
    {
        foreach (var row in db.LoginBonusMasterTable.All) Picture(row, AssetPath.LoginBonus.GetLogoPath(row.LogoId));
        foreach (var row in db.LoginBonusSheetMasterTable.All) Picture(row, AssetPath.LoginBonus.GetBackgroundPath(row.BackgroundId));
        foreach (var row in db.ShopMasterTable.All)
        {
            Picture(row, row.IconImagePath);
            Picture(row, row.BackgroundImagePath);
        }
    }

    void Voices()
    {
        // Rows give the short name of a sheet; this turns it into the one that the index knows.
        void Voice(object row, string sheet, string cue) => Cue(row, AssetPath.Sound.GetVoicePath(sheet).Sheet, cue);

        foreach (var row in db.VoiceMasterTable.All) Voice(row, row.CueSheetName, row.CueName);
        foreach (var row in db.OpenStoreVoiceMasterTable.All) Voice(row, row.CueSheetName, row.CueName);
        foreach (var row in db.LoginBonusSheetVoiceMasterTable.All) Voice(row, row.CueSheetName, row.CueName);
        // The second parameter has to split into exactly three pieces, of which the last two are
        // sheet and cue: "1,a,b" asks for cue b in sheet a. With any other number of pieces no
        // voice is checked. The pieces are not trimmed.
        foreach (var step in db.MainTutorialStepMasterTable.All.Where(step => step.Type == (int)MainTutorialStepType.ShowMessage))
            if (step.Param2.Split(',') is [_, var sheet, var cue]) Voice(step, sheet, cue);
        foreach (var step in db.MainTutorialStepMasterTable.All.Where(step => step.Type == (int)MainTutorialStepType.ShowDialogWithImage)) Picture(step, step.Param1);
    }

    void MiniGames()
    {
        foreach (var row in db.MiniGameMasterTable.All) File(row, row.IconPath);
        // The path may hold a {0} for the type of medal; without one it is used unchanged. The
        // puzzle stages below do the same with their id.
        foreach (var row in db.MiniGameMedalMasterTable.All) Picture(row, string.Format(row.IconImagePath, row.MedalType));
        foreach (var row in db.MiniGamePuzzleStageMasterTable.All)
        {
            Picture(row, string.Format(row.ImagePath, row.Id));
            Picture(row, row.BackgroundImagePath);
        }
        foreach (var row in db.MiniGameTowerStageMasterTable.All)
            foreach (var path in new[] { row.BackgroundSpritePath, row.FloorSpritePath, row.HandSpritePath }) Picture(row, path);
        foreach (var row in db.MiniGameTowerSpawnObstacleSetMasterTable.All) Picture(row, row.SpritePath);
        foreach (var row in db.MiniGameCatrunSegmentMasterTable.All) File(row, AssetPath.CatRun.GetRoadSegmentTemplatePaths(row.SegmentName));
        foreach (var row in db.MiniGameCatrunStageMasterTable.All) File(row, AssetPath.CatRun.GetSkinTilesetSpriteAtlasPaths(row.TilesetId));
    }

    /// <summary>Every cat can be drawn for every action of the night, in whatever it wears.</summary>
    void Nights()
    {
        // Set once, as everything below reports straight to the list and not through Demand.
        problems.Remedy = "Add the movement in Art/Cats/Data, or the voice in Sounds/cues.json.";
        foreach (var action in db.NightActionMasterTable.All)
            foreach (var cat in db.PlayableCharacterMasterTable.All)
            {
                // Both an empty name and the word "null" mean that there is no animation. Each
                // remaining name is looked for in every costume of every cat, so one new action or
                // costume can bring many problems at once.
                foreach (var name in new[] { action.AnimationName, action.AnimationName2 }.Where(name => name is not ("" or "null")))
                    foreach (var costume in db.CostumeMasterTable.FindByPlayableCharacterId(cat.Id))
                        problems.Unless(content.HasAnimation(AssetPath.Rig.GetMainPath(costume.ItemId), name), action, $"animation {name} is missing in costume {costume.ItemId}");
                // Each cat has a sheet of its own for the night, so a voice named by an action
                // must be recorded for all of them. An empty voice name passes.
                var voices = AssetPath.Sound.GetVoicePath(Voice.Main.GetNightActionCueSheetName(cat.Id)).Sheet;
                problems.Unless(action.VoiceName.Length == 0 || content.HasCue(voices, action.VoiceName), action, $"cue {action.VoiceName} is missing in {voices}");
            }
        // Guests need only "idle", looked for at the rig path in their row. The remedy set at the
        // top applies to them too.
        foreach (var customer in db.CustomerMasterTable.All)
            problems.Unless(content.HasAnimation(customer.RigPath, "idle"), customer, $"{customer.RigPath} has no animation idle");
    }
}
