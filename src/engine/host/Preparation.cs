namespace Engine;

/// <summary>Reads on other threads what the first page needs anyway, while the window opens.</summary>
public static class Preparation
{
    public static void Begin()
    {
        Task.Run(static () => Looks.Names);
        Task.Run(static () =>
        {
            foreach (var weight in (int[])[400, 700, 800])
                Faces.Find(Font.UsualFamily, weight, italic: false);
        });
    }
}
