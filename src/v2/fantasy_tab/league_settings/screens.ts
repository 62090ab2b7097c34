/*
 * Puts the screens of the league settings into two full-screen modals, each a stack that opens on
 * its own first screen. The areas declare their screens themselves, and here their
 * GenericStackScreens are spread in, so that one can be pushed inside the modal without leaving
 * it. An area that is added has to be spread here as well to be reached that way.
 */
import { squadScreens } from '@/features/contests/squads/screens';
import { declareScreens, screen, stack } from '@/navigation';
import { bracketSettingsScreens } from '../brackets/settings/screens';
import { commissionerScreens } from '../commissioner/screens';
import { historyScreens } from '../history/screens';
import { lolScreens } from '../lol/screens';
import { divisionScreens } from './divisions/screens';
import { draftSettingsScreens } from './draft/screens';
import { ownTeamScreens } from './own_team/screens';
import { peopleSettingsScreens } from './people/screens';
import { leagueRulesScreens } from './rules/screens';
import { scoringSettingsScreens } from './scoring/screens';
import { seasonSettingsScreens } from './season/screens';
import { slotSettingsScreens } from './slots/screens';

/**
 * The own-team screens are in both stacks, as they can be opened from either. The team's modal
 * takes just the co-owners' screen from the people's settings, by name, so renaming it there has
 * to be followed here. Screens that an area declares under a key other than GenericStackScreens
 * aren't taken along.
 */
export const leagueSettingsScreens = declareScreens({
  GlobalFullscreenModals: {
    LeagueSettingsScreenStack: stack('LeagueSettingsScreen', {
      LeagueSettingsScreen: screen(() => import('./menu/league_settings_screen')),
      // One a line, so that additions merge.
      ...bracketSettingsScreens.GenericStackScreens,
      ...commissionerScreens.GenericStackScreens,
      ...divisionScreens.GenericStackScreens,
      ...draftSettingsScreens.GenericStackScreens,
      ...historyScreens.GenericStackScreens,
      ...leagueRulesScreens.GenericStackScreens,
      ...lolScreens.GenericStackScreens,
      ...ownTeamScreens.GenericStackScreens,
      ...peopleSettingsScreens.GenericStackScreens,
      ...scoringSettingsScreens.GenericStackScreens,
      ...seasonSettingsScreens.GenericStackScreens,
      ...slotSettingsScreens.GenericStackScreens,
      ...squadScreens.GenericStackScreens,
    }),
    TeamSettingsModal: stack('TeamSettingsScreen', {
      TeamSettingsScreen: screen(() => import('./own_team/team_settings_screen')),
      ...ownTeamScreens.GenericStackScreens,
      EditLeagueCoOwnersScreen: peopleSettingsScreens.GenericStackScreens.EditLeagueCoOwnersScreen,
    }),
  },
});
