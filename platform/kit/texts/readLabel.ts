/** Servers and pushes give numbers for names, too, where Android takes texts alone. */
export const readLabel = (label: unknown): string | undefined =>
  typeof label === 'string' || typeof label === 'number' ? String(label) : undefined;
