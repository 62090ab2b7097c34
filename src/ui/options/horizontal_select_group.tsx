import { useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAccent } from '../theme';
import { type ChoiceItemProps, type ChoiceProps, choiceOf, type OptionValue } from './choice';
import { OptionPressable } from './option_pressable';

interface PillLook {
  /** The description above the name. */
  flip?: boolean;
  alignLeft?: boolean;
  itemWidth?: number;
  itemMinWidth?: number;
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
  /** Rows that wrap, in place of one that scrolls. */
  wrap?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Options as pills, for a single or a multiple choice. A row that scrolls rests where a whole one begins, at
 * first before the chosen one.
 */
export function HorizontalSelectGroup<Value extends OptionValue>(props: GroupProps<Value>) {
  const styles = themed.useThemedStyles();
  const row = useRef<ScrollView>(null);
  const hasRevealed = useRef(false);
  const starts = useRef<number[]>([]);
  const [stops, setStops] = useState<number[]>([]);
  const measure = (index: number, { x }: LayoutRectangle) => {
    starts.current[index] = x;
    if (hasRevealed.current || props.items[index].value !== props.selectedValue) return;
    hasRevealed.current = true;
    const [first = x, before = x] = [starts.current[0], starts.current[index - 1]];
    row.current?.scrollTo({ x: before - first, animated: false });
  };
  const pills = props.items.map((item, index) => (
    <HorizontalSelectGroupItem
      key={item.value}
      {...props}
      {...choiceOf(item, props)}
      isDefault={item.value === props.defaultValue}
      onLayout={props.wrap ? undefined : (event) => measure(index, event.nativeEvent.layout)}
    />
  ));
  const group = {
    'aria-label': props.label,
    role: props.selectedValues ? 'group' : 'radiogroup',
  } as const;
  if (props.wrap)
    return (
      <View {...group} style={[styles.row, styles.wrap, props.contentContainerStyle]}>
        {pills}
      </View>
    );
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...group}
      contentContainerStyle={[styles.row, props.contentContainerStyle]}
      horizontal
      onContentSizeChange={() => setStops(starts.current.map((x) => x - starts.current[0]))}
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
  const description = !!item.description && (
    <AppText style={[styles.description, flip && styles.descriptionAbove, props.descriptionStyle]}>
      {item.description}
    </AppText>
  );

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
  withFooter: { paddingBottom: 28 },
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
