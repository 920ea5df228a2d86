/*
 * Prepares the process before Play starts threads, then returns its exit code.
 */
using Desktop;

Machine.Prepare();
return Play.Run(args);
