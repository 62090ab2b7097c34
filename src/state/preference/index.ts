export { getObvWithdrawFeatureFlag, isFeatureEnabled } from './feature_flags';
export { getChooseGameData, getCreateSquadPromoData } from './offers';
export * from './operations';
export * from './selectors';
export type * from './types';

export const PreferenceNames = { ScoresSportOrder: 'scores_sport_order' } as const;
