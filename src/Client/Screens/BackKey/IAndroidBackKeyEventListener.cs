namespace Hidamari.Client.Screens.BackKey;

/// <summary>Someone who wants to hear the back key while nobody newer does.</summary>
public interface IAndroidBackKeyEventListener
{
    /// <summary>Ends when the reaction is over; until then the key is ignored.</summary>
    Task OnClickAndroidBackKey();
}
