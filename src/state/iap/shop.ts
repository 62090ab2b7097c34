/*
 * Loads the featured and the rotating mascots with the time of the next rotation, and pays for a
 * new lineup. Lineups go back to the caller; the store keeps only the times and the number of paid
 * rotations. `rotateItems` reads the present lineup first, pays through `makeOnce`, and tells a
 * new lineup from the old one by its ids.
 */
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

/**
 * An answer without a time dispatches nothing, so the time and count already held stay.
 */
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
  // A failure is handed on whole, so callers tell the two apart with `Array.isArray`.
  return outcome.errors ? outcome : outcome.itemTypes;
};

/**
 * Shared by the server's answer and by a lineup that was only found on reading, so both raise the
 * count in the same way.
 */
const completeRotation = (itemTypes: MascotItemType[] = []) =>
  ({ type: 'iap/ROTATE_ITEM_TYPES_COMPLETED', itemTypes }) as const;

/**
 * The joined ids stand for the lineup: `fox` and `otter` give `fox,otter`. The order counts, and a
 * lineup without mascots gets an empty id, which `list` below takes for none.
 */
const toLineup = (mascots: MascotItemType[]) => ({
  id: mascots.map(({ id }) => id).join(),
  mascots,
});

/** Pays for another lineup before its time, once. That one has come is told by its mascots. */
export const rotateItems =
  (ownedItems: readonly { id: string }[]): Lineup =>
  async (dispatch) => {
    // Written by `reload` and read by `list`, so it lives as long as this one call.
    let lineup = toLineup([]);
    const reload: Operation<Promise<Partial<Failure>>> = async (next) => {
      const [offered, account] = await Promise.all([
        next(getRotationItems()),
        next(reloadAccount()),
      ]);
      // On failure the lineup read before is kept, and the errors go to whoever asked for the
      // reload.
      if (!Array.isArray(offered)) return offered;
      lineup = toLineup(offered);
      return account;
    };
    const rotate = serverOperation({
      request: () => requests.newRotationRequest(),
      completed: completeRotation,
      failed: { type: 'iap/ROTATE_ITEM_TYPES_ERROR' },
      reload,
      // Each one makes the next dearer.
      counts: true,
    });
    // Tells whether the answer itself has already raised the count.
    let isCounted = false;
    const { lineup: made, ...failure } = await dispatch(
      makeOnce({
        name: 'lineup',
        question: 'Your new mascots may still be on their way. Pay for others?',
        costsMoney: true,
        reload,
        makes: 'lineup',
        id: 'id',
        // Until it has been read there is none.
        list: () => (lineup.id ? [lineup] : []),
        // The old lineup has to be known before paying, or a new one could not be recognised. If
        // it cannot be read, the errors are returned.
        async prepare() {
          const { errors } = await dispatch(reload);
          return errors && { errors };
        },
        async make() {
          const { itemTypes, ...outcome } = await dispatch(correctedIfRefused(rotate));
          isCounted = !!itemTypes;
          return itemTypes ? { lineup: toLineup(itemTypes) } : outcome;
        },
      }),
    );
    // The empty list comes first, so that the result has `errors` even when the failure brings
    // none, and real errors replace it.
    if (!made) return { errors: [], ...failure };
    // If the answer is lost but the new lineup is found by reading, no completed action has run. A
    // count of 2 then becomes 3 here, and only once.
    if (!isCounted) dispatch(storeAction(completeRotation(made.mascots)));
    return made.mascots.map((type) =>
      ownedItems.some(({ id }) => id === type.id) ? { ...type, owned: true } : type,
    );
  };

export const setMascotRotationTimerOfLastVisit = () =>
  storeAction({ type: 'iap/SET_MASCOT_ROTATION_TIMER_OF_LAST_VISIT' });

export const setFeaturedMascotsTimer = (timestamp: number) =>
  storeAction({ type: 'iap/SET_FEATURED_MASCOTS_TIMER', timestamp });
