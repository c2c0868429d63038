/*
 * Plays one festival through the real screens: good signs, the tower game, the pass, the end, the
 * prize, the history and the start of the next one. The constructor publishes content for the
 * festival's week into a temporary pack and starts the game on it. From then on the single test
 * moves by clicks and by jumps in time, and the steps depend on each other: the rank won early is
 * what the later screens show. The small helpers click and then wait until the scene or text has
 * arrived, as nothing may be asked before that.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Ui.Kit;
using Hidamari.ContentPack.Building;
using Hidamari.Engine.Input;
using Hidamari.Game.Events.Rankings.History;
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Events;

/// <summary>A whole festival as its visitor sees it, from the first good sign to the next time that it comes.</summary>
[Trait("speed", "slow")]
public sealed class FestivalWalk : IDisposable
{
    /// <summary>The game's clock stands on its third day at first.</summary>
    static readonly DateOnly festival = new(2026, 3, 30), nextTime = festival.AddDays(56);

    /// <summary>The text that comes with what a rank has won.</summary>
    const int RankingPrize = 5;

    /// <summary>
    /// Noon in Japan, two weeks after the festival's first day. The later visits are reckoned from
    /// this moment.
    /// </summary>
    static readonly DateTimeOffset end = new(2026, 4, 13, 12, 0, 0, TimeSpan.FromHours(9));

    /// <summary>The content of other weeks. Whatever else plays on this machine goes on in today's.</summary>
    readonly string pack = Directory.CreateTempSubdirectory("festival").FullName;

    readonly PlayedGame game;

    public FestivalWalk()
    {
        // What is drawn already is not drawn again.
        foreach (var file in Directory.EnumerateFiles(Path.Combine(ProjectFolder.Pack, "made"), "*", SearchOption.AllDirectories))
        {
            // What follows the pack's path, separator included, is hung onto the temporary folder,
            // so a file keeps its place below "made".
            var copy = pack + file[ProjectFolder.Pack.Length..];
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        // The content must be there before the game starts on it.
        PublishFor(festival);
        game = new(pack);
    }

    public void Dispose()
    {
        // The game goes first, since it works on the folder that is deleted next.
        game.Dispose();
        Directory.Delete(pack, recursive: true);
    }

    /// <summary>
    /// Waits for the build to finish, because a constructor cannot await and the game needs the
    /// finished pack.
    /// </summary>
    void PublishFor(DateOnly week) => _ = new PackBuilder(pack) { Week = week }.RunAsync().Result;

    [Fact]
    public void Signs_bring_a_rank_and_a_prize_and_the_next_festival_begins_at_zero()
    {
        game.Enter();
        // Kept for the history at the end, where the player is looked for by name.
        var name = game.Get<UserData>().User!.Name!;
        for (var tapped = 0; tapped < 5; tapped++) TapSign();
        OpenHub();
        // The signs alone must have brought a rank, before the tower is played.
        Assert.False(Reads(SceneText.EventMain.NoRank));
        PlayTower();
        RaisePass();
        Leave(SceneName.EventMain);

        // It ends while the player is looking.
        ComeBackAt(end.AddMinutes(-2));
        OpenHub();
        // Time runs on to one second past the end with the hub still open, so the screen has to
        // notice the end by itself. The next click is answered with a notice, and after its OK the
        // button of the pass must go dead.
        game.Player.Pass((end - game.Now).TotalSeconds + 1);
        game.Click("event_common@event_mission_pass");
        game.Click("OK");
        game.Until(() => !game.Player.Find("event_common@event_mission_pass")!.GetBelow<SurfaceButton>()!.IsEnable, "shown the end");
        Open("Ranking", SceneName.EventRankingTop);
        // Just after the end the ranking is still being counted. Two hours later the prize lies
        // among the presents.
        Assert.True(Reads(SceneText.EventRankingTop.Totalling));

        ComeBackAt(end.AddHours(2));
        game.Click("fotter@menu_button");
        Open("menu@present", SceneName.Present);
        Assert.True(game.Player.Sees(MasterContainer.Instance.Loaded.PresentTextMasterTable.FindById(RankingPrize)!.TitleText));

        ComeBackAt(end.AddDays(4));
        game.Click("fotter@menu_button");
        Open("menu@ranking", SceneName.RegularRanking);
        Open("regular_ranking@event_ranking_history_button", SceneName.EventRankingHistory);
        // The entry of the history is found by its view and pressed directly, without a pointer
        // event.
        game.Player.Host.World.Scenes.Find<EventRankingHistoryView>()!.Object.GetBelow<SurfaceButton>()!.OnPointerClick(null!);
        game.Arrive(SceneName.EventRanking);
        Assert.True(game.Player.Sees(name));

        // The next festival's content is published before the clock jumps, so the return finds it.
        PublishFor(nextTime);
        // 46 days after the end is 29 May, four days into the festival that begins on 25 May.
        ComeBackAt(end.AddDays(56 - 10));
        OpenHub();
        Assert.True(Reads(SceneText.EventMain.NoRank));
        Open("event_common@event_mission_pass", SceneName.EventMissionPass);
        // Neither rank nor pass level may be carried over from the last festival.
        Assert.Equal("0", game.Player.Read("PassLevel/Star"));
        Assert.Empty(game.Errors);
    }

    bool Reads(SceneTextId text) => game.Player.Sees(text.ToText());

    void TapSign()
    {
        // A sign without a Clicked handler would take the tap to no effect, so the search passes
        // it over, as it does the signs that are not of the festival.
        SuddenGoodSignEventIcon? Sign() => game.Player.Host.World.Scenes.All<SuddenGoodSignEventIcon>().Find(sign => sign.Data.IsEventGoodSign && sign.Clicked != null);
        game.Until(() => Sign() != null, "a sign of the festival", longest: 120);
        Sign()!.OnPointerClick(null!);
        game.Player.Pass(1);
    }

    void OpenHub() => Open("notice@event", SceneName.EventMain);

    /// <summary>The cat is pushed off after a while, and the way leads back to the festival.</summary>
    void PlayTower()
    {
        game.Click("Tower");
        Open("minigame_help_dialog@play_button", SceneName.Tower);
        game.Until(() => game.Player.Sees("Tap to Continue"), "told the result");
        game.Click("Tap to Continue");
        game.Arrive(SceneName.EventMain);
    }

    void RaisePass()
    {
        // Missions are collected before rewards, so that what they bring to the pass counts when
        // the reward tab is opened.
        Open("event_common@event_mission_pass", SceneName.EventMissionPass);
        game.Click("event_mission_pass@mission_tab");
        Collect();
        game.Player.Pass(3);
        game.Click("event_mission_pass@reward_tab");
        Collect();
    }

    /// <summary>
    /// Serves both tabs, which share the button that takes everything and the dialog that follows.
    /// </summary>
    void Collect()
    {
        game.Click("event_mission_pass@bulk_receipet_button");
        game.Click("common@close_button");
        game.Player.Pass(1);
    }

    void ComeBackAt(DateTimeOffset time)
    {
        // Takes a moment, while the game wants a span, so the visits have to be asked for in order
        // of time.
        game.ComeBackAfter(time - game.Now);
        game.Enter();
        game.Until(() => game.Player.Sees("LeavingReportDialog"), "told of the absence");
        // The report closes by itself.
        game.Until(() => !game.Player.Sees("LeavingReportDialog"), "left alone with the report");
        // Gives the first screen a few seconds to settle before anything is clicked.
        game.Player.Pass(6);
    }

    void Open(string button, string scene)
    {
        game.Click(button);
        game.Arrive(scene);
    }

    /// <summary>
    /// Leaves by the Escape key and names the scene that must appear behind the one left.
    /// </summary>
    void Leave(string scene)
    {
        game.Player.Press(KeyCode.Escape);
        game.Arrive(scene);
    }
}
