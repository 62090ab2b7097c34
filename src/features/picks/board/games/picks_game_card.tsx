/*
 * Draws one game of the strip as a single button: the score tile, and over it a selection frame, a
 * badge, the number of picks made by everyone and a promotion mark. The card is given only the
 * game's id and looks the score up itself, while selection and slip count come from the strip.
 * Pressing it hands the id back through `onSelect`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { PromoLineIndicator } from '@/features/contests/promotions/promo_line_indicator';
import {
  NARROW_TILE_WIDTH,
  ScoreItemSquare,
  TILE_HEIGHT,
} from '@/features/scores/items/score_item_square';
import { getLatestScoreSelector } from '@/state/score';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { TavolenUsersInContest } from './users_in_contest';

interface PicksGameCardProps {
  sport: string;
  gameId: string;
  isSelected: boolean;
  /** How many of its lines the slip holds. */
  selectedLinesCount: number;
  /** It has lines that can be picked. */
  isOpen: boolean;
  /** Some of its lines are on better terms. */
  isPromoted?: boolean;
  onSelect: (gameId: string) => void;
}

/** A game of the strip, with how often it is picked and how many of the picks are the user's. */
export const PicksGameCard = memo(function PicksGameCard({
  sport,
  gameId,
  isSelected,
  selectedLinesCount,
  isOpen,
  isPromoted,
  onSelect,
}: PicksGameCardProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  // Read here and not handed in, so a new score reaches this card although its props, which `memo`
  // compares, are the same. Without a score only the bare tile and the frame are drawn.
  const score = useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));
  // The count goes before the flash: with 2 lines in the slip the badge says "2", even if the game
  // is no longer open. With none it shows the flash if the game is open, and otherwise there is no
  // badge.
  const isPicked = selectedLinesCount > 0;
  return (
    <OptionPressable
      activeOpacity={0.9}
      onPress={() => onSelect(gameId)}
      selected={isSelected}
      style={styles.card}
    >
      {isSelected && <View style={styles.frame} />}
      {/* The whole tile is one button: what stands in it takes no touch of its own. */}
      <View style={styles.content}>
        <ScoreItemSquare hideTeamLogo isNarrow score={score} style={styles.tile} />
        {score && (isOpen || isPicked) && (
          <View
            style={[
              styles.badge,
              { backgroundColor: isPicked || isSelected ? theme.lilac : theme.backgroundBase },
            ]}
          >
            {isPicked ? (
              <AppText allowFontScaling={false} style={styles.count}>
                {selectedLinesCount}
              </AppText>
            ) : (
              <Icon color={isSelected ? theme.dark : theme.secondaryText} name="flash" size={12} />
            )}
          </View>
        )}
        {score && <TavolenUsersInContest gameId={gameId} />}
        {score && isPromoted && (
          <PromoLineIndicator gameIds={[gameId]} rightPosition={-5} topPosition={-5} />
        )}
      </View>
    </OptionPressable>
  );
});

/**
 * The frame lies 2 outside the card and is 2 wide, so it surrounds the tile without taking room
 * from it or moving its neighbours.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: { width: NARROW_TILE_WIDTH, height: TILE_HEIGHT },
  content: { flex: 1, pointerEvents: 'none' },
  tile: { backgroundColor: theme.backgroundCard },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 22,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  count: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, color: theme.dark },
  frame: {
    position: 'absolute',
    inset: -2,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: theme.lilac,
    pointerEvents: 'none',
  },
}));
