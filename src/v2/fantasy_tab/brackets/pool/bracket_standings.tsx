/*
 * Draws a pool's standings as one virtualised list that is also the page's scroll view. The
 * caller's header, the section title and, in a long pool, the user's own entries all sit in the
 * list's header, so they scroll away with the rows. The order of the entries comes ready from the
 * standings hook, and the league's sport decides which component draws a row. The footer leaves
 * room for the bars around the page.
 */
import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { Platform, View } from 'react-native';
import { isLeagueOfLegends } from '@/constants/sports';
import { LEAGUE_HEADER_HEIGHT, useBottomTabBarControls } from '@/navigation';
import { ShownOnceLoaded } from '@/ui/layout';
import { SectionHeaderRow } from '@/ui/rows';
import { createThemedStyleSheet } from '@/ui/theme';
import { useLeagueSport } from '../../hooks';
import { LolBracketStandingsTeamListItem } from '../../lol/pool/lol_bracket_standings_team_list_item';
import { BracketStandingsTeamListItem } from './bracket_standings_team_list_item';
import { usePoolStandings } from './use_pool_standings';

/** From so many entries on, the user's own stand at the top too. */
const LONG_LIST = 12;

interface BracketStandingsProps {
  leagueId: string;
  /** Scrolls away above the table. */
  header: ReactElement;
}

/** A pool's table: as long as the pool is large, so it makes up the page that it stands on. */
export function BracketStandings({ leagueId, header }: BracketStandingsProps) {
  const styles = themed.useThemedStyles();
  // The tab bar's scroll props are spread before the data and the renderers, so those set here win
  // over them. The height goes into the footer, which adds the league header's height and 16 more,
  // so the last row can be scrolled clear of the tab bar.
  const { height, scrollViewProps } = useBottomTabBarControls();
  const { all, own } = usePoolStandings(leagueId);
  const sport = useLeagueSport(leagueId);
  // Both candidates are module-level components that take the same item, index and league, so a
  // re-render keeps the mounted rows as long as the sport's choice stays the same.
  const Item = isLeagueOfLegends(sport)
    ? LolBracketStandingsTeamListItem
    : BracketStandingsTeamListItem;
  // At 12 entries the extra block stays out; at 13 it appears, if the user has an entry at all.
  // Its rows are repeats, since the list still holds them at their own places. They get index -1
  // because a row with index 0 may carry the first-press hint, which belongs to the list's first
  // row.
  const showsOwnFirst = all.length > LONG_LIST && own.length > 0;

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      data={all}
      keyExtractor={({ rosterId }) => String(rosterId)}
      ListFooterComponent={
        <View style={[styles.foot, { height: height + LEAGUE_HEADER_HEIGHT + 16 }]}>
          {Platform.OS !== 'web' && <View style={styles.beyond} />}
        </View>
      }
      ListHeaderComponent={
        <ShownOnceLoaded>
          {header}
          <View style={styles.top}>
            <SectionHeaderRow title="Standings" />
            {showsOwnFirst && (
              <View style={styles.own}>
                {own.map((item) => (
                  <Item index={-1} item={item} key={item.rosterId} leagueId={leagueId} />
                ))}
              </View>
            )}
          </View>
        </ShownOnceLoaded>
      }
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          <Item index={index} item={item} leagueId={leagueId} />
        </View>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * The header block, the rows and the footer share the card colour, so the separate pieces of the
 * list read as one card. The own entries lie on a darker ground with clipped corners to set them
 * apart.
 */
const themed = createThemedStyleSheet((theme) => ({
  top: {
    marginTop: 16,
    paddingTop: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  own: {
    overflow: 'hidden',
    marginHorizontal: 4,
    marginVertical: 8,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  row: { borderTopWidth: 1, borderTopColor: theme.gray600, backgroundColor: theme.backgroundCard },
  foot: { backgroundColor: theme.backgroundCard },
  // A list that is pulled past its end shows no other ground. In browsers it would only be longer.
  beyond: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 1000,
    backgroundColor: theme.backgroundCard,
  },
}));
