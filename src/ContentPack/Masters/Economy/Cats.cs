/*
 * Turns the tables below into master rows: Add writes the brushes first, then for each cat its
 * item, character row, clothes, voices, illustration and brushing poses. FriendshipRewards lists
 * the gifts of each friendship level apart from that, for the game rules. Both build their ids
 * through ItemIds from the cat and a place counted from 1, so a change of order in a list changes
 * what an id means.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>The six cats of the crew: their clothes, brushes and friendship.</summary>
static class Cats
{
    /// <param name="Friendship">Points at the start, of twenty for the first reward: one cat after the other brings it, Momo at the very first brushing.</param>
    public sealed record Cat(int Id, Words Name, string Color, BrushType Brush, int Room, int Friendship);

    /// <summary>
    /// Brush is the favourite and Room the id of a map area; Kuro and Sora share 14. Hai's
    /// friendship of 0 is written nowhere, as a latecomer gets no starting row.
    /// </summary>
    public static readonly IReadOnlyList<Cat> All =
    [
        new(1, ("モモ", "Momo"), "#8cc4ba", BrushType.AnimalHair, 11, 18),
        new(2, ("ユズ", "Yuzu"), "#f2cf7e", BrushType.Comb, 12, 14),
        new(3, ("クロ", "Kuro"), "#ee9a8c", BrushType.Slicker, 14, 11),
        new(4, ("ソラ", "Sora"), "#8aa3cd", BrushType.Rubber, 14, 8),
        new(5, ("ラテ", "Latte"), "#b5afdc", BrushType.AnimalHair, 13, 5),
        new(6, ("ハイ", "Hai"), "#f0c375", BrushType.Comb, 6, 0),
    ];

    /// <summary>The kitten that a later store level brings.</summary>
    const int Latecomer = 6;

    // Players hold clothes and brushes by their place here: add at the end only.
    static readonly (Words Name, int Effect, Words Source)[] wardrobe =
    [
        (("いつもの ふく", "Everyday Outfit"), 0, ("はじめから", "From the start")),
        (("おさんぽ ベスト", "Walking Vest"), 20, ("なかよしレベル 5", "Friendship Level 5")),
        (("みずたまの ふく", "Dotted Outfit"), 60, ("なかよしレベル 9", "Friendship Level 9")),
        (("まつりの はっぴ", "Festival Happi"), 100, ("いしょうショップ：こばん", "Costume shop: Koban")),
        (("よぞらの はっぴ", "Starry Happi"), 150, ("いしょうショップ：いしょう券", "Costume shop: Costume Ticket")),
    ];

    /// <summary>
    /// The place, counted from 1, becomes the id of the brush and also the number of its type. Cats
    /// store their favourite as the number of a BrushType, so this order must keep in step with
    /// that enum.
    /// </summary>
    static readonly Words[] brushes = [("木の 獣毛ブラシ", "Wooden Bristle Brush"), ("つげの コーム", "Boxwood Comb"), ("もこもこ ラバー", "Rubber Brush"), ("ふわふわ スリッカー", "Fluffy Slicker")];

    /// <summary>In the order in which friendship opens them, which is also that of the choice.</summary>
    static readonly (BrushingPose Pose, int Level, int Difficulty, int Reward)[] postures =
    [
        (BrushingPose.SittingForward, 1, 1, 1), (BrushingPose.SittingBackward, 2, 1, 1), (BrushingPose.Prone, 4, 2, 2), (BrushingPose.SideWay, 6, 2, 2),
        (BrushingPose.Supine, 8, 2, 3),
    ];

    public static void Add(MasterRows rows)
    {
        // Counts from 1 because the counter is the id; the array is read one lower.
        for (var brush = 1; brush <= brushes.Length; brush++)
        {
            rows.AddItem(ItemIds.Brush(brush), ItemType.Brush, brushes[brush - 1], ("ねこに よって すきな ブラシが ちがいます。", "Every cat has a favourite brush."));
            rows.Add(new BrushMaster { Id = brush, ItemId = ItemIds.Brush(brush) });
            rows.Add(new BrushTypeMaster { Id = brush, BrushId = brush, Type = brush });
        }
        foreach (var cat in All)
        {
            rows.AddItem(ItemIds.Cat(cat.Id), ItemType.Character, cat.Name, ("ひだまり食堂の なかま。", "One of the team at Hidamari Diner."));
            // Costume 1 is the Everyday Outfit, whose row AddWardrobe writes further down;
            // ReferenceCheck reports a cat whose default costume has no row.
            rows.Add(new PlayableCharacterMaster
            {
                Id = cat.Id, ItemId = ItemIds.Cat(cat.Id), DefaultCostumeId = ItemIds.Costume(cat.Id, 1), Color = cat.Color, FavoriteBrushType = (int)cat.Brush,
                OwnRoomAreaId = cat.Room,
            });
            // The crew of a new player: everyone but the latecomer, at friendship level 1 with the
            // points from the list.
            if (cat.Id != Latecomer)
                rows.Add(new InitPlayableCharacterMaster { Id = cat.Id, PlayableCharacterId = cat.Id, FriendshipLv = 1, FriendshipPoint = cat.Friendship });
            AddWardrobe(rows, cat);
            Voices.AddCat(rows, cat);
            // The ninth and last gift of FriendshipRewards, so each cat needs one.
            rows.AddItem(ItemIds.Illustration(cat.Id), ItemType.Illustration, ($"{cat.Name.Ja}との おもいで", $"Memories with {cat.Name.En}"),
                ("いちばんの なかよしに なった しるし。", "For the very best of friends."));
            // Priority is a byte, so the cast holds for cat ids up to 255.
            rows.Add(new IllustrationMaster { Id = ItemIds.Illustration(cat.Id), ItemId = ItemIds.Illustration(cat.Id), Priority = (byte)cat.Id });
            // The id is the cat times ten plus the place from 1: cat 3 in the third pose, Prone,
            // gets 33. Ten poses would fit; an eleventh of cat 1 would take 21, the first id of
            // cat 2.
            foreach (var (number, (pose, level, difficulty, reward)) in postures.Index())
                rows.Add(new BrushingPostureMaster
                {
                    Id = cat.Id * 10 + number + 1, PlayableCharacterId = cat.Id, RequiredFriendshipLv = level, PostureType = (int)pose,
                    DifficultyCoefficient = difficulty, RewardCoefficient = reward,
                });
        }
    }

    /// <summary>What filling level 1 to 9 gives.</summary>
    public static IEnumerable<FriendshipReward> FriendshipRewards() => All.SelectMany(cat => new[]
    {
        (ItemIds.Voice(cat.Id, 1), 1), (ItemIds.Gem, 100), (ItemIds.BrushingTicket, 3), (ItemIds.Costume(cat.Id, 2), 1), (ItemIds.Voice(cat.Id, 2), 1),
        (ItemIds.GachaTicket, 3), (ItemIds.Voice(cat.Id, 3), 1), (ItemIds.Costume(cat.Id, 3), 1), (ItemIds.Illustration(cat.Id), 1),
    }.Select((gift, index) => new FriendshipReward(cat.Id, index + 1, gift.Item1, gift.Item2)));

    /// <summary>
    /// Gives the cat its own copy of every garment, as separate items with ids made from the cat
    /// and the place in the wardrobe.
    /// </summary>
    static void AddWardrobe(MasterRows rows, Cat cat)
    {
        for (var number = 1; number <= wardrobe.Length; number++)
        {
            // The source is only text and must agree with FriendshipRewards by hand. Costume 2 is
            // the fourth gift there, for filling level 4, and so the text says Friendship Level 5;
            // costume 3 is the eighth, hence 9.
            var (name, effect, source) = wardrobe[number - 1];
            var item = rows.AddItem(ItemIds.Costume(cat.Id, number), ItemType.Costume,
                ($"{cat.Name.Ja}の {name.Ja}", $"{cat.Name.En}'s {name.En}"), ($"{cat.Name.Ja}に ぴったりの 一着。", $"Made to measure for {cat.Name.En}."));
            // The result of AddItem serves as costume id and item id alike. Description tells
            // where the costume comes from, while the item's own text praises the fit.
            rows.Add(new CostumeMaster { Id = item, ItemId = item, PlayableCharacterId = cat.Id, ViewStartAt = "", ViewEndAt = "", EffectValue = effect,
                Description = rows.Text(source) });
        }
    }
}
