using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Short films that store levels bring.</summary>
static class Comics
{
    // Players hold them by their place here: add at the end only.
    static readonly Words[] all =
    [
        ("はじめての 一杯", "The First Bowl"), ("クロ、麺に からまる", "Kuro in a Tangle"), ("まよなかの かけっこ", "The Midnight Race"), ("雨の日の お客さん", "A Guest in the Rain"),
    ];

    public static void Add(MasterRows rows)
    {
        for (var number = 1; number <= all.Length; number++)
        {
            var item = rows.AddItem(ItemIds.Comic(number), ItemType.Comic, all[number - 1], ("アーカイブで いつでも 見られます。", "Watch it again in the archive."));
            rows.Add(new ComicMaster { Id = item, ItemId = item, Label = rows.Text(all[number - 1]), Priority = (byte)number });
        }
    }
}
