using Hidamari.Game.Restaurant.Screen;

namespace Hidamari.Desktop;

/// <summary>The whole game from its title on, played as a person would.</summary>
class SimulatedGame : SimulatedMachine
{
    bool isNew = true;

    /// <inheritdoc/>
    public SimulatedGame(string content, Func<string, string>? way = null, bool beginsAtStall = false, bool isPainted = false, int seed = 1)
        : base(content, way, beginsAtStall, isPainted, seed) => Start();

    /// <summary>It remembers only what it has written down.</summary>
    public void RestartServer()
    {
        CloseServer();
        OpenServer();
    }

    /// <summary>Puts this device away and takes up another one, or the first one ("device") again.</summary>
    public void TakeDevice(string name)
    {
        UseDevice(name);
        isNew = !Directory.Exists(Device);
        Restart();
    }

    /// <summary>From the title into the restaurant.</summary>
    public void Enter()
    {
        if (SceneManager.Instance.CurrentSceneName != SceneName.LoginBonus) LeaveTitle();
        Until(() =>
        {
            CollectGift();
            return Player.Sees("Indicator");
        }, "in the restaurant");
        Player.Pass(3);
    }

    /// <summary>Into the restaurant, weeks later, when the festival of today's content is open.</summary>
    public void EnterFestival()
    {
        ComeBackAfter(Festival - Now);
        Enter();
    }

    /// <summary>From the title into the first evening.</summary>
    public void EnterStory()
    {
        LeaveTitle();
        Until(() => SceneManager.Instance.CurrentSceneName == SceneName.MainFieldScene, "in the street");
    }

    void LeaveTitle()
    {
        ReachTitle();
        Click("Start");
        Until(() => SceneManager.Instance.CurrentSceneName is SceneName.MainFieldScene or SceneName.LoginBonus || Player.Sees("DownloadSizeDialog"), "on the way");
        if (Player.Sees("DownloadSizeDialog")) Click("OK");
    }

    /// <summary>Ready to be touched, once a new player has answered what he is asked.</summary>
    public void ReachTitle()
    {
        Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Title, "at the title");
        if (isNew)
        {
            Click("common@ok_button");
            Click("user_ageement_dialog@terms");
            Click("common@close_button");
            Click("user_ageement_dialog@consent_label");
            Click("common@ok_button");
            isNew = false;
        }
        Player.Pass(10);
    }

    /// <summary>Each day begins with them.</summary>
    void CollectGift()
    {
        const string receive = "mission@receive_button";
        if (SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus && Player.CanClick(receive)) Player.Click(receive);
    }

    public void Click(string what)
    {
        Until(() => Player.Sees(what), $"shown: {what}");
        Player.Pass(.5);
        Player.Click(what);
    }

    /// <summary>Waits for another screen, and until it lies open.</summary>
    public void Arrive(string scene)
    {
        Until(() => SceneManager.Instance.CurrentSceneName == scene, $"on {scene}");
        Player.Pass(1);
    }

    /// <summary>A service of the restaurant's screen.</summary>
    public T Get<T>() where T : notnull => World.Scenes.Find<MainSceneLifeTimeScope>()!.Container.Resolve<T>();
}
