/** -1 when the first of two dotted version texts is the older one, 1 when it is the newer one. */
export function compareVersionNumbers(first: string, second: string): -1 | 0 | 1 {
  const firstParts = first.split('.');
  const secondParts = second.split('.');
  for (let index = 0; index < Math.max(firstParts.length, secondParts.length); index++) {
    const difference = Number(firstParts[index] ?? 0) - Number(secondParts[index] ?? 0);
    if (difference !== 0) return difference < 0 ? -1 : 1;
  }
  return 0;
}
