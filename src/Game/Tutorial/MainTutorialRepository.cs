/*
 * Answers how far the player is in the tutorial by joining two records, the user's step in
 * tutorialFactory and the step in the local save data. It also sends finished steps and the chosen
 * name to the server, and writes them locally only once the server has accepted them. Guests, menu
 * and limits come from game settings by key. The module registers one instance for the whole
 * container, so its cached values live as long as that does.
 */
using Hidamari.Client.Core.Collections;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Customers;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Server.Requests;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Protocol;

namespace Hidamari.Game.Tutorial;

public sealed class MainTutorialRepository(
    IRequestRunnerManager requestRunnerManager, TutorialFactory tutorialFactory, TutorialLocalSaveData saveData, CustomerFactory customerFactory,
    MainMenuFactory menuFactory, GameSettingFactory gameSettingFactory, UserDataLocalSaveData userSaveData) : IMainTutorialRepository
{
    /// <summary>
    /// Zero until a step request has been answered; each answer replaces it.
    /// </summary>
    long pushNotificationTime;
    /// <summary>
    /// Null means not read yet. The first read of the property fills it, and the value then stays.
    /// </summary>
    int? maxCharacterCount, goodPerCharacter;

    /// <summary>The steps alone do not end it: the server must also have noted the film as played.</summary>
    public bool IsTutorial => tutorialFactory.IsTutorial && saveData.IsTutorial || !IsPlayedTutorialVideo;

    /// <summary>
    /// The record that is further on wins: 12 in tutorialFactory and 9 locally give 12.
    /// </summary>
    public int TutorialStep => Math.Max(tutorialFactory.UserMainTutorialStep, saveData.MainTutorialStep);
    public bool IsPlayedTutorialVideo => tutorialFactory.IsPlayedTutorialVideo;
    public int MaxCharacterCount => maxCharacterCount ??= gameSettingFactory.GetInt("tutorial_max_character_count", 0);
    public int GoodPerCharacter => goodPerCharacter ??= gameSettingFactory.GetInt("tutorial_good_per_character", 0);
    /// <summary>
    /// Goes by the local step alone, so that step must be up to date before the field is chosen.
    /// </summary>
    public FieldId CurrentFieldId => saveData.MainTutorialStep < (int)MainTutorialStep.ChangeRestaurant ? FieldId.Stall : FieldId.Restaurant;

    public async Task TutorialStepUpdateAsync(MainTutorialStepData tutorialStep)
    {
        // The server comes first: if the request throws, the local step stays where it was. Other
        // steps are only saved locally.
        if (tutorialStep.IsServerSaveStep) await RequestTutorialStepUpdateApiAsync(tutorialStep.Step);
        saveData.MainTutorialStep = tutorialStep.Step;
    }

    public async Task RequestTutorialStepUpdateApiAsync(int step) =>
        pushNotificationTime = (await requestRunnerManager.PostAsync<TutorialStepUpdateRequest, TutorialResponse>(Endpoints.TutorialStep, new(step))).LeaveMaxAt;

    public long GetNextPushNotificationTime() => pushNotificationTime;
    public string GetRandomPlayerName() => tutorialFactory.GetRandomPlayerName();

    /// <summary>
    /// Only ever raises the local step: 3 becomes 5 when the user's step is 5, but 7 stays 7.
    /// </summary>
    public void UpdateLocalStep()
    {
        if (saveData.MainTutorialStep < tutorialFactory.UserMainTutorialStep) saveData.MainTutorialStep = tutorialFactory.UserMainTutorialStep;
    }

    /// <summary>
    /// False means that the server refused the name, and the caller can ask again. Other failures
    /// reach the caller as exceptions. In both cases the saved name is unchanged.
    /// </summary>
    public async Task<bool> RequestChangeUserNameApiAsync(string newUserName)
    {
        try { await requestRunnerManager.PostAsync<ExecuteUserSettingRequest, ApiResponseBase>(Endpoints.TutorialUserSettings, new("name", newUserName), [StatusCode.USER_INVALID_NAME]); }
        catch (ApiStatusCodeException e) when (e.StatusCode == StatusCode.USER_INVALID_NAME) { return false; }
        // Set takes all four values together, so the other three are read back and passed on to
        // survive the change.
        userSaveData.Set(userSaveData.GetUserId(), userSaveData.GetSessionId(), newUserName, userSaveData.GetAuthToken());
        return true;
    }

    public Customer GetRandomCustomer() => customerFactory.GetAllCustomer().Where(customer => customer.CustomerType == CustomerType.Normal).PickOne();
    public Customer GetTutorialCustomer() => customerFactory.GetCustomerData(gameSettingFactory.GetInt("tutorial_customer_id", 0));
    public MainMenu GetTutorialMenu() => menuFactory.GetMainMenuData(gameSettingFactory.GetInt("tutorial_menu_id", 0));
}

sealed class TutorialServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MainTutorialRepository>().As<IMainTutorialRepository>().SingleInstance();
        builder.RegisterType<TutorialRepository>().As<ITutorialRepository>().InstancePerLifetimeScope();
    }
}
