/** "#FF8000" at 0.5 → "rgba(255, 128, 0, 0.5)". A colour written otherwise stays as it is. */
export function hexToRbgWithOpacity(color: string, opacity: number): string {
  const [, ...pairs] = color.match(/^#([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i) ?? [];
  if (!pairs.length) return color;
  return `rgba(${pairs.map((pair) => Number.parseInt(pair, 16)).join(', ')}, ${opacity})`;
}
