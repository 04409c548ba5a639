/** Calls `stop` when the user, the system or npm ends this script, so that nothing it started is left behind. */
export function whenEnded(stop) {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
  // The shell that npm starts a script in ends without passing a signal on.
  const shell = process.ppid;
  if (process.env.npm_lifecycle_event)
    setInterval(() => process.ppid !== shell && stop(), 1000).unref();
}
