/*
 * Lists the entries of a pool in one scroll, the user's own before the others, each as a standings
 * row with its grid of picks below. Whether the tournament has started decides both the heading
 * and the grids: before that, only the rows are drawn, for the user's own entries as well.
 */
import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';
import { SectionHeaderRow } from '@/ui/rows';
import { createThemedStyleSheet } from '@/ui/theme';
import { usePoolStandings } from '../../brackets/pool/use_pool_standings';
import { useHasTournamentStarted } from '../../brackets/use_bracket';
import { LolBracketGrid } from './lol_bracket_grid';
import { LolBracketStandingsTeamListItem } from './lol_bracket_standings_team_list_item';

/** Everybody's picks, the user's own first. Until the first match begins they are kept back. */
export function LolPoolBracketsTab({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  // The bar's scroll props are spread before the list's own, so a prop named in both places takes
  // the value given here. The height goes into the bottom padding, which lets the last entry
  // scroll clear of the bar.
  const { height, scrollViewProps } = useBottomTabBarControls();
  const hasStarted = useHasTournamentStarted(leagueId);
  // The two lists are joined and keyed by roster id, so an entry must stand in only one of them.
  const { own, others } = usePoolStandings(leagueId);
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      contentContainerStyle={{ paddingBottom: height + LEAGUE_HEADER_HEIGHT + 16 }}
      data={[...own, ...others]}
      estimatedItemSize={460}
      keyExtractor={({ rosterId }) => String(rosterId)}
      ListHeaderComponent={
        <SectionHeaderRow
          containerStyle={styles.title}
          title={hasStarted ? 'Pool Brackets' : 'Picks show once the first match begins'}
        />
      }
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) => (
        <View style={styles.entry}>
          <LolBracketStandingsTeamListItem item={item} leagueId={leagueId} minMode />
          {hasStarted && (
            <View style={styles.matches}>
              <LolBracketGrid leagueId={leagueId} rosterId={item.rosterId} />
            </View>
          )}
        </View>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  title: { paddingTop: 16, paddingBottom: 8 },
  entry: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  matches: { paddingHorizontal: 12, paddingBottom: 16 },
}));
