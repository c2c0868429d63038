using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Building;
using Hidamari.Desktop;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Objects;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Startup;

namespace Hidamari.Game.Tests.Startup;

/// <summary>The real start of the game and the real ways between its screens; most screens are stand-ins.</summary>
sealed class TestGame : SimulatedMachine
{
    /// <summary>Master data of the game and the stand-in screens; built once for all tests.</summary>
    static readonly Lazy<string> sharedContent = new(() =>
    {
        var folder = PublishAnew();
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        return folder;
    });

    static string PublishAnew()
    {
        var folder = Directory.CreateTempSubdirectory("test-pack").FullName;
        Publish(folder, new(2026, 3, 30));
        return folder;
    }

    static void Publish(string folder, DateOnly week) => new PackBuilder(folder) { Assemblies = [typeof(TestGame).Assembly], Week = week }.RunAsync().GetAwaiter().GetResult();

    readonly bool answersDialogs;

    /// <param name="answersDialogs">Otherwise real dialogs open, and <see cref="SimulatedMachine.Player"/> must use them.</param>
    /// <param name="hasOwnContent">For walks that publish more of it.</param>
    public TestGame(bool answersDialogs = true, bool hasOwnContent = false) : base(hasOwnContent ? PublishAnew() : sharedContent.Value)
    {
        this.answersDialogs = answersDialogs;
        StandInScreen.Calls.Clear();
        StandInScreen.Preparing.Clear();
        PlayersAnswers.Dialogs.Clear();
        PlayersAnswers.Answers.Clear();
        Answer<CommonButtonDialog>(new CommonButtonDialog.Output(DialogButtonType.Close));
        PlayersAnswers.Answers[typeof(LanguageSelectionDialog)] = input => new LanguageSelectionDialog.Output(false, ((LanguageSelectionDialog.Input)input!).Language);
        Answer<DownloadSizeDialog>(new DownloadSizeDialog.Output(IsAgreed: true, ShouldConfirm: false));
        Answer<UserAgreementDialog>(new UserAgreementDialog.Output(UserAgreementDialog.Result.Next, true));
        Start();
    }

    /// <summary>The next event, while players are in the game.</summary>
    public void PublishNextEvent() => Publish(Content, new(2026, 4, 13));

    /// <summary>As the game does for itself before each title.</summary>
    public void PublishForToday() => Publish(Content, DateOnly.FromDateTime(Now.UtcDateTime));

    public List<string> Dialogs => PlayersAnswers.Dialogs;
    public string CurrentScene => SceneManager.Instance.CurrentSceneName;

    public void Answer<TDialog>(object output) => PlayersAnswers.Answers[typeof(TDialog)] = _ => output;

    protected override void Prepare()
    {
        foreach (var layout in SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly).Concat(SceneLayouts.Find<ISceneLayout>(typeof(TestGame).Assembly)))
            World.Scenes.Register(layout.Name, scene => Build(scene, layout));
    }

    /// <summary>Dialogs are tried out elsewhere; here a player answers them at once.</summary>
    void Build(Scene scene, ISceneLayout layout)
    {
        if (answersDialogs) scene.Add(new SceneObject("answers") { new PlayersAnswers() });
        layout.Build(scene);
    }

    /// <summary>Until the title can be tapped: after its splash and first questions.</summary>
    public void WaitForTitle()
    {
        Until(() => CurrentScene == SceneName.Title, "at the title");
        Player.Pass(10);
    }

    public void Enter()
    {
        WaitForTitle();
        Player.Click("Start");
        Until(() => CurrentScene == SceneName.MainFieldScene, "in the restaurant");
        Player.Pass(2);
    }

    public StandInScreen Screen => World.Scenes.Find(CurrentScene)!.Find<StandInScreen>()!;

    public T? Find<T>() where T : class => World.Scenes.Find<T>(includeInactive: true);

    /// <summary>What the player did not see yet.</summary>
    public string[] TakeDialogs()
    {
        string[] taken = [.. Dialogs];
        Dialogs.Clear();
        return taken;
    }

    public override void Dispose()
    {
        base.Dispose();
        if (Content != sharedContent.Value) Directory.Delete(Content, recursive: true);
    }
}
