import type { RootState } from '@/core/store';
import type { RosterDraftPick } from '@/rules/league';
import { getIsLeagueMockDraft } from './kinds';
import { getDraftSize, getPickNumber, getSlotsByRoster, invertDraftOrder } from './pick_order';
import { getDisplayDataFromRosterSlot } from './texts';
import type {
  Draft,
  DraftOrder,
  DraftPicksTradedMap,
  DraftRoster,
  DraftSettings,
  DraftType,
  PickHolder,
} from './types';

export type RostersById = Readonly<Partial<Record<string, DraftRoster>>>;

type TradedCell = { slot: number; user: PickHolder; displayName?: string };

const UNKNOWN_HOLDER: PickHolder = { display_name: '(TRADED)' };

/** What of a draft decides where its traded picks stand. */
type TradedBoard = Partial<
  Pick<Draft, 'type' | 'season' | 'status' | 'metadata' | 'draft_order' | 'usersInDraft'>
>;

/** The league that a mock draft imitates: its own draft says whom each slot stands for. */
export interface MockedLeague {
  draftOrder?: DraftOrder | null;
  members?: Readonly<Partial<Record<string, PickHolder>>>;
}

function placeTrade(
  draft: TradedBoard,
  rosters: RostersById,
  slots: ReturnType<typeof getSlotsByRoster>,
  trade: RosterDraftPick,
) {
  const holding = rosters[trade.owner_id];
  const slot = slots[trade.roster_id];
  if (!holding || !slot) return undefined;
  const holderSlot = slots[trade.owner_id];
  const user: PickHolder =
    draft.usersInDraft?.find(({ user_id }) => user_id === holding.owner_id) ??
    (holderSlot ? { display_name: `Team ${holderSlot}` } : UNKNOWN_HOLDER);
  return { slot, user, displayName: user.user_display_name ?? user.display_name };
}

/** In a league's mock draft slot n stands for roster n, but whoever sits there makes its picks. */
function placeMockTrade(
  { draftOrder, members }: MockedLeague,
  draft: TradedBoard,
  rostersBySlot: readonly DraftRoster[],
  { roster_id: slot, owner_id: holderSlot }: RosterDraftPick,
): TradedCell {
  const userId = invertDraftOrder(draft.draft_order)[holderSlot];
  if (userId) {
    const { displayName } = getDisplayDataFromRosterSlot(holderSlot - 1, { userId }, draft);
    const user = draft.usersInDraft?.find(({ user_id }) => user_id === userId);
    return { slot, user: user ?? { user_id: userId }, displayName };
  }
  const memberId = invertDraftOrder(draftOrder)[holderSlot];
  const { display_name }: PickHolder = members?.[memberId ?? ''] ?? UNKNOWN_HOLDER;
  const sitsElsewhere = rostersBySlot.some(({ owner_id }) => owner_id && owner_id === memberId);
  const displayName = sitsElsewhere ? `Team ${holderSlot}` : `${display_name} (${holderSlot})`;
  // Without the id: the pick of an empty slot is nobody's, also when that member looks on.
  return { slot, user: { display_name }, displayName };
}

export function layOutTradedPicks(
  draft: TradedBoard,
  rosters: RostersById,
  trades: readonly RosterDraftPick[],
  rostersBySlot: readonly DraftRoster[],
  mockedLeague: MockedLeague,
): DraftPicksTradedMap {
  const map: Record<number, Record<number, Omit<TradedCell, 'slot'>>> = {};
  if (draft.type === 'auction') return map;
  const slots = getSlotsByRoster(draft, rosters);
  for (const trade of trades.filter(({ season }) => season === draft.season)) {
    const placed = getIsLeagueMockDraft(draft.metadata)
      ? placeMockTrade(mockedLeague, draft, rostersBySlot, trade)
      : placeTrade(draft, rosters, slots, trade);
    if (!placed) continue;
    const { slot, ...cell } = placed;
    map[trade.round - 1] = { ...map[trade.round - 1], [slot - 1]: cell };
  }
  return map;
}

export function getMockedLeague(
  { league, draft: { draftsMap } }: RootState,
  { metadata }: Pick<Draft, 'metadata'>,
): MockedLeague {
  const leagueId = metadata?.league_id ?? '';
  return {
    draftOrder: draftsMap[league.leaguesMap[leagueId]?.draft_id ?? '']?.draft_order,
    members: league.usersInLeagueMap[leagueId],
  };
}

export function getDraftPicksTradedMap(
  state: RootState,
  draft: Draft,
  rosters: RostersById,
  trades: readonly RosterDraftPick[],
  rostersBySlot: readonly DraftRoster[] = [],
): DraftPicksTradedMap {
  const mocked = getIsLeagueMockDraft(draft.metadata) ? getMockedLeague(state, draft) : {};
  return layOutTradedPicks(draft, rosters, trades, rostersBySlot, mocked);
}

type ByNumber = Partial<Record<number, number>>;

/** Pick number → the roster that holds the pick now, and → the one that it came from. */
export function getDraftPicksTradedForAndAwayMap(
  type: DraftType,
  teams: number,
  trades: readonly RosterDraftPick[],
  slotByRosterId: Readonly<ByNumber>,
  settings: DraftSettings | null | undefined,
  isLeagueMock: boolean,
) {
  const picksTradedForMap: ByNumber = {};
  const picksTradedAwayMap: ByNumber = {};
  for (const { roster_id, owner_id, round } of type === 'auction' ? [] : trades) {
    const slot = isLeagueMock ? roster_id : slotByRosterId[roster_id];
    if (!slot) continue;
    const pickNumber = getPickNumber(slot - 1, round - 1, teams, type, settings);
    picksTradedForMap[pickNumber] = owner_id;
    picksTradedAwayMap[pickNumber] = roster_id;
  }
  return { picksTradedForMap, picksTradedAwayMap };
}

/** A slot's first pick from that number on, or −1; in an auction, its next nomination. */
export const getUserNextPick = (pickNumber: number, slot: number, draft: Draft) =>
  getUserNextPickWithDraftPickTrading(pickNumber, slot, draft, undefined);

/** The same among the picks that the user's roster holds now. */
export function getUserNextPickWithDraftPickTrading(
  pickNumber: number,
  slot: number,
  draft: Draft,
  rosterId: number | undefined,
  trades: readonly RosterDraftPick[] = [],
  slotIndexByRosterId: Readonly<ByNumber> = {},
): number {
  const { teams, rounds, picks } = getDraftSize(draft);
  if (draft.type === 'auction') {
    const ahead = slot - Number(draft.metadata?.nominating_slot || 0);
    return pickNumber + (ahead >= 0 ? ahead : teams + ahead);
  }
  const numberOf = (slotIndex: number, roundIndex: number) =>
    getPickNumber(slotIndex, roundIndex, teams, draft.type, draft.settings);
  const held = new Set(
    Array.from({ length: slot > 0 ? rounds : 0 }, (_, index) => numberOf(slot - 1, index)),
  );
  for (const { roster_id, owner_id, round, season } of trades) {
    const slotIndex = slotIndexByRosterId[roster_id];
    if (slotIndex === undefined || season !== draft.season) continue;
    if (owner_id === rosterId) held.add(numberOf(slotIndex, round - 1));
    else held.delete(numberOf(slotIndex, round - 1));
  }
  const toCome = [...held].filter((number) => number >= pickNumber && number <= picks);
  return toCome.length > 0 ? Math.min(...toCome) : -1;
}
