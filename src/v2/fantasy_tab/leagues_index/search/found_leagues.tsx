import { ScrollView } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { useReliableBottomTabBarHeight } from '@/navigation';
import { LoadingView } from '@/ui/feedback';
import { SectionHeaderRow } from '@/ui/rows';
import { IllustratedNote, type IllustratedNoteProps } from '../illustrated_note';
import { isFantasyLeague } from '../listed_leagues';
import { LeagueNavSearchListItem } from './league_nav_search_list_item';

interface FoundLeaguesProps {
  title: string;
  leagueIds: readonly string[];
  loading?: boolean;
  empty: IllustratedNoteProps;
  onCloseSearch: () => void;
}

/** Those of some leagues that the store holds and that belong to this tab. */
export function FoundLeagues({ title, leagueIds, loading, empty, ...row }: FoundLeaguesProps) {
  const barHeight = useReliableBottomTabBarHeight();
  const leagues = useAppSelectorShallowEqual(({ league }) =>
    leagueIds.flatMap((id) => league.leaguesMap[id] ?? []).filter(isFantasyLeague),
  );
  return (
    <ScrollView
      contentContainerStyle={{ paddingBottom: barHeight }}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
    >
      <SectionHeaderRow title={title} />
      {leagues.map((league) => (
        <LeagueNavSearchListItem key={league.league_id} league={league} {...row} />
      ))}
      {leagues.length === 0 && (loading ? <LoadingView /> : <IllustratedNote {...empty} />)}
    </ScrollView>
  );
}
