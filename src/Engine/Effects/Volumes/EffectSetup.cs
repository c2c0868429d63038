namespace Hidamari.Engine.Effects.Volumes;

/// <summary>Some settings of one kind of effect, to keep, prepare and bring back looks. Those that were never set leave an effect's own alone.</summary>
public abstract class EffectSetup
{
    internal abstract PostProcessComponent Kept { get; }
}

public sealed class EffectSetup<TEffect> : EffectSetup where TEffect : PostProcessComponent, new()
{
    public EffectSetup() => Settings.Forget();

    /// <param name="set">What it sets belongs to the setup, also where the value is the usual one.</param>
    public EffectSetup(Action<TEffect> set) : this() => set(Settings);

    /// <summary>It is never drawn.</summary>
    public TEffect Settings { get; } = new();

    internal override PostProcessComponent Kept => Settings;

    /// <summary>Keeps all settings that the effect has now.</summary>
    /// <returns>Whether there is an effect.</returns>
    public bool GetFromComponent(TEffect? effect)
    {
        if (effect != null) Settings.CopyFrom(effect);
        return effect != null;
    }

    /// <summary>Switches the effect on with these settings, or off with its own.</summary>
    /// <returns>Whether there is an effect.</returns>
    public bool SetToComponent(TEffect? effect, bool isActive)
    {
        if (effect == null) return false;
        effect.Enabled = isActive;
        if (isActive) effect.CopyFrom(Settings);
        return true;
    }
}
