import {
  type Draft,
  type DraftOffer,
  type DraftPick,
  type DraftUser,
  getDraftSize,
} from '@/rules/draft';
import { keepEqual, mergeRecord, withEntry, withEntryAt, withoutEntry } from '@/utils/records';
import type { DraftState } from './state';

type Picks = NonNullable<Draft['draftPicks']>;

/** One place for every pick of the board, and more where a pick lies beyond it. */
export function layOutPicks(draft: Pick<Draft, 'settings'>, picks: Picks): Picks {
  const made = new Map(picks.flatMap((pick) => (pick ? [[pick.pick_no, pick] as const] : [])));
  const length = Math.max(getDraftSize(draft).picks, ...made.keys());
  return Array.from({ length }, (_, index) => made.get(index + 1));
}

/** The first open pick is on the clock: keepers' picks are passed over. */
function settle(draft: Draft): Draft {
  if (!draft.draftPicks) return draft;
  const draftPicks = layOutPicks(draft, draft.draftPicks);
  const open = draftPicks.slice(0, getDraftSize(draft).picks).indexOf(undefined);
  const currentPickNumber = draft.status === 'complete' ? 0 : open + 1;
  return mergeRecord(draft, { draftPicks, currentPickNumber });
}

export const hover = (state: DraftState, draftId: string, playerId?: string): DraftState => ({
  ...state,
  auctionHoveredPlayerId: playerId
    ? withEntry(state.auctionHoveredPlayerId, draftId, playerId)
    : withoutEntry(state.auctionHoveredPlayerId, draftId),
});

const SETTLED = ['draftPicks', 'settings', 'status'] as const;

export function takeDraft(state: DraftState, answer: Draft): DraftState {
  const { draft_id: id } = answer;
  const held: Draft | undefined = state.draftsMap[id];
  const merged = mergeRecord(held, answer);
  const isSettled = held && SETTLED.every((field) => merged[field] === held[field]);
  const draft = isSettled ? merged : settle(merged);
  return { ...state, draftsMap: withEntry(state.draftsMap, id, draft) };
}

export const takeDrafts = (state: DraftState, drafts: readonly Draft[]) =>
  drafts.reduce(takeDraft, state);

/** News of a draft that is not held is dropped: it comes whole when it is read. */
export function changeDraft(
  state: DraftState,
  draftId: string | undefined,
  change: (held: Draft) => Partial<Draft>,
): DraftState {
  const held = state.draftsMap[draftId ?? ''];
  return held ? takeDraft(state, { ...held, ...change(held) }) : state;
}

export const listDrafts = (state: DraftState, drafts: readonly Draft[]): DraftState => ({
  ...takeDrafts(state, drafts),
  drafts: keepEqual(state.drafts, [
    ...new Set([...state.drafts, ...drafts.map(({ draft_id }) => draft_id)]),
  ]),
});

export const unlistDraft = (state: DraftState, draftId: string): DraftState => ({
  ...state,
  drafts: keepEqual(
    state.drafts,
    state.drafts.filter((id) => id !== draftId),
  ),
});

export const placePick = (state: DraftState, draftId: string, pick: DraftPick) =>
  changeDraft(state, draftId, ({ draftPicks }) => ({
    draftPicks: draftPicks && [...draftPicks, mergeRecord(draftPicks[pick.pick_no - 1], pick)],
  }));

export const removePick = (state: DraftState, draftId: string, pickNumber: number) =>
  changeDraft(state, draftId, ({ draftPicks }) => ({
    draftPicks: draftPicks?.filter((pick) => pick?.pick_no !== pickNumber),
  }));

/**
 * Notes a pick as heard live. One that leaves no open place before it, and a keeper's, hides no
 * missed pick: then the number is that before the current pick, and the board does not reload.
 */
export const markHeard = (state: DraftState, draftId: string, pick?: DraftPick) =>
  changeDraft(state, draftId, ({ currentPickNumber = 0 }) => {
    if (!currentPickNumber) return { latestSocketPickNumber: 0 };
    const isAhead = pick && !pick.is_keeper && pick.pick_no > currentPickNumber;
    return { latestSocketPickNumber: isAhead ? pick.pick_no : currentPickNumber - 1 };
  });

export const seatUser = (state: DraftState, draftId: string, user: DraftUser) =>
  changeDraft(state, draftId, ({ usersInDraft = [] }) => {
    const held = usersInDraft.find(({ user_id }) => user_id === user.user_id);
    return {
      usersInDraft: held
        ? usersInDraft.map((other) => (other === held ? mergeRecord(held, user) : other))
        : [...usersInDraft, user],
    };
  });

export const unseatUser = (state: DraftState, draftId: string, userId: string) =>
  changeDraft(state, draftId, ({ usersInDraft }) => ({
    usersInDraft: usersInDraft?.filter(({ user_id }) => user_id !== userId),
  }));

type Offers = readonly DraftOffer[];

/** Each slot's latest amount, of offers that are in order. */
function getLastAmounts(offers: Offers): number[] {
  const amounts: number[] = [];
  for (const { slot, amount } of offers) amounts[slot] = amount;
  return amounts;
}

/** Replaces what is held of a draft's offers. */
export function fileOffers(state: DraftState, draftId: string, offers: Offers): DraftState {
  const all: Record<string, DraftOffer[]> = {};
  for (const offer of offers) {
    all[offer.player_id] ??= [];
    all[offer.player_id].push(offer);
  }
  const last = Object.fromEntries(
    Object.entries(all).map(([playerId, ofPlayer]) => [playerId, getLastAmounts(ofPlayer)]),
  );
  const { allDraftOffersByPlayerId: allHeld, lastDraftOfferByPlayerId: lastHeld } = state;
  return {
    ...state,
    allDraftOffersByPlayerId: withEntry(allHeld, draftId, keepEqual(allHeld[draftId], all)),
    lastDraftOfferByPlayerId: withEntry(lastHeld, draftId, keepEqual(lastHeld[draftId], last)),
  };
}

/** Replaces what is held of the offers for one player: the others may be a whole evening's. */
const fileOffersFor = (
  state: DraftState,
  draftId: string,
  playerId: string,
  offers: Offers,
): DraftState => ({
  ...state,
  allDraftOffersByPlayerId: withEntryAt(
    state.allDraftOffersByPlayerId,
    [draftId, playerId],
    offers,
  ),
  lastDraftOfferByPlayerId: withEntryAt(
    state.lastDraftOfferByPlayerId,
    [draftId, playerId],
    getLastAmounts(offers),
  ),
});

/** The user's own offer comes twice, as an answer and live, and either may be overtaken. */
export function addOffer(state: DraftState, draftId: string, offer: DraftOffer): DraftState {
  const { player_id: playerId, amount } = offer;
  const held = state.allDraftOffersByPlayerId[draftId]?.[playerId] ?? [];
  const others = held.filter((other) => other.amount !== amount);
  const offers = [...others, offer].sort((a, b) => a.amount - b.amount);
  return fileOffersFor(state, draftId, playerId, offers);
}

/** What was offered before a nomination was called off, or a sale undone, counts no more. */
export const dropOffers = (state: DraftState, draftId: string, playerId: string | undefined) =>
  playerId && state.allDraftOffersByPlayerId[draftId]?.[playerId]
    ? fileOffersFor(state, draftId, playerId, [])
    : state;
