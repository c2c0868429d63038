using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>What the characters can say on their own screen.</summary>
static class Voices
{
    // Players hold them by their place here: add at the end only.
    static readonly (Words Name, string Cue)[] lines = [(("あいさつ", "Greeting"), "greeting"), (("ごきげん", "Happy"), "happy"), (("おおよろこび", "Overjoyed"), "veryHappy")];

    /// <summary>Friendship opens one after the other.</summary>
    public static void AddCat(MasterRows rows, Cats.Cat cat)
    {
        for (var line = 1; line <= lines.Length; line++) Add(rows, cat.Id, line, cat.Name, cat: cat.Id);
    }

    /// <summary>Nobody can become friends with a guest, so every player has these from the start.</summary>
    /// <param name="number">The guest's place among all, by which its recordings are called.</param>
    public static void AddGuest(MasterRows rows, int number, Words name)
    {
        for (var line = 1; line <= 2; line++)
        {
            var voice = Add(rows, number, line, name, guest: Guests.FirstId + number - 1);
            rows.Add(new InitVoiceMaster { Id = number * 10 + line, VoiceId = voice });
        }
    }

    static int Add(MasterRows rows, int speaker, int line, Words name, int cat = 0, int guest = 0)
    {
        var (title, cue) = lines[line - 1];
        var item = rows.AddItem(ItemIds.Voice(speaker, line), ItemType.Voice,
            ($"{name.Ja}の {title.Ja}", $"{name.En}: {title.En}"), ("「キャラ」の「情報」で きけます。", "Listen to it under Cats, Info."));
        return rows.Add(new VoiceMaster
        {
            Id = item, ItemId = item, PlayableCharacterId = cat, UnplayableCharacterId = guest, CueSheetName = $"Main/voice_chara{speaker:000}_main", CueName = cue,
            IconImagePath = "Images/Items/Common/voice_common",
        }).Id;
    }
}
