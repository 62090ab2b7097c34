import type { SeasonGame } from './game';
import { lineOf, placeOfGame } from './lines';
import { blankPlayer } from './players';
import type { Season } from './season';
import { addStats, fantasyPoints, scaleStats, usualScoring } from './stats';
import type { Category, StatLine, Stats } from './types';

/** A club's line stands under its code with this in front. */
export const TEAM_PREFIX = 'TEAM_';

/** What a club's players did in a game, and the fantasy points it left to the other club's. */
function statsOfGame(season: Season, game: SeasonGame, team: string, category: Category) {
  const { box, latest } = category === 'stat' ? game.standing : game.result;
  if (!latest) return undefined;
  const total: Stats = {};
  for (const playerId of box.keys()) {
    const player = season.players.get(playerId);
    const stats = season.statsIn(game, playerId, category);
    if (!player || !stats) continue;
    if (season.teamIn(game, player) === team) {
      addStats(total, stats);
      continue;
    }
    const points = fantasyPoints(stats, usualScoring(season.sport));
    addStats(total, {
      fan_pts_allow: points,
      [`fan_pts_allow_${player.position.toLowerCase()}`]: points,
    });
  }
  const { homePoints, awayPoints } = latest;
  const [pts, pts_allowed] =
    game.fixture.home === team ? [homePoints, awayPoints] : [awayPoints, homePoints];
  // Shots and lost balls tell how often a basketball team has had the ball.
  const pace = total.fga && { pace: total.fga + (total.to ?? 0) };
  // A projection must not give the result away.
  return { ...total, ...pace, ...(category === 'stat' && { pts, pts_allowed }), gp: 1 };
}

/** A club's line of the season, or of one game; none before it has played. */
export function teamLine(
  season: Season,
  team: string,
  category: Category,
  gameId?: string | null,
): StatLine | undefined {
  const games = season.games.filter(
    ({ fixture }) =>
      (fixture.home === team || fixture.away === team) && (!gameId || fixture.gameId === gameId),
  );
  const total: Stats = {};
  for (const game of games) addStats(total, statsOfGame(season, game, team, category) ?? {});
  if (!total.gp) return undefined;
  const club = { ...blankPlayer(season.sport.key, `${TEAM_PREFIX}${team}`, 'TEAM'), team };
  const line = lineOf(season, club, category, scaleStats(total, 1));
  return gameId ? { ...line, ...placeOfGame(games[0], team) } : line;
}
