using System.Globalization;

namespace Hidamari.Client.Screens.Loading;

/// <summary>One size of the sign that the game talks to the server.</summary>
/// <param name="bar">Filled from 0 to 100; some sizes have none.</param>
public sealed class ConnectingIndicator(ConnectingType type, SceneObject root, Image? bar = null, Label? barText = null)
{
    public ConnectingType Type { get; } = type;

    public void SetActive(bool active) => root.Active = active;

    public void Reset()
    {
        root.Active = false;
        Show(0, "0");
    }

    public void SetProgress(int progress) => Show(progress, string.Create(CultureInfo.InvariantCulture, $"{progress}%"));

    void Show(int progress, string text)
    {
        if (bar != null) bar.FillAmount = progress / 100f;
        if (barText != null) barText.Text = text;
    }
}
