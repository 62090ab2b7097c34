/*
 * Holds the invitations to start another league and the starts at which one may show. Both actions
 * of an invitation report under its id. The reminder takes the first one not seen yet, so the
 * order of the list is the order of the offers.
 */
import { AnalyticsTracker } from '@/core/analytics';
import { navigateMain } from '@/navigation';
import { type MotivationPrompt, motivationDataActionState } from '@/notifications';
import { ColorsV2 } from '@/ui/theme';

const QUICK = 'takes just 30 seconds.';

function invite(
  id: string,
  description: string,
  motivation: string,
  mainColor: string,
): MotivationPrompt {
  return {
    ...{ id, title: 'Start a new league', description, motivation, mainColor },
    openAction: () => {
      navigateMain('CreateLeagueNameScreen', {
        sport: 'nfl',
        // Counts as completed only when a league came of it; a creation that ends without one
        // reports nothing here.
        createdCallback: ({ league }) =>
          league && AnalyticsTracker.createLeaguePrompt(id, 'completed'),
      });
      AnalyticsTracker.createLeaguePrompt(id, 'pressed');
    },
    closeAction: () => {
      // Closing can also follow a press on the invitation, which must not be counted as a
      // cancellation on top.
      if (motivationDataActionState[id] !== 'pressed_action')
        AnalyticsTracker.createLeaguePrompt(id, 'cancel');
    },
  };
}

/** With whom a next league could be. */
export const motivationData = [
  invite('create_league_prompt_friends', 'with your friends', QUICK, ColorsV2.APP_NAVY),
  invite('create_league_prompt_coworkers', 'with your coworkers', QUICK, 'rgb(189,102,255)'),
  invite('create_league_prompt_family', 'with your family', QUICK, ColorsV2.APP_GREEN),
  invite(
    'create_league_prompt_friends_help',
    'Invite just a few friends',
    'Your friends can help fill the league.',
    ColorsV2.APP_REDDISH_PINK,
  ),
];

/** The starts of the app at which one of them shows. */
export const motivationShowList: readonly number[] = [5, 10];
