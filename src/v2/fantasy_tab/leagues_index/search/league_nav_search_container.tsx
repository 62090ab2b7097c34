import { useEffect } from 'react';
import { leagueListImages } from '@/assets/catalogues/league_list';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { searchUserLeagues } from '@/state/user';
import { FailedView } from '@/ui/feedback';
import { useDelayedSearch } from '@/ui/hooks';
import { FoundLeagues } from './found_leagues';

interface SearchProps {
  onCloseSearch: () => void;
}

const TYPING_PAUSE = 500;
const MOST_RECENTS = 10;
const VISIT = 'league_';

/** The user's leagues that match a text; without one, those viewed last. */
export function LeagueNavSearchContainer({
  searchText,
  onCloseSearch,
}: SearchProps & { searchText: string }) {
  const dispatch = useAppDispatch();
  const { answer, loading, retry } = useDelayedSearch(
    searchText || undefined,
    TYPING_PAUSE,
    async (term) => {
      const outcome = await dispatch(searchUserLeagues(term));
      showNetworkActionFailureToastIfNeeded({ errors: outcome.errors });
      return 'leagues' in outcome ? outcome.leagues : undefined;
    },
  );

  // Wakes the server's index while the user begins to type.
  useEffect(() => {
    dispatch(searchUserLeagues(''));
  }, [dispatch]);

  if (!searchText) return <LeagueNavSearchRecent onCloseSearch={onCloseSearch} />;
  if (!answer && !loading) return <FailedView isCompact onRetry={retry} />;
  return (
    <FoundLeagues
      empty={{ picture: leagueListImages.no_results, text: 'No results found' }}
      leagueIds={answer ?? []}
      loading={loading}
      onCloseSearch={onCloseSearch}
      title="SEARCH RESULTS"
    />
  );
}

function LeagueNavSearchRecent({ onCloseSearch }: SearchProps) {
  const visits = useAppSelector(({ search }) => search.recentActivitySearch);
  return (
    <FoundLeagues
      empty={{ picture: leagueListImages.find, text: 'Find your leagues quickly' }}
      leagueIds={visits
        .filter((visit) => visit.startsWith(VISIT))
        .slice(0, MOST_RECENTS)
        .map((visit) => visit.slice(VISIT.length))}
      onCloseSearch={onCloseSearch}
      title="RECENTLY VIEWED"
    />
  );
}
