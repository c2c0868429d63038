using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Skeletons;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field.Figures;

/// <summary>A cat or a guest on the field: where it stands and where it looks.</summary>
public abstract class CharacterModel(ContentSize contentSize, IAssetManager assetManager)
{
    protected IAssetManager AssetManager => assetManager;

    public ContentSize ContentSize { get; set; } = contentSize;

    /// <summary>The cell that it stands on.</summary>
    public Cell CurrentMass { get; set; }
    public Direction Direction { get; private set; } = Direction.SW;

    /// <summary>None until it is on the field.</summary>
    public CharacterView? CharacterView { get; private set; }

    public CarriedPictures Carried { get; } = new();

    public abstract int GetCharacterId { get; }

    /// <summary>Names the figure that it shows by itself.</summary>
    public abstract int GetDefaultCostumeId { get; }
    public abstract string GetName { get; }

    /// <summary>Queues its pictures.</summary>
    public virtual void Prepare() => Carried.Load(assetManager);

    /// <summary>The first view stays.</summary>
    public void SetView(CharacterView view) => CharacterView ??= view;

    public void UpdateCurrentPosition(Cell cell)
    {
        CurrentMass = cell;
        CharacterView?.UpdateMass(cell);
    }

    public void SetDirection(Direction direction, bool forceUpdate = false)
    {
        if (direction == Direction && !forceUpdate) return;
        Direction = direction;
        CharacterView?.SetDirection(direction);
    }

    /// <summary>0 looks up the picture, 90 to the right.</summary>
    public void SetDirectionByDegree(float angle)
    {
        var direction = angle switch
        {
            >= 0 and <= 90 => Direction.NE,
            > 90 and <= 180 => Direction.SE,
            >= -90 and < 0 => Direction.NW,
            >= -180 and < -90 => Direction.SW,
            _ => Direction,
        };
        SetDirection(direction);
    }

    public TrackEntry? SetAnimation(string name, bool isLoop) => CharacterView?.SetAnimation(name, isLoop);
    public void PauseAnimation(bool isPause) => CharacterView?.PauseAnimation(isPause);
    public void StopAnimation() => CharacterView?.StopAnimation();
    public bool IsCompleteAnimation() => CharacterView?.IsCompleteAnimation() ?? true;
    public void SetAnimationSpeed(float timeScale) => CharacterView?.SetAnimationSpeed(timeScale);

    public void DrawCube(DrawType drawType) => CharacterView?.DrawCube(drawType);
    public void HideAllCube() => CharacterView?.HideAllCube();
}
