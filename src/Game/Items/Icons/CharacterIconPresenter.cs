using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Game.Items.Icons;

/// <summary>A character's face in a circle of its colour.</summary>
/// <param name="ItemId">By which its picture is found.</param>
/// <param name="OnClick">What a tap does.</param>
public sealed record CharacterIconModel(int ItemId, Color Color, Action? OnClick = null)
{
    public void OnClickButton() => OnClick?.Invoke();
}

public sealed class CharacterIconPresenter(CharacterIconModel model, IAssetManager assetManager)
{
    readonly ReactiveProperty<Sprite?> iconSprite = new();

    string Path => AssetPath.Character.GetIconPath(model.ItemId);

    /// <summary>None until it is loaded.</summary>
    public ReadOnlyReactiveProperty<Sprite?> IconSprite => iconSprite;
    public Color Color => model.Color;

    /// <summary>Queues the picture; it comes with the screen's other content.</summary>
    public void Prepare() => assetManager.LoadPicture(Path, sprite => iconSprite.Value = sprite);

    public async Task RunAsync() => iconSprite.Value = await assetManager.LoadPictureNowAsync(Path);

    public void OnClickButton() => model.OnClickButton();
}
