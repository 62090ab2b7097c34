import { memo, type ReactNode } from 'react';

/** Keeps on showing what was there when it was told to hold. */
export const Held = memo(
  ({ children }: { isHolding: boolean; children: ReactNode }) => children,
  (_previous, { isHolding }) => isHolding,
);
