import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import {
  type BracketRegionMap,
  CHAMPIONSHIP_ID,
  DEFAULT_CBB_BRACKET_REGION_MAP,
  LEFT_SEMIFINAL_ID,
  listCollegeGames,
  REGIONAL_ROUNDS,
  RIGHT_SEMIFINAL_ID,
} from '@/rules/brackets';
import { readSide } from '@/rules/games';
import type { BracketPick } from '@/state/league/types';
import { type ById, indexBy } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import { findGamesOfSeason } from '../held_games';
import type { Game, Pairing } from '../types';

/** A game's whole record, once that is held. */
export type BracketGame = Pick<Game, 'game_id' | 'week'> & Partial<Game>;

/** A side that was picked before its play-in game has a seed and a region, and no team. */
export interface PendingGameTeams extends Pairing {
  homeTeamSeed?: number;
  homeTeamBracket?: string;
  awayTeamSeed?: number;
  awayTeamBracket?: string;
}

interface NationalGames {
  finalFourMatchup1: BracketGame;
  finalFourMatchup2: BracketGame;
  championshipMatchup: BracketGame;
  /** Game of round 2 to 6 → the sides that the entry's own picks send there. */
  userPickForPendingGamesMap: ById<PendingGameTeams>;
}

/** Under each region's name in lower case stand its four rounds. */
export type BracketData = NationalGames & Partial<Record<Lowercase<string>, BracketGame[][]>>;

type Picked = Pick<BracketPick, 'team' | 'team_seed' | 'team_bracket'>;

function buildBracket(
  games: readonly Game[],
  regionMap: BracketRegionMap,
  picks: ById<Picked | undefined> = {},
): BracketData {
  const held = indexBy(games, ({ game_id }) => game_id);
  const all = listCollegeGames(regionMap);
  const recordOf = (gameId: string, week: number): BracketGame =>
    held[gameId] ?? { game_id: gameId, week };

  const regions = all
    .filter(({ round }) => round === REGIONAL_ROUNDS.length)
    .map(({ bracket }) => [
      bracket.toLowerCase(),
      REGIONAL_ROUNDS.map((round) =>
        all
          .filter((game) => game.bracket === bracket && game.round === round)
          .map(({ gameId }) => recordOf(gameId, round)),
      ),
    ]);

  const pending: Record<string, PendingGameTeams> = {};
  for (const { gameId, feeders = [] } of all) {
    const [home, away] = feeders.map((feeder) => picks[feeder]);
    if (!home && !away) continue;
    pending[gameId] = {
      homeTeam: home?.team ?? undefined,
      homeTeamSeed: home?.team_seed ?? undefined,
      homeTeamBracket: home?.team_bracket ?? undefined,
      awayTeam: away?.team ?? undefined,
      awayTeamSeed: away?.team_seed ?? undefined,
      awayTeamBracket: away?.team_bracket ?? undefined,
    };
  }
  return {
    ...Object.fromEntries(regions),
    finalFourMatchup1: recordOf(LEFT_SEMIFINAL_ID, 5),
    finalFourMatchup2: recordOf(RIGHT_SEMIFINAL_ID, 5),
    championshipMatchup: recordOf(CHAMPIONSHIP_ID, 6),
    userPickForPendingGamesMap: pending,
  };
}

type Entry = [state: RootState, leagueId: string, rosterId: number | undefined, season: string];

const getGames = (...[{ score }, , , season]: Entry) =>
  sameList(findGamesOfSeason(score, 'cbb', season, 'post'));

const getRegionMap = (...[{ score }, , , season]: Entry) =>
  score.cbbBracketRegionMap[season] ?? DEFAULT_CBB_BRACKET_REGION_MAP;

const getPicks = (...[{ league }, leagueId, rosterId]: Entry) =>
  league.tournamentPicksInLeague[leagueId]?.[rosterId ?? ''];

const getPickedTeams = (...[{ league }, leagueId, rosterId]: Entry) =>
  league.allTournamentPicksInLeague[leagueId]?.[rosterId ?? ''];

/** An entry's college bracket. */
export const getBracketData = createSelector([getGames, getRegionMap, getPicks], buildBracket);

/** The same of somebody else's, of which only the teams may be known: the games tell their seeds. */
export const getOthersBracketData = createSelector(
  [getGames, getRegionMap, getPicks, getPickedTeams],
  (games, regionMap, picks, teams = {}) => {
    const sides = games.flatMap((game) => [readSide(game, 'home'), readSide(game, 'away')]);
    const known = Object.entries(teams).flatMap(([gameId, team]) => {
      const { seed, bracket } = sides.find((side) => side.team === team) ?? {};
      return team ? [[gameId, { team, team_seed: seed, team_bracket: bracket }]] : [];
    });
    return buildBracket(games, regionMap, { ...Object.fromEntries(known), ...picks });
  },
);
