/*
 * Turns a drawing, which is plain data, into SVG elements. DrawingView makes one id prefix for
 * each instance and hands the top shapes to drawShape, which calls itself for the parts of a group
 * and adds their index to the id. A tint goes down the same way and replaces the colours of lines,
 * texts and areas, so a tinted gradient becomes one flat fill.
 */
import { useId } from 'react';
import type { Drawing, Shape } from '@/assets';
import { Defs, G, LinearGradient, Path, Stop, Svg, SvgText } from '../svg';
import { Fonts } from '../theme';

/**
 * For a 40 by 20 grid in a 100 by 100 box, `contain` scales by 2.5, `cover` by 5 and cuts the
 * sides, and `fill` stretches by 2.5 across and 5 down.
 */
const FITS = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', fill: 'none' } as const;

export type ContentFit = keyof typeof FITS;

interface DrawingViewProps {
  drawing: Drawing;
  contentFit: ContentFit;
  tint?: string;
}

/** The id is unique in the page: browsers look for a gradient in all pictures at once. */
function drawShape(shape: Shape, id: string, tint?: string) {
  switch (shape.kind) {
    case 'group':
      return (
        <G key={id} transform={shape.transform} opacity={shape.opacity}>
          {shape.shapes.map((part, index) => drawShape(part, `${id}-${index}`, tint))}
        </G>
      );
    case 'line':
      return (
        <Path
          key={id}
          d={shape.path}
          fill="none"
          stroke={tint ?? shape.color}
          strokeWidth={shape.width}
          strokeLinecap="round"
          strokeLinejoin="round"
          opacity={shape.opacity}
        />
      );
    case 'text':
      return (
        <SvgText
          key={id}
          x={shape.x}
          y={shape.y}
          fill={tint ?? shape.color}
          fontFamily={shape.isIcon ? Fonts.ICONS : Fonts.POPPINS_BOLD}
          fontSize={shape.size}
          textAnchor="middle"
        >
          {shape.text}
        </SvgText>
      );
    case 'area': {
      // A tint is a string, so it takes the early return below; only an untinted pair of colours
      // needs a gradient, from top to bottom.
      const paint = tint ?? shape.paint;
      const outline = { d: shape.path, fillRule: 'evenodd', opacity: shape.opacity } as const;
      if (typeof paint === 'string') return <Path key={id} {...outline} fill={paint} />;
      return (
        <G key={id}>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={paint[0]} />
              <Stop offset="1" stopColor={paint[1]} />
            </LinearGradient>
          </Defs>
          <Path {...outline} fill={`url(#${id})`} />
        </G>
      );
    }
  }
}

/** Fills its parent with a drawing. */
export function DrawingView({ drawing, contentFit, tint }: DrawingViewProps) {
  // React puts punctuation into its ids, which could break the `url(#…)` that points to a
  // gradient.
  const id = useId().replace(/\W/g, '');
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox={`0 0 ${drawing.grid.join(' ')}`}
      preserveAspectRatio={FITS[contentFit]}
    >
      {drawing.shapes.map((shape, index) => drawShape(shape, `${id}-${index}`, tint))}
    </Svg>
  );
}
