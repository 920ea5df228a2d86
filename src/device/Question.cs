namespace Device;

/// <summary>Something that a person must decide.</summary>
/// <param name="Call">The app's call that it is about.</param>
/// <param name="Icon">Its picture, one of the icons.</param>
/// <param name="Text">What is asked, or the key of it.</param>
/// <param name="Yes">What the button for yes says.</param>
/// <param name="Decided">What the phone does then.</param>
internal sealed record Question(string Call, string Icon, string Text, string Yes, Action<Decision> Decided)
{
    /// <summary>A notice tells of something that has really happened: it has one button, and no word of a simulation.</summary>
    public bool IsNotice { get; init; }
}
