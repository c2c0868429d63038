namespace Hidamari.Protocol;

/// <summary>A record that the client keeps in a list by its id, and drops when the server has deleted it.</summary>
public interface IUserRecordDeletable : IUserRecord
{
    bool IsDeleted { get; set; }
}
