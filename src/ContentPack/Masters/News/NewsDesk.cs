using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters.News;

/// <summary>Puts the notice board together, for a week in which the game is played and some days more.</summary>
public sealed class NewsDesk(DateOnly week)
{
    readonly EventCalendar events = new(week);

    IReadOnlyList<Article> Articles => field ??=
        [.. Festivals.All.Select(festival => FestivalNews.About(festival, events)).Where(IsNear), .. CatLetters.Around(week), .. HouseNews.All];

    public NoticeBoard Board => new([.. Articles.Select(article => article.Print())]);

    /// <summary>Names of the pictures that the articles show.</summary>
    public IEnumerable<string> Pictures => Articles.SelectMany(article => article.Pictures).Distinct();

    bool IsNear(Article article) => string.CompareOrdinal(article.EndAt, EventCalendar.Morning(week)) >= 0
        && string.CompareOrdinal(article.StartAt, EventCalendar.Morning(week.AddDays(EventCalendar.Days))) < 0;
}
