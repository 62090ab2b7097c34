import { act, screen, waitFor } from '@testing-library/react-native';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { readInterruptedProgress } from '@/platform/document_camera';
import { pretend } from '@/platform/pretend';
import { acceptLegalDocument } from '@/state/legal';
import { getAppInfo } from '@/state/preference';
import { myUserProfile } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressWhenShown, typeInto } from '@/test/user';
import { getNow } from '@/utils/dates';
import { findBirthdateFault } from './birthdate';
import { findInterruptedCheck, photographFor, writeCheck } from './interrupted_check';
import { KYCVerificationScreen } from './kyc_verification_screen';
import { findNextStep, toForm } from './wizard';

const session = liveSession();
const { toasts } = recordBus();
const { dispatch, getState } = appStore;

const NATIONAL_ID = ['123', '45', '6789'];

beforeEach(async () => {
  const outside = `${config.app.base_api_url}/outside`;
  buildSettings.locationVerification = { url: `${outside}/location/verify`, key: 'test' };
  buildSettings.documentScanUrl = `${outside}/document_scan`;
  config.socure.key = 'test';
  pretend({
    permissions: { LOCATION: 'granted' },
    position: { latitude: 39.7, longitude: -105 },
    documentPhoto: 'photo',
  });
  await session.followOwnTopic();
  await dispatch(getAppInfo());
  await dispatch(myUserProfile());
  await dispatch(acceptLegalDocument('paid_entry_contests_of_skill'));
});

afterEach(() => pretend());

test.each([
  ['is 18 today', getNow().subtract(18, 'year').format('YYYY-MM-DD'), undefined],
  [
    'will be 18 tomorrow',
    getNow().subtract(18, 'year').add(1, 'day').format('YYYY-MM-DD'),
    'You do not meet the age requirements',
  ],
  ['was born on no day', '1990-02-31', 'Please enter a valid birthdate'],
  ['was born long ago', '0190-02-03', 'Please enter a valid birthdate'],
])('somebody who %s', (_, date, fault) => expect(findBirthdateFault(date)).toBe(fault));

it('asks for terms only while they wait, and for a document only after a refusal', () => {
  expect(findNextStep('location', true)).toBe('terms');
  expect(findNextStep('location', false)).toBe('name');
  expect(findNextStep('terms', false)).toBe('name');
  expect(findNextStep('needsMore', false)).toBe('document');
  expect(findNextStep('document', false)).toBe('review');
  const typed = { region: ' new york', country: undefined };
  expect(toForm(typed)).toMatchObject({ region: 'NY', countryCode: 'US' });
});

/** From the first page to the last question. */
async function answerAll() {
  await pressWhenShown('NEXT');
  await pressWhenShown('CHECK LOCATION');
  await screen.findByText("What's your legal name?");
  typeInto('first name', '  ');
  await press('NEXT');
  await screen.findByText('Please enter your name');
  typeInto('first name', 'ada');
  await press('NEXT');
  await screen.findByText('When were you born?');
  await press('NEXT');
  await screen.findByText("What's your address?");
  typeInto('state', 'Berlin');
  await press('NEXT');
  await screen.findByText('Please enter a U.S. state');
  typeInto('state', 'colorado');
  await press('NEXT');
  await screen.findByText('Social Security Number');
  expect(screen.getByRole('button', { name: 'NEXT' })).toBeDisabled();
  for (const [index, part] of NATIONAL_ID.entries()) {
    typeInto(`social security number, part ${index + 1}`, part);
  }
  await press('NEXT');
  await pressWhenShown('CONFIRM');
  await screen.findByText('XXX-XX-6789');
}

it('leads from a refusal over a document and a second try to support, and back to the start', async () => {
  await session.control('identity', { to: 'ada', outcome: 'refused' });
  await renderScreen(<KYCVerificationScreen ignoreCurrentVerification />);
  await answerAll();
  await press('VERIFY');
  await screen.findByText('Your information could not be matched.');
  await press('NEXT');
  await screen.findByText('Upload documentation');
  expect(screen.getByRole('button', { name: 'NEXT' })).toBeDisabled();
  await press('Scan Document');
  await screen.findByText('UPLOAD COMPLETE ✓');
  await press('NEXT');
  await screen.findByText('Document Attached ✓');
  await press('VERIFY');
  await screen.findByText('Manual Verification');
  await press('Try again');
  // He has been verified before.
  await screen.findByText("Let's get verified");

  const heldAndTold = JSON.stringify([getState(), session.world.serviceCalls]);
  expect(heldAndTold).not.toContain(NATIONAL_ID.join(''));
});

