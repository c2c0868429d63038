/*
 * Sets up the game's asset layer over a fresh temporary folder, so that tests can download, store
 * and load assets without a window. Start wires addresses, downloader, storage and dialogs into a
 * new Manager and passes this object in wherever the layer wants a dialog manager, a storage or a
 * progress receiver. What the layer asks and reports therefore lands in Dialogs, Progress, Ends
 * and Returns, where a test can read it. Run turns the frames of World until a task is done, which
 * lets a synchronous test call asynchronous flows.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Client.Assets.Sevrane.Orders;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Storage;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Game.Startup.Content;
using Hidamari.Game.Tests.Core;

namespace Hidamari.Game.Tests.Assets;

/// <summary>The game's asset layer on a folder of its own, without a window. A player who answers dialogs is part of it.</summary>
sealed class TestClient : IDisposable, IDialogManager, IStorage, IDownloadProgressReceiver
{
    readonly string root = Directory.CreateTempSubdirectory("client").FullName;
    readonly TestRecords records = new();
    readonly ContentHost host;

    public TestClient(ContentHost host)
    {
        // Must be set before Start, which reads host.Root for the download address.
        this.host = host;
        Start();
    }

    public World World { get; } = new();
    public AppAssetManager Manager { get; private set; } = null!;
    public AssetOperatorHandler Switches { get; } = new();

    /// <summary>Another downloader than the game's; used from the next start on.</summary>
    public Func<FileAddressProvider, IDownloader>? Downloader { get; set; }
    public WebRequestDownloader.Settings Settings { get; } = new();
    public int Returns { get; private set; }
    /// <summary>
    /// Reported as the available size; at long.MaxValue space is no limit until a test lowers it.
    /// </summary>
    public long FreeSpace { get; set; } = long.MaxValue;
    public string Store => root + "/_Sevrane";

    /// <summary>What the player presses, in order; a dialog more than that fails the test.</summary>
    public Queue<object> Answers { get; } = [];
    public List<string> Dialogs { get; } = [];
    public List<DownloadProgressData> Progress { get; } = [];
    public List<string> Ends { get; } = [];

    /// <summary>As after a restart of the program: only the folder remains.</summary>
    public void Start()
    {
        // On the first call, from the constructor, Manager is still null in spite of its type.
        // Later calls dispose the old manager before a new one opens the same folder.
        Manager?.Dispose();
        var addresses = new FileAddressProvider(Store);
        // A replaced downloader gets the same address provider as the storage below, so both work
        // on the same paths.
        var downloader = Downloader?.Invoke(addresses) ?? new WebRequestDownloader(new(host.Root + "/iOS/Assets"), addresses, this, Settings);
        var storage = new BundleManagerAssetOperator(addresses, downloader, new AssetEncodeStreamFactory());
        var text = BuiltinSettings.Load().GetBuiltinText(AssetLanguage.En);
        var withDialogs = new KivoBundleManagerAssetOperator(storage, new AssetDialogs(this, text), () => Returns++, new BundleLocalSaveData(), Switches, this);
        Manager = new AppAssetManager();
        Manager.Initialize(Run(BundleAssetManager.CreateAsync(withDialogs, new AssetReferenceCounter(), isCatalogEmbed: false)));
    }

    public T Run<T>(Task<T> flow) => World.RunUntil(flow);
    public void Run(Task flow) => World.RunUntil(flow);

    public TestClient Update(string version)
    {
        Run(Manager.UpdateVersionAsync(version));
        // Forgets the requests of the update itself, so a test sees only what is asked for
        // afterwards.
        host.Requests.Clear();
        return this;
    }

    public Sprite Load(string loadPath) => Run(Manager.LoadImmediatelyAsync<Sprite>(loadPath))!;

    public SceneAssetManager Screen()
    {
        var screen = new Engine.Objects.SceneObject("screen").Add(new SceneAssetManager());
        screen.Initialize(Manager);
        return screen;
    }

    /// <summary>
    /// Names only, without their folders. Before anything is stored the folder may be missing, and
    /// GetFiles would throw on it.
    /// </summary>
    public string[] StoredFiles => Directory.Exists(Store + "/Assets") ? [.. Directory.GetFiles(Store + "/Assets", "*", SearchOption.AllDirectories).Select(file => Path.GetFileName(file)!)] : [];

    Task<TOutput> IDialogManager.ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton)
    {
        // A message is noted by its body, another dialog by the class around its input class, so
        // such an input has to be a nested type. Noting it before the check lets the failure text
        // quote it.
        Dialogs.Add(input is CommonButtonDialog.Input message ? message.Body : input.GetType().DeclaringType!.Name);
        Assert.True(Answers.Count > 0, $"Nobody expected \"{Dialogs[^1]}\".");
        var answer = Answers.Dequeue();
        // A bare button is wrapped into an Output; another answer must already be of the dialog's
        // output type, or the cast throws.
        return Task.FromResult((TOutput)(answer is DialogButtonType button ? new CommonButtonDialog.Output(button) : answer));
    }

    long IStorage.GetAvailableSize() => FreeSpace;
    /// <summary>
    /// Progress holds the latest download only, while Ends grows over all of them.
    /// </summary>
    void IDownloadProgressReceiver.OnStart(DownloadMethod method, DownloadProgressData data) => Progress.Clear();
    void IDownloadProgressReceiver.OnProgress(DownloadProgressData data) => Progress.Add(data);
    void IDownloadProgressReceiver.OnComplete(DownloadProgressData data) => Ends.Add("complete");
    void IDownloadProgressReceiver.OnError() => Ends.Add("error");
    void IDownloadProgressReceiver.OnCancel() => Ends.Add("cancel");

    public void Dispose()
    {
        Manager.Dispose();
        World.Dispose();
        records.Dispose();
        // The folder goes last, after those who work in it have been disposed.
        Directory.Delete(root, recursive: true);
    }
}
