/*
 * Stamps the caller's identity, app version, platform, language and stored state into a request
 * context's header table, then hands that same context to the wrapped runner and returns its task
 * as it is. It sends nothing itself, so it has to sit in front of the runner that copies the
 * headers into the message.
 */
using System.Globalization;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Users;
using Hidamari.Engine.Hosting;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Runners;

/// <summary>Says who calls, with which version and in which language. All is read at each call, so a new token counts at once.</summary>
public sealed class HeaderRequestRunner(
    IApiRequestRunner requestRunner, UserDataLocalSaveData userSaveData, UserAgreementLocalSaveData userAgreementSaveData, ResourceLocalSaveData resourceSaveData,
    PlatformType useRequestHeaderPlatformType, IGlobalSettingsRepository globalSettingsRepository) : IApiRequestRunner
{
    public Task<ResponseContext<TResponse>> RequestAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        var headers = requestContext.Headers;
        // Until an account is stored both headers are left unset, so the call that creates one
        // carries no token.
        if (userSaveData.HasSaveData())
        {
            headers["Authorization"] = $"Bearer {userSaveData.GetAuthToken()}";
            headers["X-SessionID"] = userSaveData.GetSessionId() ?? "";
        }
        headers["X-Application-Version"] = AppFacts.Version;
        headers["X-Platform"] = PlatformUtility.GetPlatformName(useRequestHeaderPlatformType);
        headers["X-Language-Code"] = globalSettingsRepository.LoadGlobalSettings().AssetSettings.Language.ToString();
        // A culture that names no country gives null, which goes out as an empty value.
        headers["X-Country-Code"] = CountryGetter.GetCountry() ?? "";
        if (resourceSaveData.HasSaveData()) headers["X-Resource"] = resourceSaveData.GetResourceVersion()!;
        // The invariant culture keeps the id's text independent of the device's language.
        if (userAgreementSaveData.HasSaveData()) headers["X-Terms"] = userAgreementSaveData.GetAgreedTermsId().ToString(CultureInfo.InvariantCulture);
        return requestRunner.RequestAsync<TRequest, TResponse>(requestContext, cancellationToken);
    }
}
