/// <summary>A picture that shows only beyond the mask of the node that it stands in.</summary>
public sealed class MaskImage : Image
{
    protected override bool StandsOutOfMask => true;
}
