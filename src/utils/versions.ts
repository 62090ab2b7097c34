/** What follows the digits, as in "0-rc1", does not count. */
const readPart = (part = '') => Number.parseInt(part, 10) || 0;

/** -1 when the first of two dotted version texts is the older one, 1 when it is the newer one. */
export function compareVersionNumbers(first: string, second: string): -1 | 0 | 1 {
  const firstParts = first.split('.');
  const secondParts = second.split('.');
  for (let index = 0; index < Math.max(firstParts.length, secondParts.length); index++) {
    const difference = readPart(firstParts[index]) - readPart(secondParts[index]);
    if (difference !== 0) return difference < 0 ? -1 : 1;
  }
  return 0;
}
