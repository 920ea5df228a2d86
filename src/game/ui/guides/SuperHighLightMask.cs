using System.Numerics;
using Qel.Brenlo;
using SkiaSharp;

/// <summary>
/// Darkens the screen around what a tutorial points at, and takes every touch, those on the holes too. Its template stands in front of all
/// pages and windows, the top bar included; only other windows that open meanwhile come above it. Holes follow what they are cut around.
/// </summary>
public partial class SuperHighLightMask : Image
{
    /// <summary>The most holes of each kind.</summary>
    private const int MaxSupportRectOrCircle = 4;

    /// <summary>Softens the corners of the holes, as those of most things are round.</summary>
    private const float HoleCorner = 16;

    private const string Shader = "SuperHighLight";

    private static Material? _SuperMaterial;

    private readonly List<TopLayer> mWindowsAbove = [];

    static SuperHighLightMask() => Material.Painters[Shader] = DarkenAroundHoles;

    /// <summary>Run by every click on it; its owner sets it.</summary>
    public Action? OnItemClickEvent;

    [Stored] public Button? mBtn;

    public List<BaseHighLightRect> mAllHightLightRects { get; } = [];

    public Canvas? mCanvas { get; private set; }

    /// <summary>Centre and half size of the holes, in shares of the view, as the material has them.</summary>
    public Vector4[] mAllRectAreaInfor { get; private set; } = [];

    public Vector4[] mAllCircleAreaInfor { get; private set; } = [];

    public bool mIsContainInterctableArea => mAllHightLightRects.Exists(static hole => hole.mIsInteractable);

    /// <summary>One for all masks that bring none of their own.</summary>
    private static Material? mSuperMaterial =>
        _SuperMaterial.OrNull()
        ?? (_SuperMaterial = ResourcesManagerUtility.LoadMaterialAssetSync(MaterialDefine.SuperHightLightMaterialPath));

    /// <summary>Where a target stands, in shares of the camera's view. The size offset is added to its width and height.</summary>
    public static void GetHighLightRectScreenSpaceInfor(LayoutRect target, Vector2 sizeOffset, Canvas? canvas, out Vector2 centre,
        out float halfWidth, out float halfHeight)
    {
        centre = Vector2.Zero;
        halfWidth = 0;
        halfHeight = 0;
        if (canvas.OrNull()?.Camera is not { } camera)
        {
            Debug.LogError("没有处理的Canvas 类型 {0}", canvas);
            return;
        }
        Span<Vector2> corners = stackalloc Vector2[4];
        target.GetWorldCorners(corners);
        var (bottomLeft, topRight) = (camera.ToScreen(corners[0]), camera.ToScreen(corners[2]));
        var view = camera.Viewport.Size * Screen.Size;
        centre = (bottomLeft + topRight) / 2 / view - new Vector2(0, camera.Viewport.Y);
        var half = (sizeOffset + Vector2.Abs(topRight - bottomLeft)) / view / 2;
        (halfWidth, halfHeight) = (half.X, half.Y);
    }

    /// <summary>The scales from the target up to the root, which itself does not count.</summary>
    public static Vector2 GetScale(LayoutRect target, LayoutRect root)
    {
        var scale = Vector2.One;
        for (var at = target.Object; at is not null && at != root.Object; at = at.Parent)
            scale *= at.Rect.Scale;
        return scale;
    }

    public virtual void AddRectHighLightArea(LayoutRect target, bool isInteractable, Vector2 sizeOffset) =>
        AddHole(new RectHighLightRect(), target, isInteractable, sizeOffset, "AddRectHighLightArea Fail,Max Support {0} Rect Area");

    public virtual void AddCircleHighLightArea(LayoutRect target, bool isInteractable, Vector2 sizeOffset) =>
        AddHole(new CircleHightLightRect(), target, isInteractable, sizeOffset, "AddCircleHighLightArea Fail,Max Support {0} Circle Area");

    /// <summary>Adds a hole unless there is one of its kind at the same place.</summary>
    public virtual void AddHighLightArea(BaseHighLightRect? hole)
    {
        if (hole is null || Material is null)
            return;
        if (mAllHightLightRects.Exists(hole.IsEqual))
        {
            Debug.LogError("AddHighLightArea Fail,Already Exit,  {0} ", hole);
            return;
        }
        mAllHightLightRects.Add(hole);
        UpdateHighLightArea();
    }

    /// <summary>Forgets the rectangle around the target. It is seen until the next <see cref="UpdateHighLightArea"/>.</summary>
    public virtual void RemoveRectHighLightArea(LayoutRect target) => RemoveRectArea(CentreOf(target));

    public virtual void RemoveRectArea(Vector2 centre)
    {
        var index = mAllHightLightRects.FindLastIndex(hole => hole.mIsRectArea && hole.IsAt(centre));
        if (index >= 0)
            mAllHightLightRects.RemoveAt(index);
    }

    /// <summary>Marks a hole; touches pass through none all the same.</summary>
    public virtual void UpdataRectInteractable(LayoutRect target, bool isRectArea, bool isInteractable)
    {
        var centre = CentreOf(target);
        if (mAllHightLightRects.Find(hole => hole.mIsRectArea == isRectArea && hole.IsAt(centre)) is { } found)
            found.mIsInteractable = isInteractable;
    }

