import { useEffect, useState } from 'react';

/** Loads once, with what the first render gave; later changes of the arguments make no difference. */
function useLoadedOnce<Result>(load: () => Promise<Result>) {
  const [state, setState] = useState<{ loading: boolean; result?: Result }>({ loading: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with the first arguments
  useEffect(() => {
    let isMounted = true;
    const finish = (result?: Result) => isMounted && setState({ loading: false, result });
    load().then(finish, () => finish());
    return () => {
      isMounted = false;
    };
  }, []);

  return state;
}

type Fetch<Args extends unknown[], Result> = (...args: Args) => Promise<Result>;

/** Loads the user's drafts: by sport, season type and season. */
export function useUserDrafts(
  fetchDrafts: Fetch<[string, string, string], unknown>,
  ...args: [sport: string, seasonType: string, season: string]
) {
  const { loading } = useLoadedOnce(() => fetchDrafts(...args));
  return { loading };
}

interface RostersByUser<Roster> {
  rostersByUser: Roster[];
  syncedRosters: Roster[];
}

/** Loads a user's rosters in all leagues and those taken over from elsewhere. */
export function useRostersByUser<Roster>(
  fetchRosters: Fetch<[string, string, string, string], Partial<RostersByUser<Roster>>>,
  ...args: [season: string, seasonType: string, sport: string, userId: string]
) {
  const { loading, result } = useLoadedOnce(() => fetchRosters(...args));
  return {
    loading,
    rosters: result?.rostersByUser ?? [],
    syncedRosters: result?.syncedRosters ?? [],
  };
}
