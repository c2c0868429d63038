/*
 * Shows the gacha from the choice of a machine to the result, with the questions asked before a
 * draw. Page exhibits open the real selection scene and scroll it, while the festival machine is
 * built by hand on an empty screen. DrawnExhibit opens the game, makes a sample draw and goes to a
 * scene with it, which the subclass names along with the input it needs. DrawQuestionExhibit
 * builds a gacha, finds its one way to draw and lets the subclass's Ask turn both into a dialog.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Ui.Paging;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Input;
using Hidamari.Game.Gachas;
using Hidamari.Game.Gachas.Drawing;
using Hidamari.Game.Gachas.Performance;
using Hidamari.Game.Gachas.Rates;
using Hidamari.Game.Gachas.Result;
using Hidamari.Game.Gachas.Select;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>The machines as a new player finds them.</summary>
class GachaExhibit : IExhibit
{
    public virtual string Name => "gacha";
    public double Seconds => 3;

    public virtual Task BuildAsync(GameHost host) => RunningGame.OpenAsync(host.World, SceneName.GachaSelect);
}

/// <summary>Some pages on.</summary>
abstract class GachaPageExhibit(string name, int page) : GachaExhibit
{
    public override string Name => "gacha-" + name;

    public override async Task BuildAsync(GameHost host)
    {
        await base.BuildAsync(host);
        await Wait.Seconds(.5f);
        // Not awaited, so that BuildAsync returns while the pages are still moving.
        host.World.Scenes.Find<HorizontalCarousel>()!.TryScrollAsync(page).Forget();
    }
}

sealed class SecondGachaExhibit() : GachaPageExhibit("second", 1);
sealed class CoinGachaExhibit() : GachaPageExhibit("last", -1);

/// <summary>The machine of a festival, which is open only now and then.</summary>
sealed class FestivalMachineExhibit : IExhibit
{
    public string Name => "gacha-festival";
    public double Seconds => 3;

    public async Task BuildAsync(GameHost host)
    {
        var wall = new SceneObject("Wall", Place.Fill());
        var services = await EmptyScreen.OpenAsync(host.World, new SceneOption(), contents: () => [wall]);
        var assets = services.Resolve<IAssetManager>();
        var page = new GachaSelectContentPresenter(services.Resolve<GachaFactory>().CreateGacha(DateTime.Now, 6, 0, []), assets);
        // The order counts: Prepare comes before the wait, so that what it asks of the assets has
        // arrived when the view is built from the page.
        page.Prepare();
        await assets.WaitAsync();
        var view = new GachaSelectContentView(page);
        wall.Add(view);
        view.SetCurrentSelect(true);
    }
}

/// <summary>What follows a draw. Nobody explains the first decoration again.</summary>
abstract class DrawnExhibit(string name, string scene, Func<GachaResultInfo, object> input, int count) : IExhibit
{
    public string Name => "gacha-" + name;
    public virtual double Seconds => 2.5;
    public virtual double[] LaterSeconds => [];

    public virtual async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.GachaSelect);
        // Given before the next scene opens, so that the film already counts as seen when that
        // scene looks for it.
        RunningGame.Give(host.World, new() { UserTutorialMovie = [new() { Id = "seen", TutorialMovieId = 3 }] });
        // The draw is made from the services of the running game, so the game has to be open by
        // now. The delegate wraps the result in the input type of the scene.
        await RunningGame.GoAsync(host.World, scene, input(SampleDraw.Of(RunningGame.Services(host.World), count)));
    }
}

/// <summary>
/// Ten things drawn at once; the next exhibit shows the same scene with a single one.
/// </summary>
sealed class GachaResultExhibit() : DrawnExhibit("result", SceneName.GachaResult, result => new GachaResultScene.Input { GachaResultInfo = result }, 10);
sealed class SingleGachaResultExhibit() : DrawnExhibit("result-one", SceneName.GachaResult, result => new GachaResultScene.Input { GachaResultInfo = result }, 1);

/// <summary>The film, the capsule that waits for a tap, and the first cards.</summary>
sealed class GachaPerformanceExhibit() : DrawnExhibit("draw", SceneName.GachaPerformance, result => new GachaPerformanceScene.Input { GachaResultInfo = result }, 10)
{
    // Fits the taps below, which come at about 8.5, 11.5 and 13.5 seconds: one picture before the
    // first tap, one between the first and second, and one after the last.
    public override double[] LaterSeconds => [8, 11, 15];

    public override async Task BuildAsync(GameHost host)
    {
        await base.BuildAsync(host);
        // Runs on beside the pictures. If it were awaited, BuildAsync would return after the last
        // tap, and the film and the capsule would be over.
        TapAsync(host).Forget();
    }

    static async Task TapAsync(GameHost host)
    {
        // These are pauses and not points in time, each counted from the end of the tap before.
        foreach (var seconds in new[] { 8.5f, 3, 2 })
        {
            await Wait.Seconds(seconds);
            foreach (var action in new[] { PointerAction.Down, PointerAction.Up })
            {
                host.Input.Add(new InputEvent.Pointer(0, action, new(270, 480)));
                // Leaves some frames between down and up, so that the game sees a press and a
                // release and not both in one frame.
                await Wait.Frames(3);
            }
        }
    }
}

/// <summary>A question before a draw.</summary>
abstract class DrawQuestionExhibit(string name, int group, int way) : DialogExhibit("gacha-" + name)
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // The list tells of one earlier draw for coins, under the id that the subclass gives as
        // its way.
        var gacha = services.Resolve<GachaFactory>().CreateGacha(DateTime.Now, group, 22, [new() { GachaId = way, CoinPullCount = 1 }]);
        // Single throws unless the once and ten times lists together hold exactly one way, so
        // group and way must be chosen to fit.
        return dialogs.ShowAsync(Ask(gacha, gacha.PullOnceInfos.Concat(gacha.PullTenTimesInfos).Single()));
    }

    /// <summary>
    /// Called by Show with the machine and its one way to draw; decides with what the player pays.
    /// </summary>
    protected abstract GachaDrawDialog.Input Ask(Gacha gacha, PullInfo way);
}

/// <summary>Of the machine with the longest name.</summary>
sealed class GemDrawExhibit() : DrawQuestionExhibit("gems", 2, 22)
{
    protected override GachaDrawDialog.Input Ask(Gacha gacha, PullInfo way) => DrawQuestions.ForGems(gacha, way, free: 7180, paid: 100);
}

sealed class ShortOfGemsExhibit() : DrawQuestionExhibit("short", 1, 13)
{
    /// <summary>
    /// The player has 280 gems in all, against 7280 in the exhibit before.
    /// </summary>
    protected override GachaDrawDialog.Input Ask(Gacha gacha, PullInfo way) => DrawQuestions.ForGems(gacha, way, free: 180, paid: 100);
}

sealed class TicketDrawExhibit() : DrawQuestionExhibit("ticket", 7, 73)
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // Gives 12 of every ticket in the masters, so it doesn't matter which one the machine
        // takes. This has to come before base.Show, which calls Ask. Show is handed no host, hence
        // World.Current.
        RunningGame.Give(World.Current, new() { UserTicket = [.. MasterContainer.Instance.Loaded.TicketMasterTable.All.Select(row => new UserTicket { Id = $"ticket-{row.Id}", TicketId = row.Id, Value = 12 })] });
        return base.Show(dialogs, services);
    }

    protected override GachaDrawDialog.Input Ask(Gacha gacha, PullInfo way) => DrawQuestions.ForTickets(gacha, way);
}

sealed class CoinDrawExhibit() : DrawQuestionExhibit("coins", 4, 41)
{
    protected override GachaDrawDialog.Input Ask(Gacha gacha, PullInfo way) => DrawQuestions.ForCoins(gacha, way);
}

sealed class ProvisionRatioExhibit() : DialogExhibit("gacha-rates")
{
    internal override async Task Show(IDialogManager dialogs, ILifetimeScope services)
    {
        // Fetched before the dialog opens, because its input takes both lists complete: the
        // chances by rarity and those by item.
        var rates = await services.Resolve<GachaRepository>().GetGachaProvisionRateAsync(7);
        await dialogs.ShowAsync(new ProvisionRatioDialog.Input(rates.RarityProbabilities, rates.ItemProbabilities));
    }
}
