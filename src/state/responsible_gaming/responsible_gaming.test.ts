/*
 * Runs limits and self-exclusion against the sandbox through the app's own store. The tests
 * dispatch the module's operations and read the effect from their outcomes or through the
 * selectors. Changes to the sandbox itself, such as an older limit or a lost answer, are made
 * through `session`.
 */
import { limitOf } from '@sandbox/responsible_gaming/limits';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { isDisableDfs } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import * as gaming from '.';

const DAY_SECONDS = 24 * 60 * 60;

const session = liveSession();
const { dispatch, getState } = appStore;
const limits = () => gaming.getLimitsOnPlay(getState());
const setDeposits = (kind: 'alert' | 'block', amount: number) =>
  dispatch(gaming.updateResponsibleGamingLimit(`limit_deposit_${kind}`, 'monthly', amount));

it('shows limits as they are set and cleared, and holds a deposit against them', async () => {
  // Set limits come by the socket with the user's metadata, so the topic is followed before the
  // first is set.
  await session.followOwnTopic();
  await setDeposits('alert', 50);
  // The month's deposits count too, and ada may have made one of $100.
  await setDeposits('block', 300);
  // The operation may end before the metadata arrives, hence the wait.
  await waitFor(() => expect(limits().limit_deposit_block?.amount).toBe(300));

  const { failed } = await dispatch(
    gaming.checkResponsibleGamingLimits([
      { identifier: 'limit_deposit_block', amount: 200 },
      { identifier: 'limit_deposit_alert', amount: 200 },
    ]),
  );
  // The planned 200 alone is over the alert of 50. With $100 already deposited it makes 300, which
  // reaches the block of 300 but does not exceed it.
  expect(failed).toEqual(['limit_deposit_alert']);
  expect(gaming.getIsLimitExceededMap(getState())).toMatchObject({
    limit_deposit_alert: true,
    limit_deposit_block: false,
  });
  dispatch(gaming.resetResponsibleGamingLimitChecks());
  expect(Object.values(gaming.getIsLimitExceededMap(getState()))).not.toContain(true);

  await dispatch(gaming.clearResponsibleGamingLimit('limit_deposit_alert'));
  // A cleared limit loses its key, so only the block is listed.
  await waitFor(() => expect(Object.keys(limits())).toEqual(['limit_deposit_block']));
});

it('lets a block only be lowered for 90 days', async () => {
  const clear = () => dispatch(gaming.clearResponsibleGamingLimit('limit_deposit_block'));
  expect((await setDeposits('block', 4)).errors).toBeDefined();
  await setDeposits('block', 200);
  // Lowering from 200 to 100 is allowed, and 100 is then the new bound: even 101 is refused.
  expect((await setDeposits('block', 100)).errors).toBeUndefined();
  expect((await setDeposits('block', 101)).errors).toBeDefined();
  // Clearing would lift the block altogether, so it is refused like a raise.
  expect((await clear()).errors).toBeDefined();
  // It was set as long ago. For a clock moved so far, a whole season would be played.
  limitOf(session.world, session.person('ada'), 'limit_deposit_block')!.created -= 91 * DAY_SECONDS;
  // The block now looks 91 days old, one more than the 90 it has to stand.
  expect((await clear()).errors).toBeUndefined();
});

it('hides paid picks as soon as the user excludes himself, and never shortens that', async () => {
  await dispatch(gaming.updateUserExclusion(180));
  expect(isDisableDfs(getState())).toBe(true);
  // 90 days would end before the 180 already running. Null, which has no end, is accepted below.
  expect((await dispatch(gaming.updateUserExclusion(90))).errors).toBeDefined();

  await dispatch(gaming.updateUserExclusion(null));
  expect(gaming.getSelfExclusion(getState())?.expiration).toBeNull();
  expect(gaming.getIsSelfExclusionActive(getState())).toBe(true);
});

it('takes what the server holds for the answer to a change that is lost', async () => {
  await session.control('lose', { operation: 'set_responsible_gaming_limit' });
  // The server made the change and only its answer was lost. `findMade` meets the 50 in the state,
  // so the outcome has no errors.
  expect((await setDeposits('alert', 50)).errors).toBeUndefined();
  expect(limits().limit_deposit_alert?.amount).toBe(50);
  await session.control('drop', { operation: 'clear_responsible_gaming_limit' });
  const clear = () => dispatch(gaming.clearResponsibleGamingLimit('limit_deposit_alert'));
  // This time the limit is still held, so nothing shows that the change was made and the outcome
  // is marked as lost.
  expect((await clear()).isLost).toBe(true);
  await session.control('lose', { operation: 'clear_responsible_gaming_limit' });
  // Now the limit is gone from the state, which stands in for the lost answer.
  expect((await clear()).errors).toBeUndefined();
});