it('lets nobody believe that he can withdraw whose social security number was not accepted', async () => {
  await session.control('identity', { to: 'ada', outcome: 'deposits_only' });
  const { unmount } = await renderScreen(<KYCVerificationScreen ignoreCurrentVerification />);
  await answerAll();
  await press('VERIFY');
  await screen.findByText('Identity verified!');
  screen.getByText(/^You will need to provide a verified Social Security number/);
  unmount();

  await renderScreen(<KYCVerificationScreen isWithdrawal />);
  await answerAll();
  await press('VERIFY');
  await screen.findByText('Verification failed...');
  await press('NEXT');
  await screen.findByText('Upload documentation');
});

it('lets whoever waits long for an answer go back, and tells him once it has come', async () => {
  await renderScreen(<KYCVerificationScreen ignoreCurrentVerification />);
  await answerAll();
  await session.control('hang', { operation: 'verify_user_profile' });
  await press('VERIFY');
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await press('Back');
  // The same again joins the first.
  await pressWhenShown('CONFIRM');
  await pressWhenShown('VERIFY');
  await session.control('release', {});
  await screen.findByText('Identity verified!');
});

it.each([
  ['verified', 'Identity verified!'],
  ['refused', 'Your information could not be matched.'],
  ['deposits_only', 'We couldn’t verify your identity with the info provided.'],
])('tells whoever has left the check how it ended: %s', async (outcome, text) => {
  await session.control('identity', { to: 'ada', outcome });
  const page = <KYCVerificationScreen ignoreCurrentVerification isWithdrawal />;
  const { unmount } = await renderScreen(page);
  await answerAll();
  await session.control('hang', { operation: 'verify_user_profile' });
  await press('VERIFY');
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  unmount();
  await session.control('release', {});
  await waitFor(() => expect(toasts()).toEqual([text]));
});

it('goes on where a phone ended the app, or only its window, while its camera was open', async () => {
  const check = { isWithdrawal: true, path: ['document'] as const, given: { firstName: 'Ida' } };
  const keep = (userId?: string) =>
    pretend({ interruptedProgress: writeCheck({ ...check, userId }) });
  keep('somebody else');
  expect(await findInterruptedCheck(session.idOf('ada'))).toBeUndefined();
  expect(await readInterruptedProgress()).toBeUndefined();

  const page = <KYCVerificationScreen ignoreCurrentVerification isWithdrawal />;
  keep(session.idOf('ada'));
  const { unmount } = await renderScreen(page);
  await screen.findByText('Upload documentation');
  expect(await readInterruptedProgress()).toBeUndefined();
  unmount();

  keep(session.idOf('ada'));
  const closedPage = { current: false };
  expect(await photographFor(closedPage, check)).toBeUndefined();
  await renderScreen(page);
  await screen.findByText('UPLOAD COMPLETE ✓');
  expect(await readInterruptedProgress()).toBeUndefined();
});

it('keeps what was typed until somebody has looked at it, and then says who is verified', async () => {
  const verified = jest.fn();
  await renderScreen(
    <KYCVerificationScreen callbackOnSuccess={verified} ignoreCurrentVerification isWithdrawal />,
  );
  await answerAll();
  await session.control('drop', { operation: 'verify_user_profile' });
  await press('VERIFY');
  await screen.findByRole('alert');

  const { fetch: send } = globalThis;
  const fault = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, init) =>
      `${init?.body}`.includes('verify_user_profile')
        ? new Response('', { status: 500 })
        : send(address, init),
    );
  await press('VERIFY');
  await screen.findByRole('alert');
  fault.mockRestore();

  await press('VERIFY');
  await screen.findByText('Identity verified!');
  await act(async () => press('DONE'));
  await waitFor(() => expect(verified).toHaveBeenCalled());
  expect(toasts()).toEqual([]);
});
