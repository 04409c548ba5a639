/** The keys of a slice that are kept on the device; nothing: the whole slice. */
const savedKeys = new Map<string, string[] | undefined>();

/**
 * Keeps an extension's slice on the device, or one key of it. Called beside the
 * reducer while the app loads; nothing else is ever written.
 */
export function save(extension: string, key?: string): void {
  savedKeys.set(extension, key ? [...(savedKeys.get(extension) ?? []), key] : undefined);
}

export const getSavedExtensions = () => [...savedKeys.keys()];

/** What is kept of a slice. */
export function pickSaved(
  extension: string,
  slice: Record<string, unknown>,
): Record<string, unknown> {
  const keys = savedKeys.get(extension);
  return keys ? Object.fromEntries(keys.map((key) => [key, slice?.[key]])) : slice;
}
