/*
 * Builds one tab as a button with a caption, a badge and, once a picture is set, an icon. A tap
 * only runs the callback it was given; the row sets IsChosen when its model tells a new index, so
 * the tab never marks itself as chosen.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Tabs;

sealed record TabLook(string Chosen, string Other, float Inset)
{
    public static readonly TabLook Tabs = new(Sprites.TabOn, Sprites.TabOff, 0), Switch = new(Sprites.SwitchKnob, "", 6);
}

/// <summary>One tab of a row.</summary>
public sealed class TabView : SurfaceButton
{
    readonly Label label;
    readonly Image picture = Pictures.Of("");
    readonly TabLook look;

    internal TabView(Caption caption, TabLook look, RectTransform place, Action onClick) : base(look.Other, place, onClick)
    {
        this.look = look;
        Name = caption.Name;
        Sound = SeType.SwitchingTab;
        // An inset of 6 takes 12 off the height, which leaves the tab 12 lower than its row.
        place.StoredSize -= new System.Numerics.Vector2(0, 2 * look.Inset);
        label = new Label(caption.Text, TextLook.Title(32));
        picture.KeepsShape = true;
        Add(new("Caption", Place.Fill(20, 0, 20, 4)) { label });
        Add(Badge = new Badge(Place.TopRight(14, 8, 50, 50)));
        // Comes after look and label are assigned, because the setter reads both.
        IsChosen = false;
    }

    public Badge Badge { get; }

    /// <summary>One of <see cref="Sprites"/>, before the words.</summary>
    public string Icon { set => Picture = World.Current.Content.Sprite(value); }

    /// <summary>Any picture, before the words.</summary>
    public Sprite? Picture
    {
        set
        {
            picture.Sprite = value;
            // Only the first picture builds the icon; later ones just swap the sprite. From then
            // on Wish adds 140 instead of 64, so set icons before FitWords.
            if (picture.Object == null) Add(new("Icon", Place.Left(46, -2, 46, 46)) { picture });
            ((RectTransform)label.Transform).StoredSize = new(-92, -4);
            ((RectTransform)label.Transform).AnchoredPosition = new(28, 2);
        }
    }

    /// <summary>How wide it must be for its words.</summary>
    internal float Wish => label.Layout.PreferredWidth + (picture.Object == null ? 64 : 140);

    internal bool IsChosen
    {
        set
        {
            Skin.Object.Get<ButtonFace>()!.Idle = value ? look.Chosen : look.Other;
            label.Color = value ? TextLook.Cream : TextLook.SoftInk;
        }
    }
}
