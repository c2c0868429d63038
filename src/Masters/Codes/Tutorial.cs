/*
 * Numbers the actions of main tutorial steps and the kinds of tutorial movie. The step values lie
 * in separate ranges with gaps (0 to 11, 100 to 107, 200 to 205, then 999), so a value is a code
 * and not a step's position.
 */
namespace Hidamari.Masters.Codes;

/// <summary>Action of a main tutorial step.</summary>
public enum MainTutorialStepType
{
    None = 0,
    InputPlayerName = 1,
    WaitGorClickOrTime = 2,
    ShowMessage = 3,
    ViewStoreOperation = 4,
    ShowDialog = 5,
    ShowDialogWithImage = 6,
    ShowSales = 7,
    CountUpCurrency = 8,
    FacilityLevelUp = 9,
    WaitStoreOperation = 10,
    ChangeTimeCycle = 11,
    DisplayHeader = 100,
    DisplayIndicator = 101,
    UpdateCurrency = 102,
    UpdateStoreLevel = 103,
    VisibleFurniture = 104,
    MoveToRestaurant = 105,
    VisibleCharacter = 106,
    EnablePasserby = 107,
    PlaySecondDayAnimation = 200,
    PlayStoreLevelUpEffect = 201,
    SetRestaurant = 204,
    PlayMotionComicMovie = 205,
    End = 999,
}

/// <summary>Kind of tutorial movie.</summary>
public enum TutorialMovieType
{
    MainTutorialStart = 1,
    BeginnerMovie = 2,
    GachaDecoTutorial = 3,
}
