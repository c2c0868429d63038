using System.Numerics;

namespace Hidamari.Engine.Objects;

/// <summary>
/// Place, turn and size of an object relative to its parent. x grows to the right, y upwards, and cameras look along z,
/// so z decides nothing on the picture but may carry meaning, such as the height of a floor.
/// </summary>
public class Transform : Component
{
    Vector3 position, scale = Vector3.One, euler;
    Matrix4x4 world = Matrix4x4.Identity;
    bool worldKnown;

    /// <summary>Rises with every change of the world matrix, so that others can tell whether they must compute anew.</summary>
    public int Version { get; private set; }

    public Transform? Parent => Object?.Parent?.Transform;

    public virtual Vector3 LocalPosition
    {
        get => position;
        set { if (position != value) { position = value; Moved(); } }
    }

    public Vector3 LocalScale
    {
        get => scale;
        set { if (scale != value) { scale = value; Moved(); } }
    }

    /// <summary>Turns in degrees about x, y and z; z turns against the clock.</summary>
    public Vector3 LocalEuler
    {
        get => euler;
        set { if (euler != value) { euler = value; Moved(); } }
    }

    /// <summary>The turn on the picture plane, in degrees against the clock.</summary>
    public float LocalAngle
    {
        get => euler.Z;
        set => LocalEuler = euler with { Z = value };
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is { } parent ? Vector3.Transform(value, Inverse(parent.WorldMatrix)) : value;
    }

    /// <summary>The sizes of the unit vectors in the world.</summary>
    public Vector3 Scale
    {
        get
        {
            var m = WorldMatrix;
            return new(new Vector3(m.M11, m.M12, m.M13).Length(), new Vector3(m.M21, m.M22, m.M23).Length(), new Vector3(m.M31, m.M32, m.M33).Length());
        }
    }

    /// <summary>The turn on the picture plane of the world, in degrees against the clock.</summary>
    public float Angle
    {
        get { var m = WorldMatrix; return MathF.Atan2(m.M12, m.M11) * (180 / MathF.PI); }
        set => LocalAngle = value - (Parent?.Angle ?? 0);
    }

    /// <summary>The y direction of the object in the world.</summary>
    public Vector3 Up
    {
        get { var m = WorldMatrix; return Vector3.Normalize(new(m.M21, m.M22, m.M23)); }
        set => Angle = MathF.Atan2(-value.X, value.Y) * (180 / MathF.PI);
    }

    public Matrix4x4 WorldMatrix
    {
        get
        {
            if (worldKnown) return world;
            world = LocalMatrix;
            if (Parent is { } parent) world *= parent.WorldMatrix;
            worldKnown = true;
            return world;
        }
        set
        {
            var local = Parent is { } parent ? value * Inverse(parent.WorldMatrix) : value;
            if (!Matrix4x4.Decompose(local, out var localScale, out var turn, out var translation)) translation = local.Translation;
            else { scale = localScale; euler = ToEuler(turn); }
            LocalPosition = translation;
            Moved();
        }
    }

    /// <summary>The matrix as the picture plane sees it.</summary>
    public Matrix3x2 Flat
    {
        get { var m = WorldMatrix; return new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42); }
    }

    /// <summary>Back to the place of the parent, neither turned nor stretched.</summary>
    public void Reset() => (LocalPosition, LocalEuler, LocalScale) = (Vector3.Zero, Vector3.Zero, Vector3.One);

    /// <summary>Moves all children in the world, and itself not.</summary>
    public void MoveChildren(Vector3 offset)
    {
        foreach (var child in Object.Children) child.Transform.Position += offset;
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);
    public Vector3 ToLocal(Vector3 worldPoint) => Vector3.Transform(worldPoint, Inverse(WorldMatrix));

    Matrix4x4 LocalMatrix
    {
        get
        {
            var turned = euler == Vector3.Zero
                ? Matrix4x4.CreateScale(scale)
                : Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationZ(Radians(euler.Z)) * Matrix4x4.CreateRotationX(Radians(euler.X)) * Matrix4x4.CreateRotationY(Radians(euler.Y));
            turned.Translation = LocalPosition;
            return turned;
        }
    }

    static float Radians(float degrees) => degrees * (MathF.PI / 180);

    /// <summary>A flattened parent has no inverse; its children then stay where they are.</summary>
    static Matrix4x4 Inverse(Matrix4x4 m) => Matrix4x4.Invert(m, out var inverse) ? inverse : Matrix4x4.Identity;

    static Vector3 ToEuler(Quaternion q)
    {
        var m = Matrix4x4.CreateFromQuaternion(q);
        var x = MathF.Asin(Math.Clamp(-m.M32, -1, 1));
        return new Vector3(x, MathF.Atan2(m.M31, m.M33), MathF.Atan2(m.M12, m.M22)) * (180 / MathF.PI);
    }

    /// <summary>Everything below must find its place anew.</summary>
    internal void Moved()
    {
        Version++;
        if (!IsAsked) return;   // then nobody below has asked since the last change either
        worldKnown = false;
        OnMoved();
        if (Object == null) return;
        foreach (var child in Object.Children) child.Transform.Moved();
    }

    /// <summary>Something was computed from the present place; whoever computes asks all parents too.</summary>
    private protected virtual bool IsAsked => worldKnown;

    private protected virtual void OnMoved() { }

    internal static void ChildrenChanged(SceneObject? parent) => parent?.Transform.OnChildrenChanged();

    /// <summary>A child came, went or changed its place in the row.</summary>
    private protected virtual void OnChildrenChanged() { }
}
