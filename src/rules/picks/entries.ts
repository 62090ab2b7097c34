import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { readGameStart } from '../games/game_time';
import { cutOdds, LIMITS, priceEntry } from './pricing';
import type { LineGroup, Parlay, ParlayLeg } from './types';

export const PARLAY_TYPES = {
  CLASSIC: 'classic',
  ALL_IN: 'all_in',
  ALL_IN_PICK_8: 'all_in_pick_8',
} as const;

/** Entries of any other type belong to somebody's promotion. */
const COPYABLE_TYPES: readonly unknown[] = Object.values(PARLAY_TYPES);

const CANCEL_WINDOW = Duration.seconds(300);

/** Odds by the number of picks and then of games. */
export type OddsByLegsAndGames = Readonly<Record<string, Readonly<Record<string, number>>>>;
export type OddsByLegs = Readonly<Record<string, number>>;

export const getLegGameId = ({ game_id, line }: ParlayLeg) => game_id || line?.game_id;
export const getLegSport = ({ sport, line }: ParlayLeg) => sport || line?.sport;
export const getLegPlayerId = ({ subject_id, line }: ParlayLeg) => subject_id || line?.subject_id;
const getLegStatus = ({ line }: ParlayLeg) => line?.score?.status;

/** An item that stands for a pick: of an entry, or of a slip that is no entry yet. */
type Pick = ParlayLeg | LineGroup;

const isGroup = (item: Pick): item is LineGroup => 'options' in item;

const readPlayerInGame = (item: Pick): string[] =>
  isGroup(item)
    ? [item.subject_id || item.options[0]?.subject_id, item.sport, item.game_id]
    : [getLegPlayerId(item) ?? '', getLegSport(item) ?? '', getLegGameId(item) ?? ''];

export function isSamePlayerLineLegLineGroup(one?: Pick | null, other?: Pick | null): boolean {
  if (!one || !other) return false;
  const second = readPlayerInGame(other);
  return readPlayerInGame(one).every((part, index) => part === second[index]);
}

interface OddsRequest {
  type?: string;
  numLegs?: number;
  legs?: readonly Pick[];
  parlay?: Parlay;
  classicOddsMap?: OddsByLegsAndGames;
  allInOddsMap?: OddsByLegsAndGames;
  allInPick8OddsMap?: OddsByLegs;
  isPick8Bundle?: boolean;
}

/** By what an entry multiplies its amount. Those without a price of their own go by the odds tables. */
export function getOddsForParlay({
  type = 'fixed',
  numLegs,
  legs = [],
  parlay,
  classicOddsMap,
  allInOddsMap,
  allInPick8OddsMap,
  isPick8Bundle,
}: OddsRequest): number {
  if (parlay?.max_multiplier && parlay.max_payout) {
    return priceEntry([parlay.max_multiplier], 0).multiplier;
  }
  if (isPick8Bundle) {
    const count = parlay?.legs?.length ?? (legs.length || numLegs);
    return (count === LIMITS.mostLegs && allInPick8OddsMap?.[count]) || 0;
  }
  if (parlay?.multiplier) return cutOdds(parlay.multiplier + 1);
  const entryType = parlay?.display_data?.type;
  if (parlay?.status === 'won' && entryType === PARLAY_TYPES.CLASSIC && parlay.multiplier === 0) {
    return 1;
  }

  const counted = legs.filter((leg) => {
    const status = (isGroup(leg) && leg.options[0]?.status) || leg.status;
    return status && status !== 'canceled';
  });
  const count = numLegs ?? counted.length;
  if (type !== 'fixed' || count < LIMITS.fewestLegs) return 0;
  if (entryType === PARLAY_TYPES.ALL_IN_PICK_8) return allInPick8OddsMap?.[count] ?? 0;
  const games = new Set(counted.map((leg) => (isGroup(leg) ? leg.game_id : getLegGameId(leg))));
  const odds = entryType === PARLAY_TYPES.CLASSIC ? classicOddsMap : allInOddsMap;
  return odds?.[count]?.[games.size] ?? 0;
}

export interface CancelData {
  isAllowCancel: boolean;
  isCreatedWithinLastFiveMinutes: boolean;
  hasNoInPlayLines: boolean;
  hasNoLinesStartedPlaying: boolean;
  cancelSecondsLeft: number;
}

