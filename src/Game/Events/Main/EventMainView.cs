/*
 * Shows an event's page: its pictures, the row of mini-games, the ranking banner and the buttons
 * to the stall and the pass. PrepareAsync fetches the model's data first, asks for the pictures
 * and the music, waits for them together, and only then fills the page and listens to the buttons.
 * Run is kept apart because the scene calls it on each arrival, whereas PrepareAsync adds cards
 * and subscriptions and would double them if repeated.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Game.MiniGames.Entry;

namespace Hidamari.Game.Events.Main;

public sealed class EventMainView : Component, ISceneView
{
    /// <summary>From one card to the next.</summary>
    const float Pitch = EventGameCard.Width + 18;

    public required Image Logo { get; init; }
    public required Image Centrepiece { get; init; }
    public required SceneObject Games { get; init; }
    public required RankingBannerView Ranking { get; init; }
    public required EventMainButtonView EventShop { get; init; }
    public required EventMainButtonView EventMissionPass { get; init; }

    MiniGameOpener opener = null!;
    IAssetManager assets = null!;
    ISoundPlayer soundPlayer = null!;

    public EventMainModel Model { get; private set; } = null!;

    /// <summary>
    /// Has to run before PrepareAsync, which uses the fields that are null until then.
    /// </summary>
    void Constructor(EventMainModel model, MiniGameOpener opener, IAssetManager assetManager, ISoundPlayer soundPlayer) =>
        (Model, this.opener, assets, this.soundPlayer) = (model, opener, assetManager, soundPlayer);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        var (shown, games) = (Model.EventMain.Event, Model.EventMain.MiniGameEvents);
        // Each card keeps its own game in the closure, so a tap opens that one.
        EventGameCard[] cards = [.. games.Select(game => new EventGameCard(game, () => opener.OpenAsync(game.MiniGame).Forget()))];
        foreach (var card in cards) card.Card.Load(assets);
        assets.LoadPicture(AssetPath.Event.GetEventLogoPath(shown.EventId), sprite => Logo.Sprite = sprite);
        assets.LoadPicture(AssetPath.Event.GetCentrepiecePath(shown.EventId), sprite => Centrepiece.Sprite = sprite);
        // The callback fills this in during the loading. If no music arrives it stays null, and
        // the page opens without starting any.
        CueSoundData? music = null;
        assets.LoadBgm(shown.BgmCueSheetName, shown.BgmCueName, loaded => music = loaded);
        await assets.WaitAsync();

        ShowGames(cards);
        Ranking.Show(Model.EventMain.RankingEventBanner);
        foreach (var button in new[] { EventShop, EventMissionPass }) button.SetPeriod(shown.PeriodType, shown.LeftTime);
        // AddTo ends the subscription together with the view.
        EventShop.OnClickAsObservable.Subscribe(_ => Model.OnEventShopBannerAsync().Forget()).AddTo(this);
        EventMissionPass.OnClickAsObservable.Subscribe(_ => Model.OnMissionPassBannerAsync().Forget()).AddTo(this);
        if (music != null) await soundPlayer.PlayBgmAsync(music);
    }

    /// <summary>More than fit can be pushed along.</summary>
    void ShowGames(EventGameCard[] cards)
    {
        // Positions are those of card middles: the first card begins 36 from the left, and each
        // next one lies a pitch further. The last card ends at 18 + n * Pitch, so the width of 54
        // + n * Pitch set below leaves 36 free on the right as well.
        for (var i = 0; i < cards.Length; i++)
        {
            ((RectTransform)cards[i].Transform).AnchoredPosition = new(36 + i * Pitch + EventGameCard.Width / 2, -EventGameCard.Height / 2 - 12);
            cards[i].Card.ShowMedals();
            Games.Add(cards[i]);
        }
        ((RectTransform)Games.Transform).Width = 54 + cards.Length * Pitch;
    }

    /// <summary>Also when the player comes back from the stall or the pass.</summary>
    public void Run()
    {
        EventShop.SetActiveBadge(Model.HasUncheckedEventShopItems);
        EventMissionPass.SetActiveBadge(Model.HasUnclaimedRewards);
    }
}
