using Hidamari.Engine.Text;

namespace Hidamari.Client.Ui.Kit;

/// <summary>An amount behind a picture that is as large as its letters. The label's style needs <see cref="Behind"/>.</summary>
static class AmountText
{
    public static TextStyle Behind(this TextStyle style, string sprite) => style with { Pictures = World.Current.Content.Sprite(sprite) is { } picture ? new(picture) : new() };

    public static string Of(string amount) => "<sprite=0><space=12>" + amount;
}
