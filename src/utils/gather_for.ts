/**
 * Gathers what arrives within a window that opens with the first item. When it closes, the
 * function that came with that first item gets them all.
 */
export function gatherFor<Item>(milliseconds: number) {
  let gathered: Item[] = [];
  return (item: Item, deliver: (items: Item[]) => void) => {
    gathered.push(item);
    if (gathered.length > 1) return;
    setTimeout(() => {
      const items = gathered;
      gathered = [];
      deliver(items);
    }, milliseconds);
  };
}
