import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

/** In browsers `StyleSheet` is also the function by which the library's own views are styled. */
const resolve = StyleSheet as unknown as (style: unknown) => [string, CSSProperties | null];

/** The props that give a plain element of the page a view's or a text's style. */
export function toElementStyle(styles: unknown) {
  const [className, style] = resolve(styles);
  return { className, style: style ?? undefined };
}

/** A style sheet for such elements, with what only browsers know. */
export const createElementStyles = StyleSheet.create as <Name extends string>(
  styles: Record<Name, CSSProperties>,
) => Record<Name, object>;

/** What the library gives every view. A name that ends in `$raw` is one class, which all others override. */
export const { view$raw: VIEW_STYLE } = createElementStyles({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  },
});
