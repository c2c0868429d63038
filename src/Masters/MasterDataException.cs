namespace Hidamari.Masters;

/// <summary>The bytes are no sound master data file; the message names the table where there is one.</summary>
public sealed class MasterDataException(string message, Exception? cause = null) : Exception(message, cause);