    /// <summary>Hands the holes to the material.</summary>
    public virtual void UpdateHighLightArea()
    {
        if (Material is not { } material)
        {
            Debug.LogError("Need Attach SuperHighLightMask Materiall");
            return;
        }
        GetAllHightLightRectInfor();
        Write(material, "RectAreaCount", "_RectArea0", mAllRectAreaInfor);
        Write(material, "CircleAreaCount", "_CircleArea0", mAllCircleAreaInfor);
        Redraw();
    }

    public virtual void GetAllHightLightRectInfor()
    {
        mAllRectAreaInfor = [.. mAllHightLightRects.OfType<RectHighLightRect>().Select(static hole => hole.mScreenSpaceCenterAndSize)];
        mAllCircleAreaInfor = [.. mAllHightLightRects.OfType<CircleHightLightRect>().Select(static hole => hole.mScreenSpaceCenterAndSize)];
    }

    protected override void OnCreated()
    {
        mBtn = mBtn.OrNull() ?? Object.GetOrAdd<Button>();
        mBtn.Sinks = false;
        mBtn.Clicked += () => OnItemClickEvent?.Invoke();
        HitTarget = true;
        mCanvas = Object.Above<Canvas>();
        Material ??= mSuperMaterial;
        (Object.Above<UGUIComponentReference>()?.Object ?? Object).GetOrAdd<TopLayer>();
    }

    protected override void OnActivated()
    {
        UpdateHighLightArea();
        EventTrigger.RegisterMessageHandler<string>((int)UIEventUsage.NotifyShowPopWindow, OnNotifyShowPopWindow);
    }

    protected override void OnLateFrame()
    {
        var hasMoved = false;
        foreach (var hole in mAllHightLightRects)
            hasMoved |= hole.Follow(mCanvas);
        if (hasMoved)
            UpdateHighLightArea();
    }

    protected override void OnDeactivated()
    {
        EventTrigger.UnRegisterMessageHandler<string>((int)UIEventUsage.NotifyShowPopWindow, OnNotifyShowPopWindow);
        foreach (var layer in mWindowsAbove)
            if (layer.Alive())
                layer.Destroy();
        mWindowsAbove.Clear();
    }

    private void AddHole(BaseHighLightRect hole, LayoutRect target, bool isInteractable, Vector2 sizeOffset, string failure)
    {
        if (mAllHightLightRects.Count(other => other.mIsRectArea == hole.mIsRectArea) >= MaxSupportRectOrCircle)
        {
            Debug.LogError(failure, MaxSupportRectOrCircle);
            return;
        }
        hole.mIsInteractable = isInteractable;
        hole.mTarget = target;
        hole.mTargetOffset = sizeOffset;
        hole.Follow(mCanvas);
        AddHighLightArea(hole);
    }

    /// <summary>
    /// A prompt that comes up during a tutorial can be seen and answered. The top bar, which each page shows anew, stays below.
    /// </summary>
    private void OnNotifyShowPopWindow(int messageId, string pageName)
    {
        if (pageName == NameDefine.UIHeadInforPopupName)
            return;
        foreach (var window in UIPageManager.s_AllAcivityPopWIndows.GetValueOrDefault(pageName) ?? [])
            if (window.mIsActivite && window.transform is { } instance && instance.Get<TopLayer>() is null)
                mWindowsAbove.Add(instance.Add<TopLayer>());
    }

    private Vector2 CentreOf(LayoutRect target)
    {
        GetHighLightRectScreenSpaceInfor(target, Vector2.Zero, mCanvas, out var centre, out _, out _);
        return centre;
    }

    private static void Write(Material material, string count, string area, Vector4[] holes)
    {
        material.Values[count] = new Vector4(holes.Length, 0, 0, 0);
        for (var i = 0; i < holes.Length; i++)
            material.Values[$"{area}{i + 1}"] = holes[i];
    }

    private static void DarkenAroundHoles(SKCanvas canvas, Image image)
    {
        if (image.Object.Above<Canvas>()?.Camera is not { } camera || image.Material is not { } material)
            return;
        var toOwn = ToOwn(camera, image.Rect);
        Cut("RectAreaCount", "_RectArea0", static (path, hole) => path.AddRoundRect(new SKRoundRect(hole, HoleCorner)));
        Cut("CircleAreaCount", "_CircleArea0", static (path, hole) => path.AddOval(hole));
        var own = image.Rect.Own;
        using var paint = new SKPaint { Color = image.Color };
        canvas.DrawRect(own.X, own.Y, own.Width, own.Height, paint);

        void Cut(string count, string area, Action<SKPathBuilder, SKRect> add)
        {
            for (var i = 1; i <= material.Values.GetValueOrDefault(count).X; i++)
            {
                var hole = material.Values[$"{area}{i}"];
                using var shape = new SKPathBuilder();
                add(shape, toOwn.MapRect(new SKRect(hole.X - hole.Z, hole.Y - hole.W, hole.X + hole.Z, hole.Y + hole.W)));
                using var path = shape.Detach();
                canvas.ClipPath(path, SKClipOperation.Difference, antialias: true);
            }
        }
    }

    /// <summary>From shares of the view to the mask's own space.</summary>
    private static SKMatrix ToOwn(Camera camera, LayoutRect mask)
    {
        var view = camera.Viewport.Size * Screen.Size;
        var corner = camera.Viewport.Min * Screen.Size;
        camera.ToLocal(corner, mask, out var zero);
        camera.ToLocal(corner + view, mask, out var one);
        return SKMatrix.CreateScaleTranslation(one.X - zero.X, one.Y - zero.Y, zero.X, zero.Y);
    }
}
