/*
 * Turns short lists into rows: phrases with their rewards, and blocked and allowed words for each
 * language. Ids are counted rather than written down, so the order of the lists decides them.
 */
using Hidamari.Masters;
using static Hidamari.ContentPack.Masters.Economy.ItemIds;

namespace Hidamari.ContentPack.Masters.Screens;

/// <summary>Words that bring a present, and words that no player may be called.</summary>
static class SecretWords
{
    const int Welcome = 1;

    // The same in both languages, since friends tell them to each other, with a spelling for every keyboard.
    static readonly (string Phrase, int Item, int Count)[] phrases =
        [("ひだまり/hidamari", Gem, 300), ("MOMO/モモ/もも", BrushingTicket, 3), ("ぽかぽか/pokapoka", GachaTicket, 2)];

    /// <summary>
    /// Each allowed word contains a blocked one, as skill contains kill; a new blocked word may
    /// call for more of them.
    /// </summary>
    static readonly (string Language, string[] Blocked, string[] Allowed)[] names =
    [
        ("ja", ["ばか", "あほ", "しね", "ころす", "くそ", "ぶす", "運営", "公式"], ["あほうどり", "ほしねこ", "やくそく", "そばかす"]),
        ("en", ["stupid", "idiot", "kill", "shit", "fuck", "bitch", "hitler", "nazi", "admin", "official"], ["skill", "killer whale", "ashita", "ishita", "oshita", "ushita"]),
    ];

    public static void Add(MasterRows rows)
    {
        for (var id = 1; id <= phrases.Length; id++)
        {
            var (phrase, item, count) = phrases[id - 1];
            // Phrase and reward share the id, which is the place in the list; a phrase put in the
            // middle renumbers those after it.
            rows.Add(new PhraseMaster { Id = id, Phrase = phrase, PresentTextId = Welcome, StartAt = EventCalendar.Always, EndAt = EventCalendar.Forever });
            rows.Add(new PhraseRewardMaster { Id = id, PhraseId = id, ItemId = item, Value = count });
        }
        foreach (var (language, blocked, allowed) in names)
        {
            // The numbers run on through the languages: with no earlier rows, Japanese takes 1 to
            // 8 and English starts at 9.
            foreach (var word in blocked) rows.Add(new NgWordMaster { Id = rows.Of<NgWordMaster>().Count() + 1, LanguageCode = language, Word = word });
            foreach (var word in allowed) rows.Add(new NgWhiteWordMaster { Id = rows.Of<NgWhiteWordMaster>().Count() + 1, LanguageCode = language, Word = word });
        }
    }
}
