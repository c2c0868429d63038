using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Overlays;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

/// <summary>A small card with its tail on the facility: name, this and the next level, and the button that raises it.</summary>
public sealed class FacilityLevelPopup : Component
{
    /// <summary>Seconds for which it goes away.</summary>
    const float CloseDuration = .1f;

    const double DoubleTapSeconds = .35;

    public required Label MessageText { get; init; }
    public required Label LevelText { get; init; }
    public required Label NextLevelCoinText { get; init; }
    public required Label DisabledNextLevelCoinText { get; init; }
    public required HoldableButton LevelUpButton { get; init; }

    /// <summary>In place of the button when there is nothing to raise.</summary>
    public required SceneObject LevelMaxRoot { get; init; }
    public required Animator Animator { get; init; }
    public required ParticleGraphic LevelUpParticles { get; init; }

    public FacilityLevelPopupModel Model { get; private set; } = null!;

    /// <summary>Who taps twice at a pill means it twice: neither the button that comes to lie there, nor to close the card again.</summary>
    public bool IsFresh => World.Clock.RealTime < openedAt + DoubleTapSeconds;

    double openedAt;

    public void Initialize(FacilityLevelPopupModel model, Transform marker, Camera camera, ISoundPlayer soundPlayer, CueSoundData? levelUpMe)
    {
        Model = model.AddTo(this);
        openedAt = World.Clock.RealTime;
        var tracker = Object.Get<FieldObjectTracker>()!;
        tracker.SetCamera(camera);
        tracker.SetTarget(marker);
        MessageText.Text = model.Message;
        model.Level.Subscribe(level => LevelText.Text =
            $"<size=30>{SceneText.Common.Level.ToText()}</size> {level.Current} <color=#f2b84b><size=38><voffset=8>▶</voffset></size></color> <color=#e0694f>{level.Next}</color>").AddTo(this);
        model.IsDisableButton.Subscribe(SetDisabled).AddTo(this);
        model.NextLevelCoinLabel.Subscribe(label => NextLevelCoinText.Text = DisabledNextLevelCoinText.Text = AmountText.Of(label)).AddTo(this);
        model.OnLevelUpped.Subscribe(_ => Celebrate(soundPlayer, levelUpMe)).AddTo(this);
        LevelUpButton.OnClickAsObservable.Where(_ => !IsFresh).Subscribe(_ => model.OnClickLevelUpButtonAsync().Forget()).AddTo(this);
        if (model.CanHoldLevelUpButton)
        {
            LevelUpButton.OnHoldAsObservable.Where(isEnable => isEnable).Subscribe(_ => model.OnHoldLevelUpButton()).AddTo(this);
            LevelUpButton.OnHoldExitAsObservable.Where(isEnable => isEnable).Subscribe(_ => model.OnHoldExitLevelUpButtonAsync().Forget()).AddTo(this);
        }
        model.Prepare();
    }

    void SetDisabled(bool isDisabled)
    {
        // Hidden, not greyed: that also ends a running hold, which then is told to the server.
        LevelUpButton.Object.Active = !isDisabled;
        LevelMaxRoot.Active = isDisabled;
    }

    void Celebrate(ISoundPlayer soundPlayer, CueSoundData? levelUpMe)
    {
        Animator.Play("FacilityLevelUp", 0);
        LevelUpParticles.Play();
        if (levelUpMe == null) return;
        soundPlayer.Stop(levelUpMe);
        soundPlayer.Play(levelUpMe);
    }

    public void Close() => CloseAsync().Forget();

    async Task CloseAsync()
    {
        Model.OnHoldExitLevelUpButtonAsync().Forget();
        Animator.Play("Out");
        await Wait.Seconds(CloseDuration, DestroyToken);
        Object.Destroy();
    }
}