/** Whether the owner may still take an entry back, and for how long. The platform asks the same. */
export function getCancelContestEntryData(
  parlay: Parlay | null | undefined,
  now = getServerTime(),
): Partial<CancelData> {
  if (!parlay?.created) return {};
  const { created, legs } = parlay;
  const end = created + CANCEL_WINDOW;
  const scores = (legs ?? []).map(({ line }) => line?.score);
  const isCreatedWithinLastFiveMinutes = now < end;
  const hasNoInPlayLines = !scores.some((score) => score?.start_time && score.start_time < created);
  const hasNoLinesStartedPlaying = !scores.some(
    (score) => score?.status === 'in_game' || score?.status === 'complete',
  );
  const isAllowCancel =
    isCreatedWithinLastFiveMinutes && hasNoInPlayLines && hasNoLinesStartedPlaying;
  return {
    isAllowCancel,
    isCreatedWithinLastFiveMinutes,
    hasNoInPlayLines,
    hasNoLinesStartedPlaying,
    cancelSecondsLeft: isAllowCancel ? Math.floor((end - now) / 1000) : 0,
  };
}

/** What stands on a pick that doesn't count. */
export function getInvalidLegLabel({ status, line }: ParlayLeg): string {
  if (status === 'pushed') return 'PUSHED';
  if (status !== 'canceled') return '';
  const { recorded_result: result, correction } = line?.metadata ?? {};
  if (result === 'dnp' || result === 'dns') return result.toUpperCase();
  return correction ? 'VOIDED' : 'CANCEL';
}

const getOpenLegs = ({ legs }: Parlay) =>
  (legs ?? []).filter(({ status }) => status !== 'canceled' && status !== 'pushed');

export const isValidParlayNumLegs = (parlay: Parlay) =>
  getOpenLegs(parlay).length >= LIMITS.fewestLegs;

export const isValidParlayNumTeams = (parlay: Parlay) =>
  new Set(getOpenLegs(parlay).map((leg) => `${getLegSport(leg)} ${leg.line?.subject?.team}`)).size >
  1;

/** Whether others may play the same picks: not once any of them is decided by a running game. */
export function isCopyable(parlay: Parlay): boolean {
  const { display_data: data, legs, status } = parlay;
  const players = new Map<string, ParlayLeg>();
  for (const leg of legs ?? []) {
    const player = readPlayerInGame(leg).join('-');
    if (!players.has(player)) players.set(player, leg);
  }
  const isAhead = ({ line }: ParlayLeg) => {
    const { startsAt = 0, isStartsAtTbd } = readGameStart(line?.score ?? {});
    return isStartsAtTbd ? line?.score?.status === 'pre_game' : startsAt > getServerTime();
  };
  return (
    !data?.disable_copy &&
    COPYABLE_TYPES.includes(data?.type) &&
    status !== 'canceled' &&
    [...players.values()].every(isAhead)
  );
}

/** The ids of those who have copied an entry. */
export function readCopyingUsers({ display_data: data }: Parlay): string[] {
  try {
    const ids: unknown = JSON.parse(data?.copying_users ?? '[]');
    return Array.isArray(ids) ? ids.map(String) : [];
  } catch {
    return [];
  }
}

/** Where an entry was placed. */
export interface ContestLocation {
  country?: string | null;
  region?: string | null;
}

/** An entry as the analytics services count it. */
export function getContestEventData(
  parlay: Parlay,
  isCopy: boolean,
  promoLineIds: Readonly<Record<string, boolean>> = {},
  promoId?: string | null,
  { country, region }: ContestLocation = {},
) {
  const legs = parlay.legs ?? [];
  const listOf = (read: (leg: ParlayLeg) => string | undefined) => [
    ...new Set(legs.flatMap((leg) => read(leg) ?? [])),
  ];
  const promoLeg = legs.findLast(({ line_id, line }) => line && promoLineIds[line_id]);
  const line = promoLeg?.line;
  const sports = listOf(getLegSport);
  return {
    contestAmount: parlay.currency_amount,
    numLegs: legs.length,
    multiplier: parlay.graded_multiplier || parlay.max_multiplier,
    region,
    country,
    isCopy,
    source: 'solo',
    sports,
    gameStatuses: listOf(getLegStatus),
    parlayId: parlay.parlay_id,
    hasPromoLine: !!line,
    promoLineId: promoLeg?.line_id,
    promoLine:
      line &&
      [line.subject?.last_name, line.outcome_value, line.wager_type, line.game_id].join('_'),
    promoId,
    numSports: sports.length,
  };
}
