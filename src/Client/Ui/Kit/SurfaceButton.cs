using System.Collections;
using System.Numerics;
using Hidamari.Client.Ui.Buttons;
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// Any surface as a button, with anything on it: new SurfaceButton(Sprites.RowPlain, place, OnRow) { new SceneObject(..), .. }. All other
/// buttons of the kit are made of it. It gives way under the finger, sounds, turns grey with IsEnable and bright with SetSelected.
/// </summary>
public class SurfaceButton : AppButton, ICompound, IEnumerable
{
    readonly SceneObject content = new("Content", Place.Fill());
    readonly ButtonFace face;

    /// <param name="place">A size of 0 takes that of the sprite.</param>
    /// <param name="onClick">Called only while the button is enabled.</param>
    /// <param name="selected">The sprite while the button is the chosen one of several.</param>
    public SurfaceButton(string sprite, RectTransform place, Action? onClick = null, string? selected = null)
    {
        if (place.StoredSize == default && place.AnchorMin == place.AnchorMax) place.StoredSize = World.Current.Content.Sprite(sprite) is { } picture ? picture.Size - new Vector2(2 * Sprites.Margin(sprite)) : new(92);
        Skin = new Skin(sprite) { TakesTouches = false };
        var group = new CanvasGroup();
        face = new(Skin, (RectTransform)content.Transform, group) { Selected = selected };
        _ = new SceneObject(GetType().Name, place)
        {
            this, new TouchArea(), new Animator { Plan = ButtonMotion.Plan },
            new SceneObject("Look", Place.Fill()) { Skin, group, face, content },
        };
        if (onClick != null) OnClickAsObservable.Subscribe(_ => onClick()).AddTo(this);
    }

    protected Skin Skin { get; }

    /// <summary>For pictures that some can press and others only look at: off, they don't turn pale.</summary>
    public bool HidesOff { set => face.HidesOff = value; }

    /// <summary>On the surface, in the order of their adding.</summary>
    public void Add(SceneObject child) => content.Add(child);
    public void Add<T>(T control) where T : Component, ICompound => content.Add(control);

    IEnumerator IEnumerable.GetEnumerator() => content.Children.GetEnumerator();
}

/// <summary>A round button that is one picture, such as Sprites.Back, Close, Help, Plus or Edit.</summary>
public sealed class RoundButton(string sprite, RectTransform place, Action? onClick = null) : SurfaceButton(sprite, place, onClick)
{
    /// <summary>The way out of a dialog, in the upper right corner of its frame.</summary>
    public static RoundButton Close(float x = 26, float y = 18) => new(Sprites.Close, Place.TopRight(x, y, 0, 0)) { Sound = SeType.Cancel };

    /// <summary>Explains a screen, opposite its <see cref="BackArrow"/>.</summary>
    public static RoundButton Help(Action onClick) => new(Sprites.Help, Place.TopRight(78, 82, 92, 92), onClick) { Name = "Help" };
}

/// <summary>The way out of a screen, where all screens have it. It does what the back key does there.</summary>
public sealed class BackArrow : SurfaceButton
{
    public BackArrow() : base(Sprites.Back, Place.TopLeft(78, 82, 92, 92)) => Sound = SeType.Cancel;
}
