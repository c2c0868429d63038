/*
 * Wraps the small mini-game card for the event screen and marks it by period. An open game gets a
 * tag with its time left; any other is paled and covered by a shade that says whether it is over
 * or still to come. The tap action is passed to the card in every case.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Game.MiniGames.Entry;

namespace Hidamari.Game.Events.Main;

/// <summary>A game of the festival, which may be over already or still to come.</summary>
public sealed class EventGameCard : Component, ICompound
{
    public const float Width = 324, Height = 432;

    static readonly Color dusk = Color.Hex("#8377a8").WithAlpha(.55f);

    public EventGameCard(MiniGameEvent game, Action onClick)
    {
        Card = new(game.MiniGame, Place.Fill(), onClick, MiniGameCardForm.Small) { IsPale = game.PeriodType != PeriodType.Open };
        // A high score of 0 counts as not played.
        if (game.MiniGame.HighScore > 0) Card.HighScoreText.Text = AmountText.Of(SceneText.MiniGameSelect.HighScoreFormat.ToText($"{game.MiniGame.HighScore:N0}"));
        else (Card.HighScoreText.Text, Card.HighScoreText.Style) = (SceneText.MiniGameSelect.NotPlayed.ToText(), TextLook.Title(27, TextLook.SoftInk));
        _ = new SceneObject("Game", Place.Sized(Width, Height)) { this, Card };
        if (game.PeriodType == PeriodType.Open) Card.Add(new Tag(EventPeriodUtility.GetPeriodText(game.PeriodType, game.LeftTime), Sprites.TagCoral, Place.Top(0, 226, 280, 44)).Object);
        else Close(isStillToCome: game.PeriodType == PeriodType.Unreleased);
    }

    public MiniGameCard Card { get; }

    /// <summary>
    /// Every period except Open ends up here, and only Unreleased gets the lock.
    /// </summary>
    void Close(bool isStillToCome)
    {
        var shade = new SceneObject("Closed", Place.Top(0, 124, 296, 220)) { new Skin(Sprites.FrameWhite, dusk) { TakesTouches = false } };
        // The tag stands 38 off the middle to make room for the lock at -42; alone it is centred.
        shade.Add(new Tag(isStillToCome ? SceneText.EventMain.ComingSoon : SceneText.EventMain.MiniGameEnd, Sprites.TagPaper, Place.Center(0, isStillToCome ? 38 : 0, 270, 52)));
        if (isStillToCome) shade.Add(new SceneObject("Lock", Place.Center(0, -42, 92, 92)) { Pictures.Of(Sprites.Disc), Standing.At(Sprites.Locked, 0, 0, .9f) });
        Card.Add(shade);
    }
}
