/** What a record holds under "image.url"; nothing where the path leads nowhere. */
export const readPath = (record: unknown, path: string | readonly string[]): unknown =>
  (typeof path === 'string' ? path.split('.') : path).reduce(
    (value, name) => (value as Record<string, unknown> | null | undefined)?.[name],
    record,
  );
