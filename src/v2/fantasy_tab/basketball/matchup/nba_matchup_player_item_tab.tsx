/*
 * Draws one game as a pressable tab: the opponent's logo in a circle, marks for its state, and
 * below it the share of managers, if given. It keeps no state of its own. Counting and being open
 * are independent: the first draws a yellow ring, the second fills the circle, shows the logo at
 * full strength and colours the underline, which is yellow only when both hold.
 */
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OpponentLogo } from '../opponent_logo';
import { describeOpponent, type ShownGame } from '../use_player_games';

interface NbaMatchupPlayerItemTabProps {
  game: ShownGame;
  /** It is the game that counts. */
  isSelected: boolean;
  /** Its content is shown. */
  isActive: boolean;
  /**
   * Shown as a ban icon, unless the game is also postponed, when the pause icon takes its place.
   * The spoken label names both.
   */
  isIneligibleForLockIn: boolean;
  /** The percentage of managers who have picked it. */
  share?: number;
  /** It takes its part of the whole width. */
  isStretched: boolean;
  onPress: () => void;
}

/**
 * Used with the suffix cc, an alpha of 204 out of 255, so the logo shows through at about a fifth
 * of its strength.
 */
const POSTPONED_TINT = '#862C5B';

/** One of a player's games of the week, by its opponent's emblem. */
export function NbaMatchupPlayerItemTab(props: NbaMatchupPlayerItemTabProps) {
  const { game, isSelected, isActive, isIneligibleForLockIn, share } = props;
  const styles = themed.useThemedStyles();
  const { yellow, gray200, gray400, secondaryText } = useAppTheme();
  const isPostponed = game.status === 'postponed';
  // Only a missing share hides the text; a share of 0 still reads "0%".
  const shareText = share === undefined ? '' : `${share}%`;
  // Conditions that don't hold leave false or an empty string, which the filter drops before
  // joining. A live game that counts, with a share of 40, ends in "counts, live, 40%" after its
  // opponent.
  const label = [
    describeOpponent(game),
    isSelected && 'counts',
    isPostponed && 'postponed',
    game.status === 'in_game' && 'live',
    isIneligibleForLockIn && 'ineligible',
    shareText,
  ];
  // On the open tab a postponed game's mark takes the same gray as the filled circle instead of
  // the tint. A game that is merely ineligible gets the icon with no backdrop.
  return (
    <Touchable
      accessibilityLabel={label.filter(Boolean).join(', ')}
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={props.onPress}
      style={[
        styles.tab,
        props.isStretched ? styles.stretched : styles.packed,
        isActive && { borderBottomColor: isSelected ? yellow : gray400 },
      ]}
    >
      <View style={[styles.circle, isActive && styles.active, isSelected && styles.selected]}>
        <OpponentLogo game={game} opacity={isActive ? 1 : 0.4} size={18} />
        {(isPostponed || isIneligibleForLockIn) && (
          <View style={[styles.mark, isPostponed && (isActive ? styles.veil : styles.postponed)]}>
            <Icon
              color={isPostponed ? gray200 : secondaryText}
              name={isPostponed ? 'pause' : 'ban'}
              size={isPostponed ? 11 : 20}
            />
          </View>
        )}
        {game.status === 'in_game' && <View style={styles.live} />}
      </View>
      {!!shareText && <AppText style={styles.share}>{shareText}</AppText>}
    </Touchable>
  );
}

/**
 * The underline and the ring are always there, only transparent, so opening or choosing a game
 * changes colours without moving the layout. Inside the ring the circle is 28 - 2 * 1.5 = 25 wide,
 * and an inset of 2 leaves 21 for the mark, just enough for the ban icon of 20. The live dot is
 * positioned absolutely and hangs over the lower edge without taking room.
 */
const themed = createThemedStyleSheet((theme) => ({
  tab: {
    alignItems: 'center',
    paddingTop: 8,
    paddingBottom: 3,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  stretched: { flex: 1 },
  packed: { width: 38 },
  circle: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  active: { backgroundColor: theme.gray600 },
  selected: { borderColor: theme.yellow },
  mark: {
    position: 'absolute',
    inset: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
  postponed: { backgroundColor: `${POSTPONED_TINT}cc` },
  veil: { backgroundColor: `${theme.gray600}cc` },
  live: {
    position: 'absolute',
    bottom: -3,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: theme.red,
  },
  share: { ...Fonts.Styles.Footnote, marginTop: 3, lineHeight: 11, color: theme.secondaryText },
}));
