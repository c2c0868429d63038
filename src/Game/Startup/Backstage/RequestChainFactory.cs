using Hidamari.Game.Core.Builtins;
using Hidamari.Game.Core.LocalSaveData;
using Hidamari.Game.Core.Times;
using Hidamari.Game.Domain.Users;
using Hidamari.Game.Server.Platform;
using Hidamari.Game.Server.Requests;
using Hidamari.Game.Server.Runners;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Startup.Settings;
using Hidamari.Game.Ui.Dialogs;
using Hidamari.Masters;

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
        var dialogs = new ErrorDialogs(dialogManager, builtinSettings.GetBuiltinText(globalSettings.AssetSettings.Language));
        manager.SetRequestRunner(new ErrorHandleRequestRunner(chain, masterContainer, userSaveData, dialogs, sceneController, globalSettings));
    }
}
