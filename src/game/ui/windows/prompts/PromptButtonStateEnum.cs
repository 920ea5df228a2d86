namespace Qel.Brenlo;

/// <summary>Which buttons a prompt has.</summary>
public enum PromptButtonStateEnum
{
    DoubleButton = 0,
    OnlySureButton = 1,
    OnlyCancelButton = 2,
    SureCloseButton = 3,
}
