import * as destinations from '@/platform/analytics';
import { AnalyticsTracker } from '.';

it('lets only harmless route parameters leave the device', () => {
  AnalyticsTracker.mobile_trackScreen('VerifyCodeScreen', { leagueId: '1', password: 'secret' });
  expect(destinations.getRecordedEvents().at(-1)).toMatchObject({
    event: 'screen_view',
    properties: { routeName: 'VerifyCodeScreen', leagueId: '1' },
  });
  expect(JSON.stringify(destinations.getRecordedEvents())).not.toContain('secret');
});

it('hides the failures of a service from its callers', () => {
  const record = jest.spyOn(destinations, 'record').mockImplementation(() => {
    throw new Error('No service');
  });
  expect(() => AnalyticsTracker.trackLoginComplete()).not.toThrow();
  expect(record).toHaveBeenCalledTimes(2);
});
