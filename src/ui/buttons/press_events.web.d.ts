/** The press of the library's `Pressable`: its timers, and how it wins and loses a touch. */
declare module 'react-native-web/dist/modules/usePressEvents/PressResponder' {
  import type { DOMAttributes } from 'react';
  import type { PressableProps } from 'react-native';

  type Config = Pick<PressableProps, 'disabled' | 'onPress' | 'onLongPress'> & {
    onPressStart: PressableProps['onPressIn'];
    onPressChange: (isPressed: boolean) => void;
  };
  type Handlers = Required<Pick<DOMAttributes<Element>, 'onClick' | 'onContextMenu' | 'onKeyDown'>>;

  export default class PressResponder {
    constructor(config: Config);
    configure(config: Config): void;
    getEventHandlers(): Handlers;
    reset(): void;
  }
}

/** Decides which view a touch belongs to. */
declare module 'react-native-web/dist/modules/useResponderEvents/ResponderSystem' {
  export function attachListeners(): void;
  export function addNode(id: object, node: Element, handlers: object): void;
  export function removeNode(id: object): void;
}
