import type { PROMO_TYPES } from './promotion';

export type PromoType = (typeof PROMO_TYPES)[keyof typeof PROMO_TYPES];

/** Where a sport stands in its season, as the server sends it. */
export interface SportInfo {
  season: string;
  /** "off": no season is running; "star": an all-star break. */
  season_type: 'pre' | 'regular' | 'post' | 'off' | 'star';
  week: number;
  /** The scoring period of leagues. */
  leg: number;
  display_week: number;
  league_season: string;
  league_create_season?: string;
  league_create_season_start_date?: string;
  previous_season?: string;
  season_start_date?: string;
  promo_start_date?: string;
  promo_end_date?: string;
  promo_types?: PromoType[];
}

/** Sport → its calendar. */
export type SportInfoState = Record<string, SportInfo>;

declare module '@/core/store/types' {
  interface RootState {
    sportInfo: SportInfoState;
  }
}
