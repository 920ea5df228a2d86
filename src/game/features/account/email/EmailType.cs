namespace Qel.Brenlo;

/// <summary>The form that the e-mail log-in page shows.</summary>
public enum EmailType
{
    None = 0,
    Register = 1,
    Login = 2,
}
