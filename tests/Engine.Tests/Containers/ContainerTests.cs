/*
 * Checks that containers written in memory by ContainerWriter can be opened and give back
 * pictures, atlases, scenes, templates and bytes. Open writes a container and opens it with its
 * matching checksum; Take asks for one entry as a given type. Both run the world until the task is
 * done, so the tests read like plain sequential code. Opened containers also feed the lookups by
 * name in world.Content, which scenes and templates use.
 */
using System.Numerics;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Tests.Containers;

public sealed class ContainerTests : IDisposable
{
    static readonly SpritePlace whole = new(new(0, 0, 2, 2), new(.5f, 0), new(1, 2, 3, 4), 100);
    /// <summary>
    /// Four pixels of four bytes with sixteen different values, so swapped rows or channels would
    /// be noticed.
    /// </summary>
    static readonly byte[] pixels = [.. Enumerable.Range(0, 16).Select(i => (byte)(i * 7))];
    readonly World world = new();

    public void Dispose() => world.Dispose();

    Container Open(ContainerWriter writer)
    {
        var file = writer.ToArray();
        return world.RunUntil(world.Content.OpenAsync(new MemoryStream(file), ContainerWriter.Crc(file)))!;
    }

    T? Take<T>(Container from, string path) where T : class => (T?)world.RunUntil(world.Content.TakeAsync(from, path, typeof(T)));

    [Fact]
    public void A_picture_comes_back_as_sprite_and_as_texture()
    {
        var container = Open(new ContainerWriter().AddPicture("a/soup.png", "Images/soup", 2, 2, pixels, whole));

        var sprite = Take<Sprite>(container, "a/soup.png")!;
        // Compares by value; the name is the last part of the address "Images/soup", not of the
        // path "a/soup.png".
        Assert.Equal(new Sprite("soup", sprite.Texture, whole.Source, whole.Pivot, whole.Border, 100), sprite);
        Assert.Same(sprite.Texture, Take<Texture>(container, "a/soup.png"));
        Assert.Equal("soup", sprite.Texture.Name);
        Assert.Equal(pixels, sprite.Texture.CopyPixels());
        // A wrong type and an unknown path both give null instead of an exception.
        Assert.Null(Take<SpriteAtlas>(container, "a/soup.png"));
        Assert.Null(Take<Sprite>(container, "a/other.png"));

        container.Dispose();
        // The container owns its textures: disposing it ends them, even while a sprite still
        // refers to one, and takes the address out of the lookup.
        Assert.True(sprite.Texture.IsDisposed);
        Assert.Null(world.Content.Sprite("Images/soup"));
    }

    [Fact]
    public void Damaged_files_are_no_containers()
    {
        var file = new ContainerWriter().AddPicture("a", "a", 2, 2, pixels, whole).ToArray();
        byte[] changed = [.. file];
        changed[^1] ^= 1;
        // The last three cases carry a matching checksum, so they must be refused by their
        // content: empty, foreign text, and a file cut after 12 bytes. The first three fail by the
        // checksum.
        var noContainer = "Nothing of the sort"u8.ToArray();
        (byte[] File, uint Crc)[] cases =
        [
            (changed, ContainerWriter.Crc(file)), (file[..^5], ContainerWriter.Crc(file)), (file, 0),
            ([], ContainerWriter.Crc([])), (noContainer, ContainerWriter.Crc(noContainer)), (file[..12], ContainerWriter.Crc(file[..12])),
        ];
        foreach (var (bytes, crc) in cases)
            Assert.Null(world.RunUntil(world.Content.OpenAsync(new MemoryStream(bytes), crc)));
    }

    [Fact]
    public void Pictures_of_an_atlas_are_found_in_the_language_of_the_player()
    {
        (string, SpritePlace) At(string name, float x) => (name, whole with { Source = new(x, 0, 1, 1) });
        var atlas = Take<SpriteAtlas>(Open(new ContainerWriter().AddAtlas("ui", "Ui", [new(2, 2, pixels, [At("ok", 0), At("ok__en", 1), At("star", 1)])])), "ui")!;
        Assert.Equal(0, atlas.Find("ok")!.Source.X);
        // Names are compared with upper and lower case.
        Assert.Null(atlas.Find("OK"));

        Assert.Equal("ok", world.Content.Sprite("ok")!.Name);
        // The name with the suffix is tried first, then the plain one: "ok" becomes "ok__en",
        // while "star" has no such variant and stays.
        world.Content.LanguageSuffix = "__en";
        Assert.Equal("ok__en", world.Content.Sprite("ok")!.Name);
        Assert.Equal("star", world.Content.Sprite("star")!.Name);
    }

    sealed class Label : Component
    {
        public Sprite? Picture;
    }

    [Fact]
    public void Scenes_and_templates_find_their_pictures_in_other_containers()
    {
        var pictures = Open(new ContainerWriter().AddPicture("p", "Images/cat", 2, 2, pixels, whole));
        // "Images/gone" exists nowhere, and the scene must load all the same.
        var code = Open(new ContainerWriter().AddScene("s", "Garden", ["Images/cat", "Images/gone"]).AddTemplate("t", "Sign", ["Images/cat"]));
        // Looks the picture up when the tree is built, so the container with the pictures has to
        // be open by then.
        SceneObject Tree() => new("sign") { new Label { Picture = world.Content.Sprite("Images/cat") } };
        world.Content.Templates.Register("Sign", Tree);
        world.Scenes.Register("Garden", scene => scene.Add(Tree()));

        var scene = world.RunUntil(world.Content.LoadSceneAsync("s"));
        Assert.Equal("cat", scene.Find<Label>()!.Picture!.Name);

        var sign = Take<Label>(code, "t")!;
        Assert.Equal("cat", sign.Picture!.Name);
        // Asking for the component and asking for the object lead to the same instance.
        Assert.Same(sign.Object, Take<SceneObject>(code, "t"));
        Assert.Null(Take<Transform>(pictures, "p"));
        code.Dispose();
        // What was made from a template lives no longer than its container.
        Assert.False(sign.Exists());
    }

    [Fact]
    public void A_component_can_be_made_around_content()
    {
        var container = Open(new ContainerWriter().Add("c", "Cats/1", EntryKinds.Bytes, [1, 2, 3]));
        // The factory gets the entry's content as parts[0] and makes the object around it. Three
        // bytes give the object the name "3", which the component reports as its own.
        world.Content.Templates.Register<Label>(parts => new SceneObject(((byte[])parts[0]).Length.ToString()) { new Label() });
        Assert.Equal("3", Take<Label>(container, "c")!.Name);
    }
}
