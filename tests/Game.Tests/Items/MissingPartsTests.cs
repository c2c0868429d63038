/*
 * Shows dialogs with broken contents over one restaurant, one after another. Cases pairs each
 * fault with a way to open it and the button that leaves it. The test follows the task that
 * ShowAsync returns: it must stay unfinished until the player leaves, or fail by itself when the
 * dialog cannot open. After each fault the footer is tried, so damage left by one case shows
 * before the next begins.
 */
using Autofac;
using Hidamari.Client.Domain.Agreements;
using Hidamari.Client.Domain.Banners;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Restaurant.Screen.Promotions;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.Items;

/// <summary>What no row, no text or no picture belongs to reaches the screen. The player sees that something is missing, and plays on.</summary>
public sealed class MissingPartsTests : IClassFixture<ProjectFolder>
{
    /// <summary>
    /// An id that is meant to have no row in the masters.
    /// </summary>
    const int Nothing = 999_999_999;

    /// <summary>What goes wrong, and how the player leaves the dialog; none for one that cannot open.</summary>
    static (string Fault, Func<IDialogManager, Task> Show, string? Leave)[] Cases(Promotion promotion) =>
    [
        ("an item without a picture", Open(new ItemsReceivedDialog.Input([new Item(ItemType.Currency) { ItemId = Nothing, Qty = 3 }])), "common@close_button"),
        ("an item of an unknown kind among others", Open(new ItemsReceivedDialog.Input([new Item((ItemType)99), new Item(ItemType.Ticket) { ItemId = Nothing }])), "common@close_button"),
        ("a decoration that belongs nowhere", Open(new DecorationDetailDialog.Input(new Decoration { ItemId = Nothing })), null),
        ("a text without words", Open(new CommonButtonDialog.Input(new SceneTextId("no@title").ToText(), new SceneTextId("no@body").ToText(3))), "Close"),
        ("a message of an impossible size", Open(new CommonButtonDialog.Input("title", "body", size: (DialogSize)9)), null),
        ("a promotion without a picture", Open(new PromotionDialog.Input(promotion with { ImageName = "none" })), "RoundButton"),
        ("terms without files", Open(new TermsDialog.Input(new Terms(Nothing, "terms", "none", "none", default))), null),
    ];

    /// <summary>
    /// Gives back a function, so that building the list of cases opens nothing yet and each dialog
    /// waits for its turn in the loop.
    /// </summary>
    static Func<IDialogManager, Task> Open(IDialogInput<object> input) => dialogs => dialogs.ShowAsync(input);

    [Fact]
    public void The_restaurant_stays_open_whatever_is_missing()
    {
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.MainFieldScene));
        var (player, services) = (new Driver(host), host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container);
        // A real promotion serves as the base, so that only the picture's name is wrong in its
        // case.
        var promotion = services.Resolve<PromotionFactory>().CreatePromotion(MasterContainer.Instance.Loaded.PromotionMasterTable.All.First.Id);
        player.Pass(3);
        foreach (var (fault, show, leave) in Cases(promotion))
        {
            var shown = show(services.Resolve<IDialogManager>());
            if (leave != null)
            {
                player.Pass(1);
                // A task that is already done means that the dialog failed or closed by itself;
                // its exception then goes into the message.
                Assert.False(shown.IsCompleted, $"{fault}: {shown.Exception}");
                player.Click(leave);
            }
            player.WaitUntil(() => shown.IsCompleted, $"for the end of {fault}");
            // Faulted exactly where no button is named: the message of size 9 must fail, while the
            // item without a picture must end normally.
            Assert.Equal(leave == null, shown.IsFaulted);
            // The footer can be used again at once.
            player.Click("Character");
            // Opened and closed again, so that the next case starts from the plain restaurant.
            player.WaitFor("Characters");
            player.Click("Character");
            player.WaitUntilGone("Characters");
        }
    }
}
