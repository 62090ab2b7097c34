/*
 * Draws a game's player statistics as a table with the names pinned on the left and the figures
 * scrolling sideways beside them. PlayerStatsSection holds the chosen side and passes its team
 * down; PlayerStats fetches the whole game's lines, keeps those of the team and has them built
 * into columns. Names, figures and the striped bands behind them are separate stacks of views, so
 * it is getHeight, asked with the same row index, that keeps them in line. Folding is local state
 * and clips the box, leaving the rows as they are.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { LayoutAnimation, ScrollView, View } from 'react-native';
import { type PlayerStatLine, StatService } from '@/core/services';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getSideTeam, type Side } from '@/rules/games';
import { getShortName } from '@/rules/players';
import { buildPlayerStatsTable, getPlayersOf, type PlayerStatsTableCell } from '@/rules/stats';
import type { Game } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { Section, TeamToggleSelector } from '../kit';
import { BoxScoreUI } from './box_score_ui';

const { useStatsByGameId } = StatService.Hooks;

const BEGUN = ['in_game', 'complete'];

interface PlayerStatsSectionProps {
  score: Game;
  isPicks?: boolean;
}

/** What the players of one club have done in a game, and then those of the other. */
export function PlayerStatsSection({ score, isPicks = false }: PlayerStatsSectionProps) {
  // Stands before the early return, as hooks must run in the same order on each render.
  const [side, setSide] = useState<Side>('away');
  if (!BEGUN.includes(score.status)) return null;
  return (
    <Section title="Player Stats">
      <TeamToggleSelector
        awayTeam={getSideTeam(score, 'away') ?? ''}
        homeTeam={getSideTeam(score, 'home') ?? ''}
        isPicks={isPicks}
        onChangeValue={setSide}
        sport={score.sport}
        value={side}
      />
      <PlayerStats
        gameId={score.game_id}
        season={score.season}
        seasonType={score.season_type}
        sport={score.sport}
        team={getSideTeam(score, side)}
      />
    </Section>
  );
}

interface PlayerStatsProps {
  sport: string;
  seasonType: string;
  season: string;
  gameId: string;
  team?: string;
}

/**
 * Heights are set, not measured: the first row has 32 and those after it 44. The total is worked
 * out from them too, so a change here moves the bands, the cells and the fold together.
 */
const FIRST_ROW = 32;
const ROW = 44;
const COLLAPSED_HEIGHT = 200;
const NONE: readonly PlayerStatLine[] = [];

const getHeight = (index: number) => (index === 0 ? FIRST_ROW : ROW);

export function PlayerStats({ sport, seasonType, season, gameId, team }: PlayerStatsProps) {
  const styles = themed.useThemedStyles();
  const { backgroundBase } = useAppTheme();
  // The table starts at full length. The choice outlasts a change of side, since PlayerStats stays
  // mounted and just gets another team.
  const [isCollapsed, setIsCollapsed] = useState(false);
  const { isScreenAndTabFocused } = useIsScreenAndTabFocused();
  // The query is enabled while screen and tab are in focus, so a table out of sight doesn't ask
  // for new figures.
  const { data } = useStatsByGameId(sport, 'stats', seasonType, season, gameId, {
    enabled: isScreenAndTabFocused,
  });
  // The first column holds the names and is split off to be pinned; the rest scroll. With no
  // columns at all, players is undefined and the notice is drawn instead.
  const [players, ...columns] = buildPlayerStatsTable(
    sport,
    getPlayersOf(data?.data ?? NONE, team),
  );
  if (!players) {
    return (
      <View style={styles.box}>
        <AppText style={styles.none}>No stats yet</AppText>
      </View>
    );
  }

  // Tells whether folding is worth it: four rows make 32 + 3 × 44 + 8 = 172, below 200 and without
  // a pill; five make 216, and the pill appears.
  const height = FIRST_ROW + (players.length - 1) * ROW + FOOT;
  // The animation must be asked for before the state changes, because LayoutAnimation applies to
  // the next layout.
  const toggle = () => {
    LayoutAnimation.easeInEaseOut();
    setIsCollapsed(!isCollapsed);
  };
  const renderColumn = (cells: readonly PlayerStatsTableCell[]) =>
    cells.map((cell, index) => <TableCell cell={cell} index={index} key={index} />);
  // The bands come first and are absolute, so they lie behind the text and reach across the pinned
  // and the scrolled part alike. The pill is outside the box, whose hidden overflow would cut off
  // the half that hangs below the edge.
  return (
    <View style={styles.area}>
      <View style={[styles.box, isCollapsed && styles.collapsed]}>
        <View style={styles.bands}>
          {players.map((_, index) => (
            <View
              key={index}
              style={[{ height: getHeight(index) }, index % 2 === 1 && styles.tinted]}
            />
          ))}
        </View>
        <FixedTextSize>
          <View style={styles.table}>
            <View style={styles.pinned}>{renderColumn(players)}</View>
            <ScrollView
              contentContainerStyle={styles.columns}
              horizontal
              keyboardShouldPersistTaps="handled"
              showsHorizontalScrollIndicator={false}
            >
              {columns.map((cells, index) => (
                <View key={index} style={styles.column}>
                  {renderColumn(cells)}
                </View>
              ))}
            </ScrollView>
          </View>
        </FixedTextSize>
        {isCollapsed && (
          <LinearGradient colors={[`${backgroundBase}00`, backgroundBase]} style={styles.fade} />
        )}
      </View>
      {height > COLLAPSED_HEIGHT && (
        <Touchable hitSlop={10} onPress={toggle} style={styles.pill}>
          <AppText style={styles.pillText}>{isCollapsed ? 'SHOW MORE' : 'SHOW LESS'}</AppText>
        </Touchable>
      )}
    </View>
  );
}

