import { navigateMain } from '@/navigation';

/** From a league, what is bought there can cheer for its owner's team. */
export const openMascotShop = (leagueId?: string) =>
  navigateMain('MascotShopScreen', { defaultTo: 'mascot_shop', leagueId });
