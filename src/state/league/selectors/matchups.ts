import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import type { Matchup, TextMap } from '../types';
import { selectWeek } from './inputs';

type RosterInWeek = [
  state: RootState,
  leagueId: string,
  week: number,
  rosterId: number | undefined,
];

const getLeg = (...[state, leagueId, week, rosterId]: RosterInWeek): Matchup | undefined =>
  selectWeek(state, leagueId, week)[rosterId ?? ''];

function getOpponentLeg(...[state, leagueId, week, rosterId]: RosterInWeek) {
  const opponents = state.league.rosterMatchupInLeagueMap[leagueId]?.[week];
  return getLeg(state, leagueId, week, opponents?.[rosterId ?? '']);
}

/** A roster's leg of a week and the one it plays against; the same object until one changes. */
export const getRosterMatchup = createSelector([getLeg, getOpponentLeg], (leg, opponentLeg) => ({
  leg,
  opponentLeg,
}));

export const getMatchupsInLeague = createSelector([selectWeek], (legs) => Object.values(legs));

/** One leg for each pairing of a week: the given roster's own first, then by the pairings' numbers. */
export const getSortedUniqueMatchupsInLeague = createSelector(
  [getMatchupsInLeague, getLeg],
  (legs, own) => {
    const inOrder = [...legs].sort(
      (first, second) => (first.matchup_id ?? 0) - (second.matchup_id ?? 0),
    );
    const byPairing = new Map<number, Matchup>();
    for (const leg of own ? [own, ...inOrder] : inOrder) {
      if (leg.matchup_id != null && !byPairing.has(leg.matchup_id))
        byPairing.set(leg.matchup_id, leg);
    }
    return [...byPairing.values()];
  },
);

/** The same as roster ids: a list that stays while only the points change. */
export const getSortedRosterIdForMatchupsInLeague = createSelector(
  [
    (...place: RosterInWeek) =>
      getSortedUniqueMatchupsInLeague(...place)
        .map((leg) => leg.roster_id)
        .join(' '),
  ],
  (ids) => ids.split(' ').filter(Boolean).map(Number),
);

/** Basketball: starter → the game in which he counts, for all teams of a week. */
export const getNbaAllMatchupStartersGames = createSelector(
  [getMatchupsInLeague],
  (legs): TextMap => Object.assign({}, ...legs.map((leg) => leg.starters_games)),
);
