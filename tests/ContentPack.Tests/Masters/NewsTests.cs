/*
 * Builds a news desk for each Monday from 21 December 2026 to 27 December 2027 and checks its
 * pictures, numbers, running times and links.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Art.News;
using Hidamari.ContentPack.Masters;
using Hidamari.ContentPack.Masters.News;
using Hidamari.Masters.Rules;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Hidamari.ContentPack.Tests.Masters;

public class NewsTests
{
    [Fact]
    public void Every_week_of_a_year_has_news_whose_pictures_and_links_lead_somewhere()
    {
        var scenes = typeof(SceneName).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (string)field.GetRawConstantValue()!).ToHashSet();
        // Holds the start time last seen for each notice id over all weeks. An unknown id is
        // compared with its own start and passes; a known one must bring the same start again. The
        // old value is read before the new one is written, as arguments are evaluated from left to
        // right.
        var told = new Dictionary<int, string>();
        for (var monday = new DateOnly(2026, 12, 21); monday.Year < 2028; monday = monday.AddDays(7))
        {
            var notices = new NewsDesk(monday).Board.Notices;
            Assert.Empty(new NewsDesk(monday).Pictures.Except(NewsPictures.All.Keys));
            // Read marks go by the number, so another article must never get an old one.
            foreach (var notice in notices) Assert.Equal(told.GetValueOrDefault(notice.Id, notice.StartAt), told[notice.Id] = notice.StartAt);
            // The times are compared as text, which follows the clock only while both sides use
            // one sortable format.
            var sunday = EventCalendar.Morning(monday.AddDays(6));
            Assert.True(notices.Count(notice => string.CompareOrdinal(notice.StartAt, sunday) <= 0 && string.CompareOrdinal(sunday, notice.EndAt) <= 0) >= 5);
            foreach (var text in notices.SelectMany(notice => notice.Pages.Values).SelectMany(page => page.Blocks).Select(block => block.Text).OfType<string>())
                Assert.All(Regex.Matches(text, "<link=([^>]*)>"), link => Assert.Contains(link.Groups[1].Value, scenes));
        }
    }
}
