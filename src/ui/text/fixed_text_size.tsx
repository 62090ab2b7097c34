import type { ReactNode } from 'react';
import { TextScale } from './use_text_size';

/**
 * Its texts keep their designed size, whatever the user's. For figures in columns and for diagrams
 * alone: what has no room to grow would be cut.
 */
export const FixedTextSize = ({ children }: { children: ReactNode }) => (
  <TextScale value={undefined}>{children}</TextScale>
);
