import isEqual from 'fast-deep-equal';
import { StringBuilder } from '@/utils/string_builder';
import { getSquadSports } from './sports';
import type {
  InGameLineGroupsMap,
  LineGroup,
  LineOption,
  LinePickPercentage,
  LinePromotion,
  LineStatus,
  LineSubject,
  MyPromoLinesMap,
  Parlay,
  PickPercentagesMap,
  PlayerOfLine,
  SportLines,
} from './types';
import { isSupportedWagerTypeForSport } from './wager_types';

/** A line group, one of its options, or a record that tells of one. */
type AnyLine = Partial<LineSubject> &
  Partial<Pick<LineOption, 'outcome_type' | 'outcome_value' | 'subject' | 'status'>> & {
    options?: readonly LineOption[];
  };

export interface FlatLine {
  outcomeType?: string;
  outcomeValue?: number;
  wagerType?: string;
  subjectType?: string;
  subject?: PlayerOfLine;
  subjectId?: string;
  sport?: string;
  status: LineStatus;
}

/** What a group says of itself, or else what its first option says. */
export function getFlattenedLineGroupInfo(line: AnyLine): FlatLine {
  const option: Partial<LineOption> | undefined = line.options?.[0];
  return {
    outcomeType: line.outcome_type || option?.outcome_type,
    outcomeValue: line.outcome_value || option?.outcome_value,
    wagerType: line.wager_type || option?.wager_type,
    subjectType: line.subject_type || option?.subject_type,
    subject: line.subject || option?.subject,
    subjectId: line.subject_id || option?.subject_id,
    sport: line.sport || option?.sport,
    status: line.status || option?.status || 'active',
  };
}

/** The same for a group, its options, the legs on it and its promoted copy. */
export function getUniqueIdForLineGroup(line: AnyLine): string {
  const { wagerType, subjectType, subjectId } = getFlattenedLineGroupInfo(line);
  const gameId = line.game_id;
  return StringBuilder.Store.Dfs.PromoLineGroupId({ gameId, wagerType, subjectType, subjectId });
}

export function isSamePlayer(one: AnyLine, other: AnyLine): boolean {
  const [first, second] = [getFlattenedLineGroupInfo(one), getFlattenedLineGroupInfo(other)];
  return !!first.subjectId && first.subjectId === second.subjectId && first.sport === second.sport;
}

export const findOption = (group: LineGroup | undefined, outcome: string | undefined) =>
  group?.options.find((option) => option.outcome === outcome);

export const findLine = (group: LineGroup | undefined, lineId: string | undefined) =>
  group?.options.find((option) => option.line_id === lineId);

export const getOutcomeForLineGroup = (group: LineGroup, lineId: string) =>
  findLine(group, lineId)?.outcome;

export const getOutcomesForLineGroup = (group: LineGroup) =>
  group.options.map(({ outcome }) => outcome);

export const getMultiplierForLineInGroup = (group: LineGroup, lineId: string) =>
  findLine(group, lineId)?.payout_multiplier;

export const getMultiplierForOutcomeInLineGroup = (group: LineGroup, outcome: string) =>
  findOption(group, outcome)?.payout_multiplier;

export const isPromoLine = ({ line_type }: LineGroup) => line_type === 'line_promotion';

export const hasPromoLine = (groups: readonly LineGroup[]) => groups.some(isPromoLine);

/** Whether both sides are there, on the same player and value. */
export function validateLineGroup(group: LineGroup | null | undefined): boolean {
  const [one, other, ...more] = group?.options ?? [];
  const isValid =
    !!group &&
    (one?.outcome_type !== 'over_under' ||
      (!!other &&
        more.length === 0 &&
        one.outcome !== other.outcome &&
        one.subject_id === other.subject_id &&
        one.subject_type === other.subject_type &&
        one.outcome_value === other.outcome_value));
  if (!isValid) console.log('[Validation Error] Found invalid line group', group);
  return isValid;
}

interface Taken {
  key: string;
  playerId: string;
  group: LineGroup;
}

/** The groups of an answer or a batch that count, each in its newest copy. */
function takeNewest(
  lineGroups: readonly (LineGroup | null | undefined)[],
  held: InGameLineGroupsMap,
  sports: readonly string[],
  merge: boolean,
): Taken[] {
  const taken: Taken[] = [];
  for (const incoming of lineGroups) {
    if (!incoming) continue;
    const { wagerType, subjectId = '' } = getFlattenedLineGroupInfo(incoming);
    const { sport, updated_at: time } = incoming;
    if (!sports.includes(sport) || !isSupportedWagerTypeForSport(sport, wagerType)) continue;

    const key = getUniqueIdForLineGroup(incoming);
    const copy: LineGroup | undefined = held[key];
    const isCopyNewer = !!copy?.updated_at && !!time && copy.updated_at > time;
    if (merge && isCopyNewer) continue;
    // A group that has not changed keeps its reference, and so its card is not drawn again.
    const newest = isCopyNewer || isEqual(copy, incoming) ? copy : incoming;
    taken.push({ key, playerId: subjectId, group: newest });
  }
  return taken;
}

