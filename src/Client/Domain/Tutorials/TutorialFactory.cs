using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Tutorials;

/// <summary>Steps that mean something by themselves.</summary>
public enum MainTutorialStep { None = 0, ChangeRestaurant = 4000, Completed = 9999 }

/// <param name="IsServerSaveStep">The server is told when it is reached.</param>
public sealed record MainTutorialStepData(
    int Step, bool IsDisplayStep, bool IsServerSaveStep, MainTutorialStepType MainTutorialStepType, string Parameter1, string Parameter2);

/// <summary>How far the player is in the first days. Whether the tutorial as a whole is over also hangs on its film and on this device.</summary>
public sealed class TutorialFactory(UserData userData, MasterContainer masterContainer, GameSettingFactory gameSettingFactory)
{
    public int UserMainTutorialStep => userData.UserTutorial.Step;
    public bool IsTutorial => UserMainTutorialStep < (int)MainTutorialStep.Completed;
    public bool IsPlayedTutorialVideo => userData.UserTutorial.IsPlayedVideo;

    public List<MainTutorialStepData> GetAllStepData() => [.. masterContainer.Loaded.MainTutorialStepMasterTable.All.Select(CreateMainTutorialStepData)];

    public MainTutorialStepData GetStepData(int step) =>
        CreateMainTutorialStepData(masterContainer.Loaded.MainTutorialStepMasterTable.FindById(step).Found(step));

    public MainTutorialStepData CreateMainTutorialStepData(MainTutorialStepMaster row) =>
        new(row.Id, row.IsDisplayStep, row.IsServerSaveStep, (MainTutorialStepType)row.Type, row.Param1, row.Param2);

    /// <summary>A proposal for a player without an idea. The last row of names never takes part.</summary>
    public string GetRandomPlayerName()
    {
        var names = masterContainer.Loaded.UserNameDefaultMasterTable.All;
        var numbers = gameSettingFactory.GetInt("max_default_name_random", 0);
        return $"{Pick().NameFront}{Pick().NameBack}{Random.Shared.Next(1, Math.Max(2, numbers))}";

        UserNameDefaultMaster Pick() => names[Random.Shared.Next(0, Math.Max(1, names.Count - 1))];
    }
}
