import { BarePressable } from './bare_pressable';

/** Where a button was a moment ago: the second of two taps on it must not reach what lies beneath. */
export const TakenRoom = ({ height }: { height: number }) => (
  <BarePressable accessible={false} style={{ height, cursor: 'auto' }} tabIndex={-1} />
);
