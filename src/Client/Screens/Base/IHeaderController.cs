namespace Hidamari.Client.Screens.Base;

public enum HeaderAlignment { AlignRight = 1, AlignCenter }

/// <summary>The bar with coins and gems above the hub screens.</summary>
public interface IHeaderController
{
    void Show(HeaderAlignment alignment);
    void Hide();

    /// <summary>While off, the shown numbers stand still, for a screen that plays the gain itself.</summary>
    void SetEnableAutoRefrectUserData(bool isEnable);
}
