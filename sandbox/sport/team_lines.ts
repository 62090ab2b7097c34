import { createRandom } from '../random';
import type { SeasonGame } from './game';
import { lineOf, placeOfGame } from './lines';
import { blankPlayer } from './players';
import type { Season } from './season';
import { addStats, fantasyPoints, scaleStats, usualScoring } from './stats';
import type { Category, StatLine, Stats } from './types';

/** A club's line stands under its code with this in front. */
const TEAM_PREFIX = 'TEAM_';

/** The club that a line is asked of; where no player goes by its code, that is enough. */
export function findClub(season: Season, id: string): string | undefined {
  if (id.startsWith(TEAM_PREFIX)) return id.slice(TEAM_PREFIX.length);
  return season.players.has(id) ? undefined : season.findTeam(id)?.team;
}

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

/** A season that isn't played here, such as a school's before its tournament, by what it won and lost. */
export function unplayedTeamLine(season: Season, team: string): StatLine | undefined {
  const { w = 0, l = 0 } = season.findTeam(team)?.record ?? {};
  const gp = w + l;
  if (!gp) return undefined;
  const strength = w / gp;
  const random = createRandom(`${team} before ${season.name}`);
  const fga = gp * (55 + Math.round(8 * random()));
  const stats = {
    gp,
    pts: Math.round(gp * (62 + 14 * strength + 6 * random())),
    pts_allowed: Math.round(gp * (76 - 12 * strength + 6 * random())),
    fga,
    fgm: Math.round(fga * (0.38 + 0.08 * strength + 0.04 * random())),
  };
  const club = { ...blankPlayer(season.sport.key, `${TEAM_PREFIX}${team}`, 'TEAM'), team };
  return { ...lineOf(season, club, 'stat', stats), season_type: 'regular' };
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
