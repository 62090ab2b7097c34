export function sliceIntoChunks<Item>(items: readonly Item[], size: number): Item[][] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
}

const SEPARATOR = ', ';
const ROOM_FOR_ENDING = 13;

/** As many texts as fit into a number of characters, at least one, and how many more there are. */
export function truncateArrayOfStrings(texts: readonly string[], budget: number): string {
  let length = ROOM_FOR_ENDING + (texts[0]?.length ?? 0);
  let count = 1;
  while (count < texts.length && length + texts[count].length <= budget) {
    length += texts[count].length + SEPARATOR.length;
    count += 1;
  }
  const shown = texts.slice(0, count).join(SEPARATOR);
  return count < texts.length ? `${shown}, and ${texts.length - count} more...` : shown;
}
