import { formatDay } from '@/utils/dates';
import type { ById } from '@/utils/records';
import { compareNames } from '@/utils/text';
import { getLegGameId } from './entries';
import { findOption, getFlattenedLineGroupInfo, getUniqueIdForLineGroup } from './line_groups';
import { isLineGroupDisabledInArea, type PlaceOfPlay } from './pricing';
import { getPositionRank } from './sports';
import type { LineGroup, Parlay, ParlayLeg, WagerType } from './types';
import { getLineSortWagerType, getLinesSortRank, getWagerRankForPosition } from './wager_types';

const UNRANKED = 100;

type Key = number | string | boolean;

const compareKeys = (one: Key, other: Key) => {
  if (typeof one === 'string') return compareNames(one, String(other));
  return Number(one) - Number(other);
};

/** Orders by several keys in turn, lowest first. Each item's keys are worked out once. */
function orderBy<Item>(items: readonly Item[], getKeys: (item: Item) => readonly Key[]): Item[] {
  return items
    .map((item) => ({ item, keys: getKeys(item) }))
    .sort(({ keys: ones }, { keys: others }) => {
      for (const [index, key] of ones.entries()) {
        const order = compareKeys(key, others[index]);
        if (order) return order;
      }
      return 0;
    })
    .map(({ item }) => item);
}

const getPopularity = (group?: LineGroup) => group?.pick_stats?.popularity ?? 0;

/** A player's lines: the wanted kind, then what is picked, what can be picked, and what others pick. */
export const sortLinesForPlayer = (
  groups: readonly LineGroup[],
  chosenKeys: ById<unknown>,
  place: PlaceOfPlay | null | undefined,
  preferredWagerType?: WagerType,
): LineGroup[] =>
  orderBy(groups, (group) => {
    const { wagerType = '' } = getFlattenedLineGroupInfo(group);
    return [
      wagerType !== preferredWagerType,
      !(getUniqueIdForLineGroup(group) in chosenKeys),
      isLineGroupDisabledInArea(group, place),
      -getPopularity(group),
      getLinesSortRank(group.sport, wagerType) ?? UNRANKED,
    ];
  });

/** A player of the board with his lines. */
export interface PlayerWithLines {
  player?: { position?: string | null } | null;
  lines: readonly LineGroup[];
  popularity?: number;
}

/** The higher his main line, the earlier; of equal ones, the one that more is expected to pass. */
function getMainLineValue(sport: string, { player, lines }: PlayerWithLines): number {
  const main = getLineSortWagerType(sport, player?.position ?? undefined);
  if (!main) return 0;
  const group = lines.find(({ options }) => options[0]?.wager_type === main);
  const value = group?.options[0]?.outcome_value ?? 0;
  const multiplier = Number(findOption(group, 'over')?.payout_multiplier ?? 0);
  return Number.isNaN(multiplier) ? value : value + 1 - Math.min(multiplier, 100) / 101;
}

const SPORTS_BY_POSITION = ['nfl', 'cfb', 'mlb'];

export function sortPlayersByLines<Entry extends PlayerWithLines>(
  sport: string,
  players: readonly Entry[],
  place: PlaceOfPlay | null | undefined,
  wagerType?: WagerType,
): Entry[] {
  const filter = wagerType && wagerType.toLowerCase() !== 'all' ? wagerType : undefined;
  const getScore = ({ lines, popularity = 0 }: Entry) => {
    if (!filter) return popularity;
    const line = lines.find((group) => getFlattenedLineGroupInfo(group).wagerType === filter);
    return line ? 1 + getPopularity(line) : 0;
  };
  return orderBy(players, (entry) => [
    -getScore(entry),
    SPORTS_BY_POSITION.includes(sport)
      ? (getPositionRank(sport, entry.player?.position ?? undefined) ?? UNRANKED)
      : 0,
    entry.lines.every((group) => isLineGroupDisabledInArea(group, place)),
    -getMainLineValue(sport, entry),
  ]);
}

/** Puts an entry's picks in the order in which their games are played, in the list itself. */
export function sortLinesLegsLineGroup(legs: ParlayLeg[]): ParlayLeg[] {
  const ordered = orderBy(legs, (leg) => {
    const { subject, score, wager_type = '' } = leg.line ?? {};
    return [
      score?.start_time ?? 0,
      subject?.team ?? '',
      getPositionRank(subject?.sport, subject?.position) ?? 0,
      getLegGameId(leg) ?? '',
      getWagerRankForPosition(subject?.sport ?? '', subject?.position, wager_type) ?? 0,
    ];
  });
  legs.splice(0, legs.length, ...ordered);
  return legs;
}

const isLive = ({ line }: ParlayLeg) => line?.score?.status === 'in_game';

function getProgress({ legs }: Parlay): number {
  const all = legs ?? [];
  if (all.every(isLive)) return 0;
  if (all.some(isLive)) return 1;
  if (all.some(({ status }) => status === 'lost')) return 4;
  return all.some(({ status }) => status === 'won') ? 2 : 3;
}

/** What is decided now comes first, what is lost already comes last. */
export const orderParlaysByProgress = (parlays: readonly Parlay[]) =>
  orderBy(parlays, (parlay) => [getProgress(parlay)]);

const FINAL_STATUSES = ['won', 'lost', 'canceled'];

export const isSettled = ({ status }: Parlay) => FINAL_STATUSES.includes(status);

/** When the last of its picks was decided. */
const getEnd = ({ legs, created }: Parlay) =>
  Math.max(created, ...(legs ?? []).map(({ graded_at }) => graded_at ?? 0));

/** A section's header, or an entry below it. */
export type EntryRow = string | Parlay;

const section = (header: string, parlays: readonly Parlay[]): EntryRow[] =>
  parlays.length > 0 ? [header, ...parlays] : [];

function listOpen(parlays: readonly Parlay[]): EntryRow[] {
  const ordered = orderParlaysByProgress(parlays.filter((parlay) => !isSettled(parlay)));
  const isPlaying = ({ legs }: Parlay) => (legs ?? []).some(isLive);
  return [
    ...section('Live', ordered.filter(isPlaying)),
    ...section(
      'Upcoming',
      ordered.filter((parlay) => !isPlaying(parlay)),
    ),
  ];
}

/** The newest day first. */
function listSettled(parlays: readonly Parlay[]): EntryRow[] {
  const byDay = new Map<string, Parlay[]>();
  for (const parlay of orderBy(parlays.filter(isSettled), (one) => [-getEnd(one)])) {
    const day = formatDay(getEnd(parlay));
    byDay.set(day, [...(byDay.get(day) ?? []), parlay]);
  }
  return [...byDay].flatMap(([day, entries]) => section(day, entries));
}

/** The user's own entries, as one of the two tabs lists them. */
export const sortFilteredParlays = (
  parlays: readonly Parlay[],
  type: 'active' | 'completed',
): EntryRow[] => (type === 'active' ? listOpen(parlays) : listSettled(parlays));

/** A squad's entries: by their progress, or those that most have copied first. */
export const addHeadersAndSortFilteredParlays = (
  parlays: readonly Parlay[],
  isByPopularity?: boolean,
): EntryRow[] =>
  isByPopularity
    ? orderBy(parlays, ({ display_data: data }) => [-(data?.copies_count ?? 0)])
    : [...listOpen(parlays), ...listSettled(parlays)];
