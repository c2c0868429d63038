using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Game.MiniGames.Results;
using System.Globalization;

namespace Hidamari.Game.MiniGames.Entry;

/// <summary>How a card is laid out: each line with its distance from the upper edge.</summary>
/// <param name="Ever">The best score of all times; none where only one counts.</param>
public sealed record MiniGameCardForm(RectTransform Picture, (float Y, float Size) Name, (float Y, float Size) Score, (float Y, float Size)? Ever, (float Y, float Size) Medals)
{
    /// <summary>492 x 822.</summary>
    public static MiniGameCardForm Large => new(Place.Top(0, 246, 460, 460), (530, 42), (596, 36), (644, 27), (730, 92));

    /// <summary>324 x 432.</summary>
    public static MiniGameCardForm Small => new(Place.Top(0, 124, 296, 220), (274, 32), (322, 30), null, (382, 58));
}

/// <summary>A game to choose: its picture, the best scores and the medals. Festivals show the same cards, only smaller.</summary>
public sealed class MiniGameCard : Component, ICompound
{
    // Low frames cut off the ground, never a cat's ears.
    readonly Backdrop picture = new() { TakesTouches = false, Held = .9f };
    readonly SceneObject medals;
    readonly SurfaceButton surface;
    readonly CanvasGroup words = new();
    readonly Dictionary<MedalType, Sprite?> medalSprites = [];
    readonly MiniGame game;
    readonly MiniGameCardForm form;

    public MiniGameCard(MiniGame game, RectTransform place, Action onClick, MiniGameCardForm? form = null)
    {
        this.game = game;
        this.form = form ??= MiniGameCardForm.Large;
        medals = new("Medals", Place.Top(0, form.Medals.Y, 5 * form.Medals.Size, form.Medals.Size)) { new Row { Gap = form.Medals.Size * .22f, Align = new(.5f, .5f), KeepSizes = true } };
        // One word in place of two zeros.
        var isNew = form.Ever != null && game is { HighScore: 0, PermanentHighScore: 0 };
        var best = Format(SceneText.MiniGameSelect.WeeklyHighScoreFormat, game.HighScore);
        HighScoreText = isNew
            ? new(SceneText.MiniGameSelect.NotPlayed.ToText(), TextLook.Title(form.Score.Size * .9f, TextLook.SoftInk))
            // Nobody wears a crown on Monday morning.
            : game.HighScore == 0 ? new(best, TextLook.Title(form.Score.Size, TextLook.SoftInk))
            : new(AmountText.Of(best), TextLook.Title(form.Score.Size, TextLook.Price).Behind(Sprites.Crown));
        var texts = new SceneObject("Words", Place.Fill())
        {
            words, Line("Name", form.Name.Y, new(game.Name, TextLook.Title(form.Name.Size))), Line("Best", form.Score.Y + (isNew ? 18 : 0), HighScoreText), medals,
        };
        if (!isNew && form.Ever is { } ever)
            texts.Add(Line("Ever", ever.Y, new(Format(SceneText.MiniGameSelect.PermanentHighScoreFormat, game.PermanentHighScore), TextLook.Title(ever.Size, TextLook.SoftInk))));
        surface = new(Sprites.Card, Place.Fill(), onClick) { new SceneObject("Frame", form.Picture) { Pictures.Rounded(Place.Fill(), picture) }, texts };
        _ = new SceneObject($"{game.GameType}", place) { this, surface };
    }

    /// <summary>A festival writes its own best score here.</summary>
    public Label HighScoreText { get; }

    /// <summary>What cannot be played now has pale words.</summary>
    public bool IsPale { set => words.Alpha = value ? .5f : 1; }

    /// <summary>Lies on the card and moves with it.</summary>
    public void Add(SceneObject part) => surface.Add(part);

    static SceneObject Line(string name, float y, Label label) => new(name, Place.TopBar(60, top: y - 30, left: 16, right: 16)) { label };

    static string Format(SceneTextId id, int score) => string.Format(CultureInfo.InvariantCulture, id.ToText(), $"{score:N0}");

    public void Load(IAssetManager assets)
    {
        assets.Load<Sprite>(game.IconPath, loaded => picture.Sprite = loaded);
        foreach (var medal in game.Medals) assets.Load<Sprite>(medal.IconImagePath, loaded => medalSprites[medal.MedalType] = loaded);
    }

    /// <summary>Once everything is loaded.</summary>
    public void ShowMedals()
    {
        foreach (var medal in game.Medals) medals.Add(new MedalView(medal, medalSprites[medal.MedalType], form.Medals.Size));
    }
}
