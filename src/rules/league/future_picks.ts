import {
  checkIsBeforeSeason,
  checkIsDynastyLeague,
  checkIsKeeperOrDynastyLeague,
} from './league_checks';
import type { LeagueRules } from './types';

/** A pick of a draft to come, known by the roster whose draft slot it is. */
export interface FuturePick {
  roster_id: number;
  season: string;
  round: number;
}

/** Who holds a pick. Without such a row it is with the roster it began with. */
export interface RosterDraftPick extends FuturePick {
  owner_id: number;
}

/** A pick on its way from one roster to another. */
export interface PickTrade extends FuturePick {
  to: number;
  from: number;
}

/** Stands for the receiving roster while a trade is being put together. */
export const UNKNOWN_RECEIVER = 'forRosterId';

/** Takes the place of a player's id on the trade block. */
export const getPickKey = ({ roster_id, season, round }: FuturePick) =>
  [roster_id, season, round].join(',');

export function parsePickKey(key: string): FuturePick | undefined {
  const [rosterId, season, round, ...rest] = key.split(',');
  if (round === undefined || rest.length) return undefined;
  return { roster_id: Number(rosterId), season, round: Number(round) };
}

export const formatPickTrade = (
  pick: FuturePick,
  to: number | typeof UNKNOWN_RECEIVER,
  from: number,
) => [getPickKey(pick), to, from].join(',');

export function parsePickTrade(text: string): PickTrade | undefined {
  const fields = text.split(',');
  const pick = fields.length === 5 ? parsePickKey(fields.slice(0, 3).join(',')) : undefined;
  return pick && { ...pick, to: Number(fields[3]), from: Number(fields[4]) };
}

export const getPickHolder = (rows: readonly RosterDraftPick[], pick: FuturePick): number =>
  rows.find((row) => getPickKey(row) === getPickKey(pick))?.owner_id ?? pick.roster_id;

/** The rows after a transaction's picks have moved; one that is back home needs none. */
export function movePicks(
  rows: readonly RosterDraftPick[],
  pickTrades: readonly string[],
): RosterDraftPick[] {
  const byKey = new Map(rows.map((row) => [getPickKey(row), row]));
  for (const { to, from: _from, ...pick } of pickTrades.flatMap(
    (text) => parsePickTrade(text) ?? [],
  )) {
    if (to === pick.roster_id) byKey.delete(getPickKey(pick));
    else byKey.set(getPickKey(pick), { ...pick, owner_id: to });
  }
  return [...byKey.values()];
}

const LASTING_SEASONS = 3;
const DYNASTY_ROUNDS = 3;
const DRAFT_ROUNDS = 8;

/** The seasons whose picks a league's teams can trade now, each with its number of rounds. */
export function getTradableSeasons(
  league: LeagueRules,
  draftRounds = DRAFT_ROUNDS,
): { season: string; rounds: number }[] {
  const isBeforeSeason = checkIsBeforeSeason(league);
  const isLasting = checkIsKeeperOrDynastyLeague(league);
  if (!isLasting && !isBeforeSeason) return [];
  const rounds = checkIsDynastyLeague(league)
    ? (league.settings.draft_rounds ?? DYNASTY_ROUNDS)
    : league.roster_positions?.length || draftRounds;
  const isStartUp = isBeforeSeason && !league.previous_league_id;
  return Array.from({ length: isLasting ? LASTING_SEASONS : 1 }, (_, index) => ({
    season: league.season.replace(
      /^\d+/,
      (year) => `${Number(year) + index + (isBeforeSeason ? 0 : 1)}`,
    ),
    rounds: isStartUp && index === 0 ? draftRounds : rounds,
  }));
}
