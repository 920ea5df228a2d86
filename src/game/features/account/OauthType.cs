namespace Qel.Brenlo;

/// <summary>What the next log-in with an account of another service is for.</summary>
public enum OauthType
{
    Login = 0,
    BindAccount = 1,
}
