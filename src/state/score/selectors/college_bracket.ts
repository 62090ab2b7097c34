/*
 * Selects the tournament and the picks that a college bracket is drawn from, by league, roster and
 * season. The input selectors share one argument list and unpack from it what they need. An
 * entry's own bracket pairs the tournament with its stored picks, while somebody else's first
 * rebuilds picks from bare team names.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { type CollegeTournament, NO_TOURNAMENT, type PickedSide } from '@/rules/brackets';
import { readSide } from '@/rules/games';
import type { ById } from '@/utils/records';

/** All that an entry's bracket is drawn from. */
export interface BracketData {
  tournament: CollegeTournament;
  /** By game. */
  picks: ById<PickedSide | undefined>;
}

type Entry = [state: RootState, leagueId: string, rosterId: number | undefined, season: string];

/**
 * One shared object, since a fresh one from getPicks would make createSelector build a new bracket
 * whenever the state changes.
 */
const NO_PICKS: BracketData['picks'] = {};

export const getCollegeTournament = ({ score }: RootState, season: string): CollegeTournament =>
  score.collegeTournaments[season] ?? NO_TOURNAMENT;

const getTournament = (...[state, , , season]: Entry) => getCollegeTournament(state, season);

const getPicks = (...[{ league }, leagueId, rosterId]: Entry) =>
  league.tournamentPicksInLeague[leagueId]?.[rosterId ?? ''] ?? NO_PICKS;

const getPickedTeams = (...[{ league }, leagueId, rosterId]: Entry) =>
  league.allTournamentPicksInLeague[leagueId]?.[rosterId ?? ''];

/** An entry's college bracket. */
export const getBracketData = createSelector(
  [getTournament, getPicks],
  (tournament, picks): BracketData => ({ tournament, picks }),
);

/** The same of somebody else's, of which only the teams may be known: the games tell their seeds. */
export const getOthersBracketData = createSelector(
  [getTournament, getPicks, getPickedTeams],
  (tournament, picks, teams = {}): BracketData => {
    const games = Object.values(tournament.games);
    const sides = games.flatMap((game) => [readSide(game, 'home'), readSide(game, 'away')]);
    const known = Object.entries(teams).flatMap(([gameId, team]) => {
      // A team may stand in several games, and the first side found tells its seed. On no side,
      // the pick stays with both undefined.
      const { seed, bracket } = sides.find((side) => side.team === team) ?? {};
      return team ? [[gameId, { team, team_seed: seed, team_bracket: bracket }]] : [];
    });
    // Spread last, a full pick overrides the one rebuilt for the same game.
    return { tournament, picks: { ...Object.fromEntries(known), ...picks } };
  },
);
