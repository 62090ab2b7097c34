/*
 * Checks the limits and the self-exclusion from the rule for one amount up to whole flows through
 * the screens. A table runs findLimitFault by itself; the flows then drive the real store and a
 * live session that can be told to lose or refuse an operation. Afterwards they read the store,
 * the switches, the alerts and the toasts. Session, store and recorder are shared by the file, and
 * signing in anew separates what the server holds from what the device remembers.
 */
import { payEntryFee } from '@sandbox/wallet/entry_fees';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { LimitIdentifier } from '@/constants/play_limits';
import { appStore } from '@/core/store';
import { PicksIndexScreen } from '@/features/picks/picks_index_screen';
import { getCurrentMainRouteData } from '@/navigation';
import { getDepositReturnUrl } from '@/rules/wallet';
import { login } from '@/state/auth';
import { isDisableDfs } from '@/state/preference';
import {
  getIsSelfExclusionActive,
  getLimitsOnPlay,
  getSelfExclusion,
} from '@/state/responsible_gaming';
import { endSession } from '@/state/session';
import {
  getApplePayDepositUrl,
  getCcDepositUrl,
  getDepositUrl,
  getNonBankDepositUrl,
} from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { recordBus } from '@/test/record_bus';
import { renderScreen, renderScreenWithLayers } from '@/test/render_screen';
import { press } from '@/test/user';
import { openDeposit } from '../open_deposit';
import { preparePayment } from '../road/prepare_payment';
import { writeDuration } from './exclusion/durations';
import { SelfExclusionConfirmationScreen } from './exclusion/self_exclusion_confirmation_screen';
import { SelfExclusionSelectScreen } from './exclusion/self_exclusion_select_screen';
import { findLimitFault } from './limit_rows';
import { LimitsOnPlaySettingsScreen } from './limits_on_play_settings_screen';

const session = liveSession();
const { toasts, lastPosted, sayYes } = recordBus();
const { dispatch, getState } = appStore;

const DAY = 24 * 60 * 60;
/**
 * Created is in seconds, as findLockEnd expects: 89 days ago is now less 89 × 86,400 = 7,689,600.
 * The frequency can stay monthly because the rows that use this are about deposits.
 */
const setAgo = (days: number, amount: number) => ({
  amount,
  created: Date.now() / 1000 - days * DAY,
  expiration: null,
  frequency: 'monthly',
});

// The rows stand close to the edges: 60,000 passes and 60,001 doesn't, a block of 89 days is
// locked and one of 91 is free. The last row raises an alert that is one day old, which shows that
// the lock is for blocks alone.
test.each<[LimitIdentifier, number, ReturnType<typeof setAgo> | undefined, RegExp | undefined]>([
  ['limit_deposit_block', 60_000, undefined, undefined],
  ['limit_deposit_alert', 60_001, undefined, /^The maximum amount is \$60,000$/],
  ['limit_contest_entry_alert', 0, undefined, /^The minimum amount is 1 contest$/],
  ['limit_contest_fee_block', 4, undefined, /^The minimum amount is \$5$/],
  ['limit_contest_fee_alert', 12.5, undefined, /^Whole dollars only$/],
  [
    'limit_deposit_block',
    201,
    setAgo(89, 200),
    /^Limit can't be increased until \d\d\/\d\d\/\d\d$/,
  ],
  ['limit_deposit_block', 199, setAgo(89, 200), undefined],
  ['limit_deposit_block', 201, setAgo(91, 200), undefined],
  ['limit_deposit_alert', 201, setAgo(1, 200), undefined],
])('%s may be %d or not', (identifier, amount, held, fault) => {
  const found = findLimitFault(identifier, amount, held);
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
});

/**
 * Hands back what fireEvent gives, so that a test can wait for the handler at once or first answer
 * an alert that the handler is waiting for.
 */
const flip = (name: string, isOn: boolean) =>
  fireEvent(screen.getByLabelText(name), 'valueChange', isOn);
/**
 * The position is in one prop or the other, depending on the element that carries the label. With
 * || a value of false would fall through to the second prop.
 */
const isOn = (name: string) =>
  screen.getByLabelText(name).props.value ?? screen.getByLabelText(name).props.on;

/** The same person, who signs in on a device that knows nothing yet. */
async function signInElsewhere() {
  await endSession(dispatch);
  await dispatch(login('ada', 'touchdown1'));
}

