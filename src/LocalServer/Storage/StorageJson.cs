using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Hidamari.LocalServer.Storage;

/// <summary>How records are kept: those of the protocol as they are sent, the server's own by the names of their members.</summary>
static class StorageJson
{
    public static JsonSerializerOptions Options { get; } = new(ProtocolJson.Options)
    {
        TypeInfoResolver = JsonTypeInfoResolver.Combine(ProtocolJson.Options.TypeInfoResolver, new DefaultJsonTypeInfoResolver()),
    };
}
