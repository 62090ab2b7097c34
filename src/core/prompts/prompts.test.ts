/*
 * Runs the prompts against a pretended platform and the real message bus, and plays the user. One
 * listener records what is sent in `heard` and answers each alert at once with the button index in
 * `pressed`. Both are reset before each test, so a question is declined (index 0) unless the test
 * sets `pressed` to 1 first. What the prompts did is then read from their results, from `heard`
 * and from the toasts in it.
 */
import { closeGlobalModal, type MessageBusEvent, messageStream } from '@/core/message_bus';
import * as clipboard from '@/platform/clipboard';
import * as permissions from '@/platform/permissions';
import { pretend } from '@/platform/pretend';
import { occupy } from '@/utils/occupations';
import * as prompts from '.';

let heard: MessageBusEvent[];
/** The button that the user presses in every alert. */
let pressed: number;

// Subscribed once for all tests. It reads `heard` and `pressed` anew at each event, so the fresh
// array from `beforeEach` is the one that gets filled.
messageStream.subscribe((event) => {
  heard.push(event);
  if (event.type === 'alert') event.resolve(pressed);
});

beforeEach(() => {
  heard = [];
  pressed = 0;
  pretend();
});

const toasts = () => heard.filter(({ type }) => type === 'toast').map(({ text }) => text);
/**
 * A timer fires only after the promise callbacks already queued have run, so code under test gets
 * as far as it can without further input.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

describe('permissions', () => {
  const requests: prompts.PermissionRequest[] = [
    { permission: 'READ_MEDIA_IMAGES', neverAskAgainMessage: 'Images', minAndroidVersion: 33 },
    { permission: 'CAMERA', neverAskAgainMessage: 'Camera' },
    { permission: 'READ_EXTERNAL_STORAGE', neverAskAgainMessage: 'Files', maxAndroidVersion: 32 },
  ];

  // Both limits are included: level 32 leaves out the images, which start at 33, and level 33
  // leaves out the files, which end at 32. A camera that is merely denied keeps `goOn` from
  // running but is not explained, so the bus stays silent in all three rows.
  test.each([
    [32, 'granted', ['CAMERA', 'READ_EXTERNAL_STORAGE'], 1],
    [33, 'granted', ['READ_MEDIA_IMAGES', 'CAMERA'], 1],
    [33, 'denied', ['READ_MEDIA_IMAGES', 'CAMERA'], 0],
  ] as const)('on level %d with the camera %s', async (androidVersion, CAMERA, asked, calls) => {
    pretend({ androidVersion, permissions: { CAMERA } });
    const goOn = jest.fn();
    expect(Object.keys(await prompts.requestPermissionsAndroid(requests, goOn))).toEqual(asked);
    expect(goOn).toHaveBeenCalledTimes(calls);
    expect(heard).toEqual([]);
  });

  // The modal's own `onClose` and a 'close' event on the bus must both end the wait. The first is
  // wrapped in a function because `heard` is still unset when this table is built.
  test.each([
    ['the user', () => heard[0].modalParams.onClose()],
    ['other code', () => closeGlobalModal()],
  ])('a blocked one is explained, and answered when %s closes that', async (_, close) => {
    pretend({ permissions: { CAMERA: 'blocked' } });
    const [goOn, answered] = [jest.fn(), jest.fn()];
    prompts.requestPermissionsAndroid(requests, goOn).then(answered);
    await settle();
    expect(heard[0].modalParams.messages).toEqual(['Camera']);
    expect(answered).not.toHaveBeenCalled();
    close();
    await settle();
    expect(answered).toHaveBeenCalledWith({ READ_MEDIA_IMAGES: 'granted', CAMERA: 'blocked' });
    expect(goOn).not.toHaveBeenCalled();
  });

  test('on iPhones a microphone that was blocked before is explained, too', async () => {
    // No Android version leads into the branch where the microphone's status is checked before
    // anything is asked.
    jest.spyOn(permissions, 'getAndroidVersion').mockReturnValue(undefined);
    pretend({ permissions: { RECORD_AUDIO: 'blocked' } });
    const answer = prompts.requestMicrophone('Microphone');
    await settle();
    expect(heard[0].modalParams.messages).toEqual(['Microphone']);
    closeGlobalModal();
    expect(await answer).toBe('blocked');
    jest.restoreAllMocks();
  });
});

// The columns are the sensor's outcome, the result, the index of the callback that runs, and the
// toasts of both calls together. 'cancelled' shows one toast per call, so 2. With no sensor the
// first call is silent and only the one with callbacks shows a toast, so 1.
test.each([
  ['success', 'success', 0, 0],
  ['cancelled', 'cancelled', 1, 2],
  ['error', 'failed', 2, 2],
  [undefined, 'failed', 2, 1],
] as const)('a sensor that answers %s', async (outcome, result, callback, toastCount) => {
  pretend({ biometrics: outcome && { sensor: 'faceid', outcome } });
  expect(await prompts.openBiometricsAuthPrompt()).toBe(result);
  const called: number[] = [];
  const note = (index: number) => () => called.push(index);
  await prompts.openBiometricsAuthPromptWithCallbacks(note(0), note(1), note(2));
  expect(called).toEqual([callback]);
  expect(toasts()).toEqual(Array(toastCount).fill('Authentication Failed'));
});

test('a link that does not open is offered for the clipboard, when the caller wants that', async () => {
  const copy = jest.spyOn(clipboard, 'copyToClipboard').mockResolvedValue(true);
  pretend({ outsideLinks: 'refused' });
  await prompts.openExternalLink('https://a.example');
  expect(heard).toEqual([]);
  pressed = 1;
  await prompts.openExternalLink('https://a.example', { useClipboardOnFailure: true });
  // `openExternalLink` answers without waiting for the clipboard question, so the copying happens
  // after it has returned.
  await settle();
  expect(copy).toHaveBeenCalledWith('https://a.example');
});

test('a page that the browser blocks opens by the user’s own press', async () => {
  pretend({ outsideLinks: 'blocked' });
  // The user declines here, which ends the loop. Agreeing would ask again for as long as the
  // pretended browser goes on blocking.
  expect(await prompts.openExternalLink('https://a.example')).toBe(false);
  const answer = prompts.openExternalLink('https://a.example');
  await settle();
  expect(heard.map(({ title }) => title)).toEqual(['Open the page?', 'Open the page?']);
  expect(await answer).toBe(false);
});

test('what leads away asks only somebody who is amid a payment', async () => {
  // An occupation without a question does not hold the user back. Only the second one, which
  // brings a question, leads to an alert: index 0 stays, index 1 leaves.
  const endDraft = occupy();
  expect(await prompts.mayLeadAway()).toBe(true);
  expect(heard).toEqual([]);
  const endPayment = occupy({ question: { title: 'Leave this payment?', message: '' } });
  expect(await prompts.mayLeadAway()).toBe(false);
  pressed = 1;
  expect(await prompts.mayLeadAway()).toBe(true);
  endPayment();
  endDraft();
});

describe('an action that is confirmed first', () => {
  // The operation has to be dispatched before its errors can be seen. Without `throughStore` the
  // confirmed action would return the inner function, which has no `errors` and would pass for a
  // success.
  const leave = prompts.throughStore((errors?: string[]) => async () => ({ type: 'x', errors }));

  it('says how it went', async () => {
    pressed = 1;
    await prompts.promptAndConfirmAction('Leave?', 'You left.', leave);
    await expect(prompts.promptAndConfirmAction('Leave?', '', leave, ['No'])).rejects.toBe('No');
    // An empty list of errors still counts as a failure; the missing first error becomes an empty
    // text.
    await expect(prompts.promptAndConfirmAction('Leave?', '', leave, [])).rejects.toBe('');
    expect(toasts()).toEqual(['You left.', 'Error: No', 'Error: ']);
  });

  it('neither runs nor settles after "Cancel"', async () => {
    // One mock serves as the action and as both handlers of the promise, so a single check covers
    // all three. Awaiting the promise would hang, as it never settles.
    const anything = jest.fn();
    prompts.promptAndConfirmAction('Leave?', '', anything).then(anything, anything);
    await settle();
    expect(anything).not.toHaveBeenCalled();
  });
});
