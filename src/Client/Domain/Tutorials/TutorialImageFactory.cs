namespace Hidamari.Client.Domain.Tutorials;

public static class TutorialConstant
{
    /// <summary>Pictures that explain the first decoration from a gacha, and where to put it.</summary>
    public const int GachaGetDecoTutorialImageId = 1000, GachaPlaceDecoTutorialImageId = 1001;
}

public sealed class TutorialImageFactory(MasterContainer masterContainer)
{
    public string? GetTutorialImageName(int imageId) => masterContainer.Loaded.TutorialImageMasterTable.FindById(imageId)?.ImagePath;
}
