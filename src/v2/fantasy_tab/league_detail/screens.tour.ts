/*
 * Supplies the tour with sample parameters for the league screens, most of them by naming a league
 * to open. Where a screen looks different by kind of league or stage, it has several labelled
 * samples. One sample is a function, as it must prepare the app before its screen opens.
 */
import { chatSamples } from '@/features/chat/screens.tour';
import { leagueDmSamples } from '@/features/direct_messages/screens.tour';
import { type Demo, navigateMain, type TourSamples } from '@/navigation';
import { inLeague } from '@/navigation/routes/tour_samples';
import { getOverUnderLeagues } from '@/state/league';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import type { leagueHomeScreens } from './screens';

/** In which members share what they have played: in the panel over the picks. */
function squadChat({ dispatch, getState }: Demo) {
  const [squad] = getOverUnderLeagues(getState());
  if (!squad) throw new Error('The user has no squad');
  // The squad is selected before the move to the picks, so that tab opens with it already set.
  dispatch(setSharedNavSelectedSquadLeagueId(squad.league_id));
  navigateMain('PicksTab');
  return { squadId: squad.league_id };
}

/**
 * Keys written below the spreads win over the same keys in them.
 */
export const leagueHomeSamples = {
  ...leagueDmSamples,
  ...chatSamples,
  LeagueChatScreen: {
    contests: inLeague(),
    reports: inLeague('Back Porch Rift'),
    squad: squadChat,
  },
  PinnedCommentsScreen: inLeague(),
  'LeaguesDetailScreen:Screen': {
    season: inLeague(),
    draft: inLeague('Back Porch Bowl'),
    pool: inLeague('Office Pool'),
    'finished pool': inLeague('Net Cutters'),
    lol: inLeague('Back Porch Rift'),
    'lol best of three': inLeague('Best of Three'),
    'lol over': inLeague('Spring Sprint'),
    'lol pool': inLeague('Rift Forecast'),
    'lol draft': inLeague('Summoned Friends'),
  },
} satisfies TourSamples<typeof leagueHomeScreens>;
