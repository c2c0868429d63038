namespace Hidamari.Client.Ui.Texts;

/// <summary>Makes the links of a text react to taps: web addresses go to the browser, others to a place in the game.</summary>
public sealed class HyperLink(Label explanationText) : Component, IPointerClick
{
    /// <summary>Gets the id of the link as it stands.</summary>
    public Action<string>? GoNext { get; set; }

    public Action<string>? OpenUrl { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (Object.GetAbove<Canvas>() is not { } canvas || explanationText.LinkAt(canvas.FromWindow(e.Position)) is not { } id) return;
        var address = id.Trim('\'');
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)) OpenUrl?.Invoke(address);
        else if (!id.Contains("http")) GoNext?.Invoke(id);
    }
}
