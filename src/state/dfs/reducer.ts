/*
 * Joins the subjects of the DFS state into one reducer and adds its type to the root state. The
 * initial fields are spread into one flat object and the handlers into another. In both a later
 * entry replaces an earlier one of the same name, so fields and action types must be unique across
 * subjects: an action handled by two would reach only the last.
 */
import { createReducer } from '@/core/store';
import { type EligibilityState, eligibilityChanges, initialEligibility } from './eligibility_state';
import { type EntriesState, entryChanges, initialEntries } from './entries_state';
import { type GameDataState, gameDataChanges, initialGameData } from './game_data_state';
import { initialOdds, type OddsState, oddsChanges } from './odds_state';
import { initialOffers, type OffersState, offerChanges } from './offers_state';
import { initialPromotions, type PromotionState, promotionChanges } from './promotions_state';

/** Each subject keeps its fields, and the changes to them, in a file of its own. */
export interface DfsState
  extends EligibilityState,
    EntriesState,
    GameDataState,
    OddsState,
    OffersState,
    PromotionState {}

declare module '@/core/store/types' {
  interface RootState {
    dfs: DfsState;
  }
}

export const reducer = createReducer<DfsState>(
  {
    ...initialEligibility,
    ...initialEntries,
    ...initialGameData,
    ...initialOdds,
    ...initialOffers,
    ...initialPromotions,
  },
  {
    ...eligibilityChanges,
    ...entryChanges,
    ...gameDataChanges,
    ...oddsChanges,
    ...offerChanges,
    ...promotionChanges,
  },
);
