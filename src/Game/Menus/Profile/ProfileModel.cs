using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Requests;
using Hidamari.Game.Account.PlayerName;
using Hidamari.Protocol;

namespace Hidamari.Game.Menus.Profile;

public sealed class ProfileModel(
    ISceneController sceneController, IDialogManager dialogManager, IRequestRunnerManager requestRunnerManager, ILoader loader, UserData userData, UserDataLocalSaveData saveData,
    FacilityFactory facilities, GameSettingFactory gameSettings)
{
    /// <summary>Whether the server took the last name that was written.</summary>
    Task<bool> change = Task.FromResult(true);

    public string UserId => saveData.GetUserId() ?? "";

    /// <summary>The name that the server knows.</summary>
    public string UserName { get; private set; } = userData.User?.Name ?? "";

    public IReadOnlyList<Facility> Facilities { get; } = facilities.CreateUserFacilities();

    /// <summary>Store levels that bring the others.</summary>
    public IReadOnlyList<int> LevelsToCome { get; } = facilities.GetLevelsToCome();
    public DecoDeck DecoDeck { get; private set; } = new();

    /// <summary>Of what the cats wear; the other clothes in the closet add nothing.</summary>
    public int CostumeEffectValueSum { get; private set; }

    public int CostumeCount => userData.UserCostumes.Count;
    public int Total => Facilities.Sum(facility => facility.GoodIncreaseCoefficient);
    public int OtherEffectTotal => DecoDeck.EffectValue + CostumeEffectValueSum;
    public int GrandTotal => Total + OtherEffectTotal;

    public async Task PrepareAsync()
    {
        using (loader.ShowConnection())
        {
            var profile = await requestRunnerManager.GetAsync<ProfileResponse>(Endpoints.Profile);
            (DecoDeck, CostumeEffectValueSum) = (profile.DecoDeck ?? new(), profile.CostumeEffectValueSum);
        }
    }

    /// <returns>What the field is to show: the tidied name, or the one before it when it is too long or empty.</returns>
    public string ChangeUserName(string written)
    {
        var name = PlayerNameText.Clean(written);
        if (name.Length == 0 || PlayerNameText.LengthOf(name) > gameSettings.GetInt(GameSettingConstant.PlayerNameMaxByteKey, 0)) return UserName;
        change = ChangeAsync(name);
        change.Forget();
        return name;
    }

    async Task<bool> ChangeAsync(string name)
    {
        // The press that ended the writing may be on the arrow, and the cover of a call would catch the finger before it is up.
        await Wait.Until(static () => World.Current.Input.Touches is []);
        try
        {
            using (loader.ShowConnection())
                await requestRunnerManager.PostAsync<ExecuteUserSettingRequest, ApiResponseBase>(Endpoints.UserSettings, new("name", name), [StatusCode.USER_INVALID_NAME]);
            UserName = name;
            return true;
        }
        catch (ApiStatusCodeException)
        {
            await dialogManager.TellAsync(SceneText.Common.Error, SceneText.Common.NgWordErrorBody);
            return false;
        }
    }

    /// <summary>A name that the server refuses keeps the player here.</summary>
    public async Task OnBackAsync()
    {
        if (change.IsCompleted || await change) sceneController.BackOr(SceneName.Menu);
    }
}
