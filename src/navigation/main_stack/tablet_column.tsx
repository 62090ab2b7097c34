import type { ReactNode } from 'react';
import type { GlobalSlotName, RouteTable } from '../routes/screen_interface';
import { TabletModalCompat } from '../tablet_modal_compat';

const SLOTS_OF_PAGES: GlobalSlotName[] = ['GlobalStackScreens', 'GlobalFullscreenModals'];

/** Pages are drawn for phones. One with a presentation of its own lays itself over the window. */
export function splitByWidth(slot: GlobalSlotName, table: RouteTable) {
  const columns: RouteTable = {};
  const wide: RouteTable = {};
  for (const [name, entry] of Object.entries(table)) {
    const { fillsTablet, presentation } = entry.options ?? {};
    const isColumn = SLOTS_OF_PAGES.includes(slot) && !fillsTablet && !presentation;
    (isColumn ? columns : wide)[name] = entry;
  }
  return { columns, wide };
}

/** Tells what is inside how wide the column is. */
export const TabletColumn = TabletModalCompat.withTabletModalSupport(
  ({ children }: { children: ReactNode }) => children,
);
