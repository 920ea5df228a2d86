namespace Qel.Brenlo;

/// <summary>The field of three equal dice.</summary>
public class UISicboAnyTripleContentItem : UISicboBaseOptionContetnItem;
