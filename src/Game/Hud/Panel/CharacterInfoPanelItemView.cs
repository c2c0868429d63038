/*
 * Shows one character in a cell that can be filled again and again. Initialize takes a presenter,
 * drops the click handlers of the one before, and sets names, friendship and buttons from what the
 * presenter offers. A presenter without a friendship gauge is shown as a guest, with only a name;
 * one with a gauge gets the friendship block, which contains the cat's name.
 */
using Hidamari.Game.Items.Friendships;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Hud.Panel;

/// <summary>One character with the buttons that it has.</summary>
public sealed class CharacterInfoPanelItemView : Component
{
    public required CharacterIconView CharacterIconView { get; init; }
    public required FriendshipLvGaugeView FriendshipLvGaugeView { get; init; }

    /// <summary>Where cats have their friendship.</summary>
    public required Label GuestName { get; init; }

    /// <summary>Above the friendship.</summary>
    public required Label CatName { get; init; }

    /// <summary>Says that a tap on the face lets the camera follow.</summary>
    public required SceneObject FollowMark { get; init; }
    public required AppButton InfoButton { get; init; }
    public required AppButton VoiceListButton { get; init; }
    public required AppButton CostumeButton { get; init; }
    public required AppButton BrushingButton { get; init; }

    /// <summary>
    /// Holds the handlers of the current presenter only; a new set put in disposes the old one.
    /// </summary>
    readonly SerialDisposable subscriptions = new();

    protected override void OnDestroy() => subscriptions.Dispose();

    public void Initialize(CharacterInfoPanelItemPresenter presenter)
    {
        var bound = new CompositeDisposable();
        // Comes before the Bind calls, or a click on a reused cell would also do the work of the
        // previous character.
        subscriptions.Disposable = bound;
        CharacterIconView.Initialize(presenter.CharacterIcon);
        FriendshipLvGaugeView.Object.Active = presenter.FriendshipLvGauge != null;
        if (presenter.FriendshipLvGauge != null) FriendshipLvGaugeView.Initialize(presenter.FriendshipLvGauge);
        GuestName.Object.Active = presenter.FriendshipLvGauge == null;
        // Both labels get the name, since only one is seen: CatName lies inside the friendship
        // block and vanishes with it.
        GuestName.Text = CatName.Text = presenter.Name;
        var canFollow = presenter.FollowButtonType == FollowButtonType.Normal;
        CharacterIconView.SetButtonClickable(canFollow);
        // Same condition as the click on the face, so the mark never promises a tap that does
        // nothing.
        FollowMark.Active = canFollow;
        // UnPlayableCharactor stands in this condition and the next, so it gets both buttons,
        // while Normal gets only this one and VoiceList only the other.
        Bind(InfoButton, presenter.CharacterInfoType is CharacterInfoType.Normal or CharacterInfoType.UnPlayableCharactor, presenter.OnClickCharacterInfoButton);
        Bind(VoiceListButton, presenter.CharacterInfoType is CharacterInfoType.VoiceList or CharacterInfoType.UnPlayableCharactor, presenter.OnClickVoiceListButton);
        Bind(CostumeButton, presenter.CostumeChangeType == CostumeChangeType.Normal, presenter.OnClickCostumeButton);
        Bind(BrushingButton, presenter.BrushingType == BrushingType.Normal, presenter.OnClickBrushingButton);

        // A button that isn't offered is hidden and gets no handler; the others are subscribed
        // into the set that the next Initialize disposes.
        void Bind(AppButton button, bool isOffered, Action work)
        {
            button.Object.Active = isOffered;
            if (isOffered) button.OnClickAsObservable.Subscribe(_ => work()).AddTo(bound);
        }
    }
}
