import type { SVGProps } from 'react';

/** Browsers draw vector art themselves, so the same names lead to plain elements here. */
export const Svg = (props: SVGProps<SVGSVGElement>) => (
  <svg aria-hidden="true" style={{ display: 'block', flexShrink: 0 }} {...props} />
);
export const Circle = 'circle';
export const Defs = 'defs';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Stop = 'stop';
export const SvgImage = 'image';
export const SvgText = 'text';
