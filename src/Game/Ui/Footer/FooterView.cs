/*
 * Connects the footer's controls with FooterPresenter. PrepareAsync subscribes to the presenter's
 * streams, and from then on clicks go to the presenter and the visible state comes back through
 * ShowPanel, SetOnButton and ShowTimeOfDay. No button switches itself on. activeButton remembers
 * the last shown section, because the night look depends on it as well as on the time.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Streams;
using Hidamari.Engine.Ui;
using Hidamari.Game.CharacterCare.Panel;
using Hidamari.Game.Startup.Scopes;
using R3;

namespace Hidamari.Game.Ui.Footer;

public sealed class FooterView : Component, ISharedView
{
    /// <summary>Character and close share one place.</summary>
    public required IReadOnlyList<FooterButton> Buttons { get; init; }
    public required Image Face { get; init; }
    public required Animator Animator { get; init; }
    public required CharacterInfoPanelView CharacterInfoPanel { get; init; }
    public required CanvasGroup NightWood { get; init; }

    FooterPresenter presenter = null!;
    FooterButtonType activeButton;

    void Constructor(FooterPresenter presenter) => this.presenter = presenter;

    /// <summary>
    /// Throws when no button has the type, so Buttons must hold each type that is asked for here.
    /// </summary>
    FooterButton this[FooterButtonType type] => Buttons.First(button => button.Type == type);

    /// <summary>
    /// Meant to run once per view: a second run would add every subscription again, and one click
    /// would then be handled twice.
    /// </summary>
    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        presenter.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        presenter.IsVisibleCharacterPanel.Subscribe(ShowPanel).AddTo(this);
        presenter.OnShow.Subscribe(SetOnButton).AddTo(this);
        presenter.OnTimeCycleChanged.Subscribe(_ => ShowTimeOfDay()).AddTo(this);
        foreach (var button in Buttons) button.OnClickAsObservable.Subscribe(_ => OnClick(button).Forget()).AddTo(this);
        presenter.IsGachaBadge.Subscribe(this[FooterButtonType.Gacha].SetBadgeState).AddTo(this);
        presenter.IsMissionBadge.Subscribe(this[FooterButtonType.Mission].SetBadgeState).AddTo(this);
        presenter.IsMenuBadge.Subscribe(this[FooterButtonType.Menu].SetBadgeState).AddTo(this);
        presenter.GachaBadgeCount.Subscribe(this[FooterButtonType.Gacha].SetBadgeCount).AddTo(this);
        presenter.MissionBadgeCount.Subscribe(this[FooterButtonType.Mission].SetBadgeCount).AddTo(this);
        CharacterInfoPanel.Initialize(presenter.CharacterInfoPanelPresenter);
        // Comes last, so the bar already follows the presenter while the picture loads.
        Face.Sprite = await presenter.LoadFaceAsync();
    }

    async Task OnClick(FooterButton button)
    {
        // The presenter may refuse in the first step. The wanted state is the opposite of IsOn as
        // it stands after that wait, not at the moment of the click.
        if (await presenter.PrepareOnValueChange(button.Type)) await presenter.OnValueChange(button.Type, !button.IsOn);
    }

    /// <summary>
    /// Opens the panel before filling it, with a list fetched anew at each opening.
    /// </summary>
    void ShowPanel(bool isOpen)
    {
        this[FooterButtonType.Character].SetIsOn(isOpen);
        if (isOpen)
        {
            CharacterInfoPanel.Open();
            CharacterInfoPanel.UpdateItemList(presenter.GetCharacterInfoPanelItemList());
        }
        else CharacterInfoPanel.Close();
    }

    void SetOnButton(FooterButtonType active)
    {
        // Must be set before ShowTimeOfDay runs below, which reads it.
        activeButton = active;
        // Character is left out because it follows the panel through ShowPanel, and Close because
        // it has no lasting on state.
        foreach (var button in Buttons)
            if (button.Type is not (FooterButtonType.Character or FooterButtonType.Close)) button.SetIsOn(button.Type == active);
        // Character stands for the restaurant itself. With Gacha active, Gacha is on, the other
        // sections are off, and Close takes the place of Character.
        var isRestaurant = active == FooterButtonType.Character;
        this[FooterButtonType.Character].Object.Active = isRestaurant;
        this[FooterButtonType.Close].Object.Active = !isRestaurant;
        Animator.Play(isRestaurant ? "Open" : "Close");
        ShowTimeOfDay();
    }

    /// <summary>Only the restaurant itself grows dark.</summary>
    void ShowTimeOfDay()
    {
        var isNight = activeButton == FooterButtonType.Character && presenter.IsNightTime;
        // Both a change of section and a change of time lead here, perhaps in the middle of a
        // fade. The old fade is stopped and the new one starts from the present alpha, so the wood
        // doesn't jump.
        Tween.KillAll(NightWood);
        Tween.Value(NightWood, NightWood.Alpha, isNight ? 1 : 0, .8f, alpha => NightWood.Alpha = alpha);
    }
}
