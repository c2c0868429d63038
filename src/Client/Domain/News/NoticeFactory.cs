using System.Text.Json;
using Hidamari.Client.Core.Times;
using Hidamari.Engine.Logging;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.News;

/// <summary>Genre of a notice.</summary>
public enum NoticeType { Event = 1, Update, Bug, Other }

public enum NoticeTextType { Sentence = 1, ImagePath }

public enum NoticeTabType { All, Event, Important }

/// <summary>A sentence, or the path of a picture on the content server.</summary>
public sealed record NoticesText(NoticeTextType TextType, string Text);

/// <summary>The body of a notice as it is sent.</summary>
public sealed record NoticesTextSet(List<NoticesText>? TextSet);

public sealed record Notices(int Id, string Title, string Banner, NoticeType Genre, List<NoticesText> TextSetList, bool Read, DateTime StartedAt, DateTime EndedAt);

public sealed class NoticeFactory
{
    /// <param name="readList">Ids of the notices that the player has read.</param>
    public List<Notices> CreateNoticeList(IReadOnlyCollection<int> readList, IEnumerable<NoticeData> notices) =>
        [.. notices.Where(notice => !notice.AndroidPrivateFlag).Select(notice => new Notices(
            notice.Id, notice.Title ?? "", notice.Banner ?? "", (NoticeType)notice.Genre, ReadBody(notice),
            readList.Contains(notice.Id), ToDate(notice.StartedAt), ToDate(notice.EndedAt)))];

    /// <summary>One notice with a slip in its text must not hide the others.</summary>
    static List<NoticesText> ReadBody(NoticeData notice)
    {
        try { return JsonSerializer.Deserialize<NoticesTextSet>(notice.Text ?? "")?.TextSet ?? []; }
        catch (JsonException e)
        {
            Log.Warning($"Notice {notice.Id} has an unreadable text: {e.Message}");
            return [];
        }
    }

    static DateTime ToDate(uint unixTime) => DateTimeUtility.ConvertUnixTimeToJstDateTime(unixTime);
}
