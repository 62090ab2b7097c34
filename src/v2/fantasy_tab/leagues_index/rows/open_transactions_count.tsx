import { StyleSheet, View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { getOpenTransactions } from '@/state/league';
import { useIsQuiet, useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { CountBadge } from '@/ui/indicators';
import { toLegible, useAppTheme } from '@/ui/theme';
import { useNumTransactions } from '../../hooks';
import { getTeamLeagueIds } from '../listed_leagues';

/** Draws nothing. Asks for those of all leagues at once, and again at each return. */
export function OpenTransactionsLoader() {
  const leagueIds = useAppSelectorShallowEqual(getTeamLeagueIds);
  useLoadWhenMissing(
    `open transactions ${leagueIds} ${useReturns()}`,
    (dispatch) => dispatch(getOpenTransactions(leagueIds)),
    useIsQuiet() && leagueIds.length > 0,
  );
  return null;
}

/** Marks the picture of a league in which trades or claims of the user's are open. */
export function OpenTransactionsCount({ leagueId }: { leagueId: string }) {
  const { backgroundCard, mint, white } = useAppTheme();
  const count = useNumTransactions(leagueId);
  if (count === 0) return null;
  return (
    <View aria-label={`Open trades and claims: ${count}`} role="img" style={styles.corner}>
      <CountBadge
        borderColor={backgroundCard}
        count={count}
        style={[styles.count, { backgroundColor: toLegible(mint, white) }]}
      />
    </View>
  );
}

// The other corner tells of the chat.
const styles = StyleSheet.create({
  corner: { position: 'absolute', bottom: -7, left: 28, width: 20, height: 20 },
  count: { top: 0, right: 0 },
});
