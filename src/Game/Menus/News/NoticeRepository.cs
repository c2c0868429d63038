using Hidamari.Client.Domain.News;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Menus.News;

public interface INoticeRepository
{
    Task<List<Notices>> RequestNoticeAsync();
    void SetRead(int id);
}

public sealed class NoticeRepository(IRequestRunnerManager requestRunnerManager, NoticeFactory noticeFactory, NoticeReadLocalSaveData readNotices) : INoticeRepository
{
    /// <summary>Forgets marks of notices that are gone for good.</summary>
    public async Task<List<Notices>> RequestNoticeAsync()
    {
        var all = (await requestRunnerManager.GetAsync<NoticeResponse>(Endpoints.Notices)).Notices ?? [];
        List<int> read = [.. readNotices.GetReadNotice().Where(id => all.Exists(notice => notice.Id == id))];
        readNotices.ReplaceNotice(read);
        // One that comes twice must not keep the board from opening.
        return noticeFactory.CreateNoticeList(read, all.DistinctBy(notice => notice.Id));
    }

    public void SetRead(int id) => readNotices.AddReadNotice(id);
}
