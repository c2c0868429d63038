/*
 * Wraps the request runners around one another, from the HTTP call inside to the error handling
 * outside, and passes itself to the outer layer as dialog manager and scene controller. What the
 * runners show and where they move is thus written to Happenings instead of being drawn. Dialogs
 * are answered at once with Answer, so no flow waits for a person. Run steps the chain's own World
 * until the given task has ended.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Runners;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Tests.Core;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Server;

/// <summary>The whole chain of runners as a start-up builds it. A player who answers dialogs is part of it.</summary>
sealed class TestChain : IDisposable, IDialogManager, ISceneController
{
    readonly TestRecords records = new();
    /// <summary>
    /// Remembered before the constructor replaces the static opener, and put back by Dispose.
    /// Chains that overlap must therefore be disposed in reverse order, or the opener of a finished
    /// chain would return.
    /// </summary>
    readonly Action<Uri> opener = WebBrowser.Opener;

    public TestChain(string serverRoot, HttpClient? client = null)
    {
        WebBrowser.Opener = uri => Happenings.Add($"open {uri}");
        // The scripted server stands behind both addresses of the environment, so a test scripts
        // all paths in one place. The language decides which maintenance message is picked.
        var settings = new GlobalSettings { AssetSettings = { Language = AssetLanguage.En }, ServerEnvironment = new("test", serverRoot, serverRoot) };
        var dialogs = new ErrorDialogs(this, Text);
        IApiRequestRunner chain = new CrashReportRequestRunner(new HttpRequestRunner(client), new AppPlatformSdk(new DesktopPlatformService()));
        // Each runner takes the one before it, so the order of these lines is the order of the
        // layers. The platform given here is what the server sees as "android" in X-Platform.
        chain = new HeaderRequestRunner(chain, User, new UserAgreementLocalSaveData(), new ResourceLocalSaveData(), PlatformType.Android, new GlobalSettingsRepository(new()));
        chain = new ClientCacheUpdateRequestRunner(chain, UserData, Clock);
        var manager = new RequestRunnerManager(settings);
        manager.SetRequestRunner(new ErrorHandleRequestRunner(chain, Masters, User, dialogs, this, settings));
        Manager = manager;
    }

    public World World { get; } = new();
    public UserDataLocalSaveData User { get; } = new();
    public UserData UserData { get; } = new(new());
    public AppDateTime Clock { get; } = new();
    public MasterContainer Masters { get; } = new();
    public BuiltinText Text { get; } = BuiltinSettings.Load().GetBuiltinText(AssetLanguage.En);
    public IRequestRunnerManager Manager { get; }

    /// <summary>Dialogs as "title: body", moves, opened pages, in order.</summary>
    public List<string> Happenings { get; } = [];

    public DialogButtonType Answer { get; set; } = DialogButtonType.Close;

    public T Run<T>(Task<T> flow) => World.RunUntil(flow);
    public void Run(Task flow) => World.RunUntil(flow);

    Task<TOutput> IDialogManager.ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton)
    {
        // Only the common button dialog is expected; any other input fails at this cast and so
        // fails the test.
        var message = (CommonButtonDialog.Input)(object)input;
        Happenings.Add($"{message.Title}: {message.Body}");
        // Every dialog that takes links is handed a file address. If it were opened, an "open"
        // entry would turn up and break the tests that compare the whole list.
        message.OnLink?.Invoke("file:///etc/passwd");
        return Task.FromResult((TOutput)(object)new CommonButtonDialog.Output(Answer));
    }

    string ISceneController.CurrentSceneName => "";
    bool ISceneController.CanBack => false;
    void ISceneController.GoNext(SceneHistoryBehaviour behaviour, string sceneName, object? data, SceneLoadType sceneLoadType, TransitionFadeType fadeType) => Happenings.Add(sceneName);
    Task ISceneController.GoNextAsync(SceneHistoryBehaviour behaviour, string sceneName, object? data, SceneLoadType sceneLoadType, TransitionFadeType fadeType) => Task.CompletedTask;
    void ISceneController.Back() => Happenings.Add("back");
    void ISceneController.GoFirst() => Happenings.Add("first");
    void ISceneController.Reload() => Happenings.Add("reload");

    public void Dispose()
    {
        WebBrowser.Opener = opener;
        World.Dispose();
        records.Dispose();
    }
}
