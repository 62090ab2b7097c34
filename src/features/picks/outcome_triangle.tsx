/*
 * Draws a rounded triangle that points up or down with the pick's outcome, scaled to the size
 * asked for.
 */
import type { PickOutcome } from '@/rules/picks';
import { Path, Svg } from '@/ui/svg';

interface OutcomeTriangleProps {
  outcome: PickOutcome;
  color: string;
  width?: number;
  height?: number;
}

/**
 * Both paths fill the same 20 by 16 box and mirror each other about y = 8: a y of 1.5 in one is
 * 14.5 in the other. Change them together.
 */
const SHAPES: Record<PickOutcome, string> = {
  over: 'M9.1 1.5L1.3 13.4Q.3 15 2.2 15H17.8Q19.7 15 18.7 13.4L10.9 1.5Q10 .2 9.1 1.5Z',
  under: 'M9.1 14.5L1.3 2.6Q.3 1 2.2 1H17.8Q19.7 1 18.7 2.6L10.9 14.5Q10 15.8 9.1 14.5Z',
};

/** Upward for more, downward for less. */
export const OutcomeTriangle = ({
  outcome,
  color,
  width = 20,
  height = 16,
}: OutcomeTriangleProps) => (
  <Svg height={height} viewBox="0 0 20 16" width={width}>
    <Path d={SHAPES[outcome]} fill={color} />
  </Svg>
);
