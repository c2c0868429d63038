/*
 * Compares ids and kinds across the tables and reports each mismatch to the ProblemList, without
 * stopping at the first. Run looks up references through Refers, which gathers the known values of
 * the target table and tests each row against them. It then calls Kinds, which tests numbers
 * against enums through Kind. The checks don't depend on each other, so their order only decides
 * that of the reports.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Rows and kinds that a row names and that the rules of the tables leave unchecked.</summary>
static class ReferenceCheck
{
    /// <summary>
    /// The text of the first lambda becomes the field name in the report, cut after its last dot.
    /// Keep it a plain member access such as row =&gt; row.ItemId, or the message turns unreadable.
    /// </summary>
    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        var (items, cats, costumes) = (db.ItemMasterTable.All, db.PlayableCharacterMasterTable.All, db.CostumeMasterTable.All);
        problems.Refers(cats, row => row.DefaultCostumeId, costumes, costume => costume.Id);
        problems.Refers(cats, row => row.OwnRoomAreaId, db.MainMapAreaMasterTable.All, area => area.Id);
        // A footer figure is either a cat or another character, and the unused field holds 0.
        // Without zeroIsNone that 0 would be looked up like an id and reported.
        problems.Refers(db.FooterCharacterMasterTable.All, row => row.PlayableCharacterId, cats, cat => cat.Id, zeroIsNone: true);
        problems.Refers(db.FooterCharacterMasterTable.All, row => row.UnplayableCharacterId, db.UnplayableCharacterMasterTable.All, figure => figure.Id,
            zeroIsNone: true);
        // Despite the name of the field, the ids here are those of UnplayableCharacterMaster; the
        // cats' profiles are checked against the cats in the next line.
        problems.Refers(db.UnplayableCharacterProfileMasterTable.All, row => row.PlayableCharacterId, db.UnplayableCharacterMasterTable.All, figure => figure.Id);
        problems.Refers(db.PlayableCharacterProfileMasterTable.All, row => row.PlayableCharacterId, cats, cat => cat.Id);
        problems.Refers(db.OpenStoreVoiceMasterTable.All, row => row.CharacterId, cats, cat => cat.Id, zeroIsNone: true);
        problems.Refers(db.VoiceMasterTable.All, row => row.PlayableCharacterId, cats, cat => cat.Id, zeroIsNone: true);

        problems.Refers(db.InitComicMasterTable.All, row => row.ComicId, db.ComicMasterTable.All, comic => comic.Id);
        problems.Refers(db.InitTicketMasterTable.All, row => row.TicketId, db.TicketMasterTable.All, ticket => ticket.Id);
        problems.Refers(db.OvalCoinMasterTable.All, row => row.ItemId, items, item => item.Id);

        problems.Refers(db.GachaGroupMasterTable.All, row => row.TicketItemId, items, item => item.Id);
        // Turned round: the group's own Id is sought in the other table, so each gacha group needs
        // at least one background row.
        problems.Refers(db.GachaGroupMasterTable.All, row => row.Id, db.GachaGroupBackgroundMasterTable.All, look => look.GachaGroupId);
        problems.Refers(db.EventMasterTable.All, row => row.EventDecorationHelpId, db.HelpMasterTable.All, help => help.Id);
        // Turned round as well: each event must have at least one row of points and, below, one
        // mission pass.
        problems.Refers(db.EventMasterTable.All, row => row.Id, db.EventPointMasterTable.All, point => point.EventId);
        problems.Refers(db.EventMasterTable.All, row => row.Id, db.EventMissionPassMasterTable.All, pass => pass.EventId);
        problems.Refers(db.EventMissionPassLevelMasterTable.All, row => row.PremiumRewardId, db.EventMissionPassRewardMasterTable.All, reward => reward.RewardId);
        problems.Refers(db.EventRankingMasterTable.All, row => row.PresentTextId, db.PresentTextMasterTable.All, text => text.Id);
        problems.Refers(db.NextMissionMasterTable.All, row => row.ContentsId, db.MissionContentsMasterTable.All, step => step.Id);
        // The row has no separate field for the help text: its own Id is that of the help row.
        problems.Refers(db.HelpTutorialMovieMasterTable.All, row => row.Id, db.HelpMasterTable.All, help => help.Id);

        // A rate links two actions, so both ends must exist.
        problems.Refers(db.NightActionRateMasterTable.All, row => row.TargetActionId, db.NightActionMasterTable.All, action => action.Id);
        problems.Refers(db.NightActionRateMasterTable.All, row => row.NextActionId, db.NightActionMasterTable.All, action => action.Id);

        problems.Refers(db.CookingCostumeMasterTable.All, row => row.CostumeId, costumes, costume => costume.Id);
        problems.Refers(db.CookingChangeDecorationMasterTable.All, row => row.DecorationId, db.DecorationMasterTable.All, decoration => decoration.Id);
        // Matched by PlaceId and not by Id: it is enough that some default decoration stands at
        // that place.
        problems.Refers(db.CookingDefaultDecorationMasterTable.All, row => row.PlaceId, db.DefaultDecorationMasterTable.All, decoration => decoration.PlaceId);
        // PhaseSetId, like GroupId and SpawnObstacleSetId below, is the key of a group. A stage
        // passes as soon as one row of its group exists; how many there are isn't checked.
        problems.Refers(db.MiniGameCookingStageMasterTable.All, row => row.PhaseSetId, db.MiniGameCookingPhaseSetMasterTable.All, phase => phase.PhaseSetId);
        problems.Refers(db.MiniGameCookingStageMasterTable.All, row => row.CostumeGroupId, db.CookingCostumeMasterTable.All, costume => costume.GroupId);
        problems.Refers(db.MiniGameTowerStageMasterTable.All, row => row.SpawnObstacleSetId, db.MiniGameTowerSpawnObstacleSetMasterTable.All,
            obstacle => obstacle.SpawnObstacleSetId);

        Kinds(db, problems);
    }

    /// <summary>
    /// Casting a number to an enum never fails in C#, so a wrong number would pass in silence until
    /// the game meets it. Kind asks Enum.IsDefined instead. The field name still comes out right
    /// with the cast: "row =&gt; (ItemType)row.Type" is cut after its last dot and gives "Type".
    /// </summary>
    static void Kinds(MemoryDatabase db, ProblemList problems)
    {
        problems.Kind(db.ItemMasterTable.All, row => (ItemType)row.Type);
        problems.Kind(db.BrushingPostureMasterTable.All, row => (BrushingPose)row.PostureType);
        // Decorations derives RoomNumber from the place, 1102 / 100 = 11, so a new room there
        // needs a value in RoomType as well.
        problems.Kind(db.DecorationMasterTable.All, row => (RoomType)row.RoomNumber);
        problems.Kind(db.FooterCharacterMasterTable.All, row => (CharacterInfoType)row.CharacterInfoType);
        problems.Kind(db.GachaGroupMasterTable.All, row => (GachaType)row.GachaType);
        // One background row carries two kinds, each with an enum of its own.
        problems.Kind(db.GachaGroupBackgroundMasterTable.All, row => (GachaSelectBackgroundType)row.BackgroundType);
        problems.Kind(db.GachaGroupBackgroundMasterTable.All, row => (GachaSelectParticleType)row.ParticleType);
        problems.Kind(db.HelpMasterTable.All, row => (HelpContentType)row.ContentType);
        problems.Kind(db.LoginBonusMasterTable.All, row => (LoginBonusCharacterPositionType)row.ViewableCharacterPos);
        problems.Kind(db.MiniGameMasterTable.All, row => (MiniGameType)row.GameType);
        problems.Kind(db.MiniGameCookingPhaseSetMasterTable.All, row => (PhaseType)row.PhaseType);
        problems.Kind(db.MissionMasterTable.All, row => (MissionCategory)row.MissionType);
        // ProgressCheck uses the same cast to look up its limits and skips what it doesn't find,
        // so an unknown number is reported only here.
        problems.Kind(db.MissionMasterTable.All, row => (MissionAchieveType)row.AchieveType);
        problems.Kind(db.PromotionMasterTable.All, row => (PromotionTransitionType)row.TransitionType);
    }
}
