import type { RootState } from '@/core/store';
import { getServerTime } from '@/utils/server_time';
import type { PromoType, SportInfo } from './types';

/** Where a new season is promoted. */
export const PROMO_TYPES = {
  SLIDER: 'slider',
  BILLBOARD: 'billboard',
  LEFT_PANEL: 'left_panel',
} as const;

type PromoWindow = Pick<SportInfo, 'promo_start_date' | 'promo_end_date' | 'promo_types'>;

/** Sports whose promotion is fixed, whatever their calendar says. */
const FIXED_WINDOWS: Record<string, PromoWindow> = {
  nba: {
    promo_start_date: '2021-08-26',
    promo_end_date: '2021-12-30',
    promo_types: [PROMO_TYPES.SLIDER, PROMO_TYPES.LEFT_PANEL],
  },
};

function isRunning(window: PromoWindow, promoType: PromoType, now: number): boolean {
  const { promo_start_date: start, promo_end_date: end, promo_types: types } = window;
  // A date that is missing or cannot be read gives NaN, which no time is before or after.
  return (
    !!types?.includes(promoType) && now > Date.parse(start ?? '') && now < Date.parse(end ?? '')
  );
}

/** The sport whose new season is promoted there now. Not memoised: the answer moves with the clock. */
export function getActivePromotion(
  { sportInfo }: Pick<RootState, 'sportInfo'>,
  promoType: PromoType,
): string | undefined {
  const now = getServerTime();
  return Object.keys(sportInfo).find(
    (sport) =>
      Object.keys(sportInfo[sport]).length > 0 &&
      isRunning(FIXED_WINDOWS[sport] ?? sportInfo[sport], promoType, now),
  );
}
