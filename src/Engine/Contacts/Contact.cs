using System.Numerics;

namespace Hidamari.Engine.Contacts;

/// <summary>Two shapes touch.</summary>
/// <param name="Normal">From the other shape towards the listener's own, of length 1.</param>
public readonly record struct Contact(Shape Own, Shape Other, Vector2 Point, Vector2 Normal);

/// <summary>Hears of the contacts of the shapes on its object. Both partners are told.</summary>
public interface IContactListener
{
    void OnContactStart(in Contact contact);
    void OnContactEnd(in Contact contact);
}
