import { readInvitedSquad } from '@/features/chat/panel/use_selected_squad';
import { chatSamples } from '@/features/chat/screens.tour';
import { leagueDmSamples } from '@/features/direct_messages/screens.tour';
import type { Demo, TourSamples } from '@/navigation';
import { getOverUnderLeagues } from '@/state/league';
import { getPicksInviteRequests } from '@/state/request';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import type { picksScreens } from './screens';

/** The selected squad's page takes no params. */
function inSelected({ dispatch }: Demo, leagueId = '') {
  dispatch(setSharedNavSelectedSquadLeagueId(leagueId));
  return undefined;
}

export const picksSamples = {
  ...leagueDmSamples,
  ...chatSamples,
  SquadPicksScreen: {
    own: (demo) => inSelected(demo, getOverUnderLeagues(demo.getState())[0].league_id),
    invited: (demo) => {
      const [invitation] = getPicksInviteRequests(demo.getState());
      return inSelected(demo, readInvitedSquad(invitation).league_id);
    },
  },
  clear_squad_entry: () => ({ onClear: () => undefined }),
} satisfies TourSamples<typeof picksScreens>;
