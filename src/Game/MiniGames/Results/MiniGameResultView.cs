/*
 * Loads the pictures and sounds of the result screen, fills in its medals and plays it until the
 * player taps. The calls have an order: Load, then Build once the assets have arrived, then
 * Result, then PlayAsync. PlayAsync starts the clip and waits; meanwhile events of the clip call
 * the OnAnimationEvent methods, which read Result and the dictionaries that Load and Build have
 * filled.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.Animation;
using Hidamari.Client.Domain.MiniGames;
using System.Numerics;

namespace Hidamari.Game.MiniGames.Results;

/// <summary>What a run has brought: the score, the best new medal, all of them in a row, a crown for a new high score. A tap anywhere ends it.</summary>
public sealed class MiniGameResultView : Component
{
    /// <summary>
    /// At 60 frames a second a sixth of a second, so the third medal starts 20 frames after the
    /// first.
    /// </summary>
    const int FramesBetweenMedals = 10;

    readonly Dictionary<MedalType, Sprite?> medalSprites = [];
    readonly Dictionary<MedalType, CueSoundData> medalSounds = [];
    /// <summary>
    /// By medal id, not type, so that ShowMedalsAsync finds the one that was won. Each new medal in
    /// Result must therefore be among those of the game.
    /// </summary>
    readonly Dictionary<int, MedalView> medalViews = [];
    CueSoundData? rewardSound, highScoreSound;
    IAssetManager assets = null!;
    ISoundPlayer soundPlayer = null!;
    MiniGame game = null!;

    public required Label ScoreText { get; init; }
    public required SceneObject MedalRoot { get; init; }

    /// <summary>The best medal of the run in the paws of the cat, with its banner; hidden when there is none.</summary>
    public required SceneObject BestMedal { get; init; }
    public required Image BestMedalImage { get; init; }
    public required MiniGameResultHighScoreAnimator HighScoreAnimator { get; init; }
    public required AppButton TapScreen { get; init; }

    /// <summary>None until the server has answered.</summary>
    public MiniGameResult? Result { get; set; }

    void Constructor(IAssetManager assetManager, ISoundPlayer soundPlayer) => (assets, this.soundPlayer) = (assetManager, soundPlayer);

    public void Load(MiniGame game)
    {
        this.game = game;
        foreach (var medal in game.Medals) assets.Load<Sprite>(medal.IconImagePath, loaded => medalSprites[medal.MedalType] = loaded);
        (MedalType, string)[] stings =
        [
            (MedalType.None, Se.MiniGame.ResultInsertUnEarned), (MedalType.Bronze, Se.MiniGame.ResultInsertBronze),
            (MedalType.Silver, Se.MiniGame.ResultInsertSilver), (MedalType.Gold, Se.MiniGame.ResultInsertGold),
        ];
        foreach (var (medal, cue) in stings) assets.LoadSe(Se.MiniGame.CueSheetName, cue, loaded => medalSounds[medal] = loaded);
        assets.LoadSe(Se.MiniGame.CueSheetName, Se.MiniGame.ResultRewardMedals, loaded => rewardSound = loaded);
        assets.LoadSe(Se.MiniGame.CueSheetName, Se.MiniGame.HighScoreCueName, loaded => highScoreSound = loaded);
    }

    /// <summary>
    /// Needs the loads to be finished: a picture not yet in the dictionary throws, and the high
    /// score sound is handed over as it is at this moment, so a later arrival would not reach the
    /// animator.
    /// </summary>
    public void Build()
    {
        foreach (var medal in game.Medals) MedalRoot.Add(medalViews[medal.Id] = new(medal, medalSprites[medal.MedalType], 132, showsScore: true));
        HighScoreAnimator.Initialize(soundPlayer, highScoreSound);
    }

    /// <summary>
    /// Without a result it returns at once, and the screen stays hidden. The score is written
    /// before its width is measured, since the crown's place depends on that width. The shift is
    /// added to that place, so one call belongs to one built view.
    /// </summary>
    public async Task PlayAsync(CancellationToken token)
    {
        if (Result is not { } result) return;
        ScoreText.Text = $"{result.Score:N0}";
        HighScoreAnimator.Prepare(result);
        ((RectTransform)HighScoreAnimator.Transform).AnchoredPosition += new Vector2(ScoreText.Layout.PreferredWidth / 2, 0);
        BestMedal.Active = false;
        Object.Active = true;
        await Object.Get<AsyncAnimatorTrigger>()!.PlayAsync(token);
        await TapScreen.WaitUntilClickAsync(token: token);
        // Taps before this one did nothing, so the button itself is mute.
        soundPlayer.Play(Se.Common.BuiltinOkButton);
    }

    void OnAnimationEventShowTopMedal()
    {
        // With bronze and gold this gives gold, as long as the values of MedalType rise with their
        // worth. With no new medal MaxBy gives null, which becomes None: that has a sound of its
        // own but shows no medal.
        var best = Result!.NewGetMedals.MaxBy(medal => medal.MedalType)?.MedalType ?? MedalType.None;
        soundPlayer.Play(medalSounds[best]);
        if (best == MedalType.None) return;
        BestMedalImage.Sprite = medalSprites[best];
        BestMedal.Active = true;
    }

    /// <summary>
    /// The event cannot wait, so the medals light up one by one while the clip runs on.
    /// DestroyToken ends the row if the screen goes away.
    /// </summary>
    void OnAnimationEventShowMedals() => ShowMedalsAsync().Forget();

    async Task ShowMedalsAsync()
    {
        foreach (var medal in Result!.NewGetMedals)
        {
            medalViews[medal.Id].Win();
            soundPlayer.Play(rewardSound!.SetUniqueKeyId());
            await Wait.Frames(FramesBetweenMedals, DestroyToken);
        }
    }

    void OnAnimationEventShowHighScore() => HighScoreAnimator.PlayIfHighScoreAsync(DestroyToken).Forget();
}
