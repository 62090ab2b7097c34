import type { Team } from '@/core/services';
import {
  getDayLabel,
  getDayNumber,
  getIsSportFilterAppliedForScore,
  readGameStart,
} from '@/rules/games';
import type { Game } from '@/state/score';
import type { ById } from '@/utils/records';
import { getServerTime } from '@/utils/server_time';

/** The games of one day, or those that are being played. */
export interface GamesSection {
  /** What stands over them: "LIVE", "TODAY", a weekday or a date. */
  gameDay: string;
  isLive: boolean;
  gameIds: readonly string[];
}

interface GamesOfSport {
  sport: string;
  games: readonly Game[];
  gamesWithLines: readonly string[];
  /** Those in which the user has a pick, and the one that he looks at. */
  followedGames: readonly string[];
  teams?: ById<Team>;
  /** A conference, or the best of the poll. */
  leagueGroup?: string;
  now?: number;
}

const LAST_DAY = 14;

const isLive = ({ status }: Game) => status === 'in_game';

/** One that is over or called off has no place on the board, even if some of its lines are still there. */
export const isOnBoard = (game: Game) => isLive(game) || game.status === 'pre_game';

/** Of one that has no hour yet, its day. */
const startOf = (game: Game) => readGameStart(game).startsAt ?? 0;

/** Running games, and the coming ones with lines, in the order in which they begin. */
export function listGameDays({
  sport,
  games,
  now = getServerTime(),
  ...rest
}: GamesOfSport): GamesSection[] {
  const days: Record<number, Game[]> = {};
  for (const game of games) {
    if (game.sport !== sport || !isOnBoard(game)) continue;
    const { leagueGroup, teams } = rest;
    if (leagueGroup && !getIsSportFilterAppliedForScore(teams, game, leagueGroup, sport)) continue;
    // There are too many college games to follow them all.
    const isOffered = isLive(game)
      ? sport !== 'cfb' || rest.followedGames.includes(game.game_id)
      : rest.gamesWithLines.includes(game.game_id);
    const day = isLive(game) ? 0 : getDayNumber(startOf(game), now);
    if (!isOffered || day < 0 || day > LAST_DAY) continue;
    days[day] ??= [];
    days[day].push(game);
  }
  return Object.values(days).map((ofDay) => {
    const [opener] = ofDay;
    const ordered = [...ofDay].sort((one, other) => startOf(one) - startOf(other));
    return {
      isLive: isLive(opener),
      gameDay: isLive(opener)
        ? 'LIVE'
        : getDayLabel(startOf(opener), { isShort: ofDay.length === 1, now }),
      gameIds: ordered.map(({ game_id }) => game_id),
    };
  });
}
