import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { getPickSubstitutions, LOL_BRACKET, type LolFeed } from '@/rules/brackets';
import { getSideTeam, getTeamsOfGame } from '@/rules/games';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import type { Game, Pairing } from '../types';

type Entry = [state: RootState, leagueId: string, rosterId: number | undefined, sport: string];

const getSlots = (...[{ score }, , , sport]: Entry) => score.lolBracketGameMap[sport];

const getMatches = (...entry: Entry) =>
  sameList(
    LOL_BRACKET.flatMap(({ slot }) => entry[0].score.scoresMap[getSlots(...entry)?.[slot]] ?? []),
  );

const getOwnPicks = (...[{ league }, leagueId, rosterId]: Entry) =>
  league.tournamentPicksInLeague[leagueId]?.[rosterId ?? ''];

const getOpenedPicks = (...[{ league }, leagueId, rosterId]: Entry) =>
  league.allTournamentPicksInLeague[leagueId]?.[rosterId ?? ''];

/** Match → the team that an entry has picked to win it. Others' picks are known once play begins. */
export const getLolBracketPicks = createSelector(
  [getOwnPicks, getOpenedPicks],
  (own, opened = {}): ById<string | null | undefined> =>
    own
      ? Object.fromEntries(Object.entries(own).map(([matchId, pick]) => [matchId, pick?.team]))
      : opened,
);

/** Slot → its match, and whom the entry has picked to win it. */
const getBracket = createSelector(
  [getSlots, getMatches, getLolBracketPicks],
  (slots, matches, picks) => {
    const bySlot: Partial<Record<string, { match: Game; pick?: string }>> = {};
    for (const match of matches) {
      bySlot[slots[match.game_id]] = { match, pick: picks[match.game_id] ?? undefined };
    }
    return bySlot;
  },
);

/** Slot → the teams that the results have put there → those that stand there by the entry's picks. */
const getLolBracketPickSubstitutions = createSelector([getBracket], (bracket) =>
  getPickSubstitutions((slot) => {
    const { match, pick } = bracket[slot] ?? {};
    if (match?.status !== 'complete') return undefined;
    const winner = match.metadata?.winner_team;
    const loser = getSideTeam(match, winner === getSideTeam(match, 'home') ? 'away' : 'home');
    return { winner, loser, pick };
  }),
);

/** Match → the teams that an entry's picks send into it, for all that are fed by other matches. */
export const getLolBracketUserPickForPendingGames = createSelector(
  [getBracket, getLolBracketPickSubstitutions],
  (bracket, substitutions) => {
    const sides: Record<number, (string | undefined)[]> = {};
    const sentBy = ([outcome, slot]: LolFeed) => {
      const pick = bracket[slot]?.pick;
      return pick && outcome === 'loser' ? sides[slot]?.find((team) => team !== pick) : pick;
    };

    const pending: Record<string, Pairing> = {};
    for (const { slot, feeds } of LOL_BRACKET) {
      const match = bracket[slot]?.match;
      if (!match) continue;
      const named = [getSideTeam(match, 'home'), getSideTeam(match, 'away')];
      const feeders = feeds.flatMap(([, from]) => bracket[from]?.match ?? []);
      // A seeded team keeps its side, whichever that is, and the fed one takes the other.
      const isSeededAtHome =
        feeds.length === 1 && named[0] && !feeders.flatMap(getTeamsOfGame).includes(named[0]);
      const sent = [...(isSeededAtHome ? [undefined] : []), ...feeds.map(sentBy)];
      sides[slot] = named.map(
        (team, side) => sent[side] ?? ((substitutions[slot]?.[team ?? ''] ?? team) || undefined),
      );
      const [homeTeam, awayTeam] = sides[slot];
      if (feeds.length > 0) pending[match.game_id] = { homeTeam, awayTeam };
    }
    return pending;
  },
);
