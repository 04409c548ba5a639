/** The view that draws a list's rows for the screen's setting `listType`. */
export function pickRowView<View>(
  views: Record<string, View>,
  listType: string | undefined = '',
): View | undefined {
  if (Object.hasOwn(views, listType)) return views[listType];
  console.debug(`List item not registered for layout ${listType}`);
  return undefined;
}
