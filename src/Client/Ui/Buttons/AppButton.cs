/*
 * Adds sounds and awaitable input to ExpandButton. On start it subscribes to the moments chosen in
 * SoundMoments, and each event that carries true plays whatever Sound names at that time. The
 * waiting methods share one helper that ends with the first fitting event, or is cancelled by the
 * caller's token or the button's destruction.
 */
using Hidamari.Client.Presentation.Sounds;

namespace Hidamari.Client.Ui.Buttons;

/// <summary>A button that sounds. A greyed one is silent.</summary>
public class AppButton : ExpandButton
{
    public enum SeType { None, Ok, Cancel, SwitchingTab, Locked }

    /// <summary>
    /// Values combine as bits, and All sets every bit.
    /// </summary>
    [Flags]
    public enum SeTrigger { None = 0, OnClick = 1, OnDown = 2, OnUp = 4, OnLongTap = 8, All = -1 }

    /// <summary>
    /// Null until OnStart, so an earlier PlaySe stays silent.
    /// </summary>
    AppSoundPlayer? soundPlayer;

    public SeType Sound { get; set; } = SeType.Ok;

    /// <summary>Counts when it is set before the button was first seen.</summary>
    public SeTrigger SoundMoments { get; set; } = SeTrigger.OnClick;

    protected override void OnStart()
    {
        soundPlayer = new AppSoundPlayer(AppCueSoundPlayer.Instance).AddTo(this);
        PlaySeOn(SeTrigger.OnClick, OnClickAsObservable);
        PlaySeOn(SeTrigger.OnUp, OnUpAsObservable);
        PlaySeOn(SeTrigger.OnDown, OnDownAsObservable);
        // Comes only while IsHoldable is set; letting go after such a hold gives no click, so no
        // click sound follows.
        PlaySeOn(SeTrigger.OnLongTap, OnHoldStartAsObservable);
    }

    void PlaySeOn(SeTrigger moment, Observable<bool> happening)
    {
        // With OnClick and OnDown the value is 3, which contains OnDown (2) but not OnUp (4).
        if (!SoundMoments.HasFlag(moment)) return;
        happening.Subscribe(isEnable => { if (isEnable) PlaySe(); }).AddTo(this);
    }

    /// <summary>
    /// Does not look at IsEnable: that check sits in the subscriptions, so a direct call sounds on
    /// a greyed button too.
    /// </summary>
    public void PlaySe()
    {
        var sound = Sound switch
        {
            SeType.Ok => Se.Common.BuiltinOkButton,
            SeType.Cancel => Se.Common.BuiltinCancelButton,
            SeType.SwitchingTab => Se.Common.BuiltinSwitchingTab,
            SeType.Locked => Se.Common.BuiltinLocked,
            _ => null,
        };
        if (sound != null) soundPlayer?.Play(sound.SetUniqueKeyId());
    }

    /// <summary>The next click, of a greyed button only on wish. Cancelled with the button.</summary>
    public Task WaitUntilClickAsync(bool allowInactive = false, CancellationToken token = default) => FirstAsync(OnAnyClickAsObservable, allowInactive, token);

    /// <summary>The next press.</summary>
    public Task WaitUntilDownAsync(bool allowInactive = false, CancellationToken token = default) => FirstAsync(OnDownAsObservable, allowInactive, token);

    async Task FirstAsync(Observable<bool> happening, bool allowInactive, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(token, DestroyToken);
        // Events that do not fit are passed over and the wait goes on.
        await happening.FirstAsync(isEnable => isEnable || allowInactive, linked.Token);
    }
}
