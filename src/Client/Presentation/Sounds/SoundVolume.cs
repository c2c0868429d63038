namespace Hidamari.Client.Presentation.Sounds;

/// <summary>What the volumes of the settings, 0 to 1, do to a sound.</summary>
public static class SoundVolume
{
    /// <summary>The recordings have room above them, so that nothing is ever cut off.</summary>
    const float Highest = 1.8f;

    /// <summary>In the middle, where the sliders stand at first, the game is as loud as other programs.</summary>
    public static float Gain(float volume) => Highest * (1 - (1 - volume) * (1 - volume));
}
