using System.Text.Encodings.Web;
using System.Text.Json;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.News;

/// <summary>Tells players the notices of today in the language that they read.</summary>
sealed class NoticeEndpoints : IAnswers
{
    const int Sentence = 1, Picture = 2;

    /// <summary>The body travels as a text within the answer, where escaped letters would be escaped once more.</summary>
    static readonly JsonSerializerOptions json = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public void AddTo(GameApi api) => api.On(Endpoints.Notices, call => new NoticeResponse { Notices = [.. Current(call).Select(notice => Write(notice, call))] });

    public static IEnumerable<Notice> Current(Call call) => call.Notices.Where(notice => JapanTime.IsWithin(notice.StartAt, notice.EndAt, call.Now));

    static NoticeData Write(Notice notice, Call call)
    {
        var page = call.InLanguage(notice.Pages);
        return new()
        {
            Id = notice.Id, Genre = notice.Genre, Title = page.Title, Banner = page.Banner, Text = JsonSerializer.Serialize(new { TextSet = page.Blocks.Select(Write) }, json),
            StartedAt = (uint)JapanTime.Read(notice.StartAt)!, EndedAt = (uint)JapanTime.Read(notice.EndAt)!,
        };
    }

    static object Write(NoticeBlock block) => new { TextType = block.Text is null ? Picture : Sentence, Text = block.Text ?? block.Picture };
}
