using System.Numerics;

namespace Hidamari.Client.Domain.Restaurant;

public static class FieldConstant
{
    /// <summary>Orders of carried things above the first order of who carries them: away from the viewer they lie behind the arms.</summary>
    public const int BETWEEN_SPRITE_ORDER_MINUS_RIG = 1, BETWEEN_SPRITE_ORDER_PLUS_RIG = 2;

    public const string STAND_BONE_NAME = "ref_stand", SIT_BONE_NAME = "ref_sit";
    public const string FACE_BONE_NAME = "face";
    public const string BETWEEN_SPRITE_ATTACH_BONE_NAME = "ref_tanvel", BETWEEN_TRAY_SPRITE_ATTACH_BONE_NAME = "ref_tray";
    public const string TOP_BONE_NAME = "ref_top", BOTTOM_BONE_NAME = "ref_bottom";

    public const float DEFAULT_CAMERA_SIZE = 20;
    public const int DEFAULT_ORDER_BACKGROUND = -1;

    /// <summary>Room that is left around a framed place.</summary>
    public const float CAMERA_MARGIN = 1.05f;

    public static readonly Vector3 DEFAULT_CAMERA_POSITION = new(-10, 20, -100);
    public static readonly Vector2 BackGroundSize = new(200, 200);

    /// <summary>Framed, they give the widest and the closest view.</summary>
    public static readonly ContentSize RestaurantSize = new(58, 0, 157), CatSize = new(4, 10, 4);

    /// <summary>Where a figure looks, on the picture.</summary>
    public enum Direction { None, SW, NW, NE, SE }

    /// <summary>What a figure holds between its arms and its body.</summary>
    public enum BetweenSpriteType { Soup = 1, Noodle, Tanvel, Tray }

    /// <summary>The screen that shows the field.</summary>
    public enum SceneType { Main = 1, DecoEdit, MiniGame }
}

public enum FieldId { Stall = 1, Restaurant = 2 }
