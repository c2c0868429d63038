namespace Hidamari.Client.Core.Exceptions;

/// <summary>The master data lacks a row that the game cannot do without.</summary>
public sealed class MasterNotFoundException : Exception;
