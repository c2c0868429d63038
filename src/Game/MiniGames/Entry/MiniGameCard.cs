using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Game.MiniGames.Results;
using System.Globalization;
namespace Hidamari.Game.MiniGames.Entry;

/// <summary>A game to choose: its picture, the best scores and the medals. Festivals show the same cards.</summary>
public sealed class MiniGameCard : Component, ICompound
{
    readonly Image picture = new() { TakesTouches = false };
    readonly SceneObject medals = new("Medals", Place.Top(0, 730, 460, 92)) { new Row { Gap = 20, Align = new(.5f, .5f), KeepSizes = true } };
    readonly Dictionary<MedalType, Sprite?> medalSprites = [];
    readonly MiniGame game;

    public MiniGameCard(MiniGame game, RectTransform place, Action onClick)
    {
        this.game = game;
        HighScoreText = new(AmountText.Of(Format(SceneText.MiniGameSelect.WeeklyHighScoreFormat, game.HighScore)), TextLook.Title(36, TextLook.Price).Behind(Sprites.Crown));
        var best = new Label(Format(SceneText.MiniGameSelect.PermanentHighScoreFormat, game.PermanentHighScore), TextLook.Title(27, TextLook.SoftInk));
        _ = new SceneObject($"{game.GameType}", place)
        {
            this,
            new SurfaceButton(Sprites.Card, Place.Fill(), onClick)
            {
                new SceneObject("Frame", Place.Top(0, 246, 460, 460)) { Pictures.Rounded(Place.Fill(), picture) },
                new SceneObject("Name", Place.Top(0, 530, 440, 60)) { new Label(game.Name, TextLook.Title(42)) },
                new SceneObject("Week", Place.Top(0, 596, 440, 50)) { HighScoreText },
                new SceneObject("Ever", Place.Top(0, 644, 440, 40)) { best },
                medals,
            },
        };
    }

    /// <summary>A festival writes its own best score here.</summary>
    public Label HighScoreText { get; }

    static string Format(SceneTextId id, int score) => string.Format(CultureInfo.InvariantCulture, id.ToText(), $"{score:N0}");

    public void Load(IAssetManager assets)
    {
        assets.Load<Sprite>(game.IconPath, loaded => picture.Sprite = loaded);
        foreach (var medal in game.Medals) assets.Load<Sprite>(medal.IconImagePath, loaded => medalSprites[medal.MedalType] = loaded);
    }

    /// <summary>Once everything is loaded.</summary>
    public void ShowMedals()
    {
        foreach (var medal in game.Medals) medals.Add(new MedalView(medal, medalSprites[medal.MedalType], 92));
    }
}
