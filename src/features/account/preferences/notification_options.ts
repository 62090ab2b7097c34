/*
 * Holds the notification switches as plain data, grouped under the titles that the notification
 * screen uses as headings and keys. Sections and rows are drawn in the order written here.
 */
import { setUserProperties } from '@/core/analytics';
import { type PreferenceSwitchProps, toPreferenceValue } from './preference_switch';

/**
 * The default set here does two jobs. The switch shows on while nothing is stored, and the
 * notification screen disables the entry once 'allow_pn' is stored as 'off', so use this only for
 * what depends on push.
 */
const kind = (preference: string, name: string, description: string) => ({
  preference,
  name,
  description,
  isOnByDefault: true,
});

/** By section. The ways of being reached are off until chosen, the kinds of notices are on. */
export const NOTIFICATION_OPTIONS: Record<string, PreferenceSwitchProps[]> = {
  'Reach me by': [
    { preference: 'allow_pn', name: 'Push', description: 'Notices on this device.' },
    { preference: 'allow_email', name: 'Email', description: 'News about your leagues.' },
    { preference: 'allow_sms', name: 'Text Message', description: 'Invitations and reminders.' },
  ],
  'Game day': [
    kind('allow_pn_gamestart', 'Game Start', 'When a game with one of your players begins.'),
    kind('allow_pn_scoring', 'Scoring', 'When one of your players scores.'),
    kind('allow_pn_player_injury_status', 'Injury Status', "When a player's status changes."),
    kind(
      'allow_pn_player_inactive_starter',
      'Inactive Starters',
      'When somebody in your lineup will not play.',
    ),
  ],
  Matchmaking: [
    kind('matchmaking_invite_pn', 'League Invites', 'When a league invites you to join.'),
    kind('matchmaking_request_pn', 'Join Requests', 'When somebody asks to join your league.'),
  ],
  Offers: [
    {
      ...kind('dfs_marketing_pn', 'Picks Promotions', 'Offers for picks and squads.'),
      // Runs after a successful save and gives analytics the same 'on' or 'off' that was stored.
      onSaved: (isOn) => setUserProperties({ dfs_marketing_pn: toPreferenceValue(isOn) }),
    },
  ],
};
