import type { Failure } from '@/core/api';
import type { MascotItemType } from '@/core/services';
import { type Operation, serverOperation, storeAction } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import { shareRuns } from '@/utils/take_turns';
import { correctedIfRefused } from './changes';
import * as requests from './requests';

/** The mascots on offer, which the store does not keep, or a record with `errors`. */
type Lineup = Operation<Promise<(MascotItemType & { owned?: boolean })[] | Failure>>;

export const getFeaturedMascots = () =>
  serverOperation({
    request: () => requests.featuredRequest(),
    completed: (itemTypes = []) => ({ type: 'iap/GET_FEATURED_MASCOTS_COMPLETED', itemTypes }),
    failed: { type: 'iap/GET_FEATURED_MASCOTS_ERROR' },
  });

export const getMascotRotationTimer = () =>
  serverOperation({
    request: () => requests.rotationTimeRequest(),
    completed: (time) =>
      time?.refresh_at
        ? { type: 'iap/GET_MASCOT_ROTATION_TIMER_COMPLETED', mascotRotationTimer: time.refresh_at }
        : undefined,
    failed: { type: 'iap/GET_MASCOT_ROTATION_TIMER_ERROR' },
  });

export const getRotationItems = (): Lineup => async (dispatch) => {
  const outcome = await dispatch(
    serverOperation({
      request: () => requests.rotationRequest(),
      completed: (itemTypes = []) => ({ type: 'iap/GET_ROTATION_ITEM_TYPES_COMPLETED', itemTypes }),
      failed: { type: 'iap/GET_ROTATION_ITEM_TYPES_ERROR' },
    }),
  );
  return outcome.errors ? outcome : outcome.itemTypes;
};

const rotate = correctedIfRefused(
  serverOperation({
    request: () => requests.newRotationRequest(),
    completed: (itemTypes = []) => ({ type: 'iap/ROTATE_ITEM_TYPES_COMPLETED', itemTypes }),
    failed: { type: 'iap/ROTATE_ITEM_TYPES_ERROR' },
    reload: (dispatch) => dispatch(reloadAccount()),
    // Each one makes the next dearer.
    isMadeOnce: true,
  }),
);
const shared = shareRuns();

/** Pays for another lineup before its time: for one, however often it is asked for meanwhile. */
export const rotateItems =
  (ownedItems: readonly { id: string }[]): Lineup =>
  async (dispatch, getState) => {
    const outcome = await shared(`${getState().auth.user?.user_id}`, () => dispatch(rotate));
    if (outcome.errors) return outcome;
    return outcome.itemTypes.map((type) =>
      ownedItems.some(({ id }) => id === type.id) ? { ...type, owned: true } : type,
    );
  };

export const setMascotRotationTimerOfLastVisit = () =>
  storeAction({ type: 'iap/SET_MASCOT_ROTATION_TIMER_OF_LAST_VISIT' });

export const setFeaturedMascotsTimer = (timestamp: number) =>
  storeAction({ type: 'iap/SET_FEATURED_MASCOTS_TIMER', timestamp });
