import { useState } from 'react';
import { View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setHasSeenBracketShortcutTooltip } from '@/state/native_popup';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getRegionLabel } from '../drawing/region_label';
import { PLANE } from './sizes';

interface RegionShortcutsProps {
  /** The four regions by their positions, from 1. */
  regions: readonly string[];
  /** The point of the canvas in the middle of the window. */
  centre: SharedValue<{ x: number; y: number }>;
  onPress: (position: number) => void;
}

/** Position 1 to 4 → how far the arrow is turned from pointing up. */
const TURNS = [-45, 45, 135, -135];
const ROWS = [
  [1, 2],
  [4, 3],
];

const MIDDLE = { x: PLANE.width / 2, y: PLANE.height / 2 };

/** The position of the region in sight; 0 with the whole bracket. */
function useRegionInSight(centre: RegionShortcutsProps['centre']): number {
  const [shown, setShown] = useState(1);
  useAnimatedReaction(
    () => {
      const { x, y } = centre.get();
      if (Math.hypot(x - MIDDLE.x, y - MIDDLE.y) < 1) return 0;
      const isLeft = x < MIDDLE.x;
      return y < MIDDLE.y ? (isLeft ? 1 : 2) : isLeft ? 4 : 3;
    },
    (position, before) => {
      if (position !== before) scheduleOnRN(setShown, position);
    },
  );
  return shown;
}

/** One button in each corner for the region that lies there. A drag redraws only those that change. */
export function RegionShortcuts({ regions, centre, onPress }: RegionShortcutsProps) {
  const styles = themed.useThemedStyles();
  const shown = useRegionInSight(centre);
  return (
    <View style={styles.grid}>
      {ROWS.map((row) => (
        <Row key={row[0]} style={styles.row}>
          {row.map((position) => (
            <Shortcut
              isShown={position === shown}
              key={position}
              onPress={onPress}
              position={position}
              region={regions[position - 1]}
            />
          ))}
        </Row>
      ))}
    </View>
  );
}

interface ShortcutProps extends Pick<RegionShortcutsProps, 'onPress'> {
  position: number;
  region: string;
  isShown: boolean;
}

function Shortcut({ position, region, isShown, onPress }: ShortcutProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <Touchable
      accessibilityState={{ selected: isShown }}
      onPress={() => onPress(position)}
      style={[styles.button, isShown && styles.shown]}
    >
      <View style={{ transform: [{ rotate: `${TURNS[position - 1]}deg` }] }}>
        <Icon color={theme.primaryText} name="arrow-up" size={20} />
      </View>
      <AppText style={styles.label}>{getRegionLabel(region)}</AppText>
    </Touchable>
  );
}

/** Says once what the shortcuts are for. */
export function ShortcutHint() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(({ nativePopup }) => nativePopup.hasSeenBracketShortcutTooltip);
  if (isSeen) return null;
  return (
    <>
      <View style={styles.hand}>
        <Icon name="hand-left" size={56} />
      </View>
      <View style={styles.hint}>
        <AppText style={styles.hintText}>Tap shortcut to each region</AppText>
        <Touchable
          onPress={() => dispatch(setHasSeenBracketShortcutTooltip())}
          style={styles.hintButton}
        >
          <AppText style={styles.hintWord}>OK</AppText>
        </Touchable>
        <View style={styles.pointer} />
      </View>
    </>
  );
}

const [SIZE, GAP, MARGIN] = [54, 4, 16];
const GRID = 2 * SIZE + GAP;

const themed = createThemedStyleSheet((theme) => ({
  grid: { position: 'absolute', right: MARGIN, bottom: MARGIN + 8, gap: GAP },
  row: { gap: GAP },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 8px #00000066',
  },
  shown: { borderColor: theme.orange, backgroundColor: '#5b3230' },
  label: { ...Fonts.Styles.Menu, color: theme.primaryText },
  hand: {
    position: 'absolute',
    right: MARGIN + GRID / 2 - 28,
    bottom: MARGIN + 8 + GRID / 2 - 28,
    pointerEvents: 'none',
  },
  hint: {
    position: 'absolute',
    right: MARGIN,
    bottom: MARGIN + 8 + GRID + 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 12,
    backgroundColor: theme.yellow,
  },
  hintText: { ...Fonts.Styles.Body2Bold, color: theme.dark },
  hintButton: {
    minWidth: 48,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.white,
  },
  hintWord: { ...Fonts.Styles.ButtonSmall, color: theme.dark },
  pointer: {
    position: 'absolute',
    bottom: -6,
    right: GRID / 2 - 8,
    width: 16,
    height: 16,
    transform: [{ rotate: '45deg' }],
    backgroundColor: theme.yellow,
  },
}));
