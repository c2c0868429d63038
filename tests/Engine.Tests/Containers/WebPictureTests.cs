/*
 * Checks that WebPictures shares one download and one texture among the users of an address.
 * Server stands in for the network: it answers by path and notes each request in Asked, so the
 * test can count downloads. The test loads several names at once, then disposes users one by one
 * and watches the texture.
 */
using System.Net;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using SkiaSharp;

namespace Hidamari.Engine.Tests.Containers;

public sealed class WebPictureTests : IDisposable
{
    readonly World world = new();
    public void Dispose() => world.Dispose();

    /// <summary>Has one picture, one page, and nothing else.</summary>
    sealed class Server : HttpMessageHandler
    {
        public readonly List<string> Asked = [];

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken token)
        {
            var path = request.RequestUri!.AbsolutePath;
            // Requests may come from several threads at once, and a List does not bear that.
            lock (Asked) Asked.Add(path);
            using var picture = new SKBitmap(6, 4);
            return Task.FromResult(path switch
            {
                "/cat.jpg" => new HttpResponseMessage { Content = new ByteArrayContent(picture.Encode(SKEncodedImageFormat.Jpeg, 90).ToArray()) },
                "/page" => new HttpResponseMessage { Content = new StringContent("<html>") },
                _ => new HttpResponseMessage(HttpStatusCode.NotFound),
            });
        }
    }

    [Fact]
    public void Users_of_one_address_share_a_picture_until_the_last_one_leaves()
    {
        var server = new Server();
        var pictures = new WebPictures(new HttpClient(server));
        WebPicture?[] Load(params string[] names) => world.RunUntil(Together.All(names.Select(name => pictures.LoadAsync("http://server/" + name))));

        // Five loads of three addresses, which must lead to only three requests.
        var users = Load("cat.jpg", "cat.jpg", "page", "nowhere", "page");
        Assert.Equal([true, true, false, false, false], users.Select(user => user != null));
        var texture = users[0]!.Sprite.Texture;
        Assert.Equal((6, 4, texture), (texture.Width, texture.Height, users[1]!.Sprite.Texture));

        users[0]!.Dispose();
        // The second Dispose of the same user must not count, or the texture would be lost to
        // users[1].
        users[0]!.Dispose();
        Assert.False(texture.IsDisposed);
        // Joins the living picture without a new request, and then keeps it alive after users[1]
        // leaves.
        Assert.Same(texture, Load("cat.jpg")[0]!.Sprite.Texture);
        users[1]!.Dispose();
        Assert.False(texture.IsDisposed);
        Assert.Equal(["/cat.jpg", "/nowhere", "/page"], server.Asked.Order());

        Load("page");
        // Failures are not remembered: "page" is asked for again, as the fourth request.
        Assert.Equal(4, server.Asked.Count);
        Assert.Null(world.RunUntil(pictures.LoadAsync("no address")));
    }
}
