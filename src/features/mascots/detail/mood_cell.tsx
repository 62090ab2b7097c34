/*
 * Draws one cell of the mood grid: a navy square, a ring around it while its mood plays, and the
 * mascot standing over both. The pieces are placed absolutely from the cell's size and the
 * constants below, and the order in which they are rendered decides which covers which.
 */
import { StyleSheet, View } from 'react-native';
import { getMoods, type MascotConfig, type MoodKey } from '@/rules/mascots';
import { OptionPressable } from '@/ui/options';
import { ColorsV2 } from '@/ui/theme';
import { FadingMascot } from '../picture/fading_mascot';
import { MOOD_LABELS } from '../picture/mood_labels';

interface MoodCellProps {
  /** Its pictures are fetched once this is there. */
  config: MascotConfig | undefined;
  mood: MoodKey;
  isPlaying: boolean;
  onPress: () => void;
  /** Of the whole cell, its margins included. */
  size: number;
}

const TOP = 30;
const LEFT = 25;
/**
 * Taken off both the width and the height. With LEFT at 25, it leaves 35 to the right of the
 * square.
 */
const MARGINS = 60;
/** The mascot stands out over its square. */
const OVERHANG = 20;
/**
 * The ring's border is 3 wide, so a gap of 2 stays between it and the square.
 */
const RING = 5;

/** One mood to play. */
export function MoodCell({ config, mood, isPlaying, onPress, size }: MoodCellProps) {
  // A cell of 130 gives a square of 70 and a picture of 90. The picture then starts at left 15 and
  // top 30 + 70 - 87.3 = 12.7, so that its lowest 3% hangs below the square.
  const square = size - MARGINS;
  const picture = square + OVERHANG;
  return (
    <OptionPressable
      accessibilityLabel={MOOD_LABELS[mood]}
      selected={isPlaying}
      onPress={onPress}
      style={{ width: size, height: size }}
    >
      <View style={[styles.square, { width: square, height: square }]} />
      {isPlaying && (
        <View style={[styles.ring, { width: square + 2 * RING, height: square + 2 * RING }]} />
      )}
      {config?.assets_url && (
        <FadingMascot
          config={config}
          mood={getMoods(config)[mood]}
          size={picture}
          style={{
            position: 'absolute',
            left: LEFT - OVERHANG / 2,
            top: TOP + square - picture * 0.97,
          }}
          urlSuffix="-mobile-smallest"
        />
      )}
    </OptionPressable>
  );
}

const styles = StyleSheet.create({
  square: {
    position: 'absolute',
    top: TOP,
    left: LEFT,
    borderRadius: 16,
    backgroundColor: ColorsV2.APP_NAVY,
  },
  ring: {
    position: 'absolute',
    top: TOP - RING,
    left: LEFT - RING,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: ColorsV2.APP_MINT,
  },
});
