using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Helps;
using Hidamari.Client.Server.Users;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Films;

namespace Hidamari.Game.Helps;

/// <summary>What there is to read, and where the player goes after it.</summary>
/// <param name="FirstViewHelpId">The page that is open at first; 0 for none.</param>
/// <param name="Parent">Where the way back leads when no screen lies behind this one.</param>
public sealed record HelpBook(int EventId, int FirstViewHelpId, string Parent, object? ParentInput = null);

/// <summary>Leads through the chapters, one level at a time.</summary>
public sealed class HelpModel(HelpBook book, HelpFactory factory, AppDateTime dateTime, ISceneController sceneController, IDialogManager dialogs, UserRepository users) : IDisposable
{
    readonly ReactiveProperty<Help?> chapter = new(), page = new();
    Help[] top = [], all = [];

    /// <summary>Whose pages are listed; none at the top.</summary>
    public ReadOnlyReactiveProperty<Help?> Chapter => chapter;

    /// <summary>What is being read.</summary>
    public ReadOnlyReactiveProperty<Help?> Page => page;

    public IReadOnlyCollection<Help> Listed => chapter.CurrentValue?.InnerHelps ?? top;

    public void Prepare()
    {
        top = [.. factory.CreateHelpAll(book.EventId, dateTime.Now).Where(help => DateTimeUtility.IsWithIn(dateTime.Now, help.StartAt, help.EndAt))];
        all = [.. top, .. top.SelectMany(help => help.InnerHelpAll)];
    }

    /// <summary>A page that is gone meanwhile leaves the player at the top.</summary>
    public void OpenFirst()
    {
        if (Array.Find(all, help => help.Id == book.FirstViewHelpId) is { } first) Select(first);
    }

    public void Select(Help help)
    {
        switch (help.Type)
        {
            case HelpContentType.ContactUs: WebBrowser.Open(help.ContactUrl); break;
            case HelpContentType.CopyId: CopyId(); break;
            case HelpContentType.PlayTutorialMovie:
                dialogs.ShowAsync(new TutorialSkipMovieDialog.Input { MovieAssetName = help.MoviePath, SkipButtonType = TutorialSkipMovieDialog.SkipButtonType.RightTop }).Forget();
                break;
            default:
                if (help.InnerHelps.Count > 0) chapter.Value = help;
                else page.Value = help;
                break;
        }
    }

    void CopyId()
    {
        (users.GetUserId() ?? "").CopyToClipboard();
        dialogs.TellAsync(SceneText.Common.Confirm, SceneText.Help.CopiedUserId).Forget();
    }

    public void OnLink(string link)
    {
        if (link.StartsWith("http", StringComparison.Ordinal)) WebBrowser.Open(link);
        else sceneController.GoNext(SceneHistoryBehaviour.Clear, link);
    }

    /// <summary>From the page to its list, then up, then to where the player came from. Who came for one page goes straight back.</summary>
    public void OnBack()
    {
        if (page.CurrentValue is { } read && read.Id != book.FirstViewHelpId) page.Value = null;
        else if (page.CurrentValue == null && chapter.CurrentValue is { } open) chapter.Value = Array.Find(all, help => help.Id == open.ParentHelpId);
        else sceneController.BackOr(book.Parent, book.ParentInput);
    }

    public void Dispose()
    {
        chapter.Dispose();
        page.Dispose();
    }
}
