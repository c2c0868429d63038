namespace Hidamari.Masters;

/// <summary>Hands a <see cref="DatabaseBuilder"/> the rows of every kind.</summary>
public interface IMasterRowSource
{
    IEnumerable<T> Of<T>() where T : class;
}
