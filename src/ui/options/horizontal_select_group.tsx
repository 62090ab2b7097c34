/*
 * Draws options as pills, in rows that wrap or in one that scrolls, while the owner holds the
 * choice. In the scrolling form each pill's layout is gathered in a ref, copied to state by
 * `measure`, and turned by `findStops` into resting places and a minimum content width. An effect
 * uses the same places to bring the chosen pill into view, once. The wrapping form measures
 * nothing, so that effect has no work there.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { MaxModalWidth } from '../sheets/modal_size';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAccent } from '../theme';
import { type ChoiceItemProps, type ChoiceProps, choiceOf, type OptionValue } from './choice';
import { OptionPressable } from './option_pressable';

interface PillLook {
  /** The description above the name. */
  flip?: boolean;
  alignLeft?: boolean;
  /**
   * Fixes the width from both sides, as minimum and maximum, and so overrules `itemMinWidth`.
   */
  itemWidth?: number;
  itemMinWidth?: number;
  /**
   * A minimum: a pill grows with a longer text. It also sets the corners to half of itself unless
   * a radius is given.
   */
  itemHeight?: number;
  itemBorderRadius?: number;
  itemStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  selectedTitleStyle?: StyleProp<TextStyle>;
  itemSelectedBorderColor?: string;
  itemSelectedBackgroundColor?: string;
}

interface GroupProps<Value extends OptionValue> extends ChoiceProps<Value>, PillLook {
  /** What is chosen here, for screen readers. */
  label?: string;
  /** Its pill is marked with a star. */
  defaultValue?: Value;
  /** Rows that wrap, in place of one that scrolls. On a tablet, where that would end in the open, they do anyway. */
  wrap?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Where a row may rest: each pill's place, and how far it must reach for the last of them. */
function findStops(places: readonly LayoutRectangle[], width: number) {
  // The first pill's place is the row's left padding. Taking it off makes the first stop 0 and
  // lets later pills rest with the same margin before them.
  const first = places[0]?.x ?? 0;
  const last = places.at(-1);
  const stops = places.map(({ x }) => x - first);
  // How far the row can scroll by nature, counting the right padding as equal to the left. Three
  // pills of 104 with gaps of 8 end at 328, so in a width of 250 that is 78.
  const farthest = last ? last.x + last.width + first - width : 0;
  // The first stop at or past that point; in the example, 112 of 0, 112 and 224. The 1 allows for
  // fractions in layouts, so that 112.4 still settles for 112. A row that fits needs no such stop.
  const end = farthest > 0 ? stops.find((stop) => stop >= farthest - 1) : undefined;
  // Content as wide as 250 + 112 = 362 lets the row scroll to exactly 112, where the second pill
  // begins. Before the width is known, `reach` stays undefined.
  return { stops, reach: width && end ? width + end : undefined };
}

/**
 * Options as pills, for a single or a multiple choice. A row that scrolls rests where a whole one begins, also
 * at its end. Where the chosen one would be out of sight, it starts just before it.
 */
export function HorizontalSelectGroup<Value extends OptionValue>(props: GroupProps<Value>) {
  const styles = themed.useThemedStyles();
  const row = useRef<ScrollView>(null);
  // Once set, it keeps later presses and measurements from moving the row under the user's finger.
  const hasRevealed = useRef(false);
  // A ref, because layouts arrive one pill at a time and state would cause a render for each.
  const measured = useRef<LayoutRectangle[]>([]);
  const [places, setPlaces] = useState<readonly LayoutRectangle[]>([]);
  const [width, setWidth] = useState(0);
  const { stops, reach } = findStops(places, width);
  // `slice` makes a new array, without which React would see no change, and drops the places of
  // pills that a shorter list no longer has.
  const measure = () => setPlaces(measured.current.slice(0, props.items.length));
  const isWide = useAppWindowDimensions().width >= MaxModalWidth;
  // An explicit false keeps the scrolling row on a wide window too.
  const wraps = props.wrap ?? isWide;
  // -1 where nothing matches, as in a group that passes just `selectedValues`. There is no place
  // at -1, so the row stays at its start.
  const chosen = props.items.findIndex(({ value }) => value === props.selectedValue);
  // Has no dependency list on purpose of timing: the row's width and the pills' places come in
  // either order, so each render checks whether both are there. A chosen pill already in sight
  // also counts as revealed.
  useEffect(() => {
    const place = places[chosen];
    if (hasRevealed.current || !width || !place) return;
    hasRevealed.current = true;
    // With the numbers of `findStops`, a chosen third pill ends at 328, past 250, so the row goes
    // to the second pill's stop, 112. For the first pill there is no stop before it, and 0 is
    // used.
    if (place.x + place.width > width)
      row.current?.scrollTo({ x: stops[chosen - 1] ?? 0, animated: false });
  });
  const pills = props.items.map((item, index) => (
    <HorizontalSelectGroupItem
      key={item.value}
      {...props}
      {...choiceOf(item, props)}
      isDefault={item.value === props.defaultValue}
      onLayout={
        wraps
          ? undefined
          : ({ nativeEvent }) => {
              measured.current[index] = nativeEvent.layout;
              // Phones tell of the row's size before its pills, browsers after them.
              if (index === props.items.length - 1) measure();
            }
      }
    />
  ));
  // Decided by whether `selectedValues` is given, even if empty, just as `choiceOf` picks checkbox
  // or radio, so the group and its pills agree.
  const group = {
    'aria-label': props.label,
    role: props.selectedValues ? 'group' : 'radiogroup',
  } as const;
  if (wraps)
    return (
      <View {...group} style={[styles.row, styles.wrap, props.contentContainerStyle]}>
        {pills}
      </View>
    );
  // `minWidth` follows the caller's container style, since the last stop can be reached only if
  // that width holds.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...group}
      contentContainerStyle={[styles.row, props.contentContainerStyle, { minWidth: reach }]}
      horizontal
      onContentSizeChange={measure}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      ref={row}
      showsHorizontalScrollIndicator={false}
      snapToOffsets={stops}
      style={styles.scroller}
    >
      {pills}
    </ScrollView>
  );
}

