import { type MouseEvent, type Ref, use } from 'react';
import { type GestureResponderEvent, Text, type TextProps, type TextStyle } from 'react-native';
import IsInText from 'react-native-web/dist/exports/Text/TextAncestorContext';
import { createElementStyles, toElementStyle } from '@/platform/element_style.web';

type BareTextProps = TextProps & { ref?: Ref<Text>; mayEnd?: boolean };

/** What a lone element can do, and what browsers take no notice of. */
const PLAIN_PROPS = new Set([
  'children',
  'style',
  'numberOfLines',
  'selectable',
  'aria-hidden',
  'onPress',
  'role',
  'allowFontScaling',
  'ellipsizeMode',
  'mayEnd',
  'textBreakStrategy',
  'lineBreakStrategyIOS',
]);

function isPlain(props: BareTextProps): boolean {
  for (const name in props) if (!PLAIN_PROPS.has(name)) return false;
  return !props.role || props.role === 'button';
}

function limitLines(count = 0) {
  if (count === 1) return styles.oneLine;
  return count > 1 && [styles.severalLines, { WebkitLineClamp: count }];
}

/**
 * The library's text is two components and two providers with a dozen hooks, ready to be measured
 * and touched. Nearly all texts only show words, and are drawn here as the same element alone.
 */
export function BareText(props: BareTextProps) {
  'use no memo'; // It is drawn only when its props are new, so a cache would never be hit.
  const { children, selectable, role, onPress, ellipsizeMode } = props;
  const mayEnd = props.mayEnd || ellipsizeMode === 'tail' || undefined;
  const balance = props.textBreakStrategy === 'balanced' && BALANCE;
  if (!isPlain(props)) {
    const marked = { ...props, dataSet: { mayEnd }, style: [props.style, balance] };
    return <Text {...marked} />;
  }

  const isInText = use(IsInText);
  const { className, style } = toElementStyle([
    isInText ? styles.inner$raw : styles.outer$raw,
    limitLines(props.numberOfLines),
    props.style,
    balance,
    selectable !== undefined && (selectable ? styles.selectable : styles.unselectable),
    onPress && styles.pressable,
  ]);
  const press = (event: MouseEvent) => {
    event.stopPropagation();
    onPress?.(event as unknown as GestureResponderEvent);
  };
  const Element = role ? 'button' : isInText ? 'span' : 'div';
  const mayHoldViews = !isInText && typeof children === 'object';
  return (
    <Element
      aria-hidden={props['aria-hidden'] || undefined}
      className={className}
      data-may-end={mayEnd}
      dir={isInText ? undefined : 'auto'}
      onClick={onPress && press}
      role={role}
      style={style}
      type={role && 'button'}
    >
      {mayHoldViews ? <IsInText value>{children}</IsInText> : children}
    </Element>
  );
}

const BALANCE = { textWrap: 'balance' } as TextStyle;

const RESET = {
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  display: 'inline',
  margin: 0,
  padding: 0,
  textDecoration: 'none',
  wordWrap: 'break-word',
} as const;

const CUT = { maxWidth: '100%', textOverflow: 'ellipsis' };

// A name that ends in `$raw` becomes one class, which every other style overrides.
const styles = createElementStyles({
  outer$raw: {
    ...RESET,
    // Or a backdrop that stands before it would cover it.
    position: 'relative',
    color: 'black',
    font: '14px System',
    textAlign: 'start',
    whiteSpace: 'pre-wrap',
  },
  inner$raw: {
    ...RESET,
    color: 'inherit',
    font: 'inherit',
    textAlign: 'inherit',
    whiteSpace: 'inherit',
  },
  oneLine: { ...CUT, overflow: 'hidden', whiteSpace: 'nowrap', wordWrap: 'normal' },
  severalLines: { ...CUT, overflow: 'clip', display: '-webkit-box', WebkitBoxOrient: 'vertical' },
  selectable: { userSelect: 'text' },
  unselectable: { userSelect: 'none' },
  pressable: { cursor: 'pointer' },
});
