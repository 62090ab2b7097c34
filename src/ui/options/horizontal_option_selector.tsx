/*
 * Shows a scrolling row of boxes with one chosen, and offers the single box for use outside the
 * row too. The row keeps the choice through `useOwnChoice`, and `choiceOf` turns it into the
 * selected state and press handler of each box. The look is passed from row to box by spreading,
 * so both take the same props. On request the chosen box reports its layout, from which the row's
 * starting position is set.
 */
import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '../text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '../theme';
import type { ChoiceItemProps, Option, OptionValue } from './choice';
import { choiceOf, useOwnChoice } from './choice';
import { OptionPressable } from './option_pressable';
import { useStartAtChosen } from './use_start_at_chosen';

interface BoxLook {
  /** With 0 a box is as high as the row. */
  selectionHeight?: number;
  /**
   * Falls back to `selectionHeight`: the default box of 48 by 48 with corners of 24 is a circle.
   */
  selectionWidth?: number;
  /** The radius of the corners. */
  selectionBorder?: number;
  selectedColor?: string;
  selectedTextColor?: string;
  /** The description above the name. */
  flip?: boolean;
  /**
   * Also moves the content to the top, as `keepTop` does without touching the text's alignment.
   */
  alignLeft?: boolean;
  keepTop?: boolean;
  /**
   * Stops both presses and scrolling, and dims the boxes to half.
   */
  sectionDisabled?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  contentItemContainerStyle?: StyleProp<ViewStyle>;
}

interface SelectorProps<Value extends OptionValue> extends BoxLook {
  items: readonly Option<Value>[];
  /** What is chosen here, for screen readers. */
  label: string;
  onSelected: (value: Value) => void;
  /** The choice at first; from then on the row keeps its own. */
  selectedValue?: Value;
  scrollToSelected?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A scrolling row of boxes of which one is chosen. */
function Selector<Value extends OptionValue>(props: SelectorProps<Value>) {
  const styles = themed.useThemedStyles();
  const choice = useOwnChoice(props);
  const { row, reveal } = useStartAtChosen();

  // The order of the spreads matters: `choiceOf` comes after the props so that its `onSelected`
  // replaces the owner's. With the owner's own handler a press would be reported, but the
  // highlight would stay where it was.
  return (
    <ScrollView
      accessibilityLabel={props.label}
      accessibilityRole="radiogroup"
      contentContainerStyle={[styles.row, props.contentContainerStyle]}
      horizontal
      keyboardShouldPersistTaps="handled"
      ref={row}
      scrollEnabled={!props.sectionDisabled}
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {props.items.map((item) => (
        <Item
          key={item.value}
          {...props}
          {...choiceOf(item, choice)}
          onLayout={
            props.scrollToSelected && item.value === choice.selectedValue ? reveal : undefined
          }
        />
      ))}
    </ScrollView>
  );
}

interface ItemProps<Value extends OptionValue> extends ChoiceItemProps<Value>, BoxLook {
  onLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * These defaults replace undefined alone, so a `selectionHeight` of 0 gets through to the style.
 */
function Item<Value extends OptionValue>({
  item,
  selected,
  selectionHeight = 48,
  selectionBorder = 24,
  selectedColor = ColorsV2.APP_AQUAMARINE,
  selectedTextColor = ColorsV2.APP_NAVY,
  ...props
}: ItemProps<Value>) {
  const styles = themed.useThemedStyles();
  const { gray200, gray600 } = useAppTheme();
  // Placed before `titleStyle` and `descriptionStyle` in the texts below, so a caller can still
  // change colour and alignment. `as const` keeps `textAlign` a literal that the style type
  // accepts.
  const text = {
    color: selected ? selectedTextColor : gray200,
    textAlign: props.alignLeft ? 'left' : 'center',
  } as const;
  // `!!` turns an empty description into false; React Native fails on a bare string in a View.
  const description = !!item.description && (
    <AppText screenShrink={1} style={[styles.description, text, props.descriptionStyle]}>
      {item.description}
    </AppText>
  );

  // A height of 0 becomes undefined here, since a real 0 would flatten the box; the row then
  // stretches it. Without a `selectionWidth`, a height of 60 gives 60 by 60, and 0 leaves the
  // width to the content.
  return (
    <OptionPressable
      disabled={props.sectionDisabled}
      onLayout={props.onLayout}
      onPress={() => props.onSelected?.(item.value)}
      selected={selected}
      style={[
        {
          height: selectionHeight || undefined,
          width: props.selectionWidth ?? (selectionHeight || undefined),
          borderRadius: selectionBorder,
          backgroundColor: selected ? selectedColor : gray600,
        },
        props.sectionDisabled && styles.disabled,
        props.contentItemContainerStyle,
      ]}
    >
      <View
        style={[
          styles.content,
          (props.alignLeft || props.keepTop) && styles.top,
          props.contentStyle,
        ]}
      >
        {props.flip && description}
        <AppText screenShrink={6} style={[styles.name, text, props.titleStyle]}>
          {item.name}
        </AppText>
        {!props.flip && description}
      </View>
    </OptionPressable>
  );
}

/**
 * Makes the box available as `HorizontalOptionSelector.Item` while the row keeps its generic
 * signature.
 */
export const HorizontalOptionSelector = Object.assign(Selector, { Item });

/**
 * `flexGrow: 0` keeps the scroll view from taking up free height in a column. `top` follows
 * `content` where both apply, so its side padding of 12 replaces the 4.
 */
const themed = createThemedStyleSheet((theme) => ({
  scroller: { flexGrow: 0, backgroundColor: theme.backgroundDark },
  row: { gap: 8 },
  disabled: { opacity: 0.5 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 4 },
  top: { justifyContent: 'flex-start', paddingTop: 12, paddingHorizontal: 12 },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 16 },
  description: { fontSize: 10 },
}));
