/*
 * Walks from the restaurant to the rankings and back, each test on a game of its own that enters
 * the festival first. Clicks and the Escape key lead from page to page, and Arrive holds the walk
 * until the page is there. Both tests end by asking that no errors were gathered on the way.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Input;
using Hidamari.Game.Events.Rankings.History;

namespace Hidamari.Game.Tests.Events;

/// <summary>From the menu to the other diners, of every day and of past events.</summary>
[Trait("speed", "slow")]
public sealed class RankingWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_posters_of_past_events_stay_where_they_were_and_only_the_footer_leads_away_from_them()
    {
        game.EnterFestival();
        game.Click("fotter@menu_button");
        game.Click("menu@ranking");
        game.Arrive(SceneName.RegularRanking);

        game.Click("regular_ranking@event_ranking_history_button");
        game.Arrive(SceneName.EventRankingHistory);
        // Kept for the comparison below: after a visit to a ranking the very same view must be
        // found, so a page built anew would fail even if it looked alike.
        var posters = game.Player.Host.World.Scenes.Find<EventRankingHistoryView>();
        game.Player.Press(KeyCode.Escape);
        // Time has to pass before the check, or a page change that Escape had wrongly begun could
        // go unnoticed.
        game.Player.Pass(2);
        Assert.Equal(SceneName.EventRankingHistory, SceneManager.Instance.CurrentSceneName);

        game.Click("SurfaceButton");
        game.Arrive(SceneName.EventRanking);
        Assert.True(game.Player.Sees("event_ranking@history_title"));
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.EventRankingHistory);
        Assert.Same(posters, game.Player.Host.World.Scenes.Find<EventRankingHistoryView>());

        game.Click("fotter@menu_button");
        game.Arrive(SceneName.Menu);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Every_page_of_an_event_s_ranking_leads_back_to_it_and_the_ranking_to_the_event()
    {
        game.EnterFestival();
        game.Click("notice@event");
        game.Arrive(SceneName.EventMain);
        game.Click("Ranking/SurfaceButton");
        game.Arrive(SceneName.EventRankingTop);
        // Each round starts and ends on the ranking's top page, because the next button is found
        // only there.
        foreach (var (button, page) in new[]
        {
            ("ranking@around_top", SceneName.EventRanking), ("event_common@event_reward_list", SceneName.EventRankingRewardList),
            ("event_ranking_top@event_decoration_button", SceneName.EventDecorationList),
        })
        {
            game.Click(button);
            game.Arrive(page);
            // Help is reached from the decoration list, so its detour must end there before Escape
            // leads up to the ranking.
            if (page == SceneName.EventDecorationList) LookAtHelp();
            game.Player.Press(KeyCode.Escape);
            game.Arrive(SceneName.EventRankingTop);
        }
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.EventMain);
        Assert.Empty(game.Errors);
    }

    /// <summary>The page about bonus decorations is open at once, and leads straight back to them.</summary>
    void LookAtHelp()
    {
        game.Click("Help");
        game.Arrive(SceneName.EventHelp);
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.EventDecorationList);
    }
}
