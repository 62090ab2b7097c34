const POSITIONS: readonly string[] = ['TOP', 'JUN', 'MID', 'ADC', 'SUP'];

export const getLolPositions = () => POSITIONS;

const placeOf = (position: string) =>
  POSITIONS.includes(position) ? POSITIONS.indexOf(position) : POSITIONS.length;

/** "MID,SUP": a player's own position, then the others that he may fill. */
export function getLolPositionsText(
  position?: string | null,
  fantasyPositions?: readonly string[] | null,
): string {
  if (!fantasyPositions?.length) return position?.toUpperCase() ?? '';
  const others = [...fantasyPositions].sort((first, second) => placeOf(first) - placeOf(second));
  return [...new Set([position, ...others])].filter(Boolean).join(',');
}
