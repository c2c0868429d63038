/*
 * Shows decoration icons in a grid, one for each entry of a table of states. BuildAsync takes as
 * many of the rarest decorations as there are states and makes an item, a presenter and a view for
 * each before the state is applied. It ends by waiting for the assets, so the exhibit does not
 * count as built while icons are still loading.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Ui.Layout;
using Hidamari.Game.Items.Icons;
using Hidamari.Masters;

namespace Hidamari.Desktop.Gallery;

/// <summary>The states that lists give to icons.</summary>
sealed class IconExhibit : IExhibit
{
    /// <summary>
    /// A further entry adds a further icon; the master table must hold at least as many
    /// decorations, because they are taken by the same index.
    /// </summary>
    static readonly Action<DecorationItemIconView>[] states =
    [
        view => view.SetSortType(DecorationSortType.EffectValue), view => view.EnableSelect(true), view => view.EnablePlacedIcon(true), view => view.EnableNonPossession(true),
        view => { view.EnablePlacedIcon(true); view.EnableSelect(true); },
    ];

    public string Name => "icons";

    public async Task BuildAsync(GameHost host)
    {
        // Four icons and three gaps take 4 x 220 + 3 x 26 = 958 of the 1000 in width. Five states
        // need two rows, and 2 x 240 + 20 fills the height of 500.
        var table = new SceneObject("Table", Place.Top(0, 310, 1000, 500)) { new Cells { CellSize = new(220, 240), Gap = new(26, 20), Columns = 4 } };
        var services = await EmptyScreen.OpenAsync(host.World, new SceneOption(), contents: () => [table]);
        var (items, assets, dialogs) = (services.Resolve<ItemFactory>(), services.Resolve<IAssetManager>(), services.Resolve<IDialogManager>());
        var decorations = MasterContainer.Instance.Loaded.DecorationMasterTable.All.OrderByDescending(row => row.Rarity).Take(states.Length).ToArray();
        for (var i = 0; i < states.Length; i++)
        {
            var decoration = (Decoration)items.CreateItemData(decorations[i].ItemId, 1);
            (decoration.IsNewDecoration, decoration.BreakLimitCount, decoration.EffectValue) = (i == 0, 3, 1234);
            var presenter = new DecorationItemIconPresenter(new(decoration, dialogs), assets);
            var view = new DecorationItemIconView(Place.Sized(220, 220), new(ItemIconOption.Plain));
            presenter.Prepare();
            table.Add(view.Object);
            view.Initialize(presenter);
            // The state comes last, on a view that already has its presenter.
            states[i](view);
        }
        await assets.WaitAsync();
    }
}
