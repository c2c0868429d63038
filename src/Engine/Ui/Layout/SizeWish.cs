namespace Hidamari.Engine.Ui.Layout;

/// <summary>What an element asks of a layout along one axis. <see cref="Greed"/> is its share of the room that is left over.</summary>
public readonly record struct SizeWish(float Least, float Preferred, float Greed = 0);

/// <summary>A component that knows how large its element would like to be. Across (axis 0) is asked and settled before up (axis 1).</summary>
public interface ISizeWish
{
    SizeWish Wish(int axis);
}

/// <summary>A component that places the children of its element.</summary>
public interface IArranger
{
    void Arrange(int axis);
}
