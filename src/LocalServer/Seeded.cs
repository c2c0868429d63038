using System.Security.Cryptography;
using System.Text;

namespace Hidamari.LocalServer;

/// <summary>Luck that is the same each time one asks: nothing of it needs to be kept.</summary>
static class Seeded
{
    public static Random Random(string seed) => new(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(seed))));
}
