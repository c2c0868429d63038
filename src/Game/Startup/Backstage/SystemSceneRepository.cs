/*
 * Supplies the system scene with its loading tips and with the two server answers that start-up
 * depends on. SystemSceneInitializer asks about the redirect first and for the version second, so
 * that the version request follows the choice of environment. Tips are built from the texts and
 * sprites of the current world and need no request.
 */
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Startup.Backstage;

/// <param name="Resource">The content that the server expects.</param>
public sealed record Version(string Resource);

public interface ISystemSceneRepository
{
    IReadOnlyList<LoadingTip> GetLoadingTips();
    Task<Version> RequestVersionApiAsync();

    /// <summary>True while this version of the program waits for its release and has a back end of its own.</summary>
    Task<bool> RequestShouldRedirectToSubmissionEnvironmentAsync();
}

public sealed class SystemSceneRepository(IRequestRunnerManager requestRunnerManager) : ISystemSceneRepository
{
    public IReadOnlyList<LoadingTip> GetLoadingTips() =>
    [
        Tip(SceneText.LoadingTip.LikesTitle, SceneText.LoadingTip.LikesBody, TitleSprites.TipHall),
        Tip(SceneText.LoadingTip.NightTitle, SceneText.LoadingTip.NightBody, TitleSprites.TipNight),
        Tip(SceneText.LoadingTip.DecorationsTitle, SceneText.LoadingTip.DecorationsBody, TitleSprites.TipDecorations),
        Tip(SceneText.LoadingTip.AwayTitle, SceneText.LoadingTip.AwayBody, TitleSprites.TipKitchen),
    ];

    static LoadingTip Tip(SceneTextId title, SceneTextId body, string picture) =>
        new(SceneText.LoadingTip.Tag.ToText(), title.ToText(), body.ToText(), World.Current.Content.Sprite(picture));

    public async Task<Version> RequestVersionApiAsync()
    {
        var answer = await requestRunnerManager.GetAsync<ApiResponseBase>(Endpoints.Version);
        // A missing Shared block and a missing version end alike in an exception, so no content is
        // prepared for an unknown version.
        return new(answer.Shared?.ResourceVersion ?? throw new InvalidDataException("The server names no version of the content."));
    }

    public async Task<bool> RequestShouldRedirectToSubmissionEnvironmentAsync()
    {
        try
        {
            // The answer lies in the status code: a normal return means no, the redirect code
            // arrives as an exception and means yes. Other failures pass through to the caller.
            await requestRunnerManager.GetAsync<ApiResponseBase>(Endpoints.SubmissionRedirect, [StatusCode.REDIRECT_TO_SUBMISSION_ENVIRONMENT]);
            return false;
        }
        catch (ApiStatusCodeException e) when (e.StatusCode == StatusCode.REDIRECT_TO_SUBMISSION_ENVIRONMENT) { return true; }
    }
}
