import type { ById } from '@/utils/records';
import type { Player } from '../types';

/** Lays the reports over the players, and takes back those that no longer stand. */
export function layInjuries(
  players: ById<Player>,
  reports: ById<Partial<Player>> = {},
  earlier: ById<Partial<Player>> = {},
): ById<Player> {
  const ids = Object.keys({ ...earlier, ...reports }).filter((id) => players[id]);
  if (ids.length === 0) return players;
  const laid = { ...players };
  for (const id of ids) {
    const { injury_status, injury_start_date, injury_notes, injury_body_part } = reports[id] ?? {};
    laid[id] = { ...players[id], injury_status, injury_start_date, injury_notes, injury_body_part };
  }
  return laid;
}
