namespace Qel.Brenlo;

/// <summary>The sections of the phone log-in page.</summary>
public enum PhoneLoginContentEnum
{
    Login = 0,
    SignUp = 1,
    ForgotPassword = 2,
    Prompt = 3,
}
