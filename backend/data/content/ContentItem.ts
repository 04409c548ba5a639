/** An entry of the content service; its schema decides which attributes the app reads. */
export interface ContentItem {
  id: string;
  /** Only for the server: the category that it is filed under. */
  category: string;
  [attribute: string]: unknown;
}

/** Numbers the items of a category: "1327311-1", "1327311-2" ... */
export function inCategory(category: string, items: Record<string, unknown>[]): ContentItem[] {
  return items.map((item, index) => ({ id: `${category}-${index + 1}`, category, ...item }));
}

export const picture = (name: string) => ({ url: `{F}/scenes/${name}.jpg` });
