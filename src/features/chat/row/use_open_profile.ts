import { appStore } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getUserRosterId } from '@/state/league';
import type { MenuSubject } from '../menu/open_menu';

const SPORTS_WITH_ROSTERS = ['nfl', 'nba'];

/** Where a name in a chat leads: to that member's team if there is one, else to the profile. */
export function useOpenProfile({ parentId, channelId, sport = '' }: MenuSubject) {
  const navigation = useAppNavigation();
  return (userId: string) => {
    const rosterId =
      SPORTS_WITH_ROSTERS.includes(sport) && getUserRosterId(appStore.getState(), parentId, userId);
    if (rosterId)
      navigation.navigate('LeagueRosterScreen', { leagueId: parentId, rosterId, userId });
    else navigation.navigate('UserProfileScreen', { userId, channelId: channelId ?? undefined });
  };
}
