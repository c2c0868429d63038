using System.Collections.ObjectModel;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Users;

/// <summary>The player's records of one kind by their id on the server. Their order means nothing.</summary>
public sealed class UserRecords<T>() : ReadOnlyDictionary<string, T>(new Dictionary<string, T>()) where T : IUserRecordDeletable
{
    /// <summary>Each record stands for itself: it replaces the old one whole. Of two with one id the later counts.</summary>
    internal void Merge(T[]? changes)
    {
        foreach (var record in changes ?? [])
            if (record.IsDeleted) Dictionary.Remove(record.Id);
            else Dictionary[record.Id] = record;
    }
}