const readGameId = ({ game_id }: LineGroup) => game_id;

const NO_LINES: SportLines = { lineGroupsMap: {}, lineGroupsByPlayerIdMap: {} };

/**
 * Lays the lines of a sport over those held: a whole answer takes their place, a live batch
 * (`merge`) is added to them. Neither ever puts an older copy in place of a newer one.
 */
export function preProcessLineGroups(
  lineGroups: unknown,
  previous: SportLines = NO_LINES,
  merge = false,
): SportLines {
  if (!Array.isArray(lineGroups)) return previous;
  const held = previous.lineGroupsMap;
  const groups = merge ? { ...held } : {};
  const byPlayer = merge ? { ...previous.lineGroupsByPlayerIdMap } : {};
  const reopened = new Set<string>();

  for (const { key, playerId, group } of takeNewest(lineGroups, held, getSquadSports(), merge)) {
    const isClosed = group.status === 'closed';
    if (isClosed && !merge) continue;
    const keys = byPlayer[playerId] ?? [];
    if (isClosed) {
      byPlayer[playerId] = keys.filter((other) => other !== key);
      if (byPlayer[playerId].length === 0) delete byPlayer[playerId];
    } else if (!keys.includes(key)) {
      byPlayer[playerId] = [...keys, key];
      if (merge && keys.length > 0) reopened.add(playerId);
    }
    const stats = held[key]?.pick_stats;
    groups[key] = group.pick_stats || !stats ? group : { ...group, pick_stats: stats };
  }
  // Answers come in the order of the games: a player's next one comes first, also after a pause.
  const games = reopened.size > 0 ? [...new Set(Object.values(groups).map(readGameId))] : [];
  const placeOf = (key: string) => games.indexOf(groups[key].game_id);
  for (const id of reopened)
    byPlayer[id] = [...(byPlayer[id] ?? [])].sort((one, other) => placeOf(one) - placeOf(other));
  return { ...previous, lineGroupsMap: groups, lineGroupsByPlayerIdMap: byPlayer };
}

/** The same for the lines of one running game; `sports` are those with such lines. */
export function preProcessInGameLineGroups(
  lineGroups: unknown,
  previous: InGameLineGroupsMap = NO_LINES.lineGroupsMap,
  merge = false,
  sports = getSquadSports(),
): InGameLineGroupsMap {
  if (!Array.isArray(lineGroups)) return previous;
  const groups = merge ? { ...previous } : {};
  for (const { key, group } of takeNewest(lineGroups, previous, sports, merge)) {
    if (merge || group.status !== 'closed') groups[key] = group;
  }
  return groups;
}

/** Files the shares of a day, or of a week, under the player in his game, or also in his week. */
export function preProcessPickPercentages(
  records: unknown,
  week?: number | string,
): PickPercentagesMap {
  const map: Record<string, LinePickPercentage[]> = {};
  const { PickPercentagesByWeekKey, PickPercentagesByGameIdKey } = StringBuilder.QueryCache.Dfs;
  for (const record of Array.isArray(records) ? (records as LinePickPercentage[]) : []) {
    const { sport, season, season_type, game_id, subject_type, subject_id } = record;
    const subject = {
      sport,
      season,
      seasonType: season_type,
      subjectType: subject_type,
      subjectId: subject_id,
    };
    const keys = [PickPercentagesByGameIdKey({ ...subject, gameId: game_id })];
    if (week) keys.unshift(PickPercentagesByWeekKey({ ...subject, week }));
    for (const key of keys) {
      map[key] ??= [];
      map[key].push(record);
    }
  }
  return map;
}

/** Marks each graded line of an entry as hit or missed. Reaching the value exactly is a hit. */
export function preProcessParlayResults(parlay: Parlay): void {
  for (const { line } of parlay.legs ?? []) {
    const reached = Number.parseFloat(line?.metadata?.recorded_result ?? '');
    // Whoever didn't play has neither hit nor missed.
    if (!line || Number.isNaN(reached)) continue;
    const isHit =
      line.outcome === 'under' ? reached <= line.outcome_value : reached >= line.outcome_value;
    line.result = isHit ? 'won' : 'lost';
  }
}

/** Files promotions by sport, under the keys of their lines. */
export function indexPromotions(promotions: readonly (LinePromotion | null)[]): MyPromoLinesMap {
  const bySport: Record<string, Record<string, LinePromotion>> = {};
  for (const promotion of promotions) {
    if (!promotion) continue;
    bySport[promotion.sport] ??= {};
    bySport[promotion.sport][getUniqueIdForLineGroup(promotion)] = promotion;
  }
  return bySport;
}
