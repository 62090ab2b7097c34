/*
 * Draws one player of a fantasy lineup as a pressable cell: name, position, club and owner on one
 * side, points and projection on the other, a text of his stats beneath. What differs between
 * sports sits in `RULES`, looked up by the game's sport; a sport without an entry gets neither dot
 * nor minutes. `isRight` turns the rows around through styles alone, so both halves of a lineup
 * share one order of elements. Values come ready in `entry`, and nothing is fetched or kept here.
 */
import { View } from 'react-native';
import type { BySport } from '@/constants/sports';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { PlayingDot } from '@/features/players/marks/nba_on_court_indicator';
import { type InGameLineupEntry, readSide, SIDES } from '@/rules/games';
import { getShortName } from '@/rules/players';
import { formatPoints } from '@/rules/scoring';
import type { PlayerOwner } from '@/state/league';
import type { Game } from '@/state/score';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { getColorForPosition } from '@/ui/positions';
import { AppText, TightText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerStatText } from '../../player_points/player_stat_text';
import { toRowColor } from '../../row_colors';

interface SportRules {
  /** What the dot beside a name says, and beside whose it is. */
  dot: string;
  /**
   * Asked during rendering, and just while the game's status is `in_game`, so it need not check
   * the status itself.
   */
  isPlaying(game: Game, entry: InGameLineupEntry): boolean;
  hasMinutes?: boolean;
}

/**
 * Not every sport has to be listed, which is why readers go through `rules?.`.
 */
const RULES: BySport<SportRules> = {
  nba: {
    dot: 'On the court',
    // Looks through both sides, so it works without the entry's team. A side that has no
    // `on_court` list counts as not containing him.
    isPlaying: (game, { playerId }) =>
      SIDES.some((side) => readSide(game, side).on_court?.includes(playerId)),
    hasMinutes: true,
  },
  nfl: {
    dot: 'His side has the ball',
    // The check of `team` matters: without it a player with no team would match a game with no
    // possession, as undefined equals undefined, and would get the dot.
    isPlaying: ({ metadata }, { team }) => !!team && metadata?.possession === team,
  },
};

interface LineupPlayerProps {
  entry: InGameLineupEntry;
  game: Game;
  leagueId: string;
  /**
   * Left out, the line with the arrow and the name isn't drawn.
   */
  owner?: Pick<PlayerOwner, 'display_name'>;
  isMine: boolean;
  /** Mirrors it. */
  isRight: boolean;
  /** In place of his points. */
  points?: string;
}

/**
 * Zero becomes a dash, so a player who scored exactly 0 looks like one who hasn't scored. Negative
 * values are still formatted. A `points` text handed to the component skips this step.
 */
const formatValue = (value: number) => (value ? formatPoints(value) : '-');

export function LineupPlayer({
  entry,
  game,
  leagueId,
  owner,
  isMine,
  isRight,
  points,
}: LineupPlayerProps) {
  const styles = themed.useThemedStyles();
  const { blue, gray300 } = useAppTheme();
  const { player, playerId, team, stats } = entry;
  const { sport } = game;
  const rules = RULES[sport];
  // `sp` is read as seconds. Without minutes in the rules or without stats this is 0, and up to 60
  // nothing is shown; 61 gives "1 MIN" and 90 gives "2 MIN", as the quotient is rounded.
  const seconds = (rules?.hasMinutes && stats?.sp) || 0;
  // Shared by the rows of the name and the owner. The mirrored style comes second so that its
  // direction wins.
  const line = [styles.line, isRight && styles.mirrored];
  const open = () => openPlayerCard({ leagueId, playerId, team: player.team, sport });
  return (
    <Touchable onPress={open}>
      <View style={[styles.cell, isRight && styles.mirrored]}>
        <View style={styles.texts}>
          <View style={line}>
            {game.status === 'in_game' && rules?.isPlaying(game, entry) && (
              <PlayingDot label={rules.dot} size={6} />
            )}
            <TightText style={[styles.name, isMine && styles.mine]}>
              {getShortName(player)}
            </TightText>
          </View>
          <AppText numberOfLines={1} style={[styles.detail, isRight && styles.toEnd]}>
            <AppText
              color={toRowColor(getColorForPosition(player.position ?? undefined, gray300))}
              inheritStyles
            >
              {player.position}
            </AppText>
            {` • ${player.team ?? team}`}
          </AppText>
          {owner && (
            <View style={[line, styles.owner]}>
              <Icon color={toRowColor(blue)} name="arrow-forward" size={12} />
              <TightText style={[styles.ownerName, isMine && styles.mine]}>
                {owner.display_name}
              </TightText>
            </View>
          )}
        </View>
        <View style={[styles.values, !isRight && styles.atEnd]}>
          <AppText style={styles.points}>{points ?? formatValue(entry.points)}</AppText>
          <AppText style={styles.projection}>{formatValue(entry.projection)}</AppText>
          {seconds > 60 && (
            <AppText style={styles.minutes}>{`${Math.round(seconds / 60)} MIN`}</AppText>
          )}
        </View>
      </View>
      <PlayerStatText
        flip={isRight}
        fontSize={11}
        leagueId={leagueId}
        playerId={playerId}
        playerStats={stats ?? NO_STATS}
        sport={sport}
        textStyles={styles.stats}
      />
    </Touchable>
  );
}

/**
 * One object for all players without stats, so the prop stays the same from one render to the
 * next. It may stand below the component, which reads it only when rendering.
 */
const NO_STATS = {};

/**
 * `atEnd` goes to the cells that aren't mirrored: in both kinds the numbers then line up along the
 * edge away from the name. The detail line needs `toEnd` because reversing a row doesn't align the
 * text within it.
 */
const themed = createThemedStyleSheet((theme) => ({
  cell: { flexDirection: 'row', gap: 4 },
  mirrored: { flexDirection: 'row-reverse' },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toEnd: { textAlign: 'right' },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, color: theme.gray100 },
  mine: { color: theme.yellow },
  detail: { ...Fonts.Styles.Body3, color: theme.gray300 },
  owner: { opacity: 0.7 },
  ownerName: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.gray100 },
  values: { minWidth: 44, alignItems: 'flex-start' },
  atEnd: { alignItems: 'flex-end' },
  points: { ...Fonts.Styles.Body2Bold, fontVariant: ['tabular-nums'], color: theme.white },
  projection: { ...Fonts.Styles.Body3, fontVariant: ['tabular-nums'], color: theme.gray300 },
  minutes: { ...Fonts.Styles.Caption1, color: '#a3bbd3' },
  stats: { marginTop: 1, color: theme.gray200 },
}));
