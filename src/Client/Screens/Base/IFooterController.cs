namespace Hidamari.Client.Screens.Base;

public enum FooterButtonType { Deco = 1, Gacha, Character, Mission, Menu, Close }

/// <summary>The navigation bar below the hub screens.</summary>
public interface IFooterController
{
    /// <summary>The id of a cat that the player wants the camera to follow.</summary>
    Observable<int> OnSelectFollowCharacter { get; }

    void Show(FooterButtonType activeButton);
    void Hide();

    /// <summary>Asked before a button leaves the screen; false keeps the player here.</summary>
    void SetButtonCallBack(Func<FooterButtonType, Task<bool>> callBack);

    /// <summary>Gives the input of the scene that a button leads to.</summary>
    void SetTransitionCallBack(Func<string, object?> callBack);

    void ClearCallBack();
}
