/*
 * Collects what the player owns into two lists, one per tab, and wraps each item for its grid
 * cell. Prepare has to run before the lists are read, as both are empty until then;
 * ItemBelongingsView calls it first.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Menus.Belongings;

public sealed class ItemBelongingsModel(
    ISceneController sceneController, IDialogManager dialogManager, TicketFactory tickets, OvalCoinFactory ovalCoins, BrushingFactory brushes, AppDateTime dateTime)
{
    /// <summary>Items, then brushes.</summary>
    public TabListModel TabListModel { get; } = new(2);
    public IReadOnlyList<ItemBelongingsCellModel> ItemList { get; private set; } = [];
    public IReadOnlyList<ItemBelongingsCellModel> BrushList { get; private set; } = [];

    /// <summary>
    /// Takes the time once, so that all tickets are judged by the same moment.
    /// </summary>
    public void Prepare()
    {
        var now = dateTime.Now;
        // A ticket without an end is kept whatever its start; one with an end must be within its
        // period now. Coins follow the tickets unfiltered by time.
        ItemList = Show([.. tickets.GetAllUserTickets().Where(ticket => ticket.EndAt is not { } end || DateTimeUtility.IsWithIn(now, ticket.StartAt, end)), .. ovalCoins.GetAllUserOvalCoins()]);
        BrushList = Show(brushes.CreateUserBrushes());
    }

    /// <summary>What was used up is no longer in the bag.</summary>
    ItemBelongingsCellModel[] Show(IEnumerable<IItem> items) => [.. items.Where(item => item.Qty > 0).Select(item => new ItemBelongingsCellModel(item, dialogManager, dateTime))];

    public void OnBack() => sceneController.BackOr(SceneName.Menu);
}

public sealed class ItemBelongingsCellModel(IItem item, IDialogManager dialogManager, AppDateTime dateTime)
{
    public ItemIconModel ItemIconModel { get; } = new(item, dialogManager, Tell, Tell);
    /// <summary>
    /// Worked out anew at each read, so it follows the clock.
    /// </summary>
    public string ExpirationText => item.GetExpirationText(dateTime.Now);

    /// <summary>
    /// Opens the item's details, with quantity and expiration, without waiting for the dialog to
    /// close.
    /// </summary>
    static void Tell(ItemIconModel icon) => icon.ShowItemDetailDialogAsync(enableQuantity: true, enableExpiration: true).Forget();
}
