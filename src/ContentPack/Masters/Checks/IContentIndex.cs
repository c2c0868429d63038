namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>What the finished pack holds, so that rows can be checked against it.</summary>
public interface IContentIndex
{
    /// <param name="path">Load path, such as "Images/Items/101000001".</param>
    bool HasPicture(string path);

    /// <param name="sheet">Load path of the cue sheet, such as "Sounds/Bgm/bgm_main".</param>
    bool HasCue(string sheet, string cue);

    /// <param name="path">Load path of the skeleton, such as "Prefab/Spines/Main/103010001".</param>
    bool HasAnimation(string path, string name);

    /// <summary>Whether anything else, such as a film, a text or a template, has that load path.</summary>
    bool HasFile(string path);
}
