import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { getPresentWeek } from '@/rules/league';
import { getPartnerWeek } from '@/rules/playoffs';
import { getDefaultPickForPosition } from '@/state/hero';
import type { League, Matchup, Roster, TextMap } from '../types';
import { NO_ENTRIES, selectLeague, selectWeek } from './inputs';
import { getUserRosterId } from './members';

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

/** Whether a week is over. The league hears of that at once, the sport's calendar only later. */
export function getIsWeekComplete(state: RootState, leagueId: string, week: number): boolean {
  const league = selectLeague(state, leagueId);
  const calendar = league && state.sportInfo[league.sport];
  if (league?.status === 'complete' || week <= (league?.settings.last_scored_leg ?? 0)) return true;
  if (!league || !calendar) return false;
  // Some sports have several seasons a year, told apart by a word: seasons compare as texts.
  return league.season === calendar.season ? week < calendar.leg : league.season < calendar.season;
}

type LegSelector = (...inWeek: RosterInWeek) => Matchup | undefined;

const selectPartnerWeek = (...[state, leagueId, week]: RosterInWeek) =>
  getPartnerWeek(selectLeague(state, leagueId), week);

const inPartnerWeek =
  (select: LegSelector): LegSelector =>
  (state, leagueId, week, rosterId) => {
    const partnerWeek = selectPartnerWeek(state, leagueId, week, rosterId);
    return partnerWeek ? select(state, leagueId, partnerWeek, rosterId) : undefined;
  };

/** Both legs of a roster's matchup, and those of its other week where a playoff round lasts two. */
export const getMatchupRosterData = createSelector(
  [getLeg, getOpponentLeg, inPartnerWeek(getLeg), inPartnerWeek(getOpponentLeg), selectPartnerWeek],
  (own, opponent, secondOwn, secondOpponent, partnerWeek) => ({
    matchupRoster1: own,
    matchupRoster2: opponent,
    secondWeekMatchupRoster1: secondOwn,
    secondWeekMatchupRoster2: secondOpponent,
    secondWeekPlayoffRound: partnerWeek,
  }),
);

/** Whether a playoff round that lasts two weeks has begun both, and one of them isn't here yet. */
export const isHalfHeld = (
  league: League,
  legs: Partial<ReturnType<typeof getMatchupRosterData>>,
): boolean => {
  const { secondWeekMatchupRoster1: otherLeg, secondWeekPlayoffRound: otherWeek } = legs;
  return !!otherWeek && !otherLeg && otherWeek <= getPresentWeek(league);
};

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

type ChampionView = [
  state: RootState,
  leagueId: string,
  week: number,
  userId: string | undefined,
  isPick: boolean,
  position: string,
  rosterId?: number,
];

export interface PickAndBanView {
  /** The legs that hold the pick and the ban. */
  pickRoster?: Matchup;
  banRoster?: Matchup;
  currentRoster?: Roster;
  opponentRoster?: Roster;
  pick?: string;
  ban?: string;
  /** The week's champion for whoever has chosen none: one and the same for both. */
  defaultPick?: string;
  defaultBan?: string;
}

/**
 * League of Legends: the champions that bear on one position's player. With `isPick` he is the
 * roster's own, picked for by it and banned for by the opponent; without, he is the opponent's.
 */
export const getPickAndBanForUserMatchup = createSelector(
  [
    (...[state, leagueId, week, userId, , , rosterId]: ChampionView) =>
      getRosterMatchup(state, leagueId, week, rosterId ?? getUserRosterId(state, leagueId, userId)),
    (...[{ league }, leagueId]: ChampionView) => league.rostersInLeagueMap[leagueId] ?? NO_ENTRIES,
    (...[, , , , isPick]: ChampionView) => isPick,
    (...[, , , , , position]: ChampionView) => position,
    (...[state, leagueId, week, , , position]: ChampionView) => {
      const { sport = '', season = '' } = selectLeague(state, leagueId) ?? {};
      return getDefaultPickForPosition(state, sport, 'regular', season, week, position);
    },
  ],
  ({ leg, opponentLeg }, rosters, isPick, position, defaultHero): PickAndBanView => {
    if (!leg || !opponentLeg) return {};
    const [pickRoster, banRoster] = isPick ? [leg, opponentLeg] : [opponentLeg, leg];
    return {
      pickRoster,
      banRoster,
      currentRoster: rosters[leg.roster_id],
      opponentRoster: rosters[opponentLeg.roster_id],
      pick: pickRoster.picks?.[position],
      ban: banRoster.bans?.[position],
      defaultPick: defaultHero,
      defaultBan: defaultHero,
    };
  },
);
