import { LEAGUE_STATUS, LEAGUE_TYPE } from '@/constants/league';
import { isFantasyScoringSupportedForSport } from '@/constants/sports';
import type { Player } from '@/core/services';
import { isStartingSlot, positionsOf, slotAdmits } from './slots';
import type { LeagueRules } from './types';

type League = LeagueRules | undefined;

/** Pools and League of Legends leagues keep other kinds under the same setting. */
const isOfType = (league: League, type: number) =>
  isFantasyScoringSupportedForSport(league?.sport) && league?.settings?.type === type;

export const checkIsKeeperLeague = (league: League) => isOfType(league, LEAGUE_TYPE.KEEPER);

export const checkIsDynastyLeague = (league: League) => isOfType(league, LEAGUE_TYPE.DYNASTY);

/** Teams keep players from one season to the next. */
export const checkIsKeeperOrDynastyLeague = (league: League) =>
  checkIsKeeperLeague(league) || checkIsDynastyLeague(league);

/** Before its draft or in it. */
export const checkIsBeforeSeason = (league: Pick<LeagueRules, 'status'> | undefined) =>
  league?.status === LEAGUE_STATUS.PRE_DRAFT || league?.status === LEAGUE_STATUS.DRAFTING;

const isPlaying = (league: League) =>
  league?.status === LEAGUE_STATUS.IN_SEASON || league?.status === LEAGUE_STATUS.POST_SEASON;

export function hasPassedTradeDeadline(league: League): boolean {
  const { trade_deadline: deadline, last_scored_leg: lastScored = 0 } = league?.settings ?? {};
  return !!deadline && lastScored >= deadline;
}

/** Before a season there are picks to trade, and in lasting leagues the players who stayed. */
export const checkIsAllowPreDraftTrading = (league: League): boolean =>
  checkIsBeforeSeason(league) &&
  !league?.settings.disable_trades &&
  (!!league?.settings.pick_trading || checkIsKeeperOrDynastyLeague(league));

/** The deadline holds until the next season; without one, lasting leagues trade until they are renewed. */
export function checkIsAllowTrading(league: League, { isRenewed = false } = {}): boolean {
  if (!league || league.settings.disable_trades) return false;
  if (checkIsBeforeSeason(league)) return checkIsAllowPreDraftTrading(league);
  const isOpen = isPlaying(league) || (checkIsKeeperOrDynastyLeague(league) && !isRenewed);
  return isOpen && !hasPassedTradeDeadline(league);
}

/**
 * Whether somebody who has played in the present week can't be let go for a free agent: all but the
 * bench, and where that is locked, all. Once the week is scored, everybody is free again.
 */
export function isHeldByGame({ status, settings }: LeagueRules, isOnBench: boolean): boolean {
  const isScored = (settings.last_scored_leg ?? 0) >= (settings.leg || 1);
  return status !== LEAGUE_STATUS.PRE_DRAFT && !isScored && (!isOnBench || !!settings.bench_lock);
}

const hasOffseasonAdds = (league: League) =>
  checkIsKeeperOrDynastyLeague(league) &&
  !!league?.settings.offseason_adds &&
  !league.settings.disable_adds;

/** Not before a league's first draft, which would find the best players gone. */
export const checkIsAllowPreDraftPickups = (league: League): boolean =>
  league?.status === LEAGUE_STATUS.PRE_DRAFT &&
  !!league.previous_league_id &&
  hasOffseasonAdds(league);

export const checkIsAllowSeasonEndPickups = (league: League): boolean =>
  league?.status === LEAGUE_STATUS.COMPLETE && hasOffseasonAdds(league);

export const checkIsAllowPickupPlayers = (league: League, { isRenewed = false } = {}): boolean =>
  (isPlaying(league) && !league?.settings.disable_adds) ||
  checkIsAllowPreDraftPickups(league) ||
  (checkIsAllowSeasonEndPickups(league) && !isRenewed);

/** Whether a team may let somebody go: not after the last season of its league. */
export const checkIsAllowDropping = (league: League, { isRenewed = false } = {}): boolean =>
  league?.status !== LEAGUE_STATUS.COMPLETE || (checkIsKeeperOrDynastyLeague(league) && !isRenewed);

/**
 * Whether a league has a use for a player: he fits one of its starting slots, and the sport has not
 * left its season behind. Whether anybody may be added just now is `checkIsAllowPickupPlayers`.
 */
export function checkIsPlayerValidForPickupForLeague(
  sportSeason: string | undefined,
  league: League,
  player: Player | undefined,
): boolean {
  if (!league || !player || (player.sport && player.sport !== league.sport)) return false;
  const isPast = Number(league.season) < Number(sportSeason);
  if (isPast && !checkIsAllowSeasonEndPickups(league)) return false;
  const slots = league.roster_positions?.filter(isStartingSlot) ?? [];
  return slots.some((slot) => slotAdmits(slot, positionsOf(player)));
}
