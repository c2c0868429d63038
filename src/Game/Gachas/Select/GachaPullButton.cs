/*
 * Shows one kind of draw as a button with a price and a speech bubble above it. Show can be called
 * again whenever the ways change: it sets the button, then picks the bubble's texts from the way
 * with the highest priority. A single text simply stays, while two are swapped by a loop that runs
 * until the next choice of texts or the button's end.
 */
using Hidamari.Client.Domain.Gachas;
using Hidamari.Game.Gachas.Drawing;

namespace Hidamari.Game.Gachas.Select;

/// <summary>A draw with its price, and a bubble that praises the best way to it.</summary>
public sealed class GachaPullButton : Component, ICompound
{
    /// <summary>Seconds that each of two texts stays, and of the fade between them.</summary>
    const float SPEECH_FADE_INTERVAL = 1.5f, SPEECH_FADE_DURATION = .25f;

    /// <summary>More draws a day are no limit worth a word.</summary>
    const int DAY_LIMITED_SPEECH_FRAME_VALID_MAX_COUNT = 10;

    static readonly Color gold = Color.Hex("#fbd67a");

    readonly TextButton button;
    readonly Label speech = new("", TextLook.Title(31));
    readonly CanvasGroup speechFrame = new();
    /// <summary>
    /// Null unless two texts are taking turns.
    /// </summary>
    CancellationTokenSource? alternation;

    public GachaPullButton(string name, ButtonLook look, RectTransform place)
    {
        button = new("", look, Place.Fill()) { Name = name };
        _ = new SceneObject(name, place)
        {
            this, button,
            new SceneObject("Speech", Place.Top(0, -56, 348, 62))
            {
                speechFrame, new Skin(Sprites.Speech, gold) { TakesTouches = false },
                new SceneObject("Tail", Place.Bottom(0, -10, 40, 40)) { new Skin(Sprites.SpeechTailDown, gold) { TakesTouches = false } },
                new SceneObject("Text", Place.Fill(20, 0, 20, 2)) { speech },
            },
        };
    }

    public AppButton Button => button;

    /// <summary>Hidden when there is no way to draw so often.</summary>
    public void Show(PullInfo[] ways, int pullCount)
    {
        Object.Active = ways.Length > 0;
        if (ways.Length == 0) return;
        button.Text = $"{pullCount}{SceneText.GachaSelect.PullCountUnit.ToText()}";
        button.Price = DrawPrice.Of(ways);
        // Among equal priorities the first way wins. The return above ensures that there is one.
        SetPullSpeechFrame(ways.MaxBy(way => way.DisplayPriority)!);
    }

    void SetPullSpeechFrame(PullInfo way)
    {
        // Stops the earlier loop, which would otherwise go on writing its old texts into the same
        // label.
        alternation?.Cancel();
        alternation?.Dispose();
        alternation = null;
        // The order of the arms matters. A paid way limited to 10 or fewer a day must come before
        // the general paid one. A coin way with none left must come before the counting one: with
        // a limit of 3 and 2 left, that shows 3 - 2 + 1 = 2, the draw that is next, but with 0
        // left it would show 4 of 3.
        string[] texts = way switch
        {
            { ConsumeType: GachaConsumeType.PaidGem, PullLimitType: PullLimitType.Day, PullLimitCount: <= DAY_LIMITED_SPEECH_FRAME_VALID_MAX_COUNT } =>
                [SceneText.GachaSelect.PaidOnly.ToText(), SceneText.GachaSelect.DayCountLimited.ToText(way.PullLimitCount)],
            { ConsumeType: GachaConsumeType.PaidGem } => [SceneText.GachaSelect.PaidOnlyDiscount.ToText()],
            { ConsumeType: GachaConsumeType.Coin, LeftPullCount: <= 0 } => [SceneText.GachaSelect.PullCountLimit.ToText()],
            { ConsumeType: GachaConsumeType.Coin } => [SceneText.GachaSelect.CoinPullCountUnit.ToText(way.PullLimitCount - way.LeftPullCount + 1, way.PullLimitCount)],
            { ConsumeType: GachaConsumeType.Free } => [SceneText.GachaSelect.DayOnceFree.ToText()],
            { ConsumeType: GachaConsumeType.Ad } => [SceneText.GachaSelect.AdvertisingFree.ToText()],
            { ConsumeType: GachaConsumeType.Subscription } => [SceneText.GachaSelect.SubscriptionFree.ToText()],
            _ => [],
        };
        // Also brings back a bubble that was stopped in the middle of a fade.
        speechFrame.Alpha = texts.Length > 0 ? 1 : 0;
        speech.Text = texts.FirstOrDefault("");
        if (texts.Length < 2) return;
        // Linked, so that the loop ends with the button as well as with the next choice of texts.
        alternation = CancellationTokenSource.CreateLinkedTokenSource(DestroyToken);
        AlternateAsync(texts, alternation.Token).Forget();
    }

    async Task AlternateAsync(string[] texts, CancellationToken token)
    {
        // Begins at 1 because the first text is already showing, then wraps round: 1, 0, 1, 0. One
        // turn takes 1.5 + .25 + .25 = 2 seconds.
        for (var next = 1; ; next = (next + 1) % texts.Length)
        {
            await Wait.Seconds(SPEECH_FADE_INTERVAL, token);
            await FadeAsync(0);
            // Changed only while the bubble is faded out, so the swap itself is not seen.
            speech.Text = texts[next];
            await FadeAsync(1);
        }

        async Task FadeAsync(float to)
        {
            await Tween.Value(speechFrame, speechFrame.Alpha, to, SPEECH_FADE_DURATION, alpha => speechFrame.Alpha = alpha, Ease.OutCubic).WaitAsync(token);
            // A stopped fade ends like any other, and by now the bubble says something else.
            token.ThrowIfCancellationRequested();
        }
    }
}
