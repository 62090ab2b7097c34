import { BRACKET_POOL } from '@/rules/scoring/basketball';
import { getDefaultsOfRows } from '@/rules/scoring/row';
import type { World } from '../domain';
import { announceLeague, announceRoster } from '../leagues/announcements';
import { isPool } from '../leagues/create';
import type { League, LeagueState, Roster } from '../leagues/types';
import { SCHOOLS } from '../sport/college/teams';
import type { SeasonChange } from '../sport/live';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import { picksOf, type TournamentPick } from './entries';

const ROUNDS = [1, 2, 3, 4, 5, 6];

export const USUAL_SCORING = getDefaultsOfRows(BRACKET_POOL);

/** What a right pick is worth. */
function pointsOf(round: number, scoring: League['scoring_settings']): number {
  const key = `round_${round}_pts`;
  return scoring[key] ?? USUAL_SCORING[key];
}

/** Of a game, or a match of several games, that is over. */
function findWinner(season: Season, gameId: string) {
  const game =
    season.findGame(gameId) ??
    season.games.findLast(({ fixture }) => fixture.series?.matchId === gameId);
  return game?.status === 'complete' ? game.fixture.winner : undefined;
}

/** A pick of a place stands for whoever has won that place's play-in game. */
function isRight(season: Season, { game_id, team, team_seed, team_bracket }: TournamentPick) {
  const code = findWinner(season, game_id);
  const winner = SCHOOLS.find((school) => school.team === code);
  if (!winner) return !!team && team === code;
  return team ? team === winner.team : team_seed === winner.seed && team_bracket === winner.bracket;
}

/** Whether the entry's table row has changed. */
function scoreEntry(world: World, league: League, season: Season, entry: Roster): boolean {
  const right = ROUNDS.map(() => 0);
  for (const pick of picksOf(world, entry)) {
    const hasScored = isRight(season, pick);
    pick.points = hasScored ? pointsOf(pick.round, league.scoring_settings) : 0;
    if (hasScored) right[pick.round - 1] += 1;
  }
  const sum = (worth: (round: number) => number) =>
    right.reduce((total, count, index) => total + count * worth(index + 1), 0);
  const settings: Roster['settings'] = {
    ...Object.fromEntries(right.map((count, index) => [`round_${index + 1}_correct`, count])),
    fpts: sum((round) => pointsOf(round, league.scoring_settings)),
    // What the table of all pools goes by.
    fpts_std: sum((round) => pointsOf(round, USUAL_SCORING)),
  };
  const hasChanged = Object.keys(settings).some((key) => settings[key] !== entry.settings[key]);
  Object.assign(entry.settings, settings);
  return hasChanged;
}

const statusIn = ({ games }: Season): League['status'] => {
  const ofRounds = games.filter(({ week }) => week > 0);
  if (ofRounds.every(({ status }) => status === 'complete')) return 'complete';
  return ofRounds.some(({ status }) => status !== 'pre_game') ? 'in_season' : 'pre_draft';
};

/** Brings a pool up to what has been played of its tournament, and tells its members what is new. */
export function scorePool(world: World, state: LeagueState, season: Season): void {
  const { league, rosters } = state;
  for (const entry of rosters.values()) {
    if (scoreEntry(world, league, season, entry)) announceRoster(world, entry);
  }
  const status = statusIn(season);
  // By the week, the app hears of the rounds that open.
  const leg = Math.max(1, season.leg);
  if (status === league.status && leg === league.settings.leg) return;
  league.status = status;
  league.settings.leg = leg;
  announceLeague(world, state, 'league_updated');
}

export function followTournament(world: World, { season }: Pick<SeasonChange, 'season'>): void {
  if (season.sport.seasonType !== 'post') return;
  for (const state of world.leagues.values()) {
    if (isPool(state.league) && seasonOf(world, state.league) === season) {
      scorePool(world, state, season);
    }
  }
}

/** A pool's rounds are worth something else now. */
export function scoreAnew(world: World, state: LeagueState): void {
  const season = isPool(state.league) && seasonOf(world, state.league);
  if (season) scorePool(world, state, season);
}
