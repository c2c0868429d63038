namespace Hidamari.Client.Presentation;

/// <summary>The sparks and paw prints that follow the finger.</summary>
public interface ITapEffectController
{
    void SetEnable(bool enable);
}
