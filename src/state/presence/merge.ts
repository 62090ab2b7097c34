/*
 * Applies joins and leaves to the held presences, matching single entries by `phx_ref`.
 */
import { type ById, keepEqual } from '@/utils/records';

/** User id → one entry for each device on which the user is there. */
export type Presences = ById<{ metas: readonly { phx_ref: string }[] }>;

export interface PresenceDiff {
  joins: Presences;
  leaves: Presences;
}

export function mergePresences(held: Presences, { joins, leaves }: PresenceDiff): Presences {
  const entries = Object.keys({ ...held, ...joins }).flatMap((userId) => {
    const gone = leaves[userId]?.metas.map(({ phx_ref }) => phx_ref) ?? [];
    // With a held, b joining and a leaving, b remains. Leaves also strike out entries from the
    // same diff's joins.
    const metas = [...(held[userId]?.metas ?? []), ...(joins[userId]?.metas ?? [])].filter(
      ({ phx_ref }) => !gone.includes(phx_ref),
    );
    // A user without entries is dropped, so having a key means being present.
    return metas.length > 0 ? [[userId, { metas }]] : [];
  });
  return keepEqual(held, Object.fromEntries(entries));
}
