using System.Numerics;

public partial class SuperHighLightMask
{
    /// <summary>A hole in the mask.</summary>
    public class BaseHighLightRect(bool isRectArea = true)
    {
        public bool mIsInteractable;

        /// <summary>Centre and half size in shares of the view.</summary>
        public Vector4 mScreenSpaceCenterAndSize;

        public bool mIsRectArea = isRectArea;

        internal LayoutRect? mTarget;
        internal Vector2 mTargetOffset;

        /// <summary>Whether a point of the view lies in it.</summary>
        public virtual bool IsContainPos(Vector2 screenPos) => false;

        /// <summary>Whether the other is of the same kind and has the same centre.</summary>
        public virtual bool IsEqual(BaseHighLightRect? other) =>
            other?.mIsRectArea == mIsRectArea && IsAt(new(other.mScreenSpaceCenterAndSize.X, other.mScreenSpaceCenterAndSize.Y));

        internal bool IsAt(Vector2 centre) =>
            IsNear(mScreenSpaceCenterAndSize.X, centre.X) && IsNear(mScreenSpaceCenterAndSize.Y, centre.Y);

        /// <summary>Moves to where the target stands now; false when it is there.</summary>
        internal bool Follow(Canvas? canvas)
        {
            if (!mTarget.Alive())
                return false;
            GetHighLightRectScreenSpaceInfor(mTarget, mTargetOffset, canvas, out var centre, out var halfWidth, out var halfHeight);
            var before = mScreenSpaceCenterAndSize;
            mScreenSpaceCenterAndSize = new Vector4(centre, halfWidth, halfHeight);
            return mScreenSpaceCenterAndSize != before;
        }

        private static bool IsNear(float a, float b) =>
            Math.Abs(a - b) <= Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), float.Epsilon * 8);
    }

    public class RectHighLightRect() : BaseHighLightRect
    {
        public override bool IsContainPos(Vector2 screenPos)
        {
            var hole = mScreenSpaceCenterAndSize;
            return Math.Abs(screenPos.X - hole.X) <= hole.Z && Math.Abs(screenPos.Y - hole.Y) <= hole.W;
        }
    }

    public class CircleHightLightRect() : BaseHighLightRect(false)
    {
        public override bool IsContainPos(Vector2 screenPos)
        {
            var hole = mScreenSpaceCenterAndSize;
            var way = new Vector2(screenPos.X - hole.X, screenPos.Y - hole.Y);
            return (way / new Vector2(hole.Z, hole.W)).Length() <= 1;
        }
    }
}
