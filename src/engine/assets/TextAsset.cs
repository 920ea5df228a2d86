using System.Text;

namespace Engine;

/// <summary>A text or any other bytes under a path.</summary>
public sealed class TextAsset(byte[] bytes) : EngineObject
{
    public byte[] Bytes => bytes;

    public string Text => Encoding.UTF8.GetString(bytes);
}
