using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>Cameras of a scene in named groups, such as those of one presentation.</summary>
public sealed class CameraManager(params CameraGroup[] cameraGroupList) : Component
{
    public IReadOnlyList<CameraGroup> CameraGroupList => cameraGroupList;

    public CameraGroup? GetCameraGroup(string name) => Array.Find(cameraGroupList, group => group.GroupName == name);
}

/// <summary>Cameras that are switched and zoomed together.</summary>
public sealed class CameraGroup(string groupName, params Camera[] cameras)
{
    public string GroupName => groupName;

    /// <summary>Moves the group; that of the first camera unless another one carries them all.</summary>
    public Transform? GroupTransform { get => field ?? MainCamera?.Transform; init; }

    public Camera? MainCamera => cameras.FirstOrDefault();
    public Camera GetCamera(int index) => cameras[index];

    /// <inheritdoc cref="Camera.Size"/>
    public float Size
    {
        get => cameras[0].Size;
        set
        {
            foreach (var camera in cameras) camera.Size = value;
        }
    }

    public void SetEnable(bool enable)
    {
        foreach (var camera in cameras) camera.Enabled = enable;
    }
}
