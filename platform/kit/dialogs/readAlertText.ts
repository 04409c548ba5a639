/** Servers also explain a refusal in a list of texts; anything but a text ends the app on Android. */
export function readAlertText(given: unknown): string {
  if (Array.isArray(given)) return given.map(readAlertText).filter(Boolean).join('\n');
  return typeof given === 'object' ? '' : String(given ?? '');
}
