namespace Hidamari.Masters.Codes;

/// <summary>What follows the dialog of a server error.</summary>
public enum NetworkErrorDialogType
{
    Title = 1,
    Close = 2,
    ReloadScene = 3,
}

/// <summary>What a help entry does.</summary>
public enum HelpContentType
{
    Help = 1,
    ContactUs = 2,
    CopyId = 3,
    PlayTutorialMovie = 4,
}

/// <summary>Side on which the login bonus character stands.</summary>
public enum LoginBonusCharacterPositionType
{
    Right = 1,
    Left = 2,
}

/// <summary>Kind of main-screen banner.</summary>
public enum MainBannerType
{
    Event = 1,
    EventGacha = 2,
    Gacha = 3,
}

/// <summary>Where a promotion pop-up's button leads.</summary>
public enum PromotionTransitionType
{
    Shop = 2,
    Event = 3,
    Deco = 4,
    Gacha = 5,
    Mission = 6,
    MiniGame = 7,
}
