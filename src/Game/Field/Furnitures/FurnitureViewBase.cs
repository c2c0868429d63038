using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>Draws a piece of furniture, with all that is in it or on it.</summary>
public abstract class FurnitureViewBase : ContentBase
{
    readonly SceneObject sprites = new("Sprites");
    readonly List<CharacterView> characters = [];
    readonly List<SpriteRenderer> carried = [];
    ContentDrawOrder? drawOrder;
    FurniturePuttingPerformer? putting;
    FurnitureFader? fader;
    SpriteRenderer? night;

    /// <summary>Lies on the darkness of the night.</summary>
    readonly SpriteRenderer halo = new() { Order = FieldLight.Order + 1, Blend = Blend.Add, Enabled = false };
    ReadOnlyReactiveProperty<Sprite?> light = null!;
    bool isNight;

    /// <summary>From behind to the front.</summary>
    protected SpriteRenderer[] Renderers { get; private set; } = [];

    /// <summary>The order of the picture that lies farthest behind; what stands on a table takes it too.</summary>
    public int FirstOrder => Renderers.Length == 0 ? 0 : Renderers[0].Order;

    /// <summary>The height that a character's picture has on the screen decides who of several is nearer.</summary>
    static readonly Comparison<CharacterView> highestFirst = (a, b) => b.LayoutPosition.Position.Y.CompareTo(a.LayoutPosition.Position.Y);

    public override int DrawOrderRange => Renderers.Length + InclusionRange;

    protected int InclusionRange
    {
        get
        {
            var sum = 0;
            for (var i = 0; i < InclusionContentList.Count; i++) sum += InclusionContentList[i].DrawOrderRange;
            return sum;
        }
    }

    /// <summary>Those who sit in it or work at it. Valid until the next call.</summary>
    protected List<CharacterView> Characters
    {
        get
        {
            characters.Clear();
            for (var i = 0; i < InclusionContentList.Count; i++)
                if (InclusionContentList[i] is CharacterView character) characters.Add(character);
            return characters;
        }
    }

    protected static void SortByHeight(List<CharacterView> characters) => characters.Sort(highestFirst);

    protected T? FirstIncluded<T>() where T : ContentBase
    {
        for (var i = 0; i < InclusionContentList.Count; i++)
            if (InclusionContentList[i] is T found) return found;
        return null;
    }

    public void Initialize(FurnitureModelBase model, GridController grid, ContentDrawOrder drawOrder)
    {
        (Grid, this.drawOrder) = (grid, drawOrder);
        Renderers = [.. model.Pictures.Select(_ => new SpriteRenderer { IsGround = model.ContentSize.Height == 0 })];
        foreach (var renderer in Renderers) sprites.Add(new SceneObject("Sprite") { renderer });
        sprites.Place(Object);
        for (var i = 0; i < Renderers.Length; i++)
        {
            var renderer = Renderers[i];
            model.Pictures[i].OnSprite.Subscribe(sprite => renderer.Sprite = sprite).AddTo(this);
        }
        if (model.NightPicture is { } windows)
        {
            night = new() { Enabled = false };
            sprites.Add(new SceneObject("Night") { night });
            windows.OnSprite.Subscribe(sprite => night.Sprite = sprite).AddTo(this);
        }
        sprites.Add(new SceneObject("Halo") { halo });
        light = model.Light.OnSprite;
        model.Halo.OnSprite.Subscribe(sprite => (halo.Sprite, halo.Enabled) = (sprite, isNight && sprite != null)).AddTo(this);
        putting = new(sprites.Transform, Renderers);
        fader = new(night == null ? [.. Renderers, halo] : [.. Renderers, halo, night]);
        LayOut(model);
    }

    /// <summary>From now on the picture has the order of the piece, and so lies on it but behind whoever sits nearer.</summary>
    public void Carry(SpriteRenderer picture) => carried.Add(picture);

    protected void OrderCarried()
    {
        foreach (var picture in carried) picture.Order = FirstOrder;
    }

    /// <summary>Of the single picture, and of what lies on it at night.</summary>
    protected void SetOrder(int order)
    {
        Renderers[0].Order = order;
        // Switched on later, it lies above the piece with the same order.
        if (night != null) night.Order = order;
        OrderCarried();
    }

    /// <summary>Adds or takes away what the piece shows only at night.</summary>
    public void ShowNight(bool isNight)
    {
        this.isNight = isNight;
        if (night != null) night.Enabled = isNight;
        halo.Enabled = isNight && halo.Sprite != null;
    }

    /// <summary>Lights up what lies round the piece, as far as the piece itself is seen.</summary>
    public void DrawLight(DrawList shade, Vector3 middle)
    {
        if (light.CurrentValue is not { } sprite || halo.Color.A is not (> 0 and var seen)) return;
        var (foot, size) = (halo.Transform.Position - middle, sprite.Size);
        shade.Sprite(sprite, new(foot.X - size.X * sprite.Pivot.X, foot.Y - size.Y * sprite.Pivot.Y, size.X, size.Y), Color.White.WithAlpha(seen));
    }

    /// <summary>The piece was exchanged: it drops into its place.</summary>
    public void Reload(FurnitureModelBase model)
    {
        LayOut(model);
        putting!.StartSetAnimation();
    }

    void LayOut(FurnitureModelBase model)
    {
        var rect = model.ContentRect;
        Transform.Position = Grid!.Cell2World(new(rect.Left, rect.Bottom, model.Cell.Z));
        SetBox(model.Cell, model.ContentSize, default, rect);
        // A picture stands on the middle of the near edges, which lies beside the near corner where they differ.
        sprites.Transform.LocalPosition = new((model.ContentSize.Width - model.ContentSize.Depth) * GridController.SIZE_X / 2, 0, 0);
        Object.Name = $"furniture_{model.PlaceId}_{model.ResourceId}_{model.Cell}";
        drawOrder!.Register(this);
    }

    protected override void OnDestroy() => drawOrder?.Remove(this);

    public void SetVisibleImmediate(bool isVisible) => fader!.SetVisibleImmediate(isVisible);
    public void SetVisibleAnimation(bool isVisible) => fader!.StartAnimation(isVisible);
}
