/*
 * Opens one StoreLevelUpRewardDialog after the other, first for the items and then for the tables,
 * and waits for each to end before the next. A comic is followed by its film. IndicatorAnimator
 * awaits the whole row before it lets the celebration end. With both lists empty nothing opens.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Archives;
using Hidamari.Client.Domain.Items;
using Hidamari.Game.Archives;
using Hidamari.Game.Field;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Screen.StoreLevelUp;

/// <summary>Shows what a new level of the restaurant brought, one thing after the other.</summary>
public sealed class RewardPresentation(IDialogManager dialogManager, IFieldRepository fieldRepository, IAssetManager assetManager, ISoundPlayer soundPlayer)
{
    public async Task ShowAsync(IReadOnlyList<IItem> items, IReadOnlyList<MainMapTable> tables)
    {
        foreach (var item in items)
        {
            await ShowAsync(TextOf(item), AssetPath.Item.GetIconPath(item.ItemType, item.ItemId));
            if (item is Comic comic) await PlayAsync(comic);
        }
        // One card for each seat count, in the order in which the counts first appear: tables with
        // 2, 4 and 2 seats give a card for two tables of 2, then one for the table of 4. The first
        // table of a group decides its wording and picture.
        foreach (var group in tables.GroupBy(table => table.SeatCount)) await ShowAsync(TextOf(group.First(), group.Count()), PictureOf(group.First()));
    }

    Task ShowAsync(string text, string picturePath) =>
        dialogManager.ShowAsync(new StoreLevelUpRewardDialog.Input(text.Trim(), picturePath));

    /// <summary>The film has music of its own.</summary>
    async Task PlayAsync(Comic comic)
    {
        // Paused before the film is loaded, and resumed in the finally block, so the music comes
        // back even when loading or showing throws.
        soundPlayer.PauseWithCategory(CueSoundCategory.Bgm);
        try
        {
            var movie = await assetManager.LoadRawImmediatelyAsync(AssetPath.Comic.GetMovieRawAssetPath(comic.ComicId), withData: false);
            await dialogManager.ShowAsync(new ComicDisplayDialog.Input(movie));
        }
        finally { soundPlayer.ResumeWithCategory(CueSoundCategory.Bgm); }
    }

    /// <summary>Of a decoration that the player may put there.</summary>
    string PictureOf(MainMapTable table)
    {
        // Goes from the table's first seat to the default decoration whose furniture stands at
        // that place, and from there to the first decoration listed for the decoration's own
        // place. The table needs at least one seat, and First throws when no default decoration
        // matches.
        var usual = fieldRepository.GetDefaultDecorationList(fieldRepository.GetFieldId()).First(decoration =>
            fieldRepository.GetFurnitureDataFromDecorationId(decoration.DecorationId).Any(furniture => furniture.PlaceId == table.SeatList[0].PlaceId));
        return AssetPath.Item.GetIconPath(fieldRepository.GetDecorationDataArrayFromPlaceId(usual.PlaceId)[0].ItemId);
    }

    /// <summary>
    /// Name and quantity fill one placeholder together: a "Lamp" with quantity 3 goes in as "Lamp
    /// ×3".
    /// </summary>
    internal static string TextOf(IItem item) => string.Format((item.ItemType switch
    {
        ItemType.Facility => SceneText.StoreLevelupDialog.BodyRelease,
        ItemType.Comic => SceneText.StoreLevelupDialog.BodyComic,
        ItemType.Character => SceneText.StoreLevelupDialog.BodyCharacter,
        _ => SceneText.StoreLevelupDialog.BodyGet,
    }).ToText(), item.Name + Times((int)item.Qty));

    internal static string TextOf(MainMapTable table, int count) => table.IsCounter
        ? string.Format(SceneText.StoreLevelupDialog.BodySheet.ToText(), Times(count))
        : string.Format(SceneText.StoreLevelupDialog.BodyTable.ToText(), table.SeatCount, Times(count));

    /// <summary>
    /// Brings its own leading blank, so that one piece adds nothing at all. The blank left when a
    /// text begins with the count is trimmed in ShowAsync.
    /// </summary>
    static string Times(int count) => count > 1 ? $" ×{count}" : "";
}
