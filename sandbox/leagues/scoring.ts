import { findCountedGame } from '@/rules/basketball/counted_game';
import { gameTimeRemaining } from '@/rules/games/time_remaining';
import { dynamicProjection } from '@/rules/scoring/dynamic_projection';
import { round, sumBy } from '@/utils/numbers';
import type { World } from '../domain';
import type { SeasonGame } from '../sport/game';
import { toScoreRecords } from '../sport/records';
import type { Season } from '../sport/season';
import { findPlayer, seasonOf } from '../sport/sports';
import { fantasyPoints } from '../sport/stats';
import type { Category } from '../sport/types';
import { championPointsOf } from './champions';
import { asPlayerGame, findChoice } from './game_choices';
import { bestLineup } from './slots';
import type { LeagueState, MatchupLeg } from './types';

type Picks = MatchupLeg['starters_games'];

/** Of a player's games of a week, the one whose points are his. */
export function countedGame(
  season: Season,
  { league }: LeagueState,
  week: number,
  playerId: string,
  picks?: Picks,
) {
  const all = season.gamesOf(playerId, week);
  if (all.length < 2) return all.at(0);
  const countedId = findCountedGame({
    games: all.map((game) => asPlayerGame(season, game, playerId)),
    picked: findChoice(season, picks, playerId),
    isLockIn: !!league.settings.game_mode,
  })?.gameId;
  return all.find(({ fixture }) => fixture.gameId === countedId) ?? season.findGame(countedId);
}

/** Gives players' points in a week by the league's own scoring. */
export function pointsIn(
  world: World,
  state: LeagueState,
  week: number,
  category: Category,
  picks?: Picks,
) {
  const season = seasonOf(world, state.league);
  if (season?.sport.countsEveryGame) {
    return (playerId: string): number =>
      sumBy(season.gamesOf(playerId, week), (game) =>
        fantasyPoints(
          season.statsIn(game, playerId, category) ?? {},
          state.league.scoring_settings,
        ),
      );
  }
  return (playerId: string): number => {
    const game = season && countedGame(season, state, week, playerId, picks);
    // A commissioner may have chosen a game that the player is not in.
    if (game && picks?.[playerId] && !season.gamesOf(playerId, week).includes(game)) return 0;
    const stats = game && season.statsIn(game, playerId, category);
    return fantasyPoints(stats ?? {}, state.league.scoring_settings);
  };
}

/** The same for a leg's players, as they count in it. */
export function pointsInLeg(world: World, state: LeagueState, leg: MatchupLeg) {
  if (!seasonOf(world, state.league)?.sport.countsEveryGame) {
    return pointsIn(world, state, leg.round, 'stat', leg.starters_games);
  }
  const pointsOf = championPointsOf(world, state, leg);
  return (playerId: string): number => pointsOf(playerId).adjustedPoints;
}

const secondsLeftIn = (season: Season, game: SeasonGame) =>
  gameTimeRemaining(season.sport.key, toScoreRecords(season, [game]).at(-1)?.metadata);

/** Gives what players are expected to end with: while the week runs, that follows their games. */
function outlookIn(
  world: World,
  state: LeagueState,
  { round: week, starters_games: picks }: MatchupLeg,
) {
  const season = seasonOf(world, state.league);
  const scored = pointsIn(world, state, week, 'stat', picks);
  const expected = pointsIn(world, state, week, 'proj', picks);
  if (season?.week !== week || season.sport.countsEveryGame) return expected;
  return (id: string): number => {
    const game = countedGame(season, state, week, id, picks);
    if (!game || game.status === 'pre_game') return expected(id);
    if (game.status !== 'in_game') return scored(id);
    const isDefense = season.players.get(id)?.position === 'DEF';
    return dynamicProjection(
      scored(id),
      expected(id),
      secondsLeftIn(season, game),
      season.sport.key,
      isDefense,
    );
  };
}

/** Scoring legs is most of what seeding a world costs, and asks for each player several times. */
function onceEach(pointsOf: (playerId: string) => number) {
  const known = new Map<string, number>();
  return (playerId: string): number => {
    const points = known.get(playerId) ?? pointsOf(playerId);
    known.set(playerId, points);
    return points;
  };
}

/** Works out a leg's points again, from what its starters have done so far. Best ball picks them too. */
export function scoreLeg(world: World, state: LeagueState, leg: MatchupLeg): void {
  const scored = onceEach(pointsInLeg(world, state, leg));
  const sum = (playerIds: string[], pointsOf: typeof scored) =>
    round(sumBy(playerIds, pointsOf), 2);
  const players = leg.players.flatMap((id) => findPlayer(world, id) ?? []);
  const expected = outlookIn(world, state, leg);
  if (state.league.settings.best_ball) {
    const byExpectation = players.toSorted(
      (one, other) => expected(other.player_id) - expected(one.player_id),
    );
    leg.starters = bestLineup(state.league, byExpectation, scored);
    leg.proj_points = sum(bestLineup(state.league, players, expected), expected);
  } else {
    leg.proj_points = sum(leg.starters, expected);
  }
  leg.points = sum(leg.starters, scored);
  const roster = state.rosters.get(leg.roster_id);
  if (roster && leg.round > state.league.settings.last_scored_leg)
    leg.inactive = [...roster.reserve, ...roster.taxi];
  const active = players.filter(({ player_id }) => !leg.inactive.includes(player_id));
  leg.max_points = Math.max(leg.points, sum(bestLineup(state.league, active, scored), scored));
}
