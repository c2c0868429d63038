namespace Hidamari.Client.Ui.Kit;

/// <summary>Pinned askew to a corner of what the player got lately.</summary>
static class NewMark
{
    public static SceneObject Build(RectTransform place)
    {
        var mark = new SceneObject("New", place)
        {
            new Skin(Sprites.NewMark) { TakesTouches = false }, new SceneObject("Text", Place.Fill()) { new Label("NEW", TextLook.Title(36, TextLook.Cream)) },
        };
        mark.Transform.LocalAngle = 10;
        return mark;
    }
}
