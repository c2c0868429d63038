/*
 * Turns two price tables and the festival list into MenuMaster rows. Add numbers the dishes by
 * their place, which gives mains 1 to 13, sides 21 to 27 and festival dishes 41 to 44. Mains and
 * sides go through the private overload, which keeps them on the menu from EventCalendar.Always to
 * Forever; festival dishes are built in place, since their dates come from rows.Events.
 */
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>What guests order: a main dish each, sometimes something beside it, and one dish for each event.</summary>
static class Dishes
{
    /// <summary>
    /// Mains count up from 1, so a twenty-first would take the id of the first side; sides have the
    /// same room before they reach 41.
    /// </summary>
    const int FirstSide = 21;
    const int FirstOfEvents = 41;

    /// <summary>
    /// A dish's id is its place here, so add new ones at the end: one put in the middle would
    /// renumber those after it. Level also sets the weight, from 65 at level 1 to 160 at level 20.
    /// </summary>
    static readonly (Words Name, int Price, int Level)[] mains =
    [
        (("しょうゆ麺", "Soy Sauce Noodles"), 300, 1), (("あっさり塩麺", "Salt Broth Noodles"), 320, 1), (("とろみそ麺", "Rich Miso Noodles"), 380, 2),
        (("ねぎたま麺", "Leek and Egg Noodles"), 430, 3), (("磯のり麺", "Seaweed Noodles"), 480, 4), (("ピリ辛ごま麺", "Spicy Sesame Noodles"), 540, 5),
        (("きのこバター麺", "Mushroom Butter Noodles"), 600, 7), (("鶏だし麺", "Chicken Broth Noodles"), 660, 9), (("かに玉麺", "Crab Omelette Noodles"), 740, 11),
        (("えびワンタン麺", "Prawn Wonton Noodles"), 820, 13), (("とろとろ角煮麺", "Braised Pork Noodles"), 900, 15), (("特上まぐろ節麺", "Finest Tuna Noodles"), 1000, 17),
        (("ひだまりスペシャル", "Hidamari Special"), 1200, 20),
    ];

    static readonly (Words Name, int Price, int Level)[] sides =
    [
        (("味玉", "Seasoned Egg"), 80, 1), (("もちもち餃子", "Plump Dumplings"), 150, 1), (("おにぎり", "Rice Ball"), 130, 2), (("杏仁どうふ", "Almond Jelly"), 180, 3),
        (("ごまだんご", "Sesame Balls"), 220, 8), (("抹茶プリン", "Matcha Pudding"), 280, 12), (("いちご大福", "Strawberry Mochi"), 340, 16),
    ];

    public static void Add(MasterRows rows)
    {
        for (var i = 0; i < mains.Length; i++) Add(rows, 1 + i, mains[i], isSide: false);
        for (var i = 0; i < sides.Length; i++) Add(rows, FirstSide + i, sides[i], isSide: true);
        foreach (var festival in Festivals.All)
            rows.Add(new MenuMaster
            {
                Id = FirstOfEvents + festival.Id - 1, Name = rows.Text($"{festival.Name.Ja} 限定麺", $"{festival.Name.En} Noodles"), Price = 500, ReleaseStoreLevel = 1,
                Weight = 60,
                StartAt = rows.Events.Noon(festival.Id, 0), EndAt = rows.Events.Noon(festival.Id, EventCalendar.Days), IsLimited = true,
            });
    }

    // Better dishes are ordered more often, so that sales follow the store level.
    static void Add(MasterRows rows, int id, (Words Name, int Price, int Level) dish, bool isSide) => rows.Add(new MenuMaster
    {
        Id = id, Name = rows.Text(dish.Name), Price = dish.Price, ReleaseStoreLevel = dish.Level, Weight = 60 + 5 * dish.Level,
        StartAt = EventCalendar.Always, EndAt = EventCalendar.Forever, IsSide = isSide,
    });
}
