namespace Qel.Brenlo;

/// <summary>What a mail with a code is for.</summary>
public enum SendEmailType
{
    None = 0,
    Register = 1,
    RetrievePassword = 2,
}
