/*
 * Draws one ranked player in either of two layouts that share the same header and stat cells. In a
 * list the header sits above a strip of stats; in a table it comes first in a sideways line, and a
 * small name label fades in as it scrolls off. The row heights and the header width are exported
 * because the list works with them too, so a change of style here has to keep to those numbers.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { getPlayerName, getShortName } from '@/rules/players';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerStatSummaryRow } from '../../rows/player_stat_summary_row';
import { WatchPlayerButton } from '../../rows/watch_player_button';
import { PlayerStatRowHeader } from './player_stat_row_header';
import type { StatRowProps } from './row_props';
import { TeamRankCells } from './team_rank_cells';

/**
 * In a list, 6 of padding, 56 of header, 4 of margin and 38 of strip come to 104 of the 110, which
 * leaves 6 below. The list divides its height by these numbers to find which rows are in sight.
 */
export const ROW_HEIGHTS = { list: 110, table: 70 };

export const getIdentityWidth = (leagueId?: string) => (leagueId ? 190 : 150);

/** A line of a ranking: the player over his statistics, or, in a table, before them. */
function GridRow(props: StatRowProps) {
  const { player: line, sport, minMode, xOffset } = props;
  const { player, player_id: playerId } = line;
  const styles = themed.useThemedStyles();
  const teamKeys = props.statKeysForPosition?.[player.position ?? '']?.team;

  const header = (
    <>
      {props.showWatchlistButton && (
        <WatchPlayerButton playerId={playerId} playerName={getPlayerName(player)} sport={sport} />
      )}
      <PlayerStatRowHeader {...props} />
    </>
  );
  const cells = (
    <FixedTextSize>
      <PlayerStatSummaryRow
        disableScroll={minMode}
        isShowAverageStats={props.isShowAverageStats}
        minMode={minMode}
        onPressPlayerStat={props.onPressSortPlayer}
        playerId={playerId}
        position={player.position}
        sortKey={props.sortKey}
        sortName={line.sortName}
        sortValue={line.sortValue}
        sport={sport}
        stat={line.stats}
        statKeysForPosition={props.statKeysForPosition}
        style={minMode ? styles.cells : styles.strip}
      >
        {!!teamKeys?.length && <TeamRankCells player={player} sport={sport} statKeys={teamKeys} />}
      </PlayerStatSummaryRow>
    </FixedTextSize>
  );

  if (!minMode) {
    return (
      <View style={styles.listRow}>
        <View style={styles.header}>{header}</View>
        {cells}
      </View>
    );
  }

  // As the name is scrolled out of sight, a small label takes its place.
  const fade = (inputRange: number[], outputRange: number[]) =>
    xOffset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // At an offset of 100 the header is fully opaque, at 107.5 half, and from 115 on gone; clamping
  // holds it at 1 and 0 outside that range.
  const identity = { width: getIdentityWidth(props.leagueId), opacity: fade([100, 115], [1, 0]) };
  // Moving right by exactly the scrolled distance keeps the label in place on the screen. It
  // starts to show at 105, so the two overlap briefly: at 115 the header is gone and the label is
  // at half.
  const label = { opacity: fade([105, 125], [0, 1]), transform: [{ translateX: xOffset }] };
  return (
    <View style={styles.tableRow}>
      <Animated.View style={[styles.identity, identity]}>
        <FixedTextSize>{header}</FixedTextSize>
      </Animated.View>
      {cells}
      <Animated.View aria-hidden style={[styles.label, label]}>
        <AppText style={styles.name}>{getShortName(player)}</AppText>
        <AppText style={styles.role}>
          {[player.position, player.team].filter(Boolean).join(' - ')}
        </AppText>
      </Animated.View>
    </View>
  );
}

/**
 * memo skips a row whose props are all unchanged by shallow comparison. Scrolling sideways changes
 * the value inside xOffset, not the object, so it renders no row anew.
 */
export const PlayerStatGridRow = memo(GridRow);

/** Basketball differs only in its columns, which are a table of the sport. */
export const NbaPlayerStatRow = PlayerStatGridRow;

const ROW = { flexDirection: 'row', alignItems: 'center', gap: 4 } as const;

const themed = createThemedStyleSheet((theme) => ({
  listRow: { height: ROW_HEIGHTS.list, paddingTop: 6 },
  header: { ...ROW, height: 56, paddingLeft: 8, paddingRight: 16 },
  strip: { height: 38, marginTop: 4, backgroundColor: theme.backgroundCard },
  tableRow: {
    height: ROW_HEIGHTS.table,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.backgroundCard,
  },
  identity: { ...ROW, gap: 2, paddingLeft: 12 },
  cells: { alignSelf: 'flex-start', marginTop: 18 },
  label: { ...ROW, position: 'absolute', top: 3, left: 15, pointerEvents: 'none' },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, color: '#ddd' },
  role: { fontSize: 10, color: theme.gray300 },
}));
