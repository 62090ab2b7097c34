/*
 * Lists every entry of the pool as a standings row with a small, disabled bracket beneath it. The
 * standings come in two parts, own and others, which are joined into one list in that order.
 * Whether the tournament has started decides if a card is told whose bracket it shows.
 */
import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Center } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { BracketCard } from '../cards/bracket_card';
import { useHasTournamentStarted } from '../use_bracket';
import { BracketStandingsTeamListItem } from './bracket_standings_team_list_item';
import { usePoolStandings } from './use_pool_standings';

/**
 * Caps the cards on tablets and other wide windows.
 */
const WIDEST = 760;

/** Everybody's brackets in small, the user's own first. Until the games begin they keep their picks. */
export function BracketLeagueBracketsTab({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const { width } = useAppWindowDimensions();
  const { height, scrollViewProps } = useBottomTabBarControls();
  // Before the start the cards get no rosterId, though the row above each still names its entry.
  // Passing the id earlier would tell the card whose picks to show.
  const hasStarted = useHasTournamentStarted(leagueId);
  const { own, others } = usePoolStandings(leagueId);
  // The 32 leaves a margin around the card. A window 390 wide gives 358, and one 1000 wide gives
  // 760 - 32 = 728. Each matchup column then takes an eleventh of that, about 32.5 or 66.
  const cardWidth = Math.min(width, WIDEST) - 32;

  // Row keys are roster ids, so an entry may stand in own or in others but not in both. The
  // padding at the bottom lets the last card scroll clear of the tab bar.
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      contentContainerStyle={{ paddingBottom: height + LEAGUE_HEADER_HEIGHT + 16 }}
      data={[...own, ...others]}
      estimatedItemSize={330}
      keyExtractor={({ rosterId }) => String(rosterId)}
      ListHeaderComponent={<SectionHeaderRow containerStyle={styles.title} title="Pool Brackets" />}
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item, index }) => (
        <View style={[styles.entry, index > 0 && styles.divided]}>
          <BracketStandingsTeamListItem index={index} item={item} leagueId={leagueId} minMode />
          <Center>
            <BracketCard
              borderColor={backgroundCard}
              containerWidth={cardWidth}
              disabled
              leagueId={leagueId}
              matchupContainerWidth={cardWidth / 11}
              rosterId={hasStarted ? item.rosterId : undefined}
            />
          </Center>
        </View>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  title: { paddingTop: 16, paddingBottom: 8 },
  entry: { gap: 8, paddingBottom: 16 },
  divided: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
}));
