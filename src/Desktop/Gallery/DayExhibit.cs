using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field.Map;

namespace Hidamari.Desktop.Gallery;

/// <summary>A day of business, from a few seconds after a player came until the evening.</summary>
sealed class DayExhibit : IExhibit
{
    public string Name => "day";
    public bool IsWordless => true;
    public double Seconds => 10;
    public double[] LaterSeconds => [62, 182, 362, 422];

    public Task BuildAsync(GameHost host) => RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
}

/// <summary>Where the noodles are made, while the restaurant is open.</summary>
sealed class NoodleRoomExhibit : IExhibit
{
    public string Name => "noodle-room";
    public bool IsWordless => true;
    public double Seconds => 8;
    public double[] LaterSeconds => [13, 17, 21];

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        host.World.Scenes.Find<CameraController>()!.CameraPosition = new(0, 36, FieldConstant.DEFAULT_CAMERA_POSITION.Z);
    }
}
