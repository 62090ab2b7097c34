import { type ReactNode, useRef, useState } from 'react';
import { type Insets, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { triggerHaptic } from '@/platform/haptics';
import { CloseIconButton, Touchable } from '../buttons';
import { useDidUpdateEffect } from '../hooks/use_did_update_effect';
import { useTimeout } from '../hooks/use_timeout';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { type Anchor, BOX_POINTER, type BoxOptions, placeBox, type Size } from './placement';
import { Pointer, TooltipLayer } from './tooltip_layer';
import { useAnchor } from './use_anchor';

interface BoxProps extends BoxOptions {
  /** Takes the place of the plain bubble with `tooltipText`. */
  tooltip?: ReactNode;
  tooltipText?: string;
  textColor?: string;
  backgroundColor?: string;
  borderWidth?: number;
  borderColor?: string;
  showCloseIcon?: boolean;
}

export interface TooltipWrapperProps extends BoxProps {
  /** The anchor. */
  children: ReactNode;
  /** Asks for it to open without a press. */
  visible?: boolean;
  /** Lets `visible` close it too. */
  deferToVisibleProp?: boolean;
  /** How long the anchor is given to come to rest before it is measured. */
  delay?: number;
  disabled?: boolean;
  disableOpenOnPress?: boolean;
  onClose?: () => void;
  hitSlop?: Insets | number;
  style?: StyleProp<ViewStyle>;
  /** For an anchor without a text. */
  accessibilityLabel?: string;
  /** What a screen reader calls the open tooltip. */
  label?: string;
}

const REQUEST_DELAY = 250;

/** Wraps a control, and opens a tooltip beside it, on the side with more room. */
export function TooltipWrapper({
  children,
  visible,
  disabled,
  style,
  ...props
}: TooltipWrapperProps) {
  const view = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { anchor, room, isMeasured } = useAnchor(view, isOpen, props.delay);

  const open = () => {
    if (disabled || isOpen) return;
    triggerHaptic('impactLight');
    setIsOpen(true);
  };
  const close = () => {
    props.onClose?.();
    setIsOpen(false);
  };
  useTimeout(open, visible ? REQUEST_DELAY : null);
  // Nobody has closed it: a hint that has to make way comes again.
  useDidUpdateEffect(() => {
    if (!visible && props.deferToVisibleProp) setIsOpen(false);
  }, [visible]);

  return (
    <>
      {props.disableOpenOnPress ? (
        <View collapsable={false} ref={view} style={style}>
          {children}
        </View>
      ) : (
        <Touchable
          accessibilityLabel={props.accessibilityLabel}
          disabled={disabled}
          hitSlop={props.hitSlop}
          onPress={open}
          ref={view}
          style={style}
        >
          {children}
        </Touchable>
      )}
      {anchor && (
        <TooltipLayer
          backdropOpacity={0.1}
          label={props.label}
          onClose={close}
          room={room}
          visible={isOpen && isMeasured}
        >
          <Box {...props} anchor={anchor} onClose={close} room={room} />
        </TooltipLayer>
      )}
    </>
  );
}

function Box({
  anchor,
  room,
  onClose,
  tooltip,
  tooltipText,
  textColor = 'white',
  backgroundColor = ColorsV2.APP_GREY_600,
  borderWidth = 0,
  borderColor = backgroundColor,
  showCloseIcon,
  ...options
}: BoxProps & { anchor: Anchor; room: Size; onClose: () => void }) {
  // Enlarged words may need more than the given height.
  const [height, setHeight] = useState(options.height);
  const placed = placeBox(anchor, room, { ...options, height });
  const { pointer, isAbove } = placed;
  const box = { ...placed.box, height: undefined, minHeight: options.height };
  const shape = { ...BOX_POINTER, pointsDown: isAbove };
  const inwards = { transform: [{ translateY: (borderWidth + 1) * (isAbove ? -1 : 1) }] };
  return (
    <>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.box, box]}
      >
        {tooltip ??
          (!!tooltipText && (
            <View style={[styles.bubble, { backgroundColor, borderWidth, borderColor }]}>
              <AppText color={textColor} style={styles.text}>
                {tooltipText}
              </AppText>
            </View>
          ))}
        {!!tooltip && showCloseIcon && (
          <CloseIconButton onPress={onClose} size={18} style={styles.close} />
        )}
      </View>
      {borderWidth > 0 && <Pointer {...shape} color={borderColor} style={pointer} />}
      <Pointer {...shape} color={backgroundColor} style={[pointer, borderWidth > 0 && inwards]} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute' },
  bubble: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 8 },
  text: { fontFamily: Fonts.POPPINS_REGULAR, fontSize: 14 },
  close: { position: 'absolute', top: -4, right: -4 },
});
