/*
 * Draws the footer from the model's streams and sends clicks back to the model. PrepareAsync fills
 * the layout and makes the subscriptions; after that a click changes no button here, but goes to
 * the model, whose streams then call ShowPanel or SetOnButton. The active button is remembered
 * because the night wood depends on it as well as on the time of day.
 */
namespace Hidamari.Game.Hud.Footer;

public sealed class FooterView : Component, ISharedView
{
    FooterPresenter presenter = null!;
    FooterParts parts = null!;
    FooterButtonType activeButton;

    void Constructor(FooterPresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.Model.PrepareAsync();
        // Must come before the subscriptions: the badge counts deliver their current value at
        // once, and the handlers write into these parts.
        parts = FooterLayout.Fill(Object);
        presenter.Model.IsVisible.Subscribe(isVisible => Object.Active = isVisible).AddTo(this);
        presenter.Model.IsVisibleCharacterPanel.Subscribe(ShowPanel).AddTo(this);
        presenter.Model.OnShow.Subscribe(SetOnButton).AddTo(this);
        presenter.OnTimeCycleChanged.Subscribe(_ => ShowTimeOfDay()).AddTo(this);
        foreach (var button in parts.Buttons) button.OnClickAsObservable.Subscribe(_ => OnClick(button).Forget()).AddTo(this);
        presenter.GachaBadgeCount.Subscribe(count => parts[FooterButtonType.Gacha].Button.Badge.Count = count).AddTo(this);
        presenter.MissionBadgeCount.Subscribe(count => parts[FooterButtonType.Mission].Button.Badge.Count = count).AddTo(this);
        presenter.Model.IsMenuBadge.Subscribe(isShown => parts[FooterButtonType.Menu].Button.Badge.IsShown = isShown).AddTo(this);
        parts.CharacterInfoPanel.Initialize(presenter.CharacterInfoPanelPresenter);
    }

    async Task OnClick(FooterButton button)
    {
        // The model may refuse in the first call, and then nothing happens. IsOn is read after
        // that wait, so the wish sent on is the opposite of the state the button has by then.
        if (await presenter.Model.PrepareOnValueChange(button.Type)) await presenter.Model.OnValueChange(button.Type, !button.IsOn);
    }

    void ShowPanel(bool isOpen)
    {
        parts[FooterButtonType.Character].SetIsOn(isOpen);
        if (isOpen)
        {
            // The list is fetched at each opening, so the cells show the characters as they are
            // now.
            parts.CharacterInfoPanel.Open();
            parts.CharacterInfoPanel.UpdateItemList(presenter.Model.GetCharacterInfoPanelItemList());
        }
        else parts.CharacterInfoPanel.Close();
    }

    /// <summary>The restaurant has a button for its cats where all other screens have the one that leads back to it.</summary>
    void SetOnButton(FooterButtonType active)
    {
        // Set before ShowTimeOfDay below, which reads it.
        activeButton = active;
        // Character is left out because its on state tells whether the panel is open, which
        // ShowPanel decides. With Gacha active, Gacha goes on, the other switched buttons go off,
        // and Close stands in Character's place.
        foreach (var button in parts.Buttons)
            if (button.Type is not (FooterButtonType.Character or FooterButtonType.Close)) button.SetIsOn(button.Type == active);
        var isRestaurant = active == FooterButtonType.Character;
        parts[FooterButtonType.Character].Button.Object.Active = isRestaurant;
        parts[FooterButtonType.Close].Button.Object.Active = !isRestaurant;
        parts.Animator.Play(isRestaurant ? "Open" : "Close");
        if (isRestaurant) ShowFaceAsync().Forget();
        ShowTimeOfDay();
    }

    async Task ShowFaceAsync() => parts[FooterButtonType.Character].Button.Icon.Sprite = await presenter.LoadFaceAsync();

    /// <summary>Only the restaurant itself grows dark.</summary>
    void ShowTimeOfDay()
    {
        var (wood, isNight) = (parts.NightWood, activeButton == FooterButtonType.Character && presenter.IsNightTime);
        wood.FadeTo(isNight ? 1 : 0, .8f);
    }
}
