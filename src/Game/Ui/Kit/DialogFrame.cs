using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Ui.Kit;

/// <summary>The paper of a dialog with its title on a ribbon over the upper edge. Add the rest to <see cref="Component.Object"/>.</summary>
public sealed class DialogFrame : Component, ICompound
{
    const float Widest = 860, Narrowest = 440;

    readonly Label title;

    public DialogFrame(float width, float height, Caption title = default)
    {
        this.title = new Label("", TextLook.Title(46, TextLook.Cream));
        _ = new SceneObject("Window", Place.Center(width, height))
        {
            this, new Skin(Sprites.Dialog),
            new SceneObject("Title", Place.Top(0, 0, Narrowest, 96)) { new Skin(Sprites.Ribbon), new SceneObject("Text", Place.Fill(56, 0, 56, 4)) { this.title } },
        };
        Title = title.Text ?? "";
    }

    /// <summary>None hides the ribbon.</summary>
    public string Title
    {
        get => title.Text;
        set
        {
            title.Text = value;
            var ribbon = title.Object.Parent!;
            ribbon.Active = value.Length > 0;
            ((RectTransform)ribbon.Transform).Width = Math.Clamp(title.Layout.PreferredWidth + 150, Narrowest, Widest);
        }
    }
}
