import type { ReactNode } from 'react';
import { Center } from '../layout';
import { PulseRing } from './pulse_ring';

/** Where in the loop each ring begins. */
const RING_STARTS = [0, 1 / 3, 2 / 3];

interface PulsingWrapperProps {
  size: number;
  show: boolean;
  children?: ReactNode;
}

/** Draws the eye to a control, with rings that spread behind it. */
export function PulsingWrapper({ size, show, children }: PulsingWrapperProps) {
  return (
    <Center>
      {show && RING_STARTS.map((start) => <PulseRing key={start} size={size} start={start} />)}
      {children}
    </Center>
  );
}
