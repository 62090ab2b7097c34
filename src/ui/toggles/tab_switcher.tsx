/*
 * Shows one of two pages from a strip twice as wide as the window, with a pill of two labels above
 * it. A press on a label stores the selected index and tells the strip to snap to that page. The
 * highlight in the pill reads the same `offset` value that the strip is given, so it needs no
 * animation of its own. The stored index decides which label is marked and which page is kept from
 * screen readers and the Tab key.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SnapView, type SnapViewHandle } from '../drag';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { OptionPressable } from '../options';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

interface TabSwitcherProps {
  leftTab: string;
  rightTab: string;
  leftTabContentRender: () => ReactNode;
  rightTabContentRender: () => ReactNode;
  /**
   * Read at the first render only, as the start of the state. If it is left out, the right page
   * comes first.
   */
  initialLeftTabSelected?: boolean;
}

const INSET = 16;

/** Two pages as wide as the window under a pill that switches them. Both stay built. */
export function TabSwitcher(props: TabSwitcherProps) {
  const theme = useGetTheme();
  const { width } = useAppWindowDimensions();
  const [selected, setSelected] = useState(props.initialLeftTabSelected ? 0 : 1);
  const strip = useRef<SnapViewHandle>(null);
  // Starts at the selected page, 0 for the left and `-width` for the right, so the highlight is
  // under its label from the first render.
  const offset = useSharedValue(-selected * width);
  // The width of one label: the header is inset on both sides, so a window 400 wide gives 400 / 2
  // - 16 = 184.
  const half = width / 2 - INSET;
  // Turns the offset into a share of the way, from 0 to 1. With a width of 400, an offset of -200
  // is 0.5, which puts the highlight at 0.5 * 184 = 92.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: (-offset.get() / width) * half }],
  }));

  // Both steps are needed and must name the same index: the state marks the label and frees the
  // page, while the handle moves the strip.
  const select = (index: number) => {
    setSelected(index);
    strip.current?.snapTo(index);
  };
  const pill = {
    backgroundColor: theme.formButtonBackgroundColor,
    borderColor: theme.formButtonBorderColor,
  };
  const highlight = {
    width: half,
    backgroundColor: theme.formButtonSelectedBackgroundColor,
    borderColor: theme.formButtonSelectedBorderColor,
  };

  return (
    <View style={[styles.frame, { width }]}>
      <View role="tablist" style={styles.header}>
        <View style={[styles.pill, styles.track, pill]} />
        <Animated.View style={[styles.pill, highlight, place]} />
        {[props.leftTab, props.rightTab].map((label, index) => (
          <OptionPressable
            activeOpacity={1}
            selected={index === selected}
            hitSlop={10}
            key={index}
            onPress={() => select(index)}
            kind="tab"
            style={styles.tab}
          >
            <AppText color={theme.formButtonTextColor} numberOfLines={1} style={styles.label}>
              {label}
            </AppText>
          </OptionPressable>
        ))}
      </View>
      <SnapView
        axis="x"
        dragEnabled={false}
        initialIndex={selected}
        offset={offset}
        points={[{ offset: 0 }, { offset: -width }]}
        ref={strip}
        style={[styles.strip, { width: 2 * width }]}
      >
        {[props.leftTabContentRender, props.rightTabContentRender].map((render, index) => (
          <View {...outOfReach(index !== selected)} key={index} style={{ width }}>
            {render()}
          </View>
        ))}
      </SnapView>
    </View>
  );
}

/** Screen readers pass over the page that is out of sight; `inert` keeps the Tab key off it. */
const outOfReach = (isHidden: boolean) => ({ 'aria-hidden': isHidden, inert: isHidden });

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  header: { flexDirection: 'row', height: 24, marginHorizontal: INSET },
  pill: { position: 'absolute', height: 24, borderRadius: 20, borderWidth: 1 },
  track: { width: '100%' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  label: { fontFamily: Fonts.INTER_BOLD, fontSize: 12 },
  strip: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
});
