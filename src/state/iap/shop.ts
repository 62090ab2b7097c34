import type { Failure } from '@/core/api';
import type { MascotItemType } from '@/core/services';
import { type Operation, serverOperation, storeAction } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import { makeOnce } from '@/state/make_once';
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

const completeRotation = (itemTypes: MascotItemType[] = []) =>
  ({ type: 'iap/ROTATE_ITEM_TYPES_COMPLETED', itemTypes }) as const;

/** Pays for another lineup before its time, once. That one has come is told by the cookie that it cost. */
export const rotateItems =
  (ownedItems: readonly { id: string }[]): Lineup =>
  async (dispatch, getState) => {
    const readCookies = () => getState().auth.user?.cookies ?? 0;
    let offered: MascotItemType[] | undefined;
    const reload: Operation<Promise<Partial<Failure>>> = async (next) => {
      const [lineup, account] = await Promise.all([
        next(getRotationItems()),
        next(reloadAccount()),
      ]);
      if (!Array.isArray(lineup)) return lineup;
      offered = lineup;
      return account;
    };
    const rotate = serverOperation({
      request: () => requests.newRotationRequest(),
      completed: completeRotation,
      failed: { type: 'iap/ROTATE_ITEM_TYPES_ERROR' },
      reload,
      // Each one makes the next dearer.
      isMadeOnce: true,
    });
    const {
      itemTypes,
      errors = [],
      ...failure
    } = await dispatch(
      makeOnce<{ itemTypes: MascotItemType[] }, number>({
        name: 'lineup',
        question: 'Your new mascots may still be on their way. Pay for others?',
        costsMoney: true,
        readBefore: readCookies,
        reload,
        find: (cookies) =>
          offered && readCookies() < cookies
            ? dispatch(storeAction(completeRotation(offered)))
            : undefined,
        make: () => dispatch(correctedIfRefused(rotate)),
      }),
    );
    if (!itemTypes) return { ...failure, errors };
    return itemTypes.map((type) =>
      ownedItems.some(({ id }) => id === type.id) ? { ...type, owned: true } : type,
    );
  };

export const setMascotRotationTimerOfLastVisit = () =>
  storeAction({ type: 'iap/SET_MASCOT_ROTATION_TIMER_OF_LAST_VISIT' });

export const setFeaturedMascotsTimer = (timestamp: number) =>
  storeAction({ type: 'iap/SET_FEATURED_MASCOTS_TIMER', timestamp });
