import { CHANNEL_ID } from '@/state/channel/types';

export * from './actions';
export type * from './types';

/** Channels of the categories that always exist. */
export const ONBOARDING_CATEGORY_ID = {
  FANTASY: CHANNEL_ID.ALERT,
  NFL: CHANNEL_ID.NFL,
  NBA: CHANNEL_ID.NBA,
  MLB: CHANNEL_ID.MLB,
  NHL: CHANNEL_ID.NHL,
  SOCCER: CHANNEL_ID.SOCCER,
  NCAA_FOOTBALL: CHANNEL_ID.NCAA_FOOTBALL,
  NCAA_BASKETBALL: CHANNEL_ID.NCAA_BASKETBALL,
} as const;
