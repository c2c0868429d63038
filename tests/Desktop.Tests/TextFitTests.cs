/*
 * Opens the restaurant once per language, shows one dialog after another on it and gathers the
 * texts that do not fit. The test method sets the language, opens the scene and takes its
 * container, on which the other methods depend. Messages, Questions, Reports, Things, Details and
 * Exhibits go through Show, which opens a dialog, measures it with Note and destroys it; Cards
 * measures what lies on the restaurant itself. Faults are reported together at the end, along with
 * dialogs that were never shown.
 */
using Autofac;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Core.Services;
using Hidamari.Client.Domain.Agreements;
using Hidamari.Client.Domain.Banners;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Screens.DialogManagement;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Text;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Account.PlayerName;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Restaurant.Screen.AwayReport;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.Promotions;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using R3;
using System.Globalization;
using DialogBase = Hidamari.Client.Screens.Dialogs.DialogBase;

namespace Hidamari.Desktop.Tests;

/// <summary>
/// Lays out every dialog of the game, and the cards of the restaurant. Dialogs come by themselves with their exhibits; those here get
/// the longest words and numbers that they could ever show.
/// </summary>
public sealed class TextFitTests : IClassFixture<ProjectFolder>, IDisposable
{
    readonly GameHost host = new(start: SimulatedMachine.Noon);
    /// <summary>
    /// A set, so a fault that comes up again at the same place is reported once.
    /// </summary>
    readonly HashSet<string> faults = [];
    /// <summary>
    /// The types that Show has really opened. At the end they are held against all dialog layouts,
    /// so a new dialog without an exhibit or a call here fails the test.
    /// </summary>
    readonly HashSet<Type> shown = [];
    /// <summary>
    /// Filled only after the restaurant has opened. Show and the methods that resolve factories
    /// cannot run before.
    /// </summary>
    ILifetimeScope services = null!;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("ja")]
    [InlineData("en")]
    public void Every_text_has_room_in_both_languages(string language)
    {
        // Has to come before the scene opens, so that the restaurant is built with the texts of
        // this language.
        CultureInfo.CurrentUICulture = new(language);
        host.World.RunUntil(RunningGame.OpenAsync(host.World, SceneName.MainFieldScene));
        host.Skip(3);
        services = host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container;
        Note("restaurant");
        Messages();
        Questions();
        Reports();
        Things();
        Details();
        Exhibits();
        Cards();
        // Must stay behind all the calls that show dialogs, as it takes whatever is not yet in the
        // set for forgotten.
        var forgotten = GameParts.Find<IDialogLayout>().Select(layout => layout.Dialog).Except(shown);
        faults.UnionWith(forgotten.Select(dialog => $"{dialog.Name} has no {nameof(DialogExhibit)}"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static MemoryDatabase Masters => MasterContainer.Instance.Loaded;
    /// <summary>
    /// Puts long numbers in place of the marks: "{0} / {1}" becomes "12,345 / 12,345". Replace
    /// leaves a text without marks as it is, where string.Format would fail on a stray brace.
    /// </summary>
    static string Filled(string text) => text.Replace("{0}", "12,345").Replace("{1}", "12,345").Replace("{2}", "99");
    /// <summary>
    /// Finds texts by a part of their key, with upper and lower case told apart, and returns them
    /// in the current language with their marks filled.
    /// </summary>
    static IEnumerable<string> Texts(string part) =>
        Masters.SceneTextMasterTable.All.Where(row => row.Key.Contains(part)).Select(row => Filled(new SceneTextId(row.Key).ToText()));

    void Note(string where)
    {
        foreach (var fault in TextFit.Faults(host.World)) faults.Add($"{where}: {fault}");
    }

    /// <summary>
    /// For dialogs that need nothing but an input; the other overload does the work.
    /// </summary>
    void Show(IDialogInput<object> input, Action? whileOpen = null) => Show(dialogs => dialogs.ShowAsync(input), whileOpen);

    /// <summary>
    /// Opens a dialog without awaiting its result, since nobody will answer it, and the empty
    /// continuation disregards how the task ends. whileOpen runs before the measuring, so what it
    /// types or waits for is part of what is measured.
    /// </summary>
    void Show(Func<IDialogManager, Task> open, Action? whileOpen = null)
    {
        open(services.Resolve<IDialogManager>()).ContinueWith(_ => { }, TaskScheduler.Default);
        // Gives the dialog up to 300 steps of a thirtieth of a second, ten seconds of the game's
        // time. If none has come by then, the search below finds null and the test ends with an
        // exception.
        for (var i = 0; i < 300 && host.World.Scenes.Find<DialogBase>() == null; i++) host.Skip(1 / 30.0);
        host.Skip(.3);
        whileOpen?.Invoke();
        var dialog = host.World.Scenes.Find<DialogBase>()!;
        shown.Add(dialog.GetType());
        Note(dialog.GetType().Name);
        // The search takes whichever dialog it finds, so this one must be gone before the next
        // call, or it would be measured again in place of the new one.
        dialog.Object.Destroy();
        host.Skip(.05);
    }

    void Exhibits()
    {
        // An exhibit can stand behind several showings, and Distinct opens it once. Its own Show
        // method gets the container to fetch what it needs.
        foreach (var exhibit in Showing.All.Select(showing => showing.Exhibit).OfType<DialogExhibit>().Distinct()) Show(dialogs => exhibit.Show(dialogs, services));
    }

    /// <summary>All words that the message dialog could ever say, in turn with all sets of buttons.</summary>
    void Messages()
    {
        // Texts with "_text" in their key count as bodies only if they have a line break.
        string[] titles = [.. Texts("title")], bodies = [.. Texts("body"), .. Texts("_text").Where(text => text.Contains('\n'))];
        DialogButtonType[] buttons = [DialogButtonType.Close, DialogButtonType.All, DialogButtonType.Positive | DialogButtonType.Negative];
        // Runs as long as the longer list while the shorter one begins again, so each title and
        // each body appears at least once. With 3 titles and 5 bodies, the fifth round shows title
        // 1, body 4 and buttons 1, counted from 0. It does not try all combinations.
        for (var i = 0; i < Math.Max(titles.Length, bodies.Length); i++)
            Show(new CommonButtonDialog.Input(titles[i % titles.Length], bodies[i % bodies.Length], buttons[i % buttons.Length]));
        // Errors bring a button text of their own, so they are shown with their own title, body
        // and button instead of the mixed ones.
        foreach (var error in Masters.ErrorMasterTable.All)
            Show(new CommonButtonDialog.Input(new SceneTextId(error.Title).ToText(), new SceneTextId(error.Body).ToText(), new SceneTextId(error.Button).ToText()));
    }

    void Questions()
    {
        Show(new DownloadSizeDialog.Input { DownloadSize = 1_073_000_000, ConfirmThreshold = 52_428_800 });
        Show(new LanguageSelectionDialog.Input());
        Show(new UserAgreementDialog.Input(IsAgreed: false, CanAgree: false));
        Show(new TermsDialog.Input(services.Resolve<TermsFactory>().CreateTerms(Masters.TermsMasterTable.All[0].Id)));
        // W is among the widest letters. The dialog opens with a row of them, then the field gets
        // a longer row, and half a second passes before the measuring.
        Show(new InputPlayerNameDialog.Input("WWWWWWWWWWWWWWWW"), () =>
        {
            host.World.Scenes.Find<InputPlayerNameDialogView>()!.Input.Field.Text = "WWWWWWWWWWWWWWWWWWWWWWW";
            host.Skip(.5);
        });
    }

    void Reports()
    {
        // The longest names come first, so that they stand in the top rows of the report.
        var sold = services.Resolve<MainMenuFactory>().GetAllMainMenuData().OrderByDescending(menu => menu.Name.Length).Select(menu => new SalesReportDialog.Order(menu, 9999)).ToList();
        Show(new SalesReportDialog.Input(9999, sold, 99_999_999, 9999, 9999, 999_999_999, 30), () => host.Skip(5));
        Show(new LeavingReportDialog.Input(new ReactiveProperty<decimal>(999_999_999), 30), () => host.Skip(5));
        // Only the text matters here, so the first currency item lends its icon to all of them.
        foreach (var text in LevelUps()) Show(new StoreLevelUpRewardDialog.Input(text, AssetPath.Item.GetIconPath(ItemType.Currency, Masters.ItemMasterTable.All.First(row => (ItemType)row.Type == ItemType.Currency).Id)));
        Show(new PromotionDialog.Input(services.Resolve<PromotionFactory>().CreatePromotion(Masters.PromotionMasterTable.All.First.Id)));
    }

    /// <summary>
    /// Joins each of four sentences with each different name among the store rewards, then adds two
    /// sentences about sheets and tables, with and without " ×2". For 10 names that makes 4 * 10 +
    /// 4 = 44 texts. A reward whose item is not in the table ends in an exception.
    /// </summary>
    static IEnumerable<string> LevelUps()
    {
        foreach (var text in (SceneTextId[])[SceneText.StoreLevelupDialog.BodyCharacter, SceneText.StoreLevelupDialog.BodyRelease, SceneText.StoreLevelupDialog.BodyGet, SceneText.StoreLevelupDialog.BodyComic])
            foreach (var item in Masters.StoreRewardMasterTable.All.Select(row => Masters.ItemMasterTable.FindById(row.ItemId)!.Name).Distinct()) yield return string.Format(text.ToText(), item);
        foreach (var count in (string[])["", " ×2"])
        {
            yield return string.Format(SceneText.StoreLevelupDialog.BodySheet.ToText(), count);
            yield return string.Format(SceneText.StoreLevelupDialog.BodyTable.ToText(), 3, count);
        }
    }

    void Things()
    {
        var items = services.Resolve<ItemFactory>();
        // One item of each type is enough, since they all go into a single dialog with a large
        // quantity. EventMissionPass is left out here and in Details.
        var kinds = Masters.ItemMasterTable.All.Where(row => (ItemType)row.Type != ItemType.EventMissionPass).GroupBy(row => row.Type).Select(kind => kind.First().Id);
        Show(new ItemsReceivedDialog.Input(kinds.Select(id => items.CreateItemData(id, 999_999))));
        // Shows the twelve with the longest names, each with a high effect value and a raised
        // break limit, so that the numbers take up room as well.
        foreach (var decoration in Masters.DecorationMasterTable.All.Select(row => (Decoration)items.CreateItemData(row.ItemId, 1)).OrderByDescending(one => one.Name.Length).Take(12))
        {
            (decoration.EffectValue, decoration.BreakLimitCount) = (9999, 4);
            Show(new DecorationDetailDialog.Input(decoration));
        }
    }

    /// <summary>Those with the longest names and the longest descriptions.</summary>
    void Details()
    {
        var items = services.Resolve<ItemFactory>();
        // Decorations are left out because Things shows them in a dialog of their own.
        var all = Masters.ItemMasterTable.All.Where(row => (ItemType)row.Type is not (ItemType.EventMissionPass or ItemType.Decoration)).ToArray();
        // An item among the first eight by both name and description is shown twice, which costs
        // time but adds no second fault.
        foreach (var row in all.OrderByDescending(row => row.Name.Length).Take(8).Concat(all.OrderByDescending(row => row.Description.Length).Take(8)))
        {
            var item = items.CreateItemData(row.Id, 999_999);
            // Changes the end only of items that have one, so those without a limit are still
            // measured without a date.
            if (item is Item { EndAt: not null } limited) limited.EndAt = new(2026, 12, 31);
            // Costumes have their own detail dialog; all other items share one, with quantity and
            // expiration switched on.
            if (item is Costume costume) Show(new CostumeDetailDialog.Input(costume));
            else Show(new ItemDetailDialog.Input(item, EnableQuantity: true, EnableExpiration: true));
        }
        // Where a line breaks hangs on each word.
        foreach (var costume in services.Resolve<CostumeFactory>().GetAllCostume().OrderByDescending(costume => costume.Name.Length).DistinctBy(costume => costume.GetDescription))
            Show(new CostumeDetailDialog.Input(costume));
    }

    /// <summary>What opens on the restaurant itself.</summary>
    void Cards()
    {
        var manager = services.Resolve<FacilityLevelManager>();
        // The cards are no dialogs, so Show cannot find them. Each is opened by its button,
        // measured after half a second and closed by a click on the background before the next one
        // opens.
        foreach (var button in manager.FacilityButtonParent.AllBelow<FacilityButton>())
        {
            button.Button.OnPointerClick(null!);
            host.Skip(.5);
            Note(button.Name);
            manager.BackgroundButton.OnPointerClick(null!);
            host.Skip(.5);
        }
        // Takes the label out of the balloon and writes each mission's description into it
        // directly, so no mission has to be reached in play.
        var balloon = host.World.Scenes.Find<NextMissionBalloonView>()!.Object.Find("Balloon/Description")!.Get<Label>()!;
        foreach (var row in Masters.MissionMasterTable.All)
        {
            balloon.Text = Filled(row.Description);
            Note("balloon");
        }
        // The task is not awaited; one second of the game's time passes instead, so that the panel
        // is there when it is measured.
        services.Resolve<FooterModel>().ShowCharacterInfoPanelAsync().Forget();
        host.Skip(1);
        Note("characters");
    }
}
