using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Gachas.Drawing;
using Hidamari.Game.Gachas.Rates;
using Hidamari.Game.Shops.Exchange;

namespace Hidamari.Game.Gachas.Select;

/// <summary>The list is fetched once for each visit. A machine that closes meanwhile stays in it, and the server refuses its draws.</summary>
public sealed class GachaSelectModel(
    GachaSelectScene.Input input, GachaRepository repository, GachaDrawing drawing, ISceneController scenes, IDialogManager dialogs, ILoader loader)
{
    /// <summary>The shop that takes gacha points.</summary>
    const int PointShop = 10;

    public IReadOnlyList<Gacha> Gachas { get; private set; } = [];
    public int CurrentSelectGachaIndex { get; set; }

    public async Task PrepareAsync()
    {
        using (loader.ShowConnection())
            Gachas = [.. (await repository.GetGachaListAsync()).OrderByDescending(gacha => gacha.DisplayPriority).ThenBy(gacha => gacha.GachaGroupId)];
        // One that is closed by now leads to the first page.
        CurrentSelectGachaIndex = Math.Max(0, Gachas.ToList().FindIndex(gacha => gacha.GachaGroupId == input.InitialSelectedGachaGroupId));
    }

    public Task DrawAsync(int pullCount) => drawing.DrawAsync(Gachas[CurrentSelectGachaIndex], pullCount);

    public async Task ShowRatesAsync()
    {
        GachaProvisionRate rates;
        using (loader.ShowConnection()) rates = await repository.GetGachaProvisionRateAsync(Gachas[CurrentSelectGachaIndex].GachaGroupId);
        await dialogs.ShowAsync(new ProvisionRatioDialog.Input(rates.RarityProbabilities, rates.ItemProbabilities));
    }

    public Task GoToShopAsync() => scenes.GoNextAsync(SceneHistoryBehaviour.Clear, new ShopScene.Input(EventId: 0, PointShop));

    public Task GoBackAsync() => scenes.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
}
