/*
 * Puts together the chain of runners and hands it to the manager. Each runner wraps the one
 * before, so the last one made is the outermost: a call enters at the error handling and reaches
 * HTTP at the end. Moving a line therefore changes what a runner sees of the others' work and
 * failures.
 */
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Runners;

namespace Hidamari.Game.Startup.Backstage;

/// <summary>Builds the chain that every call to the server runs through, in the language of this start-up.</summary>
public sealed class RequestChainFactory(
    RequestRunnerManager manager, AppPlatformSdk appPlatformSdk, UserDataLocalSaveData userSaveData, UserAgreementLocalSaveData userAgreementSaveData,
    ResourceLocalSaveData resourceSaveData, GlobalSettings globalSettings, IGlobalSettingsRepository globalSettingsRepository, UserData userData, AppDateTime dateTime,
    MasterContainer masterContainer, BuiltinSettings builtinSettings, IDialogManager dialogManager, ISceneController sceneController)
{
    public void Install()
    {
        IApiRequestRunner chain = new HttpRequestRunner();
        chain = new CrashReportRequestRunner(chain, appPlatformSdk);
        chain = new HeaderRequestRunner(chain, userSaveData, userAgreementSaveData, resourceSaveData, globalSettings.RequestHeaderPlatformType, globalSettingsRepository);
        chain = new ClientCacheUpdateRequestRunner(chain, userData, dateTime);
        // The language is read here, once; the dialogs keep these texts until Install runs again.
        var dialogs = new ErrorDialogs(dialogManager, builtinSettings.GetBuiltinText(globalSettings.AssetSettings.Language));
        manager.SetRequestRunner(new ErrorHandleRequestRunner(chain, masterContainer, userSaveData, dialogs, sceneController, globalSettings));
    }
}
