import type { Operation } from '@/core/store';
import { readStartUpCache, writeStartUpCache } from './start_up_data';

/**
 * Writes a team's lineup, as the store holds it, into the device's copy of the start-up data. The
 * next start would otherwise show the old one, and a move made from that would undo this one.
 */
export const keepLineupOnDevice =
  (leagueId: string, rosterId: number): Operation<Promise<void>> =>
  async (_dispatch, getState) => {
    const userId = getState().auth.user?.user_id ?? '';
    const copy = await readStartUpCache(userId);
    const { auth, league: held } = getState();
    const league = copy?.leagues?.find(({ league_id }) => league_id === leagueId);
    const roster = held.rostersInLeagueMap[leagueId]?.[rosterId];
    if (!copy || !league || !roster || auth.user?.user_id !== userId) return;

    league.rosters = league.rosters?.map((kept) => (kept.roster_id === rosterId ? roster : kept));
    league.matchup_legs = league.matchup_legs?.map((kept) =>
      kept.roster_id === rosterId
        ? { ...kept, ...held.matchupsInLeagueMap[leagueId]?.[kept.round]?.[rosterId] }
        : kept,
    );
    await writeStartUpCache(userId, copy);
  };
