namespace Qel.Brenlo;

/// <summary>What a prompt consists of.</summary>
public enum PromptType
{
    /// <summary>Only a text, which goes by itself.</summary>
    PROMPT_OnlyText = 0,

    /// <summary>A title and the buttons of a <see cref="PromptButtonStateEnum"/>.</summary>
    PROMPT_HAVE_TITLE = 1,

    /// <summary>A title and one button.</summary>
    PROMPT_OnlyMiddleBtn_AndClose = 2,
}
