/*
 * Fills the login bonus screen and runs it from entrance to departure. PrepareAsync loads through
 * the presenter, then sets texts, pictures, the cat and the day cells; RunAsync fades in the room
 * and starts the cat's animation. Meanwhile the entrance clip calls PlayRewardVoice, RewardInEvent
 * and PlayRewardSe by name. Taps first finish the entrance and then let the model move on. If
 * there is no bonus, the stage is hidden and RunAsync goes straight on.
 */
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.LoginBonuses;

/// <summary>Lies on one object with the animator of the entrance, whose clip calls it.</summary>
public sealed class LoginBonusView : Component, ISceneView
{
    /// <summary>
    /// Animation layers of the rig: the lips move on their own layer over the body.
    /// </summary>
    const int Base = 1, Lip = 2;
    const double SecondsBetweenWaves = 6;
    const float GroundSeconds = .3f;

    public required Animator Entrance { get; init; }

    /// <summary>The dim room, which stays from card to card.</summary>
    public required CanvasGroup Ground { get; init; }
    public required Backdrop Background { get; init; }
    public required Image Logo { get; init; }
    public required LoginBonusCharacter LeftCharacter { get; init; }
    public required LoginBonusCharacter RightCharacter { get; init; }
    public required Label DaysLeftText { get; init; }

    /// <summary>Where the card of the days is laid out.</summary>
    public required SceneObject StampRoot { get; init; }
    public required ItemIconView TodayIcon { get; init; }
    public required Label TodayName { get; init; }
    public required Label TodayQuantity { get; init; }

    /// <summary>Covers the screen.</summary>
    public required AppButton TapButton { get; init; }

    LoginBonusPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;
    /// <summary>
    /// In day order, filled by PrepareAsync; today's stamp is at ElapsedDay - 1.
    /// </summary>
    LoginBonusStampView[] stamps = [];
    /// <summary>
    /// Stays null when no rig template was loaded, and then the screen runs without a cat.
    /// </summary>
    FrontRigTemplate? cat;

    /// <summary>
    /// Has to run before PrepareAsync, which uses the presenter at once.
    /// </summary>
    void Constructor(LoginBonusPresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    /// <summary>
    /// The clip lasts 3.2 seconds, so this turns true after about 3.17, when the last movement at
    /// 3.1 is over.
    /// </summary>
    bool IsEnd => Entrance.State == LoginBonusLayout.EntranceState && Entrance.NormalizedTime > .99f;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        if (presenter.Model.CurrentLoginBonus is not { } bonus)
        {
            // Hides the unfilled parts until RunAsync has led on to the next screen.
            Object.Find("Stage")!.Active = false;
            return;
        }
        // After another bonus the room is already lit, so it must not fade in again from black.
        Ground.Alpha = presenter.Model.ComesAfterAnother ? 1 : 0;
        (Background.Sprite, Logo.Sprite) = (presenter.Background, presenter.Logo);
        Logo.SetNativeSize();
        // Seven sheets on day 3 leave 4 days; on the last day the text is empty.
        DaysLeftText.Text = bonus.SheetsAll.Count > bonus.ElapsedDay ? SceneText.LoginBonus.DaysLeft.ToText(bonus.SheetsAll.Count - bonus.ElapsedDay) : "";
        ShowCharacter(bonus);
        ShowToday(bonus.TodaySheet.Rewards[0]);
        // Needs the presenter's rewards, one for each sheet, in the same order.
        stamps = LoginBonusCard.LayOut(StampRoot, bonus, presenter.RewardItemPresenters, PlayStampSe, OnTapDay);
        // For the sparks of the stamp.
        World.Content.PrepareDrawing(PropSprites.Atlas);
        TapButton.OnClickAsObservable.Where(isEnable => isEnable).Subscribe(_ => OnTapScreen()).AddTo(this);
    }

    void ShowCharacter(LoginBonusData bonus)
    {
        var side = bonus.CharacterPositionType switch
        {
            LoginBonusCharacterPositionType.Left => LeftCharacter,
            LoginBonusCharacterPositionType.Right => RightCharacter,
            var other => throw new ArgumentOutOfRangeException(nameof(bonus), other, "There is no such side."),
        };
        side.Root.Active = true;
        side.Speech.Text = bonus.TodaySheet.Text;
        // The loaded template is copied under the side's rig object, and the copy is what gets
        // animated.
        cat = presenter.RigTemplate?.Object.CopyInto(side.RigRoot).Get<FrontRigTemplate>();
        cat?.Initialize(RigType.UI);
    }

