/*
 * Tests the analytics from the outside, by what reaches the recorder and the message stream. The
 * recorder is spied on and its calls are sorted by destination, while a subscriber catches what is
 * posted for the engagement service. Calls are cleared before each test, but stored values and
 * module state are not reset here.
 */
import { messageStream } from '@/core/message_bus';
import * as recorder from '@/platform/analytics';
import * as analytics from '.';
import { trackAmplitudeEvent } from './senders';

const { AnalyticsTracker } = analytics;

/**
 * A spy without a replacement still calls the real recorder.
 */
const record = jest.spyOn(recorder, 'record');
const engaged = jest.fn();
messageStream.subscribe(({ data }) => engaged(data));

const sentTo = (service: string) =>
  record.mock.calls.map(([entry]) => entry).filter(({ destination }) => destination === service);

beforeEach(() => jest.clearAllMocks());

it('lets only harmless route parameters leave the device, and nothing without a key', () => {
  AnalyticsTracker.mobile_trackScreen('VerifyCodeScreen', { leagueId: '1', password: 'secret' });
  const properties = { routeName: 'VerifyCodeScreen', leagueId: '1' };
  expect(record).toHaveBeenLastCalledWith(
    { destination: 'amplitude', event: 'screen_view', properties },
    undefined,
  );
});

it('hides the failure of one service from its callers and from the other services', () => {
  // Only the first call throws; later ones reach the real recorder again. The error must not come
  // out of the tracking call below.
  record.mockImplementationOnce(() => {
    throw new Error('No service');
  });
  AnalyticsTracker.trackLoginComplete();
  expect(sentTo('amplitude')).toHaveLength(1);
});

// The upper bound of a range belongs to it: 20 is still deposit_20, while 20.01 already falls into
// deposit_21_50. A withdrawal is posted with a negative price.
it.each([
  ['trackDeposit', 20, 'deposit_20', 20],
  ['trackDeposit', 20.01, 'deposit_21_50', 20.01],
  ['trackDeposit', 1000, 'deposit_501_1000', 1000],
  ['trackDeposit', 1000.01, 'deposit_1001_', 1000.01],
  ['trackWithdraw', 10000, 'withdraw_5001_10000', -10000],
  ['trackWithdraw', 10000.01, 'withdraw_10001_', -10000.01],
] as const)('%s of %d falls into %s', (member, amount, productId, price) => {
  AnalyticsTracker[member](amount);
  expect(engaged.mock.calls[0][0]).toMatchObject({ productId, price });
  // Deposits reach branch once, and withdrawals not at all.
  expect(sentTo('branch')).toHaveLength(price > 0 ? 1 : 0);
});

// The plain event is kept, and a second one carries the promotion in its name.
it('names the revenue of a first deposit after its promotion', () => {
  AnalyticsTracker.trackDeposit(50, true, { promoType: 'give_get' });
  const names = sentTo('singular').map(({ properties }) => properties.name);
  expect(names).toEqual(['Deposit', 'Deposit_FTD_GiveGet']);
});

// The two simultaneous sends for a count once, which with b makes two.
it('sends a daily event once a day for each key, also when two come at once', async () => {
  const send = (uniqueKey: string) => trackAmplitudeEvent('seen', {}, { uniqueKey });
  await Promise.all([send('a'), send('a'), send('b')]);
  expect(sentTo('amplitude')).toHaveLength(2);
  // From any hour, 36 hours later is a later calendar day, so a is sent again and the total
  // becomes three.
  jest.useFakeTimers({ now: Date.now() + 36 * 3_600_000 });
  await send('a');
  jest.useRealTimers();
  expect(sentTo('amplitude')).toHaveLength(3);
});

// Before the decision the answer is undefined, not false. The draw of 0.09 selects the install,
// and the second draw of 0.5 must leave that stored answer as it is.
it('decides once whether an install is recorded', async () => {
  expect(await analytics.checkIsSampledUser()).toBeUndefined();
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0.09);
  await analytics.sampleUser();
  chance.mockReturnValue(0.5);
  await analytics.sampleUser();
  chance.mockRestore();
  expect(await analytics.checkIsSampledUser()).toBe(true);
});

// The event before the start is dropped, the eleventh identification is ignored, and a start after
// the stop does nothing. The order of the calls here is thus part of the test.
it('records one session a process, with ten identifications at most and no queries', () => {
  analytics.logRocketEvent('too early');
  analytics.logRocketInit();
  for (let count = 0; count < 11; count++) analytics.logRocketIdentify('1', {});
  analytics.recordRequest('GET', 'https://a.example/b?code=secret', 200);
  analytics.logRocketShutdown();
  analytics.logRocketInit();
  expect(sentTo('logRocket').map(({ event }) => event)).toEqual([
    '$start',
    ...Array(10).fill('$set_user_id'),
    '$request',
    '$stop',
  ]);
  expect(JSON.stringify(sentTo('logRocket'))).not.toContain('secret');
});
