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
