/*
 * Supplies sample params for the screens of `miniScreens`, under the same names. `satisfies`
 * checks them against those declarations while keeping their own exact type.
 */
import type { TourSamples } from '@/navigation';
import type { miniScreens } from './screens';

export const miniSamples = {
  ViewMini: {
    'coin toss': () => ({ miniId: 'coin_toss' }),
    players: () => ({ miniId: 'tavolen-players' }),
    'league records': () => ({ miniId: 'league_records' }),
    'lineup check': () => ({ miniId: 'lineup_check' }),
    'one that is gone': () => ({ miniId: 'dice' }),
  },
  DailyDraftsCheckLocationScreen: () => ({
    onLocationVerified: (close: () => void) => close(),
    dailyDraftStates: ['Colorado', 'Texas'],
  }),
  // Asks for one entitlement of each kind: user, wallet, location and action.
  mini_entitlements: () => ({
    mini: {
      id: 'lineup_check',
      name: 'Lineup Check',
      entitlements: ['user:email', 'wallet:city', 'location:state', 'action:push_notification'],
    },
  }),
} satisfies TourSamples<typeof miniScreens>;
