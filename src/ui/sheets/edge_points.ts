import type { SnapPoint } from '../drag';

export const OPEN = 0;

/** The two places of a panel that is pulled away: open, and so far off that it is out of sight. */
export const getEdgePoints = (wayOut: number): SnapPoint[] => [
  { offset: 0 },
  { offset: wayOut, id: 'closed' },
];
