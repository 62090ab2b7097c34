import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';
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

const ROOM_BEFORE_CHOSEN = 48;

/** Options as pills, for a single or a multiple choice. A row that scrolls starts at the chosen one. */
export function HorizontalSelectGroup<Value extends OptionValue>(props: GroupProps<Value>) {
  const styles = themed.useThemedStyles();
  const row = useRef<ScrollView>(null);
  const hasRevealed = useRef(false);
  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!hasRevealed.current)
      row.current?.scrollTo({ x: layout.x - ROOM_BEFORE_CHOSEN, animated: false });
    hasRevealed.current = true;
  };
  const pills = props.items.map((item) => (
    <HorizontalSelectGroupItem
      key={item.value}
      {...props}
      {...choiceOf(item, props)}
      isDefault={item.value === props.defaultValue}
      onLayout={item.value === props.selectedValue ? reveal : undefined}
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
      {...group}
      contentContainerStyle={[styles.row, props.contentContainerStyle]}
      horizontal
      ref={row}
      showsHorizontalScrollIndicator={false}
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
  const theme = useAppTheme();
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
          backgroundColor: props.itemSelectedBackgroundColor ?? `${theme.mint}40`,
          borderColor: props.itemSelectedBorderColor ?? theme.mint,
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
            <AppText color={theme.mint} inheritStyles>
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
