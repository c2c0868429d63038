/*
 * Builds the decorations from two tables, everyday with a name per star and festive with a name
 * per event; the static constructor adds the pieces of the cats' rooms to the first. The public
 * Add turns both into rows through the private one, which works out id, effect and room. WithStars
 * and Of give out ids by the same arithmetic without writing rows, so a change to the id scheme
 * must be made in all of them.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Everything that can stand in the diner. The id is the place times ten, plus one to three for the stars or four to seven for the event.</summary>
static class Decorations
{
    /// <summary>Copies that make a decoration better; each further one becomes a ticket.</summary>
    public const int Copies = 8;

    /// <summary>
    /// The number is written into the rows: a new genre belongs at the end, or the ones after it
    /// change their meaning.
    /// </summary>
    enum Genre : byte { Seats = 1, Plants, Lights, Soft, Other }

    /// <summary>
    /// Named because AddRoom treats this room differently from the others.
    /// </summary>
    const int LoftRoom = 13;

    // A name for one, two and three stars; what has none is left out.
    static readonly SortedDictionary<int, (Genre Genre, Words?[] Names)> everyday = new()
    {
        [102] = (Genre.Other, [("もくめの レジ台", "Woodgrain Till"), ("たいやき レジ台", "Taiyaki Till"), ("まねきねこ レジ台", "Lucky Cat Till")]),
        [103] = (Genre.Seats, [("もくめの カウンター", "Woodgrain Counter"), ("あおタイルの カウンター", "Blue Tile Counter"), ("ほしぞらの カウンター", "Starry Counter")]),
        [104] = (Genre.Seats, [("まんまる テーブル", "Round Table"), ("みずたま テーブル", "Dotted Table")]),
        [105] = (Genre.Seats, [("しましま ボックス席", "Striped Booth"), ("さくらの ボックス席", "Blossom Booth")]),
        [106] = (Genre.Seats, [("チェックの ボックス席", "Checked Booth"), ("みなとの ボックス席", "Harbour Booth"), ("ねこみみ ボックス席", "Cat Ear Booth")]),
        [107] = (Genre.Soft, [("しましま マット", "Striped Mat"), ("肉球マット", "Paw Mat")]),
        [108] = (Genre.Plants, [("みどりの はちうえ", "Potted Plant"), ("さくらの盆栽", "Blossom Bonsai"), ("ちょうちんの木", "Lantern Tree")]),
        [109] = (Genre.Other, [("おすすめ かんばん", "Menu Board"), ("あおい のぼりばた", "Blue Banner")]),
        [110] = (Genre.Lights, [("木のあんどん", "Wooden Lamp"), ("きんぎょばち", "Goldfish Bowl"), ("おおきな まねきねこ", "Big Lucky Cat")]),
        [401] = (Genre.Seats, [("しかくい ざたく", "Square Low Table"), ("もみじの ざたく", "Maple Low Table")]),
        [402] = (Genre.Seats, [("いぐさの おざしき", "Rush Mat Booth"), ("やまの おざしき", "Mountain Booth"), ("ごてんの おざしき", "Palace Booth")]),
        [403] = (Genre.Seats, [("まるい ざたく", "Round Low Table"), ("うめの ざたく", "Plum Low Table")]),
        [404] = (Genre.Seats, [("わらの おざしき", "Straw Booth"), ("うみの おざしき", "Seaside Booth")]),
        [405] = (Genre.Other, [("ちいさな かびん", "Small Vase"), ("はなの かびん", "Flower Vase"), ("つきみの とこかざり", "Moon-Viewing Display")]),
        [501] = (Genre.Seats, [("しろい テラステーブル", "White Terrace Table"), ("パラソル テーブル", "Parasol Table")]),
        [502] = (Genre.Seats, [("いたばりの テラス席", "Plank Terrace Counter"), ("ランタンの テラス席", "Lantern Terrace Counter")]),
        [302] = (Genre.Other, [("こむぎの ふくろ", "Flour Sacks"), ("いしうす", "Stone Mill")]),
        [303] = (Genre.Other, [("どんぶりの やま", "Pile of Bowls"), ("けやきの しょっきだな", "Zelkova Cupboard")]),
        [201] = (Genre.Other, [("もくめの ロッカー", "Woodgrain Lockers"), ("カラフル ロッカー", "Colourful Lockers")]),
        [202] = (Genre.Soft, [("ふかふかソファ", "Fluffy Sofa"), ("ねこみみソファ", "Cat Ear Sofa"), ("くもの ソファ", "Cloud Sofa")]),
        [203] = (Genre.Seats, [("まんまる ちゃぶ台", "Round Tea Table"), ("おやつの テーブル", "Snack Table")]),
        [204] = (Genre.Soft, [("けいとの ラグ", "Woollen Rug"), ("おさかな ラグ", "Fish Rug")]),
    };

    // A place, its stars, and a name for each event.
    static readonly (int Place, int Stars, Words[] Names)[] festive =
    [
        (107, 1, [("おまつり マット", "Festival Mat"), ("はなふぶき マット", "Petal Mat"), ("あまのがわ マット", "Milky Way Mat"), ("ゆきみち マット", "Snow Path Mat")]),
        (109, 1, [("おまつり のぼり", "Festival Banner"), ("はなみ のぼり", "Blossom Banner"), ("ほしまつり のぼり", "Star Banner"), ("ゆきみ のぼり", "Snow Banner")]),
        (405, 2, [("おまつりの たいこ", "Festival Drum"), ("はなみの じゅうばこ", "Picnic Boxes"), ("ほしの ぼうえんきょう", "Star Telescope"), ("ゆきうさぎ", "Snow Rabbit")]),
        (108, 2, [("たけの あかり", "Bamboo Light"), ("なのはなの はち", "Canola Flower Pot"), ("ささかざり", "Wishing Bamboo"), ("まつの ゆきがさね", "Snowy Pine")]),
        (110, 3, [("おまつり やぐら", "Festival Tower"), ("まんかいの さくら", "Cherry in Full Bloom"), ("ほしふる とうろう", "Starfall Lantern"), ("ゆきあかりの かまくら", "Glowing Snow Hut")]),
    ];

    /// <summary>
    /// C# runs the field initialisers before this body, so everyday exists when AddRoom writes to
    /// it, and the rooms are in place before anyone can ask for ids.
    /// </summary>
    static Decorations()
    {
        AddRoom(11, ("モモ", "Momo"), ("ひまわり", "Sunflower"));
        AddRoom(12, ("ユズ", "Yuzu"), ("ゆずの木", "Citron"));
        AddRoom(LoftRoom, ("ラテ", "Latte"), ("ミルク", "Cream"));
        AddRoom(14, ("クロと ソラ", "Kuro and Sora"), ("みかづき", "Crescent"));
    }

    /// <summary>Ids of the everyday decorations of one, two or three stars.</summary>
    public static IEnumerable<int> WithStars(int stars) => everyday.Where(place => Name(place.Value.Names, stars) is not null).Select(place => place.Key * 10 + stars);

    /// <summary>What an event brings.</summary>
    public static IEnumerable<(int Id, int Stars)> Of(Festivals.Festival festival) => festive.Select(piece => (piece.Place * 10 + 3 + festival.Id, piece.Stars));

    /// <summary>
    /// Writes everyday pieces, then festive ones, then what a new player owns.
    /// </summary>
    public static void Add(MasterRows rows)
    {
        // The dictionary is sorted, so the places come in rising order however they are written
        // above. The stars serve as the last digit as well: place 107 with two stars is 1072.
        foreach (var (place, (genre, names)) in everyday)
            for (var stars = 1; stars <= 3; stars++)
                if (Name(names, stars) is { } name) Add(rows, place, stars, stars, genre, name);
        // The last digit is 3 plus the festival's id, so it can't meet the stars. Place 110 at
        // festival 2 gives 1105, Cherry in Full Bloom. A further festival needs a further name in
        // each festive entry, or the index runs past the end.
        foreach (var festival in Festivals.All)
            foreach (var (place, stars, names) in festive) Add(rows, place, 3 + festival.Id, stars, Genre.Other, names[festival.Id - 1]);
        // The hall is furnished at night, the cats' own rooms by day: there is something to try at any hour.
        int[] first = [1071, 1081, 2041];
        // The three are the one-star pieces Striped Mat, Potted Plant and Woollen Rug. An id here
        // must be one that the loops above have written.
        foreach (var id in first) rows.Add(new InitDecorationMaster { Id = id, DecorationId = id, Value = 1 });
    }

    /// <summary>
    /// Null stands for both a list that is too short and a gap within it, so callers have one case
    /// to leave out. Stars count from 1.
    /// </summary>
    static Words? Name(Words?[] names, int stars) => stars <= names.Length ? names[stars - 1] : null;

    /// <summary>
    /// Adds places room times 100 plus 1 to 4, so room 11 gets 1101 to 1104. The plain pieces bear
    /// the cat's name, the better ones that of the theme.
    /// </summary>
    static void AddRoom(int room, Words cat, Words better)
    {
        Words Plain(string ja, string en) => ($"{cat.Ja}の {ja}", $"{cat.En}'s {en}");
        Words Fine(string ja, string en) => ($"{better.Ja}の {ja}", $"{better.En} {en}");
        // The loft is built in, so that room has no other bed.
        if (room != LoftRoom) everyday[room * 100 + 1] = (Genre.Soft, [Plain("かごベッド", "Basket Bed"), Fine("ベッド", "Bed")]);
        // The null keeps the second place empty, so that the tower is a three-star piece: in room
        // 11 the ids are 11021 and 11023, with no 11022.
        everyday[room * 100 + 2] = (Genre.Other, [Plain("キャットツリー", "Climbing Tree"), null, Fine("タワー", "Tower")]);
        everyday[room * 100 + 3] = (Genre.Soft, [Plain("まるい ラグ", "Round Rug"), Fine("ラグ", "Rug")]);
        everyday[room * 100 + 4] = (Genre.Other, [Plain("けいとだま", "Ball of Yarn"), Fine("おもちゃ", "Toy")]);
    }

    /// <summary>
    /// Variant and stars come apart for festive pieces: the variant only makes the id unique, the
    /// stars decide rarity and strength.
    /// </summary>
    static void Add(MasterRows rows, int place, int variant, int stars, Genre genre, Words name)
    {
        // Times ten leaves one digit for the variant; 10 would run into the next place.
        var id = place * 10 + variant;
        // Effect of the first copy and what each further one adds. With eight copies one star goes
        // from 5 to 5 + 7 * 1 = 12, two from 18 to 46 and three from 50 to 120.
        var (first, further) = stars switch { 1 => (5, 1), 2 => (18, 4), _ => (50, 10) };
        rows.AddItem(ItemIds.Decoration(id), ItemType.Decoration, name, ("いいね効果は、場所ごとに いちばん 高い かざりで きまります。", "Only the best one for each place adds to your Like Bonus."));
        // The whole-number division drops the place within the room: 107 gives room 1, 1102 gives
        // 11. ProgressCheck adds up the highest EffectMax of each PlaceId, so these numbers also
        // bound what a deck mission may ask for.
        rows.Add(new DecorationMaster
        {
            Id = id, ItemId = ItemIds.Decoration(id), Rarity = (byte)stars, Genre = (byte)genre, EffectType = 1, EffectMin = first,
            EffectMax = first + further * (Copies - 1),
            BreakLimit = Copies, PlaceId = place, SizeId = place, RoomNumber = place / 100,
        });
    }
}
