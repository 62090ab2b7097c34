/*
 * Joins an anchor to a tooltip card in one of two forms: a pop-over sized by its content, or a box
 * of given size over a dimmed screen. Colours are settled here once, because the card and the
 * pointer or box around it must match. Without menuProps the chosen form keeps its own open state;
 * a hint passes menuProps and the close and press handlers to take control of it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import type { TouchableProps } from '../buttons';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { useAppTheme } from '../theme';
import { Popover, type PopoverControls, type PopoverProps } from './popover';
import {
  getTooltipColors,
  TooltipCard,
  type TooltipCardProps,
  type TooltipWords,
} from './tooltip_card';
import { TooltipWrapper } from './tooltip_wrapper';

export interface TooltipProps extends TooltipWords {
  /** The anchor. */
  children: ReactNode;
  /** For an anchor without a text. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes on a view inside the anchor, whereas `style` goes on the outer one, whose place is
   * measured.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  tooltipBackgroundColor?: string;
  tooltipBorderColor?: string;
  /** Leaves the pointer out. */
  tooltipHideAnchor?: boolean;
  /**
   * Has no bearing on the box, whose cross is drawn outside the card.
   */
  tooltipHideCloseButton?: boolean;
  tooltipPlacement?: PopoverProps['placement'];
  /**
   * Spread last on the pop-over, so it has the final word there. The box takes only `opened` and
   * `onClose` from it.
   */
  menuProps?: PopoverControls;
  /**
   * Replaces the pop-over trigger's own props, so an `onPress` in here would take the place of the
   * one that opens it.
   */
  menuTriggerProps?: TouchableProps;
  menuOptionsProps?: ViewProps;
  /** Shows it as a box of the given size, over a dimmed screen. */
  useModalTooltipWrapper?: boolean;
  /**
   * For the box alone, and its least height: longer words make it grow. Without it, 160.
   */
  height?: number;
  width?: number;
}

/** What a hint that shows itself decides otherwise. */
type HintProps = Pick<
  TooltipCardProps,
  'onPressClose' | 'tooltipSequence' | 'tooltipSequenceNumber'
> &
  Partial<Pick<PopoverProps, 'preferredPlacement' | 'opensOnPress' | 'onPressContent'>>;

/** Explains its anchor when that is pressed. */
export function Tooltip({
  children,
  accessibilityLabel,
  style,
  contentContainerStyle,
  tooltipBackgroundColor,
  tooltipBorderColor,
  tooltipHideAnchor,
  tooltipHideCloseButton,
  tooltipPlacement,
  menuProps,
  menuTriggerProps,
  menuOptionsProps,
  useModalTooltipWrapper: isModal,
  height = 160,
  width = 280,
  preferredPlacement = 'top',
  opensOnPress = true,
  onPressContent,
  onPressClose,
  ...words
}: TooltipProps & HintProps) {
  const colors = getTooltipColors(useAppTheme(), tooltipBackgroundColor, tooltipBorderColor);
  // Limits the pop-over's card only: in a window 375 wide, to 225.
  const maxWidth = useAppWindowDimensions().width * 0.6;
  const anchor = <View style={contentContainerStyle}>{children}</View>;

  // The box has one callback for closing, so `onPressClose`, where given, stands in for the
  // owner's `onClose`.
  if (isModal) {
    return (
      <TooltipWrapper
        {...colors}
        accessibilityLabel={accessibilityLabel}
        height={height}
        width={width}
        style={style}
        borderWidth={1}
        deferToVisibleProp
        disableOpenOnPress={!opensOnPress}
        hitSlop={16}
        label={words.tooltipTitle}
        onClose={onPressClose ?? menuProps?.onClose}
        showCloseIcon
        tooltip={
          <TooltipCard {...words} {...colors} hideCloseButton isUnderCross style={styles.fill} />
        }
        visible={menuProps?.opened}
      >
        {anchor}
      </TooltipWrapper>
    );
  }
  // A given `onPressClose` replaces the pop-over's own `close` on the card's button, so whoever
  // passes it must also see to it that the pop-over closes.
  return (
    <Popover
      preferredPlacement={preferredPlacement}
      opensOnPress={opensOnPress}
      onPressContent={onPressContent}
      style={style}
      contentProps={menuOptionsProps}
      label={words.tooltipTitle ?? 'Tip'}
      placement={tooltipPlacement}
      pointerColor={tooltipHideAnchor ? undefined : colors.borderColor}
      renderContent={(close) => (
        <TooltipCard
          {...words}
          {...colors}
          hideCloseButton={tooltipHideCloseButton}
          maxWidth={maxWidth}
          onPressClose={onPressClose ?? close}
        />
      )}
      triggerProps={{ accessibilityLabel, hitSlop: 12, ...menuTriggerProps }}
      {...menuProps}
    >
      {anchor}
    </Popover>
  );
}

/**
 * Stretches the card to the box's least height when its words need less.
 */
const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
