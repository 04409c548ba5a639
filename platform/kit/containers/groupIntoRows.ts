/**
 * Cuts a list into rows of so many columns, in order. An item may span several columns; one that no
 * longer fits starts a new row.
 */
export function groupIntoRows<Item>(
  items: readonly Item[],
  columns: number,
  spanOf: (item: Item) => number | undefined = () => 1,
): Item[][] {
  const rows: Item[][] = [];
  let free = 0;
  for (const item of items) {
    const span = Math.min(spanOf(item) ?? 1, columns);
    if (span > free || rows.length === 0) {
      rows.push([]);
      free = columns;
    }
    rows[rows.length - 1].push(item);
    free -= span;
  }
  return rows;
}
