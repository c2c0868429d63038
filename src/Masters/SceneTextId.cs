namespace Hidamari.Masters;

/// <summary>Key of a fixed text, such as "common@ok_button". The keys are constants of <see cref="SceneText"/>.</summary>
public readonly record struct SceneTextId(string Id);