    void ShowToday(LoginBonusReward reward)
    {
        // ElapsedDay counts from 1 while the presenters count from 0, so day 3 takes index 2.
        TodayIcon.Initialize(presenter.RewardItemPresenters[presenter.Model.CurrentLoginBonus!.ElapsedDay - 1]);
        TodayIcon.SetRarity(reward.Rarity);
        (TodayName.Text, TodayQuantity.Text) = (reward.Item.Name, SceneText.Common.NumSymbol.ToText(reward.Item.Qty));
    }

    public async Task RunAsync()
    {
        ShowGround();
        // The cat's animation is not awaited, because it loops for as long as the view lives.
        if (presenter.Model.CurrentLoginBonus == null) await presenter.Model.GoNextAsync();
        else if (cat != null) PlayRigAnimation(cat, presenter.Model.CurrentLoginBonus.TodaySheet.LipSyncCount).Forget();
    }

    /// <summary>
    /// From an alpha of 1 this changes nothing visible, which keeps the room steady between two
    /// cards.
    /// </summary>
    void ShowGround() => Tween.Value(Ground, Ground.Alpha, 1, GroundSeconds, alpha => Ground.Alpha = alpha);

    /// <summary>Greets, speaks for as long as its line takes, and waves again to whoever stays.</summary>
    async Task PlayRigAnimation(FrontRigTemplate cat, int lipSyncCount)
    {
        cat.SetAnimation("action", isLoop: false);
        // The destroy token ends this wait and those below when the view goes, so the rig is not
        // used afterwards.
        await Wait.Until(cat.IsCompleteAnimation, DestroyToken);
        cat.BlendAnimation("actionIdle", true, Base, "lip", true, Lip, delay: 0, mixDuration: 0);
        // One round of the lip animation times the count: at half a second and a count of 6, the
        // cat speaks for 3 seconds.
        await Wait.Seconds(cat.GetAnimationDuration("lip") * lipSyncCount, DestroyToken);
        // Empties the lip layer, or the looping mouth would go on moving after the line.
        cat.AddEmptyAnimation(Lip, mixDuration: 0, delay: 0);
        // Has no exit of its own; cancelling the wait through the destroy token ends it.
        while (true)
        {
            await Wait.Seconds(SecondsBetweenWaves, DestroyToken);
            cat.StopAnimation(Base);
            cat.SetAnimation("action", isLoop: false);
            // Queued behind the wave, so the cat falls back to idling until the next round.
            cat.AddAnimation("idle", isLoop: true);
        }
    }

    /// <summary>The first tap shows at once what is still coming, the next one goes on.</summary>
    public void OnTapScreen()
    {
        // Position 1 is the end of the clip, which makes IsEnd true for the following tap.
        if (IsEnd) presenter.Model.GoNextAsync().Forget();
        else Entrance.Play(LoginBonusLayout.EntranceState, 1);
    }

    void OnTapDay(ItemIconPresenter reward)
    {
        // The day cells take taps meant for the screen, so during the entrance they pass them on;
        // afterwards they open the reward.
        if (IsEnd) reward.OnClickButton();
        else OnTapScreen();
    }

    public Task OnAndroidBackKeyAsync() => presenter.Model.OnAndroidBackKeyAsync();

    public void PlayRewardVoice() => Play(presenter.LoginBonusVoice);
    public void PlayRewardSe() => Play(presenter.RewardSe);
    void PlayStampSe() => Play(presenter.StampSe);

    /// <summary>Today's stamp is struck.</summary>
    public void RewardInEvent()
    {
        // The clip may also run without a bonus, when there are no stamps to index.
        if (presenter.Model.CurrentLoginBonus is { } bonus) stamps[bonus.ElapsedDay - 1].PlayRewardGet();
    }

    void Play(CueSoundData? sound)
    {
        // A sound that was not loaded is skipped.
        if (sound != null) soundPlayer.Play(sound);
    }
}

/// <summary>The cat and what it says, on one side of the screen.</summary>
public sealed record LoginBonusCharacter(SceneObject Root, SceneObject RigRoot, SpeechBubble Speech);
