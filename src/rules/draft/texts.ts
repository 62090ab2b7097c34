import { isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { BENCH } from '@/rules/league/slots';
import { getSlotKey, getStartingSlots } from './roster_slots';
import type { Draft, DraftSettings, DraftType } from './types';

const SCORING_LABELS: Partial<Record<string, string>> = {
  std: 'Standard',
  ppr: 'PPR',
  half_ppr: 'Half-PPR',
  dynasty: 'Dynasty',
  '2qb': '2QB',
};

const TYPE_LABELS: Record<DraftType, string> = {
  auction: 'Auction',
  snake: 'Snake',
  linear: 'Linear',
};

const SLOT_LABELS: Partial<Record<string, string>> = {
  FLEX: 'FLEX (W/R/T)',
  WRRB_FLEX: 'FLEX (W/R)',
  REC_FLEX: 'FLEX (W/T)',
  SUPER_FLEX: 'FLEX (W/R/T/Q)',
  IDP_FLEX: 'FLEX (IDP)',
  ADC: 'BOT',
};

const MINUTE = 60;
const HOUR = 60 * MINUTE;

type Described = Pick<Draft, 'type' | 'settings' | 'metadata'> | undefined;

/** Its own name, or one like "12-team PPR Snake". */
export function getDraftName(draft: Described, forceGenerated = false): string {
  if (!draft?.metadata || !draft.settings) return '';
  const { name, scoring_type = '' } = draft.metadata;
  if (name && !forceGenerated) return name;
  const scoring = SCORING_LABELS[scoring_type] ?? '';
  return `${draft.settings.teams}-team ${scoring} ${TYPE_LABELS[draft.type]}`;
}

function describeSeconds(total: number): string {
  const texts = KEYS.pickTimer;
  if (total <= MINUTE) return localize(texts.seconds, { seconds: total });
  if (total === HOUR) return localize(texts.oneHour);
  if (total > HOUR) return localize(texts.hours, { hours: total / HOUR });
  const minutes = Math.floor(total / MINUTE);
  const seconds = total % MINUTE;
  if (seconds === 0) return localize(texts.minutes, { minutes });
  if (seconds === MINUTE / 2) return localize(texts.halfMinutes, { minutes });
  return localize(texts.minSec, { minutes, seconds });
}

export function formatPickTimerSeconds(seconds: number | null | undefined, suffix?: string) {
  if (!seconds || seconds < 0) return '';
  return suffix ? `${describeSeconds(seconds)} ${suffix}` : describeSeconds(seconds);
}

export function getPickTimerSettingText(draft: Described, isLong = true): string {
  const { pick_timer, nomination_timer } = draft?.settings ?? {};
  const [perPick, perNomination, unlimited] = isLong
    ? [localize(KEYS.pickTimer.perPick), 'Per Nom', 'No Time Limit']
    : ['', '', 'None'];
  const pick = formatPickTimerSeconds(pick_timer, perPick) || unlimited;
  const nomination =
    draft?.type === 'auction' && formatPickTimerSeconds(nomination_timer, perNomination);
  return nomination ? `${pick}  ·  ${nomination}` : pick;
}

/** "1 QB, 2 RB, 2 FLEX (W/R/T), 5 BN, 2 IR". A League of Legends team has one of every role. */
export function getRosterPositionsText(
  sport: string,
  slotCounts: DraftSettings | null | undefined,
  reserveSlots = 0,
  taxiSlots = 0,
): string {
  const isLol = isLeagueOfLegends(sport);
  const slots = [...getStartingSlots(sport), ...(isLol ? [] : [BENCH])];
  const counted = slots.map((slot) => ({
    count: slotCounts?.[getSlotKey(slot)] || Number(isLol),
    label: SLOT_LABELS[slot] ?? slot,
  }));
  return [...counted, { count: reserveSlots, label: 'IR' }, { count: taxiSlots, label: 'TAXI' }]
    .filter(({ count }) => count > 0)
    .map(({ count, label }) => `${count} ${label}`)
    .join(', ');
}

/** The head of a board's column, given its roster or its slot. */
export function getDisplayDataFromRosterSlot(
  slotIndex: number,
  item: { owner_id?: string | null; userId?: string } | undefined,
  draft: Pick<Draft, 'usersInDraft'> | undefined,
) {
  const userId = item?.owner_id ?? item?.userId;
  const user = draft?.usersInDraft?.find(({ user_id }) => user_id === userId);
  return {
    displayName: user?.user_display_name || `Team ${slotIndex + 1}`,
    avatar: user?.user_avatar ?? undefined,
  };
}
