using System.Runtime.CompilerServices;

[assembly: InternalsVisibleTo("Desktop.Tests")]
[assembly: InternalsVisibleTo("Tools.Tests")]
[assembly: InternalsVisibleTo("brenlo-tools")]
