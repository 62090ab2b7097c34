/*
 * Holds the four fixed entries of the leagues list's preferences menu and hands them to the shared
 * menu component. Three of them navigate to a screen or modal of the app, while the help entry
 * goes through a timer.
 */
import { presentIntercomHelpCenter } from '@/core/support';
import { navigateMain, PreferencesMenu } from '@/navigation';

/** The help desk is no screen of ours: it would open beneath the menu that is still closing. */
const HELP_DELAY = 250;

const ENTRIES = [
  {
    value: 'manage-leagues',
    text: 'Manage Leagues',
    icon: 'swap-vertical',
    open: () => navigateMain('OrganizeLeaguesModal'),
  },
  {
    value: 'notification-settings',
    text: 'Notification Settings',
    icon: 'notifications-outline',
    open: () =>
      navigateMain('AccountSettingsNotificationScreen', { showNotificationPrompt: false }),
  },
  {
    value: 'how-to-play',
    text: 'How to Play',
    icon: 'play-circle-outline',
    open: () => navigateMain('FantasyTutorialsModal'),
  },
  {
    value: 'help-center',
    text: 'Help Center',
    icon: 'help-circle-outline',
    // The function is passed uncalled: setTimeout runs it 250 ms after the press.
    open: () => setTimeout(presentIntercomHelpCenter, HELP_DELAY),
  },
] as const;

export const LeaguePreferencesMenu = () => <PreferencesMenu entries={ENTRIES} />;
