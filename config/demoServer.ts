/**
 * Address of the stand-in server in demo builds, nothing in any other. A browser test
 * points the page to a server of its own through the session storage.
 */
export function getDemoServer(): string | undefined {
  const server = process.env.EXPO_PUBLIC_DEMO;
  if (!server) return undefined;
  return globalThis.sessionStorage?.getItem('backend') || server;
}
