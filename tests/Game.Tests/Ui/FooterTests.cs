/*
 * Checks the model behind the footer without its screen: where its buttons lead, which right a
 * brushing uses up and when its badges show. The journey records the scene moves instead of making
 * them, Answering replies to dialogs, and the nested Repository takes the server's place and notes
 * the requests. Player data comes from the test diner, whose answers change the values that the
 * repository passes on. A test sets up the answers, drives the footer and then compares the
 * records.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Game.Brushing;
using Hidamari.Game.Brushing.Limit;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Tests.Domain;
using Hidamari.Protocol;
using R3;

namespace Hidamari.Game.Tests.Ui;

public sealed class FooterTests : IDisposable
{
    readonly TestDiner diner = new();
    readonly Journey journey = new();

    public void Dispose() => diner.Dispose();

    /// <summary>The real repository needs a server only for the right to brush.</summary>
    sealed class Repository(TestDiner diner, BrushingRightInfo right) : IFooterRepository
    {
        /// <summary>
        /// Kept in order, so a test can see that the right is asked for before an advert is
        /// reported.
        /// </summary>
        public List<string> Calls { get; } = [];
        /// <summary>
        /// The answer for any level; the level itself is not looked at.
        /// </summary>
        public bool IsMax { get; init; }
        /// <summary>
        /// Lets a test announce that notices were read, which the footer hears as OnRead.
        /// </summary>
        public Subject<Unit> Read { get; } = new();
        /// <summary>
        /// A plain value that tells nobody when it changes. A test sets it before it sends the
        /// signal that makes the footer look.
        /// </summary>
        public bool HasUnreadNotice { get; set; }

        public DateTime CurrentTime => TestDiner.Now;
        public ReadOnlyReactiveProperty<int> GachaBadgeCount => diner.User.GachaBadgeCount;
        public ReadOnlyReactiveProperty<int> MissionBadgeCount => diner.User.MissionBadgeCount;
        public ReadOnlyReactiveProperty<bool> IsReceivePresent => diner.User.IsReceivePresent;
        public ReadOnlyReactiveProperty<IReadOnlyList<int>?> NoticeIds => diner.User.NoticeIds;
        public Observable<Unit> OnRead => Read;
        public bool IsFriendshipLevelMax(int level) => IsMax;
        public List<CharacterInfoPanelItemData> GetCharacterInfoPanelItemList() => diner.Get<CharacterFactory>().CreateCharaInfoPanelDataList();
        public bool IsShowNoticeBadge() => HasUnreadNotice;

        public Task<BrushingRightInfo> RequestBrushingRightAsync()
        {
            // Noted before the prepared right is returned, so the list also shows when the footer
            // did not ask at all.
            Calls.Add("right");
            return Task.FromResult(right);
        }

        public Task RequestAdViewAsync(string type, int id)
        {
            Calls.Add($"advert {type} {id}");
            return Task.CompletedTask;
        }
    }

    /// <summary>
    /// No target means that no move is expected, either because the scene is already shown or
    /// because the button opens a panel.
    /// </summary>
    [Theory]
    [InlineData(FooterButtonType.Gacha, SceneName.MainFieldScene, SceneName.GachaSelect)]
    [InlineData(FooterButtonType.Gacha, SceneName.GachaSelect, null)]
    [InlineData(FooterButtonType.Close, SceneName.Menu, SceneName.MainFieldScene)]
    [InlineData(FooterButtonType.Character, SceneName.MainFieldScene, null)]
    public async Task A_button_leads_to_its_screen_unless_it_is_shown_or_the_screen_says_no(FooterButtonType button, string current, string? target)
    {
        var footer = new FooterModel(journey, new Answering(), new Repository(diner, new()), new LoaderModel());
        journey.CurrentSceneName = current;
        var asked = new List<FooterButtonType>();
        footer.SetButtonCallBack(one =>
        {
            asked.Add(one);
            // The screen refuses the first press and allows the second, so of two presses one can
            // lead to a move.
            return Task.FromResult(asked.Count > 1);
        });
        // The text made from the scene becomes the input of the move, which shows that the footer
        // passes it on.
        footer.SetTransitionCallBack(scene => "for " + scene);
        // The value change follows only if the preparation allows it, as a refused button must not
        // switch.
        for (var i = 0; i < 2; i++)
            if (await footer.PrepareOnValueChange(button)) await footer.OnValueChange(button, isOn: true);

        // The screen is asked on both presses, even when the button's own scene is the current
        // one.
        Assert.Equal([button, button], asked);
        Assert.Equal(target == null ? [] : [(target, (object?)("for " + target))], journey.Moves);
        // Passes for an empty list too, so it says something only in the rows that expect a move.
        Assert.All(journey.Histories, history => Assert.Equal(SceneHistoryBehaviour.Clear, history));
        Assert.Equal(button == FooterButtonType.Character, footer.IsVisibleCharacterPanel.CurrentValue);
    }

    /// <summary>
    /// The daily right needs no advert. An advert already viewed is not reported again, one not yet
    /// viewed is reported once with the character's id, and at the highest friendship level the
    /// right is not even requested.
    /// </summary>
    public static TheoryData<BrushingRightInfo, bool, ConsumeType, string> Brushings => new()
    {
        { new() { IsAvailableDaily = true }, false, ConsumeType.Daily, "right" },
        { new() { IsAvailableAd = true, IsAvailableAdViewed = true }, false, ConsumeType.Ad, "right" },
        { new() { IsAvailableAd = true }, false, ConsumeType.Ad, "right, advert brushing 1" },
        { new() { IsAvailableDaily = true }, true, ConsumeType.None, "" },
    };

    [Theory]
    [MemberData(nameof(Brushings))]
    public async Task Brushing_uses_what_is_free_first_and_reports_an_advert_once(BrushingRightInfo right, bool isMax, ConsumeType used, string calls)
    {
        // The player owns one character, so the list used below has a first entry.
        diner.Answer(new ApiUserData { UserCharacters = [new() { Id = "1", PlayableCharacterId = 1, FriendshipLv = 3 }] });
        var repository = new Repository(diner, right) { IsMax = isMax };
        // Replies for both kinds of dialog are laid ready, and the limit dialog is answered with
        // the advert.
        var dialogs = new Answering(new CommonButtonDialog.Output(DialogButtonType.Close), new BrushingLimitConfirmDialog.Output(ConsumeType.Ad, 0));
        var footer = new FooterModel(journey, dialogs, repository, new LoaderModel());
        await footer.OnClickCharacterBrushButton(footer.GetCharacterInfoPanelItemList()[0]);

        Assert.Equal(calls, string.Join(", ", repository.Calls));
        // The move's input carries the character and the kind of right. At the highest level there
        // must be no move at all.
        Assert.Equal(used == ConsumeType.None ? [] : [(1, used)], journey.Moves.Select(move => (BrushingSelectScene.Input)move.Input!).Select(input => (input.PlayableCharacterId, input.ConsumeType)));
    }

    [Fact]
    public async Task Badges_follow_the_player()
    {
        var repository = new Repository(diner, new());
        var footer = new FooterModel(journey, new Answering(), repository, new LoaderModel());
        // The badges are read after the preparation, and with no badge data yet all three are off.
        await footer.PrepareAsync();
        (bool, bool, bool) Badges() => (footer.IsGachaBadge.CurrentValue, footer.IsMissionBadge.CurrentValue, footer.IsMenuBadge.CurrentValue);
        Assert.Equal((false, false, false), Badges());
        repository.HasUnreadNotice = true;
        // A free gacha and a notice arrive with an empty mission list, so exactly the mission
        // badge stays off.
        diner.Answer(badge: new SharedBadge { FreeGachaIds = [1], MissionIds = [], NoticeIds = [4] });
        Assert.Equal((true, false, true), Badges());
        repository.HasUnreadNotice = false;
        // The answer after this still lists notice 4, so the menu badge can go out only because
        // the repository no longer reports an unread notice.
        repository.Read.OnNext(Unit.Default);
        diner.Answer(badge: new SharedBadge { FreeGachaIds = [], MissionIds = [1, 2], NoticeIds = [4] });
        Assert.Equal((false, true, false), Badges());
    }
}
