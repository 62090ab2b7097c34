import type { Draft, DraftOffer } from '@/rules/draft';
import type { RosterDraftPick } from '@/rules/league';
import type { Presences } from '@/state/presence';
import type { ById } from '@/utils/records';

/** User id → one entry for each device on which the user has the draft open. */
export type DraftPresences = Presences;

export interface DraftState {
  draftsMap: ById<Draft>;
  /** The ids of the user's drafts. */
  drafts: readonly string[];
  /** Draft → user → true while on autopick. */
  autopickUserIdsByDraft: ById<ById<true>>;
  /** The same as the server last said it: what a refused change goes back to. */
  confirmedAutopickers: ById<ById<true>>;
  draftPresencesMap: ById<DraftPresences>;
  /** Draft → the traded picks of that draft alone; those of a mock draft are between slots. */
  pickTradesByDraft: ById<readonly RosterDraftPick[]>;
  /** Draft → the player at whom the nominating user is looking. */
  auctionHoveredPlayerId: ById<string>;
  /** Draft → player → the offers for him, oldest first. */
  allDraftOffersByPlayerId: ById<ById<readonly DraftOffer[]>>;
  /** Draft → player → each slot's latest amount, at the slot's number. */
  lastDraftOfferByPlayerId: ById<ById<readonly (number | undefined)[]>>;
}

export const initialState: DraftState = {
  draftsMap: {},
  drafts: [],
  autopickUserIdsByDraft: {},
  confirmedAutopickers: {},
  draftPresencesMap: {},
  pickTradesByDraft: {},
  auctionHoveredPlayerId: {},
  allDraftOffersByPlayerId: {},
  lastDraftOfferByPlayerId: {},
};

declare module '@/core/store/types' {
  interface RootState {
    draft: DraftState;
  }
}
