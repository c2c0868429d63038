namespace Hidamari.Client.Ui.Kit;

/// <summary>Load paths of pictures that fill the screen behind lists and portraits, 1080 x 1920.</summary>
public static class Backgrounds
{
    /// <summary>Plain front view of the diner. The floor begins at 1500 from the top: behind menus and lists.</summary>
    public const string Room = "Images/Backgrounds/room";

    /// <summary>The same with its floor from 900 on: behind sheets that come up from below.</summary>
    public const string RoomWithCounter = "Images/Backgrounds/room_counter";

    /// <summary>The restaurant out of focus, light in its middle: behind a cat shown large.</summary>
    public const string Portrait = "Images/Backgrounds/portrait";

    /// <summary>Head of a brush in the hand, drawn with its middle on the pointer. The number is the brush's item id.</summary>
    public static string BrushInHand(int itemId) => $"Images/Brushing/Brushes/brush_{itemId}";
}
