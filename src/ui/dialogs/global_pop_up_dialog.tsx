/*
 * Listens on the message bus for dialog events and keeps the latest opening in its own state. An
 * opening sets both the contents and the visibility, while a closing changes the visibility alone.
 * The contents thus stay drawn while the box shrinks away, and are dropped once it is hidden.
 */
import { type ComponentType, createElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMessageBus } from '../hooks/use_message_bus';
import { useAppWindowDimensions } from '../hooks/window_dimensions';
import { GestureModal } from '../sheets';

interface DialogEvent {
  /**
   * Whatever is not 'open' closes the dialog.
   */
  action?: string;
  /**
   * A function becomes an element of its own, so it may use hooks; a node is drawn as it is.
   */
  component?: ComponentType | ReactNode;
  dimensions?: { width: number; height: number };
}

/** Shows whatever view `openDialog` is given, in a white box in the middle of the screen. */
export function GlobalPopUpDialog() {
  const window = useAppWindowDimensions();
  const [{ component, dimensions }, setOpened] = useState<DialogEvent>({});
  const [visible, setVisible] = useState<boolean>();

  useMessageBus(
    (stream) =>
      stream
        .filter(({ type }) => type === 'global_pop_up')
        .subscribe((event: DialogEvent) => {
          if (event.action === 'open') setOpened(event);
          setVisible(event.action === 'open');
        }),
    [],
  );

  // Never opened yet.
  if (visible === undefined) return null;

  // Without dimensions the box follows the window: one of 400 by 800 gives 360 by 550.
  return (
    <GestureModal
      animation="scale"
      backdropOpacity={0.2}
      contentContainerStyle={
        dimensions ?? { width: window.width - 40, height: window.height - 250 }
      }
      label="Dialog"
      onClose={() => setVisible(false)}
      onModalHide={() => setOpened({})}
      position="center"
      visible={visible}
    >
      <View style={styles.body}>
        {typeof component === 'function' ? createElement(component) : component}
      </View>
    </GestureModal>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, borderRadius: 12, overflow: 'hidden', backgroundColor: '#FFFFFF' },
});
