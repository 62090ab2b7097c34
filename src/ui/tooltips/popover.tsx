import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { BarePressable, Touchable, type TouchableProps } from '../buttons';
import { type Anchor, POINTER, type PopoverOptions, placePopover, type Size } from './placement';
import { Pointer, TooltipLayer } from './tooltip_layer';
import { useAnchor } from './use_anchor';

export interface PopoverHandle {
  open: () => void;
  close: () => void;
}

export interface PopoverControls {
  /** Given, the owner decides whether it is open. */
  opened?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  ref?: Ref<PopoverHandle>;
}

interface PanelProps extends Omit<PopoverOptions, 'hasPointer'> {
  /** Without it there is no pointer. */
  pointerColor?: string;
  /** A press on the content that nothing inside it takes. */
  onPressContent?: () => void;
  contentProps?: ViewProps;
}

export interface PopoverProps extends PopoverControls, PanelProps {
  /** The anchor. */
  children: ReactNode;
  renderContent: (close: () => void) => ReactNode;
  /** What a screen reader calls the open pop-over. */
  label: string;
  /** False leaves presses to the anchor's own content. */
  opensOnPress?: boolean;
  style?: StyleProp<ViewStyle>;
  triggerProps?: TouchableProps;
}

const OPENING_TIME = 75;

/** Content of any size, above or below the control that opens it: under tooltips and menus. */
export function Popover({
  children,
  renderContent,
  label,
  opened,
  onOpen,
  onClose,
  opensOnPress = true,
  style,
  triggerProps,
  ref,
  ...panel
}: PopoverProps) {
  const view = useRef<View>(null);
  const [wasOpened, setWasOpened] = useState(false);
  const isOpen = opened ?? wasOpened;
  const { anchor, room, isMeasured } = useAnchor(view, isOpen);

  const open = () => {
    setWasOpened(true);
    onOpen?.();
  };
  const close = () => {
    setWasOpened(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ open, close }));

  return (
    <>
      {opensOnPress ? (
        <Touchable aria-expanded={isOpen} onPress={open} style={style} {...triggerProps} ref={view}>
          {children}
        </Touchable>
      ) : (
        <View collapsable={false} ref={view} style={style}>
          {children}
        </View>
      )}
      {anchor && (
        <TooltipLayer
          duration={OPENING_TIME}
          label={label}
          onClose={close}
          room={room}
          visible={isOpen && isMeasured}
        >
          <Panel anchor={anchor} room={room} {...panel}>
            {renderContent(close)}
          </Panel>
        </TooltipLayer>
      )}
    </>
  );
}

function Panel({
  anchor,
  room,
  pointerColor,
  onPressContent,
  contentProps,
  children,
  ...options
}: PanelProps & { anchor: Anchor; room: Size; children: ReactNode }) {
  const [size, setSize] = useState<Size>();
  const place =
    size && placePopover(anchor, room, size, { ...options, hasPointer: !!pointerColor });

  // Laid out in the corner and then moved, so that its place has no bearing on its size.
  const shift = place && { transform: [{ translateX: place.left }, { translateY: place.top }] };
  return (
    <>
      <BarePressable
        accessible={false}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        onPress={onPressContent}
        style={[styles.panel, { maxWidth: room.width - 16 }, shift ?? styles.unplaced]}
        tabIndex={-1}
      >
        <View {...contentProps}>{children}</View>
      </BarePressable>
      {place && !!pointerColor && (
        <Pointer
          {...POINTER}
          color={pointerColor}
          pointsDown={place.isAbove}
          style={place.pointer}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, cursor: 'auto' },
  unplaced: { opacity: 0 },
});
