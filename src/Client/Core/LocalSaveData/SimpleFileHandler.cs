/*
 * Stores the bytes of each record unchanged in a file under the root folder, and lets RecordFiles
 * do the writing, deleting and setting aside. Nothing is cached: each call builds its path anew.
 */
using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>One plain file for each key, named by the key itself: for looking at records while developing.</summary>
public sealed class SimpleFileHandler : IFileHandler
{
    public SimpleFileHandler(string rootDirectory)
    {
        Throw.IfArgumentIsNull(rootDirectory, nameof(rootDirectory));
        RootDirectory = rootDirectory;
    }

    public string RootDirectory { get; }

    public bool Exists(string key) => File.Exists(GetPath(key));
    public void Delete(string key) => RecordFiles.Delete(GetPath(key));
    public void SetAside(string key) => RecordFiles.SetAside(GetPath(key));
    public byte[] Load(string key) => File.ReadAllBytes(GetPath(key));

    public void Save(string key, byte[] bytes)
    {
        Throw.IfArgumentIsNull(bytes, nameof(bytes));
        RecordFiles.Write(GetPath(key), bytes);
    }

    /// <summary>
    /// The key goes into the path as it is, so it must be valid as a file name.
    /// </summary>
    string GetPath(string key)
    {
        Throw.IfArgumentIsNull(key, nameof(key));
        return $"{RootDirectory}/{key}";
    }
}
