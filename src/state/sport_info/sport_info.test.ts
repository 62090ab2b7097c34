import { getActivePromotion, getActiveSports, PROMO_TYPES, type SportInfo } from '.';
import { reducer } from './reducer';

const calendar = (fields: Partial<SportInfo>) => ({ season: '2024', ...fields }) as SportInfo;
const NFL = calendar({
  promo_start_date: '2024-08-01',
  promo_end_date: '2024-09-15',
  promo_types: ['slider'],
});

it('prefers what it holds to the copy of the last start, and the server to both', () => {
  const held = { nfl: NFL };
  const other = { nfl: calendar({ season: '2025' }) };
  const copy = { type: 'bootstrap/INITIALIZE_APP_CACHE', sportInfo: other };
  expect(reducer({}, copy)).toEqual(other);
  expect(reducer(held, copy)).toBe(held);
  expect(reducer(held, { ...copy, type: 'bootstrap/INITIALIZE_APP_COMPLETED' })).toEqual(other);
});

it('takes for a sport nothing that the store notes beside the calendars', () => {
  const _persist = { rehydrated: true } as unknown as SportInfo;
  const sportInfo = { nfl: calendar({ season_type: 'regular' }), _persist };
  expect(getActiveSports({ sportInfo })).toEqual(['nfl']);
});

it.each([
  ['2024-08-20T12:00Z', PROMO_TYPES.SLIDER, 'nfl'],
  ['2024-08-20T12:00Z', PROMO_TYPES.BILLBOARD, undefined],
  ['2024-09-15T00:01Z', PROMO_TYPES.SLIDER, undefined],
  // Basketball's promotion is over for good, whatever its calendar says.
  ['2021-09-01T12:00Z', PROMO_TYPES.LEFT_PANEL, 'nba'],
])('at %s promotes in the %s: %s', (now, place, sport) => {
  jest.useFakeTimers({ now: new Date(now) });
  const sportInfo = { nfl: NFL, nba: NFL, mlb: {} as SportInfo };
  expect(getActivePromotion({ sportInfo }, place)).toBe(sport);
  jest.useRealTimers();
});
