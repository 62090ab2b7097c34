/*
 * Draws one game inside a match's well, in one of two forms. A game that is missing or hasn't
 * started becomes a dashed square with its number. A started one shows its champion, its adjusted
 * points, its kills, deaths and assists, and a badge with the factor if a pick or ban changed the
 * points. findBonus supplies that factor, and the colour of the side behind it is used for both
 * points and badge. A flipped card runs from right to left, with the same elements in the same
 * order.
 */
import { View } from 'react-native';
import { hasStarted } from '@/rules/games';
import { formatPoints } from '@/rules/scoring';
import type { LolCard, ScoredGame } from '@/state/score';
import { AvatarChampion } from '@/ui/avatars';
import { ChangeGlow } from '@/ui/loading';
import { AppText, FixedTextSize } from '@/ui/text';
import { blendColors, createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';
import { LolFastFivePlayerIndicator } from '../champions/lol_fast_five_player_indicator';
import { findBonus, getSideColor } from './side_look';

interface LolGameRowProps {
  leagueId: string;
  week: number;
  card: LolCard;
  /** Missing while it is still to come. */
  game?: ScoredGame;
  /** From 1 on. */
  place: number;
  /** In a league that counts the best two, the others step back. */
  isCounted: boolean;
  /**
   * True for the card that is mirrored, which also decides whose colour a bonus takes.
   */
  flipped: boolean;
  /** Whose corners are the well's. */
  isFirst: boolean;
  isLast: boolean;
}

/**
 * Shared by the champion and the dashed square, so that the row doesn't shift when the game
 * begins.
 */
const CHAMPION_SIZE = 32;

/** One game of a match: the champion that was played, what it has brought, and why. */
export function LolGameRow(props: LolGameRowProps) {
  const { leagueId, week, card, game, place, isCounted, flipped, isFirst, isLast } = props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const scoring = useLeagueValue(leagueId, (league) => league?.scoring_settings);
  // Reused for the row and for the two lines of text in it, so all of them turn around together.
  const line = [styles.line, flipped && styles.flipped];

  // Both checks are needed: a game can be absent, or be listed before it has begun. Below this
  // point the game is known to exist.
  if (!game || !hasStarted(game)) {
    return (
      <View style={[styles.row, line]}>
        <View style={styles.empty} />
        <FixedTextSize>
          <AppText style={styles.detail}>{`Game ${place}`}</AppText>
        </FixedTextSize>
      </View>
    );
  }

  // Stats can be missing in a game that has just begun. Each count then falls back to 0, and the
  // line reads "0/0/0".
  const { sport, heroId, stats, adjustedScore } = game;
  const isLive = game.status === 'in_game';
  // Undefined if the champion was neither picked nor banned, or both. The points then keep their
  // usual colour and no badge is drawn.
  const bonus = findBonus(game, card, scoring);
  // A pick is the doing of the player's own team, a ban that of the other.
  const color = bonus && getSideColor(theme, flipped === bonus.isPicked);
  // The same text is drawn and handed to ChangeGlow, so the glow goes by what can be read, not by
  // the unrounded score.
  const points = formatPoints(adjustedScore);
  // The indicator comes before the row because later siblings are painted over earlier ones, and
  // the row is meant to cover part of it. The row takes no touches itself, so it doesn't block
  // what lies around it.
  return (
    <View>
      <LolFastFivePlayerIndicator
        leagueId={leagueId}
        week={week}
        flipped={flipped}
        stats={stats}
        position={card.position}
      />
      <View
        style={[
          styles.row,
          styles.played,
          isLive && styles.live,
          isFirst && styles.first,
          isLast && styles.last,
          line,
          { pointerEvents: 'none' },
        ]}
      >
        <View style={!isCounted && styles.dim}>
          <AvatarChampion
            championId={heroId}
            noBorderRadius
            sport={sport}
            style={styles.champion}
            width={CHAMPION_SIZE}
          />
        </View>
        <FixedTextSize>
          <View style={styles.texts}>
            <View style={line}>
              <AppText color={color} style={[styles.points, !isCounted && styles.dropped]}>
                {points}
              </AppText>
              {bonus && color && (
                <View style={[styles.badge, { backgroundColor: color }]}>
                  <AppText color={getLabelColor(color)} style={styles.factor}>
                    {bonus.factor}
                  </AppText>
                </View>
              )}
            </View>
            <View style={line}>
              <AppText style={styles.detail}>
                {[stats?.kill, stats?.death, stats?.assist].map((count) => count ?? 0).join('/')}
              </AppText>
              {isLive && <AppText style={styles.liveText}>LIVE</AppText>}
            </View>
          </View>
        </FixedTextSize>
        <ChangeGlow of={points} />
      </View>
    </View>
  );
}

/**
 * The order in which these are combined matters: live comes after played and replaces its
 * background, and flipped comes after line and replaces its direction. A game that doesn't count
 * is marked in two ways, with a dimmed champion and with struck-through points, while its other
 * texts stay fully legible. The corners are rounded here as well as on the well, since an opaque
 * row would otherwise paint over the well's round edge.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { height: 44, gap: 8, paddingHorizontal: 10 },
  // Opaque, so that it hides the tag behind it.
  played: { backgroundColor: theme.backgroundDark },
  live: { backgroundColor: blendColors(theme.backgroundDark, theme.aqua, 0.18) },
  first: { borderTopLeftRadius: 14, borderTopRightRadius: 14, overflow: 'hidden' },
  last: { borderBottomLeftRadius: 14, borderBottomRightRadius: 14, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  flipped: { flexDirection: 'row-reverse' },
  champion: { borderRadius: 8 },
  empty: {
    width: CHAMPION_SIZE,
    height: CHAMPION_SIZE,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.gray500,
  },
  texts: { flexShrink: 1, minWidth: 0 },
  dim: { opacity: 0.6 },
  points: {
    ...Fonts.Styles.Body2Bold,
    lineHeight: 18,
    color: theme.primaryText,
    fontVariant: ['tabular-nums'],
  },
  dropped: { textDecorationLine: 'line-through' },
  badge: { borderRadius: 4, paddingHorizontal: 4 },
  factor: { ...Fonts.Styles.Caption1Bold, fontSize: 10, lineHeight: 15 },
  detail: {
    ...Fonts.Styles.Body3,
    lineHeight: 16,
    color: theme.secondaryText,
    fontVariant: ['tabular-nums'],
  },
  liveText: { ...Fonts.Styles.Caption1Bold, fontSize: 10, lineHeight: 16, color: theme.white },
}));
