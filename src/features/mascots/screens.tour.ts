/*
 * Builds sample props for the mascot screens, modals and sheets. Samples that need a mascot load
 * the catalogue through the demo's store and then pick one by its id, and `satisfies` checks the
 * whole against the declared screens.
 */
import type { Demo, TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { getItemTypes } from '@/state/iap';
import type { MascotShopScreensInterface } from './screens';

async function findMascot({ dispatch, getState }: Demo, typeId: string) {
  // The map is read only after this has settled. An id that it lacks gives undefined.
  await dispatch(getItemTypes());
  return getState().iap.itemTypesMap[typeId];
}

export const mascotSamples = {
  MascotShopScreen: {
    shop: () => ({ defaultTo: 'mascot_rotation' as const }),
    mine: async (demo) => ({
      ...(await inLeague()(demo)),
      defaultTo: 'my_mascots' as const,
    }),
  },
  SpecificMascotScreen: async (demo) => ({
    selectedMascot: await findMascot(demo, 'kraken'),
    canBuy: true,
  }),
  MascotRevealModal: async (demo) => ({
    ...(await inLeague()(demo)),
    mascot: await findMascot(demo, 'kraken'),
  }),
  SelectFriendMascotGiftModal: async (demo) => ({
    mascot: await findMascot(demo, 'kraken'),
  }),
  league_mascot_picker: async (demo) => {
    const { leagueId, league } = await demo.loadLeague();
    // Called for its load alone, as the picker gets no mascot through its props.
    await findMascot(demo, 'otter');
    return { leagueId, round: league.settings.leg ?? 1, showTaunt: true };
  },
  league_mascot_gift: inLeague(),
  mascot_preview: async (demo) => {
    // Needs `otter` in the catalogue, since `config` is read without a check.
    const { assets_url: assetsUrl } = (await findMascot(demo, 'otter')).config;
    return { mood: 'idle_happy', assetsUrl, onPressMascot: () => undefined };
  },
} satisfies TourSamples<typeof MascotShopScreensInterface>;
