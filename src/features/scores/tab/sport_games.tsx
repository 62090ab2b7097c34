/*
 * Shows the outcome of a scores query that the caller owns: a list, a placeholder, an empty page
 * or a failed page. The scores are filtered by the chosen league group and then sorted, and what
 * is left decides the view. The same header stands above the list and above the empty and failed
 * pages, so its action stays in reach there.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { ScrollView, StyleSheet } from 'react-native';
import { getDisplayNameForSportLeagueGroup } from '@/constants/league_groups';
import type { ServiceCacheEntry } from '@/core/api';
import type { Score } from '@/core/services';
import type { Game } from '@/state/score';
import { OutlineButton } from '@/ui/buttons';
import { EmptyView, FailedView } from '@/ui/feedback';
import { getSportIcon } from '@/ui/icons';
import { ScoreSectionHeader } from '../lists/score_section_header';
import { VerticalScoreList } from '../lists/vertical_score_list';
import { useFilteredScores, useSortedScores } from '../score_lists';
import { GamesPlaceholder } from './game_pages';
import { useChooseLeagueGroup, useLeagueGroups } from './league_groups';

interface SportGamesProps {
  sport: string;
  request: UseQueryResult<ServiceCacheEntry<Score[]>>;
  /** When they are played, as the end of a sentence. */
  when: string;
  /** Stands in the list's header. */
  action?: { label: string; onPress: () => void };
}

/**
 * One shared array, so the hooks get the same reference on each render while there is no data; a
 * literal in the component would be a new one each time.
 */
const NONE: readonly Game[] = [];

/** A day or a week of one sport, narrowed to the league group that is chosen for it. */
export function SportGames({ sport, request, when, action }: SportGamesProps) {
  const { data, isError, refetch } = request;
  const group = useLeagueGroups()[sport];
  // These hooks have to stay above the early returns, since React needs the same hooks in the same
  // order on each render.
  const games = useSortedScores(useFilteredScores(data?.data ?? NONE, group, sport));
  const header = (
    <ScoreSectionHeader
      ctaEnabled={!!action}
      ctaLabel={action?.label}
      icon={getSportIcon(sport)}
      onPressCta={action?.onPress}
      text={sport.toUpperCase()}
    />
  );
  // Games are checked before the error, so scores already held stay on screen when a later fetch
  // fails.
  if (games.length > 0) return <VerticalScoreList ListHeaderComponent={header} scores={games} />;
  // An answer with no games left is not loading: `data` is then set, and the page below says so.
  if (!data && !isError) return <GamesPlaceholder />;
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {header}
      {data ? (
        <NoGames group={group} sport={sport} when={when} />
      ) : (
        <FailedView onRetry={() => refetch()} />
      )}
    </ScrollView>
  );
}

interface NoGamesProps {
  sport: string;
  group?: string;
  when: string;
}

function NoGames({ sport, group, when }: NoGamesProps) {
  const choose = useChooseLeagueGroup();
  // Stays undefined without a chosen group. With `when` as "this week" the title is then "No games
  // this week", and the button that clears the group is left out.
  const name = group && getDisplayNameForSportLeagueGroup(sport, group);
  return (
    <EmptyView icon="calendar-outline" title={`No ${name ? `${name} ` : ''}games ${when}`}>
      {!!name && (
        <OutlineButton
          height={48}
          onPress={() => choose(sport, undefined)}
          style={styles.showAll}
          text={`Show all ${sport}`}
        />
      )}
    </EmptyView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 8 },
  showAll: { marginTop: 16 },
});
