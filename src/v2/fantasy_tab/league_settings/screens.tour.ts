/*
 * Gathers the sample parameters for the screens of the league settings, most of them spread in
 * from the areas that own those screens. The type of the screens' declaration is what they are
 * checked against, so a name or parameter that doesn't fit fails when types are checked. That
 * import is type-only and loads no screen.
 */
import { inSquad, squadSamples } from '@/features/contests/squads/screens.tour';
import type { TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { bracketSettingsSamples } from '../brackets/settings/screens.tour';
import { commissionerSamples } from '../commissioner/screens.tour';
import { historySamples } from '../history/screens.tour';
import { divisionSamples } from './divisions/screens.tour';
import { draftSettingsSamples } from './draft/screens.tour';
import { ownTeamSamples } from './own_team/screens.tour';
import { peopleSettingsSamples } from './people/screens.tour';
import { leagueRulesSamples } from './rules/screens.tour';
import { scoringSettingsSamples } from './scoring/screens.tour';
import type { leagueSettingsScreens } from './screens';
import { seasonSettingsSamples } from './season/screens.tour';
import { slotSettingsSamples } from './slots/screens.tour';

/**
 * A screen has either one sample or several under names of their own. In a spread, a later entry
 * replaces an earlier one of the same name without a word.
 */
export const leagueSettingsSamples = {
  LeagueSettingsScreen: {
    commissioner: inLeague(),
    'before the draft': inLeague('Back Porch Bowl'),
    member: inLeague('The Long Haul'),
    squad: inSquad,
    lol: inLeague('Back Porch Rift'),
  },
  TeamSettingsScreen: inLeague(),
  // One a line, so that additions merge.
  ...bracketSettingsSamples,
  LolSummonerNameScreen: {
    // The same screen is sampled twice: with the flag as a settings page, and without parameters
    // as a step of onboarding.
    settings: () => ({ isSettingsPage: true }),
    onboarding: () => ({}),
  },
  ...commissionerSamples,
  ...divisionSamples,
  ...draftSettingsSamples,
  ...historySamples,
  ...leagueRulesSamples,
  ...ownTeamSamples,
  ...peopleSettingsSamples,
  ...scoringSettingsSamples,
  ...seasonSettingsSamples,
  ...slotSettingsSamples,
  ...squadSamples,
} satisfies TourSamples<typeof leagueSettingsScreens>;
