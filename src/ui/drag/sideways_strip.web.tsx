import { useRef } from 'react';
import { createElementStyles, toElementStyle } from '@/platform/element_style.web';
import type { SidewaysStripProps } from './sideways_strip';
import { useRewind } from './use_rewind';

/** One element: the library's scroll view is two, and asks the browser for a layer for each row. */
export function SidewaysStrip({ subject, tabIndex, style, children }: SidewaysStripProps) {
  const strip = useRef<HTMLDivElement>(null);
  const onScroll = useRewind(subject, () => strip.current?.scrollTo({ left: 0 }));
  const look = toElementStyle([styles.strip, style]);
  return (
    <div {...look} onScroll={onScroll} ref={strip} tabIndex={tabIndex}>
      {children}
    </div>
  );
}

const styles = createElementStyles({
  strip: {
    display: 'flex',
    flexShrink: 0,
    overflowX: 'auto',
    overflowY: 'hidden',
    position: 'relative',
    scrollbarWidth: 'none',
  },
});
