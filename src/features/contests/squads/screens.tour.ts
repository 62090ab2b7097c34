/*
 * Supplies the league id with which a tour can open the two squad screens that need one.
 */
import type { Demo, TourSamples } from '@/navigation';
import { getOverUnderLeagues } from '@/state/league';
import type { squadScreens } from './screens';

/**
 * Needs at least one league in that list, because reading `league_id` of a missing first entry
 * throws.
 */
export const inSquad = ({ getState }: Demo) => ({
  leagueId: getOverUnderLeagues(getState())[0].league_id,
});

export const squadSamples = {
  EditSquadMembersScreen: inSquad,
  PicksSquadSettingsScreen: inSquad,
} satisfies TourSamples<typeof squadScreens>;