function TableCell({ cell, index }: { cell: PlayerStatsTableCell; index: number }) {
  const styles = themed.useThemedStyles();
  const isTitle = cell.type === 'section' || cell.type === 'header';
  // Order matters: low must follow the base cell to override its centring. A title further down
  // stands at the foot of its 44, with 8 beneath, near the rows it heads, while one in row 0 stays
  // centred in its 32.
  const look = [
    styles.cell,
    { height: getHeight(index) },
    isTitle && index > 0 && styles.low,
    (cell.type === 'section' || cell.type === 'player') && styles.atStart,
  ];
  if (cell.type === 'player') {
    // Where the line has no player the name is left blank, but the cell can still be pressed.
    const { player, player_id: playerId, team, sport } = cell.line;
    return (
      <Touchable onPress={() => openPlayerCard({ playerId, team, sport })} style={look}>
        <AppText numberOfLines={1} style={styles.player}>
          {player && getShortName(player)}
        </AppText>
      </Touchable>
    );
  }
  return (
    <View style={look}>
      {isTitle && (
        <AppText numberOfLines={1} style={styles[cell.type]}>
          {cell.name}
        </AppText>
      )}
      {cell.type === 'text' && <AppText style={styles.text}>{cell.content}</AppText>}
    </View>
  );
}

/** Under the last row, where the pill stands. */
const FOOT = 8;

/**
 * The pill is 24 high and hangs 12 below the area; the margin of 16 leaves 4 clear beneath it. The
 * fade lets touches through to the rows under it.
 */
const themed = createThemedStyleSheet((theme) => ({
  area: { marginBottom: 16 },
  box: { borderRadius: 16, overflow: 'hidden' },
  none: { ...Fonts.Styles.Body2Bold, margin: 16, textAlign: 'center', color: theme.secondaryText },
  collapsed: { maxHeight: COLLAPSED_HEIGHT },
  bands: { position: 'absolute', top: 0, left: 0, right: 0 },
  tinted: { backgroundColor: BoxScoreUI.getHighlightColor(theme) },
  table: { flexDirection: 'row' },
  pinned: { width: '40%', paddingLeft: 16 },
  columns: { flexGrow: 1, paddingHorizontal: 8, paddingBottom: FOOT },
  column: { flexGrow: 1, minWidth: 44 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  low: { justifyContent: 'flex-end', paddingBottom: 8 },
  atStart: { alignItems: 'flex-start' },
  section: { ...Fonts.Styles.Menu, color: theme.gray100 },
  header: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  player: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  text: {
    ...Fonts.Styles.Body2,
    minWidth: 30,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: theme.gray200,
  },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 44, pointerEvents: 'none' },
  pill: {
    position: 'absolute',
    bottom: -12,
    alignSelf: 'center',
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.gray500,
    backgroundColor: theme.backgroundCard,
  },
  pillText: { ...Fonts.Styles.Overline, color: theme.gray200 },
}));
