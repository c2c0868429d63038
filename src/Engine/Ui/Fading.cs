using Hidamari.Engine.Animation;

namespace Hidamari.Engine.Ui;

/// <summary>Changes an opacity in the course of time. Whatever else moves the element ends where it stands.</summary>
public static class Fading
{
    public static Tween FadeTo(this CanvasGroup group, float alpha, float seconds)
    {
        Tween.KillAll(group);
        return Tween.Value(group, group.Alpha, alpha, seconds, value => group.Alpha = value);
    }
}
