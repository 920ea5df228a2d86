using Corvane.UI;

/// <summary>The line of server messages; clearing it lets those that run finish.</summary>
public class UIHeadBrocastController : UILanternController;