interface ItemProps<Value extends OptionValue> extends ChoiceItemProps<Value>, PillLook {
  isDefault?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  footerStyle?: StyleProp<TextStyle>;
}

export function HorizontalSelectGroupItem<Value extends OptionValue>({
  item,
  selected,
  flip,
  itemWidth,
  itemHeight,
  ...props
}: ItemProps<Value>) {
  const accent = useAccent();
  const styles = themed.useThemedStyles();
  // Built once and placed before or after the name by `flip`. Above the name it takes the primary
  // text colour.
  const description = !!item.description && (
    <AppText style={[styles.description, flip && styles.descriptionAbove, props.descriptionStyle]}>
      {item.description}
    </AppText>
  );

  // The selected colours come last, so `itemStyle` can't hide them. Appending `40` makes the
  // accent about a quarter opaque (64 of 255), which works only for a colour written as six hex
  // digits.
  return (
    <OptionPressable
      kind={props.kind}
      onLayout={props.onLayout}
      onPress={() => props.onSelected?.(item.value)}
      selected={selected}
      style={[
        styles.pill,
        {
          minWidth: itemWidth ?? props.itemMinWidth ?? 104,
          maxWidth: itemWidth,
          minHeight: itemHeight ?? 44,
          borderRadius: props.itemBorderRadius ?? (itemHeight ? itemHeight / 2 : 32),
        },
        props.alignLeft && styles.topLeft,
        !!item.footer && styles.withFooter,
        props.itemStyle,
        selected && {
          backgroundColor: props.itemSelectedBackgroundColor ?? `${accent}40`,
          borderColor: props.itemSelectedBorderColor ?? accent,
        },
      ]}
    >
      {flip && description}
      {!!item.name && (
        <AppText
          numberOfLines={2}
          style={[
            styles.name,
            !props.alignLeft && styles.centered,
            props.titleStyle,
            selected && props.selectedTitleStyle,
          ]}
        >
          {item.name}
          {props.isDefault && (
            <AppText color={accent} inheritStyles>
              *
            </AppText>
          )}
        </AppText>
      )}
      {!flip && description}
      {!!item.footer && (
        <AppText numberOfLines={1} style={[styles.footer, props.footerStyle]}>
          {item.footer}
        </AppText>
      )}
    </OptionPressable>
  );
}

/**
 * The footer is positioned absolutely and adds nothing to the pill's height, so `withFooter` has
 * to make the room for it.
 */
const themed = createThemedStyleSheet((theme) => ({
  scroller: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: 8 },
  wrap: { flexWrap: 'wrap' },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  topLeft: { alignItems: 'flex-start', justifyContent: 'flex-start', paddingTop: 12 },
  // Clear of a footer in large letters, too.
  withFooter: { paddingBottom: 32 },
  centered: { textAlign: 'center' },
  name: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: theme.primaryText,
  },
  description: { fontSize: 9, color: theme.secondaryText },
  descriptionAbove: { color: theme.primaryText },
  footer: {
    ...Fonts.Styles.Overline,
    position: 'absolute',
    bottom: 8,
    left: 12,
    right: 12,
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
}));
