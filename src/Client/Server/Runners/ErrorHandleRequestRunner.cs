using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Server.Requests;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Runners;

/// <summary>
/// The one place where calls fail before the player's eyes. The order of the checks matters: a row of the error master wins over the
/// caller's own codes, and those over the general message. Whoever asked only sees a cancellation after any dialog.
/// </summary>
public sealed class ErrorHandleRequestRunner(
    IApiRequestRunner runner, MasterContainer masterContainer, UserDataLocalSaveData userSaveData, ErrorDialogs dialogs, ISceneController sceneController,
    GlobalSettings globalSettings) : IApiRequestRunner
{
    const string NetworkError = "network error";

    public async Task<ResponseContext<TResponse>> RequestAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        var result = await RequestCoreAsync<TRequest, TResponse>(requestContext, cancellationToken);
        if (result.Response?.Shared?.Status == NetworkConstants.TokenRefreshStatus)
        {
            await RefreshTokenAsync(requestContext.BaseUrl, cancellationToken);
            result = await RequestCoreAsync<TRequest, TResponse>(requestContext, cancellationToken);
        }
        if (result.Response is not { Shared.Status: not StatusCode.OK and var status } response) return result;

        if (status is StatusCode.MAINTENANCE_ANDROID or StatusCode.MAINTENANCE_IOS or StatusCode.MAINTENANCE_STEAM)
        {
            await dialogs.ShowMaintenanceAsync(await MaintenanceNotice.DownloadAsync(globalSettings, cancellationToken));
            throw GoFirst("maintenance");
        }
        if (status == StatusCode.APPLICATION_UPDATE)
        {
            var platform = globalSettings.RequestHeaderPlatformType;
            if (await dialogs.ShowApplicationUpdateAsync(AppStore.HasPage(platform))) AppStore.Open(platform);
            throw GoFirst(NetworkError);
        }
        // Deleted on another device. The next start makes a new player in place of asking for that one for ever.
        if (status == StatusCode.USER_INVALID_ACCOUNT) userSaveData.Set(null, null, "", null);
        if (masterContainer.Database?.ErrorMasterTable.FindById(status) is { } row) throw await HandleAsync(row);
        if (requestContext.ControllableStatusCodes?.Contains(status) == true) throw new ApiStatusCodeException<TResponse>(status, response);

        if (status is StatusCode.VERSION_INVALID_RESOURCE or StatusCode.VERSION_INVALID_TERMS or StatusCode.LOGIN_BONUS_IS_RECEIVABLE) await dialogs.ShowDataUpdateAsync();
        else await dialogs.ShowStatusAsync(status);
        throw GoFirst(NetworkError);
    }

    async Task<ResponseContext<TResponse>> RequestCoreAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        try { return await runner.RequestAsync<TRequest, TResponse>(requestContext, cancellationToken); }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Engine.Logging.Log.Error($"{requestContext.Api}: {e}");
            await dialogs.ShowTransportErrorAsync();
            throw GoFirst();
        }
    }

    /// <summary>Once for each call; a second refusal shows as an ordinary status. Headers are written anew, so the repeat carries the new token.</summary>
    async Task RefreshTokenAsync(string baseUrl, CancellationToken cancellationToken)
    {
        var renewal = new RequestContext<object>(baseUrl, Endpoints.RefreshToken, ApiRequestMethod.Post);
        var answer = await RequestCoreAsync<object, RefreshTokenResponse>(renewal, cancellationToken);
        if (!string.IsNullOrEmpty(answer.Response?.Token)) userSaveData.SetAuthToken(answer.Response.Token);
    }

    async Task<Exception> HandleAsync(ErrorMaster row)
    {
        await dialogs.ShowAsync(row);
        switch ((NetworkErrorDialogType)row.Type)
        {
            case NetworkErrorDialogType.Title: return GoFirst();
            case NetworkErrorDialogType.Close: return new OperationCanceledException();
            case NetworkErrorDialogType.ReloadScene:
                sceneController.Reload();
                return new OperationCanceledException();
            default: return new ArgumentOutOfRangeException(nameof(row.Type), "undefined type was found.");
        }
    }

    OperationCanceledException GoFirst(string? message = null)
    {
        sceneController.GoFirst();
        return new OperationCanceledException(message);
    }
}
