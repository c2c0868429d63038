namespace Hidamari.Protocol;

/// <summary>Something that the server keeps about a player. Its id stands for it among those of its kind.</summary>
public interface IUserRecord
{
    string Id { get; }
}
