import {
  type KeyboardEvent,
  type MouseEvent,
  type Ref,
  type SyntheticEvent,
  use,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  StyleSheet,
  type View,
} from 'react-native';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import PressResponder from 'react-native-web/dist/modules/usePressEvents/PressResponder';
import * as ResponderSystem from 'react-native-web/dist/modules/useResponderEvents/ResponderSystem';
import { toElementStyle, VIEW_STYLE } from '@/platform/element_style.web';
import { swallowClick } from '../drag/swallow_click';

type BarePressableProps = PressableProps & { ref?: Ref<View> };

/** Under their names in the page. Those that begin with `aria-` have the same there. */
const ATTRIBUTES = new Map([
  ['accessibilityLabel', 'aria-label'],
  ['accessibilityRole', 'role'],
  ['onBlur', 'onBlur'],
  ['onFocus', 'onFocus'],
  ['role', 'role'],
  ['tabIndex', 'tabIndex'],
  ['testID', 'data-testid'],
]);

const OWN_PROPS = new Set(['children', 'disabled', 'onLongPress', 'onPress', 'onPressIn', 'style']);

/** What browsers take no notice of. */
const UNUSED_PROPS = new Set([
  'accessibilityHint',
  'accessibilityState',
  'accessible',
  'android_ripple',
  'hitSlop',
]);

/** The other roles have elements or names of their own. */
const PLAIN_ROLES = new Set([undefined, 'button', 'checkbox', 'link', 'radio', 'switch', 'tab']);

/** The attributes of a lone element, if one can do all that is asked for. */
function findAttributes(props: BarePressableProps) {
  const attributes: Record<string, unknown> = { tabIndex: props.disabled ? -1 : 0 };
  for (const [name, value] of Object.entries(props)) {
    const attribute = ATTRIBUTES.get(name) ?? (name.startsWith('aria-') ? name : undefined);
    if (attribute) attributes[attribute] = value ?? attributes[attribute];
    else if (!OWN_PROPS.has(name) && !UNUSED_PROPS.has(name)) return undefined;
  }
  return PLAIN_ROLES.has(attributes.role as string) ? attributes : undefined;
}

const STEPS: Partial<Record<string, number>> = {
  ArrowRight: 1,
  ArrowDown: 1,
  ArrowLeft: -1,
  ArrowUp: -1,
};

/** A group of radio buttons is one stop of the Tab key. The arrows lead from one to the next. */
function moveInGroup(event: KeyboardEvent<HTMLElement>) {
  const group = event.currentTarget.closest('[role=radiogroup]');
  const radios = [...(group?.querySelectorAll<HTMLElement>('[role=radio][tabindex="0"]') ?? [])];
  // The browser goes on from there.
  if (event.key === 'Tab') radios.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });
  const step = STEPS[event.key];
  if (!step || radios.length === 0) return;
  event.preventDefault();
  radios.at((radios.indexOf(event.currentTarget) + step) % radios.length)?.focus();
}

const RIGHT_BUTTON = 2;

/**
 * The library's pressable is two components with over forty hooks, ready to be hovered, measured and
 * touched. Nearly all are only pressed, and few of those on a page ever: they are drawn here as the
 * same element alone, and what follows a press is made when the first one begins.
 */
export function BarePressable(props: BarePressableProps) {
  'use no memo'; // It is drawn only when its props are new, so a cache would never be hit.
  const [pressed, setPressed] = useState(false);
  const responder = useRef<PressResponder>(null);
  const isInText = use(IsInText);

  useEffect(
    () => () => {
      if (!responder.current) return;
      responder.current.reset();
      ResponderSystem.removeNode(responder.current);
    },
    [],
  );

  const { disabled, onPress, onPressIn, onLongPress, style, children } = props;
  /** Or the end of a long press would also press the link that was held, or what has come over it. */
  function hold(event: GestureResponderEvent) {
    swallowClick();
    onLongPress?.(event);
  }
  const config = {
    disabled,
    onPress,
    onPressStart: onPressIn,
    onLongPress: onLongPress && hold,
    onPressChange: setPressed,
  };
  // A press that is under way ends in what is on the screen by then.
  useEffect(() => responder.current?.configure(config));

  const attributes = findAttributes(props);
  if (!attributes || typeof children === 'function') return <Pressable {...props} />;

  function getHandlers() {
    responder.current ??= new PressResponder(config);
    responder.current.configure(config);
    return responder.current.getEventHandlers();
  }

  /** The touch or the mouse button that is about to be told belongs to whoever has joined by now. */
  function joinTouch({ currentTarget }: SyntheticEvent<Element>) {
    const handlers = getHandlers();
    ResponderSystem.attachListeners();
    if (responder.current) ResponderSystem.addNode(responder.current, currentTarget, handlers);
  }

  /** A mouse's right button does what a finger does by resting. A link keeps the browser's own menu. */
  function openMenu(event: MouseEvent<HTMLElement>) {
    if (event.button !== RIGHT_BUTTON) return getHandlers().onContextMenu(event);
    if (disabled || event.defaultPrevented || (event.target as Element).closest('a[href]')) return;
    event.preventDefault();
    onLongPress?.(event as unknown as GestureResponderEvent);
  }

  const isButton = attributes.role === 'button';
  const Element = isButton ? 'button' : 'div';
  return (
    <Element
      {...attributes}
      {...toElementStyle([
        VIEW_STYLE,
        isInText && styles.inText,
        disabled ? styles.disabled : styles.active,
        typeof style === 'function' ? style({ pressed, hovered: false } as never) : style,
      ])}
      aria-disabled={disabled || props['aria-disabled'] || undefined}
      disabled={(isButton && disabled) || undefined}
      onClick={(event) => getHandlers().onClick(event)}
      onContextMenu={onLongPress ? openMenu : (event) => getHandlers().onContextMenu(event)}
      onKeyDown={(event) => {
        if (attributes.role === 'radio') moveInGroup(event);
        getHandlers().onKeyDown(event);
      }}
      onPointerDownCapture={joinTouch}
      type={isButton ? 'button' : undefined}
    >
      {children}
    </Element>
  );
}

const styles = StyleSheet.create({
  inText: { display: 'inline-flex' } as object,
  active: { cursor: 'pointer', touchAction: 'manipulation' } as object,
  disabled: { pointerEvents: 'box-none' },
});
