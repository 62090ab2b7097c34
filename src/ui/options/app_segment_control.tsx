/*
 * Divides a track into equal sections and slides a pill behind the pressed one. Two values steer
 * the look: the owner's `selected` colours the labels and marks the chosen tab, while the local
 * `pressed` moves the pill, which therefore sets off without waiting for the owner. A press
 * reports to the owner and updates the local value in the same handler.
 */
import { useState } from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { Picture, type PictureSource } from '../images';
import { useAnimatedTo } from '../motion';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';
import { OptionPressable } from './option_pressable';

export interface Segment {
  name: string;
  /** Its place in the list, from 0. */
  value: number;
  iconSource?: PictureSource;
}

interface AppSegmentControlProps {
  controls?: readonly Segment[];
  selected: number;
  onSelect?: (value: number) => void;
  height?: number;
  /** Left free on each side. */
  paddingHorizontal?: number;
  /** What there is to divide; the window's width otherwise. */
  width?: number;
  backgroundColor?: string;
  selectedColor?: string;
  borderColor?: string;
  textColor?: string;
  selectedTextColor?: string;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  activeSegmentStyle?: StyleProp<ViewStyle>;
}

/**
 * Track, pill and sections must agree on this. The sections reach over the track's border by a
 * negative margin and so divide its full width. The pill starts inside the border and is narrower
 * by both sides: in sections 100 wide it is 96, and lies from 2 to 98 in the first.
 */
const BORDER = 2;

/** A track of a few sections, with a pill that slides behind the one that is pressed. */
export function AppSegmentControl({
  controls,
  selected,
  height = 28,
  paddingHorizontal = 0,
  scrollEnabled = false,
  backgroundColor,
  ...props
}: AppSegmentControlProps) {
  const theme = useGetTheme();
  const window = useAppWindowDimensions();
  const [pressed, setPressed] = useState(selected);
  // A window of 390 with a padding of 16 leaves 390 - 32 = 358, so two sections get 179 each.
  const trackWidth = (props.width ?? window.width) - 2 * paddingHorizontal;
  // The 1 avoids a division by zero: with no controls this line still runs, as the early return
  // has to wait for the hooks.
  const width = trackWidth / (controls?.length || 1);
  // What is animated is the section's number, not a distance: section 2 at a width of 100 lies at
  // 200. A new width thus moves the pill at once. It also means that the segments' values must run
  // 0, 1, 2 in the order of the list.
  const translateX = Animated.multiply(useAnimatedTo(pressed, 300), width);
  // Must stay below the hooks, which React needs in the same number on each render.
  if (!controls?.length) return null;

  const selectedColor = props.selectedColor ?? theme.selectedBackgroundColor;
  const borderColor = props.borderColor ?? (theme.isLight ? '#D1D6DD' : '#283143');
  const rounded = { borderRadius: height / 2 };
  // Serves both icon and name, so the two can't differ in colour.
  const colorOf = ({ value }: Segment) =>
    value === selected
      ? (props.selectedTextColor ?? theme.primaryTextColor)
      : (props.textColor ?? theme.secondaryTextColor);

  return (
    <View
      style={[
        styles.track,
        rounded,
        {
          height,
          width: trackWidth,
          marginHorizontal: paddingHorizontal,
          backgroundColor,
          borderColor,
        },
        props.style,
      ]}
    >
      <Animated.View
        style={[
          styles.indicator,
          rounded,
          {
            width: width - 2 * BORDER,
            backgroundColor: selectedColor,
            borderColor: backgroundColor ?? 'transparent',
            boxShadow: `0 0 2px ${selectedColor}`,
            transform: [{ translateX }],
          },
          props.activeSegmentStyle,
        ]}
      />
      <ScrollView
        accessibilityRole="tablist"
        horizontal
        keyboardShouldPersistTaps="handled"
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        style={styles.segments}
      >
        {controls.map((segment) => (
          <OptionPressable
            key={segment.value}
            kind="tab"
            onPress={() => {
              // React batches the updates of one press, so an owner that sets its state here
              // changes the labels in the same render that starts the pill.
              props.onSelect?.(segment.value);
              setPressed(segment.value);
            }}
            selected={segment.value === selected}
            style={[styles.segment, rounded, { width }]}
          >
            {!!segment.iconSource && (
              <Picture size={18} source={segment.iconSource} tintColor={colorOf(segment)} />
            )}
            <AppText color={colorOf(segment)} numberOfLines={1} style={styles.name}>
              {segment.name}
            </AppText>
          </OptionPressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { borderWidth: BORDER },
  indicator: { position: 'absolute', top: 0, bottom: 0, left: 0, borderWidth: 1 },
  segments: { margin: -BORDER },
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
  },
  name: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 12, flexShrink: 1 },
});
