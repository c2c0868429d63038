namespace Hidamari.Game.Samples.Dialogs;

/// <summary>Opens the game's messages with every set of buttons and in every size.</summary>
public sealed class DialogSampleScene : SampleScene<DialogSampleView>;

public sealed class DialogSampleLifetimeScope : LifetimeScopeBase;
