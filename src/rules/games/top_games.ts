import type { Score, Team } from '@/core/services';
import {
  getAbbreviatedChannelName,
  getIsChannelNaitionalByAbbreviation,
} from '@/utils/tv_networks';
import { CALLED_OFF } from './game_line';
import { byStartTime, getIsUnnecessaryPlayoffGame, isGameOf } from './game_order';
import { getSideRank, getSideRecord, type Side } from './sides';

const COUNT = 3;
const UNRANKED = 250;
/** How much people care for a sport while they have chosen no order. */
const USUAL_BONUS: Partial<Record<string, number>> = { nfl: 5, cfb: 2 };
const FIRST_SPORTS = ['nba', 'nfl'];

/** Of the games that a team has played, how many it has won. */
function getWinShare(game: Score, side: Side): number {
  const [wins = 0, ...others] = (getSideRecord(game, side) ?? '')
    .split('-')
    .map((part) => Number(part) || 0);
  const played = others.reduce((sum, count) => sum + count, wins);
  return played ? wins / played : 0;
}

/** College football has a hundred games a day: those between the best teams matter. */
function rateRanks(game: Score): number {
  const away = getSideRank(game, 'away') ?? UNRANKED;
  const home = getSideRank(game, 'home') ?? UNRANKED;
  return (
    (UNRANKED - Math.abs(away - home)) / UNRANKED +
    (2 * (2 * UNRANKED - (away + home))) / (2 * UNRANKED)
  );
}

function rateInterest(game: Score, sportOrder: readonly string[]): number {
  const { sport, season_type: seasonType, metadata } = game;
  const away = getWinShare(game, 'away');
  const home = getWinShare(game, 'home');
  const channel = getAbbreviatedChannelName(metadata?.channel);
  const place = sportOrder.indexOf(sport);
  const chosenBonus = place < 0 ? 0 : sportOrder.length - place;
  return (
    away +
    home +
    (1 - Math.abs(away - home)) +
    Number(getIsChannelNaitionalByAbbreviation(channel)) +
    Number(seasonType === 'post') +
    (sport === 'cfb' ? rateRanks(game) : 0) +
    (sportOrder.length > 0 ? chosenBonus : (USUAL_BONUS[sport] ?? 0))
  );
}

const placeOf = ({ status }: Score) => Number(status === 'complete') - Number(status === 'in_game');

/** The games of a day that most people want to see, beside those of the user's own teams. */
export function pickTopGames<Game extends Score>(
  games: readonly Game[],
  favorites: readonly Pick<Team, 'sport' | 'team'>[],
  sportOrder: readonly string[],
): Game[] {
  return games
    .filter(
      (game) =>
        !getIsUnnecessaryPlayoffGame(game) &&
        !CALLED_OFF[game.status] &&
        !favorites.some((favorite) => isGameOf(game, favorite)),
    )
    .map((game) => ({ game, interest: rateInterest(game, sportOrder) }))
    .sort(
      (first, second) =>
        second.interest - first.interest || (first.game.game_id < second.game.game_id ? -1 : 1),
    )
    .slice(0, COUNT)
    .map(({ game }) => game)
    .sort(
      (first, second) =>
        FIRST_SPORTS.indexOf(second.sport) - FIRST_SPORTS.indexOf(first.sport) ||
        placeOf(first) - placeOf(second) ||
        byStartTime(first, second),
    );
}
