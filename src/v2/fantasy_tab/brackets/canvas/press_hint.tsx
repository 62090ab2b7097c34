import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { useArePicksLocked } from '../use_bracket';
import { CANVAS, CANVAS_TOP } from './sizes';

const SIZE = 50;

/**
 * A hand over the first game, until somebody has opened one. It waits until the hint at the shortcuts is
 * gone, and belongs to no picture of the bracket.
 */
export function PressHint({ leagueId }: { leagueId: string }) {
  const theme = useAppTheme();
  const isLocked = useArePicksLocked(leagueId);
  const isDue = useAppSelector(
    ({ nativePopup }) =>
      nativePopup.hasSeenBracketShortcutTooltip && !nativePopup.hasSeenBracketSelectionTutorial,
  );
  if (isLocked || !isDue) return null;
  return (
    <View
      style={[
        styles.circle,
        { borderColor: theme.orange, backgroundColor: `${theme.backgroundCard}cc` },
      ]}
    >
      <Icon name="hand-left" size={28} />
    </View>
  );
}

const { margin, game, slot } = CANVAS;

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    left: margin.side + (game.width - SIZE) / 2,
    top: CANVAS_TOP + margin.top + (slot - SIZE) / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