it('holds a block that was set here on every device, and puts an unsaved switch back', async () => {
  await session.followOwnTopic();
  await renderScreenWithLayers(<LimitsOnPlaySettingsScreen />);
  await flip('Deposit block', true);
  await screen.findByText('$5 - $60,000');
  // The screen has a cross too.
  const crosses = screen.getAllByRole('button', { name: 'Close' });
  // The sheet is rendered after the header, so its cross is the last one.
  await fireEvent.press(crosses.at(-1)!);
  // Closing without saving drops the position that was ahead, and with no limit held the switch
  // falls back to off.
  await waitFor(() => expect(isOn('Deposit block')).toBe(false));

  await flip('Deposit block', true);
  await waitFor(() => screen.getByText('$5 - $60,000'));
  // The switch has that name too, and the field comes when the sheet has risen.
  const findField = () => screen.getAllByLabelText('Deposit block').at(-1)!;
  // A switch has no maxLength, so waiting for one makes sure that the text goes into the field.
  await waitFor(() => expect(findField().props.maxLength).toBeDefined());
  fireEvent.changeText(findField(), '150');
  await press('SAVE');
  await waitFor(() => expect(lastPosted('alert')?.title).toBe('Would you like to save?'));
  // Saving a block waits for the answer to the question, so nothing may have reached the store
  // yet.
  expect(getLimitsOnPlay(getState())).toEqual({});
  // It holds all the same, and nobody should read that it doesn't.
  await session.control('lose', { operation: 'set_responsible_gaming_limit' });
  await sayYes();
  // The mark needs a held block with its creation time, so finding it shows that the limit arrived
  // although the operation was lost.
  await screen.findByText(/^until/);
  // The pencil is disabled while a request runs. Only once it is enabled again does the unchanged
  // last alert prove that no failure was reported.
  await waitFor(() => expect(screen.getByLabelText('Edit Deposit block')).toBeEnabled());
  expect(lastPosted('alert')?.title).toBe('Would you like to save?');
  screen.unmount();

  await signInElsewhere();
  // Not awaited here, because the payment waits until its alert is answered below. The amount is
  // one dollar over the block of 150, which this sign-in can only know from the server.
  const stopped = dispatch(preparePayment('deposit', 151));
  await waitFor(() => expect(lastPosted('alert')?.title).toBe('Deposit Limit Reached'));
  lastPosted('alert')!.resolve(0);
  expect(await stopped).toEqual({});
});

it('takes back a removal that the server refuses', async () => {
  await session.followOwnTopic();
  // Set through the API, so that the screen meets a limit that it didn't save itself.
  await session.askAs(
    'ada',
    'mutation { set_responsible_gaming_limit(identifier: "limit_deposit_alert", frequency: "monthly", amount: 250) { amount } }',
  );
  await renderScreen(<LimitsOnPlaySettingsScreen />);
  await screen.findByText('$250');
  await session.control('refuse', { operation: 'clear_responsible_gaming_limit' });
  // Kept for later: the handler's promise settles only after the failure alert has been answered,
  // so awaiting it here would hang the test.
  const flipped = flip('Deposit alert', false);
  await waitFor(() => expect(lastPosted('alert')?.title).toBe('Could not remove Deposit alert'));
  lastPosted('alert')!.resolve(0);
  await flipped;
  // The refusal dropped the position that was ahead, and the alert of 250 is still held, so the
  // switch reads on again.
  expect(isOn('Deposit alert')).toBe(true);
});

it('excludes for ever when that is chosen, wherever the user signs in', async () => {
  // Durations are in days. The uneven one is 45, a month and a half, which is written as 2 months.
  expect([45, 180, 365, 1825].map(writeDuration)).toEqual([
    '2 months',
    '6 months',
    '1 year',
    '5 years',
  ]);
  await renderScreen(<SelfExclusionSelectScreen />);
  // Indefinite has null as its duration, yet it must count as a choice, so the button is checked
  // before and after it is picked.
  expect(screen.getByRole('button', { name: 'NEXT' })).toBeDisabled();
  await press('Indefinite', 'radio');
  expect(screen.getByRole('button', { name: 'NEXT' })).toBeEnabled();
  screen.unmount();

  await renderScreen(<SelfExclusionConfirmationScreen duration={null} />);
  screen.getByText('indefinitely');
  await session.control('lose', { operation: 'set_user_exclusion' });
  await press('AGREE AND CONTINUE');
  await waitFor(() => expect(getIsSelfExclusionActive(getState())).toBe(true));
  // The button is enabled again when the request has ended, so only from here on does an empty
  // list of toasts mean that no error was shown.
  await waitFor(() => expect(screen.getByRole('button', { name: /AGREE/ })).toBeEnabled());
  expect(toasts()).toEqual([]);
  await act(signInElsewhere);
  // After the new sign-in the exclusion has to come from the server. A null expiration means one
  // without end; a missing exclusion would not match.
  await waitFor(() => expect(getSelfExclusion(getState())).toMatchObject({ expiration: null }));
  // This is the flag that SelfExclusionWrapper reads, so the exclusion must set it too.
  expect(isDisableDfs(getState())).toBe(true);
  // A link leads to the picks also while their tab is hidden.
  await renderScreen(<PicksIndexScreen deepLinkLines={[]} />);
  screen.getByRole('heading', { name: 'Self exclusion in effect' });
  screen.unmount();
  await renderMainStack(pages('SelfExclusionStatusScreen'));
  // If a deposit did open, the route would change; the name staying the same shows that none did.
  await act(async () => dispatch(openDeposit()));
  expect(getCurrentMainRouteData().routeName).toBe('SelfExclusionStatusScreen');
  screen.unmount();

  const location = { region: 'CO', country: 'US' };
  const plan = { currencyAmount: 20, location };
  const refusal = { errors: ['You have excluded yourself from paid play.'] };
  // The deposit requests are dispatched without a screen in between, so a hidden button can't be
  // what stops them. Matching the sentence makes sure that the exclusion is the reason and not,
  // say, the location.
  for (const ask of [
    getCcDepositUrl(plan),
    getNonBankDepositUrl(plan),
    getApplePayDepositUrl(plan),
    getDepositUrl({ ...plan, returnUrl: getDepositReturnUrl(20) }),
  ]) {
    expect(await dispatch<Promise<object>>(ask)).toMatchObject(refusal);
  }
  const contest = { type: 'parlay', id: '1' };
  // Wrapped in a function because payEntryFee throws right away, and expect has to make the call
  // itself to catch that.
  const enter = () => payEntryFee(session.world, session.person('ada'), contest, 100);
  expect(enter).toThrow(refusal.errors[0]);
});
