/*
 * Fills the character panel with two kinds of figures: the six cats, and those that are looked up
 * but not played. Add writes a profile and a panel entry for each, and for the second kind also
 * voices. Profiles lie in separate tables for the two kinds, but the panel entries share one, so
 * their ids must not meet. Names and texts are written in the one language of the given rows.
 */
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Restaurant;

/// <summary>Who can be looked up in the character panel, and what is told of them.</summary>
static class Characters
{
    /// <summary>Does the dishes in the back room; never a guest.</summary>
    public const int Washer = Guests.FirstId + 15;

    /// <summary>
    /// Kept here because the dishwasher's name is needed twice: for its own row and for its voices.
    /// </summary>
    static readonly Words washer = ("アワ", "Suds");

    static readonly Words lookLabel = ("とくちょう", "Looks"), workLabel = ("おしごと", "Job"), likesLabel = ("すきなもの", "Likes"), secretLabel = ("ひみつ", "Secret");

    /// <summary>For each cat: the work, what it likes, and a secret for good friends.</summary>
    static readonly (Words Work, Words Likes, Words Secret)[] cats =
    [
        (("スープづくり", "Makes the soup"), ("にぎやかな お店", "A busy diner"), ("はちまきを とると はずかしい", "Shy without the headband")),
        (("レジがかり", "Looks after the till"), ("お花と きらきらの コイン", "Flowers and shiny coins"), ("おつりを 3回 かぞえる", "Counts the change three times")),
        (("トッピングと おはこび", "Toppings and serving"), ("しずかな よる", "Quiet nights"), ("ねごとで わらう", "Laughs in their sleep")),
        (("お客さんの ごあんない", "Shows guests to their tables"), ("ひなたぼっこ", "A place in the sun"), ("みんなの たんじょうびを おぼえている", "Knows everyone's birthday")),
        (("麺づくり", "Makes the noodles"), ("おひるねと ミルク", "Naps and milk"), ("ねながら こねられる", "Can knead while asleep")),
        (("みならい", "Apprentice"), ("かけっこ", "Racing"), ("はやく 店長に なりたい", "Wants to be the boss")),
    ];

    /// <summary>Figures of the panel that nobody can dress or brush: the special guests and the dishwasher.</summary>
    static readonly (int Id, Words Looks, Words Likes)[] figures =
    [
        (Guests.FirstId + 12, ("つばの ひろい むぎわらぼうし", "A wide straw hat"), ("とおくの まちの はなし", "Tales from faraway towns")),
        (Guests.FirstId + 13, ("まるい めがね", "Round glasses"), ("まだ しらない あじ", "Flavours nobody has tried")),
        (Guests.FirstId + 14, ("しろい ひげ", "A white beard"), ("むかしと おなじ スープ", "Soup just like it used to be")),
        (Washer, ("あわだらけの まえかけ", "An apron full of suds"), ("ぴかぴかの どんぶり", "Sparkling bowls")),
    ];

    /// <summary>
    /// Only the dishwasher gets a character row here. The other three figures just have their ids
    /// referred to, which are counted from Guests.FirstId.
    /// </summary>
    public static void Add(MasterRows rows)
    {
        rows.Add(new UnplayableCharacterMaster { Id = Washer, Name = rows.Text(washer), Color = "#9fc7d6" });
        // The position in cats is the cat's number less one, so the order must match the ids of
        // the playable characters.
        for (var cat = 1; cat <= cats.Length; cat++)
        {
            var (work, likes, secret) = cats[cat - 1];
            // The last two numbers are the line and the level that unlocks it: work at 1, likes at
            // 3, the secret at 5.
            AddProfile(rows, cat, 1, 1, workLabel, work);
            AddProfile(rows, cat, 2, 3, likesLabel, likes);
            AddProfile(rows, cat, 3, 5, secretLabel, secret);
            rows.Add(new FooterCharacterMaster
            {
                Id = cat, PlayableCharacterId = cat, Priority = cat, FollowButtonType = (int)FollowButtonType.Normal,
                CharacterInfoType = (int)CharacterInfoType.Normal, CostumeChangeType = (int)CostumeChangeType.Normal, BrushingType = (int)BrushingType.Normal,
            });
        }
        for (var i = 0; i < figures.Length; i++)
        {
            var (id, looks, likes) = figures[i];
            // Ids go by position, not by character: the first figure has 1 and 2, the fourth 31
            // and 32. These lines carry no unlock level, unlike those of the cats.
            rows.Add(new UnplayableCharacterProfileMaster { Id = i * 10 + 1, PlayableCharacterId = id, ProfileItem = rows.Text(lookLabel),
                ProfileContent = rows.Text(looks) });
            rows.Add(new UnplayableCharacterProfileMaster { Id = i * 10 + 2, PlayableCharacterId = id, ProfileItem = rows.Text(likesLabel),
                ProfileContent = rows.Text(likes) });
            // Starts at 11 to stay clear of the cats, who use 1 to 6 in this same table; the four
            // figures take 11 to 14. More than ten cats would collide.
            rows.Add(new FooterCharacterMaster { Id = 11 + i, UnplayableCharacterId = id, Priority = 11 + i,
                CharacterInfoType = (int)CharacterInfoType.UnPlayableCharactor });
            // Voices counts guests from 1, so FirstId + 12 becomes 13 and the dishwasher 16. Its
            // name comes from here, the others' from Guests.
            Voices.AddGuest(rows, id - Guests.FirstId + 1, id == Washer ? washer : Guests.NameOf(id));
        }
    }

    static void AddProfile(MasterRows rows, int cat, int line, int level, Words label, Words content) => rows.Add(new PlayableCharacterProfileMaster
    {
        Id = cat * 10 + line, PlayableCharacterId = cat, UnlockLevel = level, ProfileItem = rows.Text(label), ProfileContent = rows.Text(content),
    });
}
