import { appStore, type RootState } from '@/core/store';
import { getSquadSports } from '@/rules/picks';
import { isCachedUserLocationLimitedForDfs } from '@/state/location';
import { isFeatureEnabled } from '@/state/preference';

const NONE: readonly string[] = [];

/** The answer of the session, by user: it stays while he plays, whatever is switched meanwhile. */
const decided = new Map<string | undefined, readonly string[]>();

/** The sports whose lines stay open while their games are played. */
export function getInGameSquadSports(state: RootState = appStore.getState()): readonly string[] {
  const userId = state.auth.user?.user_id;
  const known = decided.get(userId);
  if (known) return known;
  const isLimited = isCachedUserLocationLimitedForDfs(state);
  if (isLimited && !isFeatureEnabled('co_vt_in_game_dfs', true, state)) return NONE;
  const sports = getSquadSports().filter((sport) =>
    isFeatureEnabled(`enable_${sport}_in_game_dfs`, true, state),
  );
  // Before the server's switches have come, nothing is decided.
  if (sports.length === 0) return NONE;
  decided.clear();
  decided.set(userId, sports);
  return sports;
}
