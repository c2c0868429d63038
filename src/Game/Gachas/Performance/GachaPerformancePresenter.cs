using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Game.Reveals;
using Hidamari.Game.Gachas.Result;

namespace Hidamari.Game.Gachas.Performance;

/// <summary>Loads everything before the film begins, and leads on to the result.</summary>
public sealed class GachaPerformancePresenter(
    GachaPerformanceScene.Input input, GachaFactory gachaFactory, IDecorationRepository decorations, IAssetManager assetManager, ISceneController scenes)
{
    /// <summary>One for each thing, in the order of the draw.</summary>
    public IReadOnlyList<GachaPerformanceAnimatorPresenter> AnimatorPresenters { get; private set; } = [];
    public CueSoundData? BgmSoundData { get; private set; }

    /// <summary>None when nothing was drawn.</summary>
    public string? MovieFile { get; private set; }
    public TimeSpan MoviePrologueDuration { get; private set; }

    public async Task PrepareAsync()
    {
        var cards = input.GachaResultInfo.DropDecorationData.Select(drop => new GachaPerformanceAnimatorModel(drop, decorations)).ToList();
        foreach (var card in cards) card.Initialize();
        AnimatorPresenters = [.. cards.Select(card => new GachaPerformanceAnimatorPresenter(card, assetManager))];
        foreach (var card in AnimatorPresenters) card.Initialize();
        // The first thing decides about the film: later ones stay a surprise.
        if (cards.Count > 0)
        {
            var movie = gachaFactory.CreateGachaMovie(cards[0].Decoration.Rarity);
            MoviePrologueDuration = movie.PrologueDuration;
            assetManager.LoadRaw(movie.AssetPath, withData: false, file => MovieFile = file.FilePath);
        }
        assetManager.LoadBgm(Bgm.Gacha.CueSheetName, sound => BgmSoundData = sound);
        await assetManager.WaitAsync();
    }

    public void GoToResult() => scenes.GoNext(SceneHistoryBehaviour.Clear, new GachaResultScene.Input { GachaResultInfo = input.GachaResultInfo });
}
