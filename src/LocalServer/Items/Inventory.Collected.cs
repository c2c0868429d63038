/*
 * Keeps what a player owns once, each thing as a record under an id built from its kind and
 * number. The Add methods look up or overwrite the record with that id, so a repeated gift can't
 * create a second one. Decorations differ: their record counts copies, and AddDecoration raises
 * the count and the effect until the break limit, after which it gives a ticket instead. The id
 * helpers also serve the lookups in Use, so both must agree on the format.
 */
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Items;

/// <summary>Things that a player has or has not. Getting one a second time changes nothing, but for decorations.</summary>
sealed partial class Inventory
{
    public static string DecorationRecord(int decorationId) => $"decoration-{decorationId}";

    public static string CostumeRecord(int costumeId) => $"costume-{costumeId}";

    public static string FacilityRecord(int facilityId) => $"facility-{facilityId}";

    public static string CharacterRecord(int characterId) => $"character-{characterId}";

    public static string BrushRecord(int brushId) => $"brush-{brushId}";

    /// <summary>Each further copy makes a decoration stronger; those beyond its limit become tickets of its rarity.</summary>
    public DecorationBreakInfo AddDecoration(int decorationId)
    {
        // The id must exist in the masters; there is no check for an unknown one.
        var row = masters.DecorationMasterTable.FindById(decorationId)!;
        var owned = player.Decorations.Find(DecorationRecord(decorationId))
            ?? new UserDecoration { Id = DecorationRecord(decorationId), DecorationId = decorationId, UserId = player.Id, CreatedAt = now };
        // A new record has the value 0, so the first copy goes past this test if the limit is at
        // least 1.
        if (owned.Value >= row.BreakLimit)
        {
            // Relies on the ticket types for the rarities following one another: rarity 1 gives
            // DecorationRare1 itself, rarity 3 the type two further on.
            var kind = TicketType.DecorationRare1 + row.Rarity - 1;
            Give(masters.TicketMasterTable.All.First(ticket => ticket.Type == (int)kind).ItemId, 1);
            return new DecorationBreakInfo { ItemId = row.ItemId, IsTicket = true, BeforeBreakLimit = row.BreakLimit - 1, AfterBreakLimit = row.BreakLimit - 1 };
        }
        var copies = owned.Value + 1;
        // The effect is worked out anew from the number of copies, in whole numbers: from 10 to 50
        // with a limit of 5, the third copy gives 10 + 40 * 2 / 4 = 30.
        player.Decorations.Put(owned with { Value = copies, EffectValue = EffectOf(row, copies, row.EffectMin, row.EffectMax), LastObtainedAt = now });
        // Break levels are one less than the copies, and never below 0: the first copy reports 0
        // and 0, the second 0 and 1, the third 1 and 2.
        return new DecorationBreakInfo { ItemId = row.ItemId, BeforeBreakLimit = Math.Max(copies - 2, 0), AfterBreakLimit = copies - 1 };
    }

    public void AddCharacter(int characterId, int friendshipLevel, int friendshipPoint)
    {
        // Leaves at once for an owned character, since a new record would reset the friendship and
        // the costume worn.
        if (player.Characters.Find(CharacterRecord(characterId)) is not null) return;
        player.Characters.Put(new UserCharacter
        {
            Id = CharacterRecord(characterId), UserId = player.Id, PlayableCharacterId = characterId, WearCostumeId = "",
            FriendshipLv = friendshipLevel, FriendshipPoint = friendshipPoint,
        });
    }

    public void AddFacility(int facilityId, int level)
    {
        // An owned facility keeps its level, even if the one given here is higher.
        if (player.Facilities.Find(FacilityRecord(facilityId)) is null)
            player.Facilities.Put(new UserFacility { Id = FacilityRecord(facilityId), UserId = player.Id, FacilityId = facilityId, Level = level });
    }

    /// <summary>
    /// Needs no lookup: the record holds nothing but ids, so writing it again leaves it the same.
    /// </summary>
    public void AddCostume(int costumeId) => player.Costumes.Put(new UserCostume { Id = CostumeRecord(costumeId), UserId = player.Id, CostumeId = costumeId });

    public void AddBrush(int brushId) => player.Brushes.Put(new UserBrush { Id = BrushRecord(brushId), UserId = player.Id, BrushId = brushId });

    public void AddVoice(int voiceId)
    {
        if (player.Voices.Find($"voice-{voiceId}") is null) player.Voices.Put(new UserVoice { Id = $"voice-{voiceId}", UserId = player.Id, VoiceId = voiceId });
    }

    public void AddComic(int comicId)
    {
        // The lookup preserves the CreatedAt of the first time.
        if (player.Comics.Find($"comic-{comicId}") is null)
            player.Comics.Put(new UserComic { Id = $"comic-{comicId}", UserId = player.Id, ComicId = comicId, CreatedAt = now });
    }

    public void AddIllustration(int illustrationId)
    {
        if (player.Illustrations.Find($"illustration-{illustrationId}") is null)
            player.Illustrations.Put(new UserIllustration { Id = $"illustration-{illustrationId}", UserId = player.Id, IllustrationId = illustrationId, CreatedAt = now, Value = 1 });
    }

    /// <summary>The first copy has the least effect and the last one that counts the most.</summary>
    public static int EffectOf(DecorationMaster row, int copies, int least, int most) =>
        row.BreakLimit <= 1 ? least : least + (most - least) * (copies - 1) / (row.BreakLimit - 1);
}
