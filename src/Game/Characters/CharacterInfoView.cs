/*
 * Shows one character and keeps it lively. Constructor hands over the models, then PrepareAsync
 * loads the assets, fills the texts and lists and chooses between the cat's parts and the guest's.
 * From then on the tabs switch the lists through Show, OnUpdate repeats the greeting, and the
 * playing voice moves the cat's mouth through Speak.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Friendships;

namespace Hidamari.Game.Characters;

public sealed class CharacterInfoView : Component, ISceneView
{
    /// <summary>
    /// Animation tracks: the lip has its own, so the mouth can move and stop apart from the body.
    /// </summary>
    const int Body = 0, Lip = 1;

    /// <summary>Seconds from one greeting to the next.</summary>
    const float GreetingPause = 6;

    const float WidthWithoutBowl = 360;

    public required TabListView TabListView { get; init; }
    public required Label NameText { get; init; }

    /// <summary>Over the name. Of guests nobody knows what they do.</summary>
    public required Label WorkText { get; init; }

    /// <summary>Of those who serve it.</summary>
    public required SceneObject Bowl { get; init; }

    /// <summary>Where a cat of the crew stands, who looks at the player.</summary>
    public required SceneObject CatRoot { get; init; }

    /// <summary>Anybody else.</summary>
    public required FigureStage Guest { get; init; }

    /// <summary>What only cats have.</summary>
    public required SceneObject CatCards { get; init; }

    /// <summary>Looks in on guests, of whom little is known.</summary>
    public required SceneObject Friend { get; init; }
    public required Label FriendshipText { get; init; }
    public required FriendshipLvGaugeView FriendshipGauge { get; init; }
    public required ProfileLineView FavoriteBrush { get; init; }

    public required ListBox<ProfileLine> Profile { get; init; }
    public required ListBox<VoiceLine> Voices { get; init; }
    public required SceneObject NoVoices { get; init; }

    public CharacterInfoModel Model { get; private set; } = null!;
    VoiceListModel voices = null!;
    IAssetManager assetManager = null!;
    /// <summary>
    /// Stays null for guests, and until ShowCat has made the copy.
    /// </summary>
    FrontRigTemplate? cat;
    float sinceGreeting;

    void Constructor(CharacterInfoModel model, VoiceListModel voices, IAssetManager assetManager) => (Model, this.voices, this.assetManager) = (model, voices, assetManager);

    public async Task PrepareAsync()
    {
        FrontRigTemplate? template = null;
        // The callback delivers the rig, so the template can't be used until WaitAsync has
        // finished.
        if (Model.Cat is { } loaded) assetManager.Load<FrontRigTemplate>(AssetPath.Rig.GetFrontRigPath(loaded.ItemId), rig => template = rig);
        // Comes before the wait, so that the same wait covers the sounds.
        voices.Load();
        await assetManager.WaitAsync();
        if (Model.Cat == null) await Guest.ShowAsync(Model.CharacterId, Model.GuestMovement);
        NameText.Text = SceneText.CharacterInfo.StatusName.ToText(Model.Name);
        WorkText.Text = Model.Work;
        // Work is empty for guests, and also for a cat whose first profile line is still locked;
        // the bowl is hidden in both cases.
        WorkText.Object.Active = Bowl.Active = Model.Work.Length > 0;
        if (!Bowl.Active) ((RectTransform)NameText.Transform).Width = WidthWithoutBowl;
        (CatCards.Active, Friend.Active) = (Model.Cat != null, Model.Cat == null);
        // The model sets Friendship along with Cat, so a rig was requested above whenever there is
        // a friendship.
        if (Model.Friendship is { } friendship) ShowCat(template!, friendship);
        if (Model.HasProfile) Profile.Items = Model.GetProfile();
        Voices.Items = voices.Lines;
        TabListView.Object.Active = Model.HasProfile;
        TabListView.Prepare(Model.Tabs);
        // Show reads the number of voice lines, so this has to come after voices.Load.
        Model.Tabs.ActiveTabIndex.Subscribe(tab => Show((CharacterInfoTabType)tab)).AddTo(this);
    }

    /// <summary>
    /// For cats alone: GetFavoriteBrush needs both the cat and its friendship.
    /// </summary>
    void ShowCat(FrontRigTemplate template, FriendshipLvGaugePresenter friendship)
    {
        cat = template.Object.CopyInto(CatRoot).Get<FrontRigTemplate>()!;
        cat.Initialize(RigType.UI);
        cat.SetAnimation("idle", isLoop: true);
        // The heart beside it has the number.
        FriendshipText.Text = SceneText.CharacterInfo.StatusFriendship.ToText("").TrimEnd();
        FriendshipGauge.Initialize(friendship);
        FavoriteBrush.UpdateContent(Model.GetFavoriteBrush(), 0);
        // A reactive property hands its current value to a new subscriber. Skip drops it, as Speak
        // would otherwise stop the lip and restart the idle animation before anything was said.
        voices.Playing.Skip(1).Subscribe(Speak).AddTo(this);
    }

    void Show(CharacterInfoTabType tab)
    {
        // The hint takes the place of an empty voice list and is hidden on the profile tab.
        var isVoices = tab == CharacterInfoTabType.VoiceList;
        (Profile.Object.Active, Voices.Object.Active, NoVoices.Active) = (!isVoices, isVoices, isVoices && voices.Lines.Length == 0);
    }

    /// <summary>
    /// The time runs on during a voice, but the greeting waits, since it would replace the body's
    /// speaking animation. After a greeting at 0 s and a voice from 5 s to 9 s, the next greeting
    /// comes with the first update after the voice.
    /// </summary>
    protected override void OnUpdate()
    {
        sinceGreeting += World.Clock.Delta;
        if (sinceGreeting >= GreetingPause && voices.Playing.CurrentValue == null) Greet();
    }

    public void Greet()
    {
        // Reset for guests too, and by the scene's greeting on arrival, so a full pause follows
        // each call.
        sinceGreeting = 0;
        if (cat == null) return;
        cat.SetAnimation("action", isLoop: false);
        // Queued behind the single action, so the cat returns to idling instead of stopping at its
        // end.
        cat.AddAnimation("idle", isLoop: true);
    }

    /// <summary>The mouth moves until the line is over.</summary>
    void Speak(VoiceLine? line)
    {
        // When one voice replaces another, the next line arrives without a null between them, and
        // both loops are set again.
        if (line != null) cat!.BlendAnimation("actionIdle", true, Body, "lip", true, Lip, delay: 0, mixDuration: 0);
        else
        {
            cat!.StopAnimation(Lip);
            cat.SetAnimation("idle", isLoop: true);
        }
    }
}
