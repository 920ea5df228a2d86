namespace Qel.Brenlo;

/// <summary>What the tasks and wheels sound like.</summary>
internal static class TaskSounds
{
    public const string Reward = "Audio/Task/reward";
    public const float Volume = 0.5f;
}
