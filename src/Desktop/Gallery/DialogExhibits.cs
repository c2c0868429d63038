/*
 * Opens dialogs over the running restaurant, filled with sample content. The base class opens the
 * main field, lets it run for a while, takes the services from the main scene's container and
 * hands them to Show, where each derived exhibit makes the input for its dialog. Items, terms,
 * comics and costumes come from the loaded masters, while longer texts are written here in
 * Japanese or English. The question for the language appears at boot, before there is a
 * restaurant, so that exhibit does without the base class.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Agreements;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Ui.Dropdowns;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Archives;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Shops.Adverts;
using Hidamari.Game.Shops.Review;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.Desktop.Gallery;

/// <summary>A dialog over the restaurant. The test of the texts opens all of these, in both languages.</summary>
abstract class DialogExhibit(string name) : IExhibit
{
    public string Name => $"dialog-{name}";
    public virtual double Seconds => 1.2;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        // The restaurant runs for twelve seconds before the dialog comes up, so a build takes at
        // least that long.
        await Wait.Seconds(12);
        // The dialogs need the services of the main scene, and its scope can be found only once
        // that scene is open.
        var services = host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container;
        // The task may last until somebody closes the dialog, and nobody does so here. Waiting for
        // it could keep the build from ending.
        Show(services.Resolve<IDialogManager>(), services).Forget();
    }

    /// <summary>
    /// Starts the dialog and returns its task. The base does not wait for that task, so whatever an
    /// override awaits may still be going on after the build has ended.
    /// </summary>
    internal abstract Task Show(IDialogManager dialogs, ILifetimeScope services);
}

sealed class MessageExhibit() : DialogExhibit("message")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.AskAsync(SceneText.Common.GameExitTitle, SceneText.Common.GameExitBody, SceneText.Common.GameExitButton, no: SceneText.Common.GameStayButton);
}

/// <summary>Three buttons with long words, and a text with a link that needs the second size.</summary>
sealed class LongMessageExhibit() : DialogExhibit("message-long")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        var line = AppFacts.IsJapanese ? "おいしい麺と ふかふかの しっぽが 町の みんなを まっています。" : "Good noodles and fluffy tails are waiting for everyone in town.";
        var link = AppFacts.IsJapanese ? "くわしく見る" : "Read more";
        // The same line three times over makes the body long, and the link stands below it after
        // an empty line. A tap on the link is passed to WebBrowser.Open.
        return dialogs.ShowAsync(new CommonButtonDialog.Input(
            AppFacts.IsJapanese ? "たいせつな おしらせ" : "Important News from the Diner", $"{line}\n{line}\n{line}\n\n<color=#46958a><link=\"https://example.com\">{link}</link></color>",
            DialogButtonType.All, PositiveButtonType.Transition, AppFacts.IsJapanese ? "ショップを見る" : "Visit the Shop", OnLink: WebBrowser.Open));
    }
}

/// <summary>More than a box can hold.</summary>
sealed class ScrollTextExhibit() : DialogExhibit("scroll-text")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        var line = AppFacts.IsJapanese ? "きょうの スープは、とりと 野菜を 六時間 にこみました。" : "Today's broth has simmered for six hours, with chicken and vegetables.";
        // Sixteen paragraphs with an empty line between them make 16 + 15 = 31 lines, even before
        // a long one wraps.
        return dialogs.ShowAsync(new ScrollTextDialog.Input(AppFacts.IsJapanese ? "店長の 日記" : "The Manager's Diary", string.Join("\n\n", Enumerable.Repeat(line, 16))));
    }
}

sealed class ReceivedExhibit() : DialogExhibit("items")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // Only the kinds and counts are fixed here; which items appear depends on the masters.
        var (factory, rows) = (services.Resolve<ItemFactory>(), MasterContainer.Instance.Loaded.ItemMasterTable.All);
        (ItemType Type, int Count)[] got =
            [(ItemType.Currency, 1500), (ItemType.Ticket, 2), (ItemType.Decoration, 1), (ItemType.Costume, 1), (ItemType.Character, 1), (ItemType.OvalCoin, 10), (ItemType.Voice, 1)];
        // Each kind becomes the first item of that type in the table, so 1500 of Currency is the
        // first currency row with a count of 1500. First throws when a type has no row at all.
        return dialogs.ShowAsync(new ItemsReceivedDialog.Input(
            got.Select(one => factory.CreateItemData(rows.First(row => row.Type == (int)one.Type).Id, one.Count))));
    }
}

sealed class DownloadQuestionExhibit() : DialogExhibit("download")
{
    /// <summary>
    /// The three values belong together: 12,900,000 lies below the threshold of 50 × 1024 × 1024 =
    /// 52,428,800, which agrees with ShouldConfirm being false. Change them in step.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(
        new DownloadSizeDialog.Input { DownloadSize = 12_900_000, ConfirmThreshold = 52_428_800, ShouldConfirm = false });
}

sealed class AgreementExhibit() : DialogExhibit("agreement")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new UserAgreementDialog.Input(IsAgreed: true, CanAgree: true));
}

/// <summary>Nobody has opened the terms yet.</summary>
sealed class UnreadAgreementExhibit() : DialogExhibit("agreement-unread")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new UserAgreementDialog.Input(IsAgreed: false, CanAgree: false));
}

sealed class TermsExhibit() : DialogExhibit("terms")
{
    /// <summary>
    /// Shows whichever terms stand first in the table, which must not be empty.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(
        new TermsDialog.Input(services.Resolve<TermsFactory>().CreateTerms(MasterContainer.Instance.Loaded.TermsMasterTable.All[0].Id)));
}

/// <summary>What a desktop that acts as a phone shows in place of an advert.</summary>
sealed class DesktopFilmExhibit() : DialogExhibit("desktop-film")
{
    public override double Seconds => 5;

    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new DesktopFilmDialog.Input());
}

/// <summary>What it shows in place of the store's question.</summary>
sealed class DesktopReviewExhibit() : DialogExhibit("desktop-review")
{
    /// <summary>
    /// Goes through the review service instead of making an input, so what appears is whatever
    /// RequestReview itself shows with this dialog manager.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => new DesktopStoreReview(dialogs).RequestReview();
}

/// <summary>The first thing that a new player is asked, with the list of languages open.</summary>
sealed class FirstQuestionExhibit : IExhibit
{
    public string Name => "dialog-language";
    public double Seconds => .5;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.Boot);
        // The question may come up some time after the scene has opened, so its dropdown is waited
        // for. No time limit is given here.
        await Wait.Until(() => host.World.Scenes.Find<AppDropdown>() != null);
        await Wait.Seconds(.5);
        // Opens the list by code instead of a tap. Its animation is not awaited and runs on after
        // the build.
        host.World.Scenes.Find<AppDropdown>()!.FadeInItems().Forget();
    }
}

/// <summary>A film that came with a new level of the restaurant.</summary>
sealed class ComicExhibit() : DialogExhibit("comic")
{
    public override double Seconds => 6;

    internal override async Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // The path is made from the id of the first comic, so the table needs at least one row.
        var film = AssetPath.Comic.GetMovieRawAssetPath(MasterContainer.Instance.Loaded.ComicMasterTable.All.First.Id);
        // The dialog is asked for only when the film has been loaded. The base does not wait for
        // this, so the build can end before there is anything to see.
        await dialogs.ShowAsync(new ComicDisplayDialog.Input(await services.Resolve<IAssetManager>().LoadRawImmediatelyAsync(film, withData: false)));
    }
}

/// <summary>Opens above the list of what was received, after a tap on one of the icons.</summary>
sealed class ItemDetailExhibit() : DialogExhibit("item-detail")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        var ticket = services.Resolve<TicketFactory>().GetTicketByItemId(MasterContainer.Instance.Loaded.ItemMasterTable.All.First(row => row.Type == (int)ItemType.Ticket).Id, 12);
        // Counted from the game's own clock, so the ticket has twelve days left on whatever day
        // the exhibit is opened. A fixed date would run out.
        ticket.EndAt = services.Resolve<AppDateTime>().Now.AddDays(12);
        return dialogs.ShowAsync(new ItemDetailDialog.Input(ticket, EnableQuantity: true, EnableExpiration: true));
    }
}

sealed class CostumeDetailExhibit() : DialogExhibit("costume-detail")
{
    /// <summary>
    /// Takes the second costume of the list, so there have to be at least two.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) =>
        dialogs.ShowAsync(new CostumeDetailDialog.Input(services.Resolve<CostumeFactory>().GetAllCostume()[1]));
}
