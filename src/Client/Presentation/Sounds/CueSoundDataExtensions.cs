namespace Hidamari.Client.Presentation.Sounds;

public static class CueSoundDataExtensions
{
    public static CueSoundData SetCueName(this CueSoundData data, string cueName) => data with { CueName = cueName };

    public static CueSoundData SetSelectorLabel(this CueSoundData data, string selector, string selectorLabel) =>
        data with { Selector = selector, SelectorLabel = selectorLabel };

    public static CueSoundData SetGameVariable(this CueSoundData data, string gameVariable, float value) =>
        data with { GameVariable = gameVariable, GameVariableValue = value };

    /// <summary>Lets a sound that is started again in a later frame be heard beside the first.</summary>
    public static CueSoundData SetUniqueKeyId(this CueSoundData data) => data with { KeyId = World.Current.Clock.Frame };
}
