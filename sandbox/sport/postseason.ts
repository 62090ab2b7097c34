import { DAY } from '../clock';
import { dateOf } from './dates';
import { weekLines } from './lines';
import type { Season } from './season';
import { standings } from './standings';
import type { StatLine } from './types';

const PLACES = 16;

/** Whom a team meets round by round, the better place always winning. A bye is nobody. */
function listOpponents(table: string[], team: string | null) {
  const place = table.indexOf(team ?? '');
  const opponents: (string | undefined)[] = [];
  for (let left = PLACES; left > 1 && place >= 0 && place < left; left /= 2) {
    opponents.push(table[left - 1 - place]);
  }
  return opponents;
}

/**
 * A player's lines in the playoffs of a season that is over, by round. No league counts these games,
 * so they are not played out: each repeats one of his regular season.
 */
export function postseasonLines(season: Season, playerId: string) {
  const { postseason, weeks, hasSeveralGamesAWeek } = season.sport;
  const player = season.players.get(playerId);
  if (!postseason || !player || season.week <= weeks) return {};

  const table = standings(season).map(({ team }) => team);
  const played = Array.from({ length: weeks }, (_, week) =>
    weekLines(season, playerId, week + 1, 'stat'),
  ).flat();
  const end = Math.max(...season.games.map(({ fixture }) => fixture.startTime));
  const byRound: Record<number, StatLine | StatLine[] | null> = {};
  listOpponents(table.slice(0, postseason.teams), player.team).forEach((opponent, round) => {
    const lines = played.splice(0, opponent ? postseason.gamesARound : 0).map((line, game) => {
      const date = dateOf(end + (7 * (round + 1) + game) * DAY);
      const sides = game % 2 ? [opponent, line.team] : [line.team, opponent];
      const game_id = [date.replaceAll('-', ''), ...sides].join('_');
      return { ...line, season_type: 'post', week: round + 1, opponent: opponent!, date, game_id };
    });
    byRound[round + 1] = hasSeveralGamesAWeek ? lines : (lines[0] ?? null);
  });
  return byRound;
}
