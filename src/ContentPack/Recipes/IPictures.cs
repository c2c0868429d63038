namespace Hidamari.ContentPack.Recipes;

/// <summary>A family of pictures. The pack builder finds every class that has this interface and a constructor without parameters.</summary>
public interface IPictures
{
    IEnumerable<Picture> Pictures { get; }
}
