/*
 * Turns granted decorations into cards ready to be shown. The model looks up the data of each drop
 * and publishes the batch; the presenter passes that stream on to the view and, when the view
 * asks, wraps each card and loads its sprites and sounds.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Decorating;

namespace Hidamari.Game.Reveals.Drops;

/// <summary>Shows decorations that came with a purchase or a present. Each screen that hands them out has one.</summary>
public sealed class DropDecorationPerformanceModel(IDecorationRepository decorationRepository) : IDisposable
{
    readonly Subject<IReadOnlyList<GachaPerformanceAnimatorModel>> onDecorationPerformance = new();

    public Observable<IReadOnlyList<GachaPerformanceAnimatorModel>> OnDecorationPerformanceObservable => onDecorationPerformance;

    public void ShowDropDecorationPerformance(IEnumerable<DropDecoration> drops)
    {
        // Put in an array at once, because a lazy query would make new, uninitialised cards each
        // time it is read.
        GachaPerformanceAnimatorModel[] cards = [.. drops.Select(drop => new GachaPerformanceAnimatorModel(drop, decorationRepository))];
        // Without drops nothing is published, so the screen does not darken for nothing.
        if (cards.Length == 0) return;
        // Must come before publishing: a card's Decoration is null until then, and the presenters
        // read it.
        foreach (var card in cards) card.Initialize();
        onDecorationPerformance.OnNext(cards);
    }

    public void Dispose() => onDecorationPerformance.Dispose();
}

public sealed class DropDecorationPerformancePresenter(DropDecorationPerformanceModel model, IAssetManager assetManager)
{
    public Observable<IReadOnlyList<GachaPerformanceAnimatorModel>> OnDecorationPerformanceObservable => model.OnDecorationPerformanceObservable;

    public async Task<IReadOnlyList<GachaPerformanceAnimatorPresenter>> PrepareDecorationPerformanceAsync(IReadOnlyList<GachaPerformanceAnimatorModel> models)
    {
        GachaPerformanceAnimatorPresenter[] cards = [.. models.Select(card => new GachaPerformanceAnimatorPresenter(card, assetManager))];
        foreach (var card in cards) card.Initialize();
        // The loop above only asks for the assets, so a single wait covers the whole batch.
        await assetManager.WaitAsync();
        return cards;
    }
}
