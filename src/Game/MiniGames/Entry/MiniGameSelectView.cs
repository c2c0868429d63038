/*
 * Builds the selection screen and fills it with one card for each open game. The layout makes the
 * card grid and hands the same object to the view as CardRoot; PrepareAsync later puts the cards
 * into it. Taps on a card go to the opener, help and back to the model.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Containers;

namespace Hidamari.Game.MiniGames.Entry;

public sealed class MiniGameSelectView : Component, ISceneView
{
    public required SceneObject CardRoot { get; init; }

    MiniGameSelectModel model = null!;
    MiniGameOpener opener = null!;
    IAssetManager assets = null!;
    ISoundPlayer soundPlayer = null!;

    void Constructor(MiniGameSelectModel model, MiniGameOpener opener, IAssetManager assetManager, ISoundPlayer soundPlayer) =>
        (this.model, this.opener, assets, this.soundPlayer) = (model, opener, assetManager, soundPlayer);

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        // Each card keeps its own game for the tap. Its size repeats the CellSize of the layout,
        // so change both together.
        MiniGameCard[] cards = [.. model.Games.Select(game => new MiniGameCard(game, Place.Sized(492, 822), () => opener.OpenAsync(game).Forget()))];
        foreach (var card in cards) card.Load(assets);
        CueSoundData? music = null;
        assets.LoadBgm(Bgm.MiniGame.MenuBgmCueSheetName, loaded => music = loaded);
        // The cards and the music have only been requested so far. Medals are shown and the music
        // is played after this wait, since the callback that sets music must have run by then.
        await assets.WaitAsync();
        foreach (var card in cards)
        {
            card.ShowMedals();
            CardRoot.Add(card);
        }
        await soundPlayer.PlayBgmAsync(music!);
    }

    public void ShowHelp() => model.ShowHelp();
    public void GoBack() => model.GoBack();
}

sealed class MiniGameSelectLayout : ISceneLayout
{
    public string Name => SceneName.MiniGameSelect;
    public IEnumerable<string> Needs => [Backgrounds.Portrait];

    public void Build(Scene scene)
    {
        // Room for exactly two by two cards: 2 × 492 + 24 = 1008 across and 2 × 822 + 24 = 1668
        // down.
        var cards = new SceneObject("Cards", Place.Top(0, 1010, 1008, 1668)) { new Cells { CellSize = new(492, 822), Gap = new(24, 24) } };
        var view = new MiniGameSelectView { CardRoot = cards };
        scene.Add(new SceneObject("MiniGames", new RectTransform())
        {
            new MiniGameSelectLifetimeScope(),
            new MiniGameSelectScene { Option = new SceneOption { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Ground", Place.Fill()) { Pictures.Of(Backgrounds.Portrait) },
            new BackArrow(),
            new RoundButton(Sprites.Help, Place.TopLeft(192, 82, 92, 92), view.ShowHelp),
            Tag.TitleOf(SceneText.MiniGameSelect.Title), cards,
        });
    }
}
