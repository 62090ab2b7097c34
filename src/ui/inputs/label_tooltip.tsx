/*
 * Draws an info icon that opens a bubble with the given content. The sizes go to TooltipWrapper,
 * while the colours and border go both to it and to the bubble inside.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { useAppTheme } from '../theme';
import { TooltipWrapper } from '../tooltips';

export interface LabelTooltipProps {
  tooltipContent?: ReactNode;
  tooltipBackgroundColor?: string;
  tooltipBorderWidth?: number;
  tooltipBorderColor?: string;
  tooltipWidth?: number;
  tooltipHeight?: number;
}

/** The info icon beside a field's label. */
export function LabelTooltip({
  tooltipWidth = 240,
  tooltipHeight = 80,
  ...props
}: LabelTooltipProps) {
  const theme = useAppTheme();
  // Shared by the wrapper and the bubble so that the two can't differ. The background falls back
  // to the theme's gray600; a border that isn't given stays undefined.
  const look = {
    backgroundColor: props.tooltipBackgroundColor ?? theme.gray600,
    borderWidth: props.tooltipBorderWidth,
    borderColor: props.tooltipBorderColor,
  };
  return (
    <TooltipWrapper
      {...look}
      accessibilityLabel="More information"
      height={tooltipHeight}
      hitSlop={14}
      tooltip={<View style={[styles.bubble, look]}>{props.tooltipContent}</View>}
      width={tooltipWidth}
    >
      <Icon color={theme.secondaryText} name="information-circle-outline" size={16} />
    </TooltipWrapper>
  );
}

const styles = StyleSheet.create({
  bubble: { flex: 1, justifyContent: 'center', borderRadius: 8 },
});
