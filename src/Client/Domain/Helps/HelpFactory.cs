using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Helps;

public sealed class HelpFactory(MasterContainer masterContainer, GameSettingFactory gameSettingFactory, TutorialMovieFactory tutorialMovieFactory)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>The pages of an event, or with 0 those of the game, at any time: the screens leave out what is over.</summary>
    public Help[] CreateHelpAll(int eventId, DateTime now) => CreateBelow(0, eventId, now);

    /// <summary>0 stands for the top, so a page with that number would lie below itself without end.</summary>
    Help[] CreateBelow(int parentId, int eventId, DateTime now) => [.. Masters.HelpMasterTable.FindByParentHelpId(parentId)
        .Where(row => row.EventId == eventId && row.Id != 0).OrderBy(row => row.Id).Select(row => Create(row, now))];

    Help Create(HelpMaster row, DateTime now)
    {
        var period = Period.Read(row.StartAt, row.EndAt);
        return new()
        {
            Id = row.Id,
            ParentHelpId = row.ParentHelpId,
            Text = row.Text,
            Type = (HelpContentType)row.ContentType,
            ContactUrl = gameSettingFactory.GetContactUsUrl(),
            MoviePath = GetMoviePath(row.Id, now),
            Contents = [.. Masters.HelpContentMasterTable.FindByHelpId(row.Id).OrderBy(content => content.Id)
                .Select(content => new HelpContent(content.Id, content.HelpId, content.Text, content.ImagePath))],
            StartAt = period.StartAt,
            EndAt = period.EndAt,
            InnerHelps = CreateBelow(row.Id, row.EventId, now),
        };
    }

    string? GetMoviePath(int helpId, DateTime now) => Masters.HelpTutorialMovieMasterTable.FindById(helpId) is { } link
        ? tutorialMovieFactory.GetTutorialMovie(link.TutorialMovieId, now)?.MoviePath : "";
}
