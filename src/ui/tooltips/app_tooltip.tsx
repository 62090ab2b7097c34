import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { POINTER, placeBubble } from './placement';
import { Pointer, TooltipLayer } from './tooltip_layer';
import { useAnchor } from './use_anchor';

interface AppTooltipProps {
  /** The view that it points at, or a reference to it. */
  parentElt: Parameters<typeof useAnchor>[0];
  renderFn: () => ReactNode;
  show?: boolean;
  tooltipPosition?: 'top' | 'bottom';
  /** Of the bubble that `renderFn` draws. */
  width?: number;
  pointerMargin?: number;
  horizontalMargin?: number;
  pointerColor?: string;
  /** The owner then clears `show`. */
  onDismiss?: () => void;
}

/** A bubble of the caller's drawing, above or below a view that is on the screen already. */
export function AppTooltip({
  show = false,
  tooltipPosition = 'top',
  pointerMargin = 5,
  horizontalMargin = 20,
  width,
  ...props
}: AppTooltipProps) {
  const { anchor, room, isMeasured } = useAnchor(props.parentElt, show);
  if (!anchor) return null;

  const { bubble, pointer } = placeBubble(anchor, room, {
    tooltipPosition,
    width,
    pointerMargin,
    horizontalMargin,
  });
  return (
    <TooltipLayer onClose={() => props.onDismiss?.()} room={room} visible={show && isMeasured}>
      <View style={[styles.bubble, bubble]}>{props.renderFn()}</View>
      <Pointer
        {...POINTER}
        color={props.pointerColor}
        pointsDown={tooltipPosition === 'top'}
        style={pointer}
      />
    </TooltipLayer>
  );
}

const styles = StyleSheet.create({ bubble: { position: 'absolute' } });
