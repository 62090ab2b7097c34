import { type ComponentType, createElement } from 'react';
import { MAIN_TABS } from '../main_stack/main_tabs';
import type { ModalTable } from '../modal_hosts/modal_state';
import { DeclaredModal } from './declared_routes';
import { RoutePlaces } from './route_places';
import {
  GATE_SLOTS,
  type GateSlotName,
  GLOBAL_SLOTS,
  type GlobalSlotName,
  type RouteTable,
  type ScreenInterface,
  type SlotName,
} from './screen_interface';

export type TabKey = 'Fantasy' | 'Scores' | 'Picks' | 'Feed' | 'Minis';

export interface NavigationRouteRegistry {
  /** Whose modals can be opened, and whose screens stand outside of the tabs, in this order. */
  General: readonly ScreenInterface[];
  /** Whose shared screens fill each tab's stack. A tab that is missing here is not shown. */
  Tabs: Partial<Record<TabKey, readonly ScreenInterface[]>>;
  /** What the left drawer holds. */
  DrawerContent?: ComponentType<{ firstTab?: string; onClose: () => void }>;
}

export interface RouteRenderer extends Pick<NavigationRouteRegistry, 'DrawerContent'> {
  General: Record<GlobalSlotName | GateSlotName, RouteTable>;
  Tabs: Partial<Record<TabKey, RouteTable>>;
  sheets: ModalTable;
  fullModals: ModalTable;
  places: RoutePlaces;
}

/** Turns the lists of the registry into one table for each place. */
export function createRouteRenderer(registry: NavigationRouteRegistry): RouteRenderer {
  const places = new RoutePlaces();
  const fill = (features: readonly ScreenInterface[], slot: SlotName, around: string[] = []) => {
    const table = mergeTables(features.map((feature) => feature[slot]));
    places.add(table, around);
    return table;
  };

  const Tabs: RouteRenderer['Tabs'] = {};
  for (const [name, { routes }] of Object.entries(MAIN_TABS)) {
    const features = registry.Tabs[routes];
    if (!features) continue;
    Tabs[routes] = fill(features, 'SharedStackScreens', ['MainLeftDrawer', 'MainBottomTabs', name]);
  }
  const General = Object.fromEntries(
    [...GLOBAL_SLOTS, ...GATE_SLOTS].map((slot) => [slot, fill(registry.General, slot)]),
  ) as RouteRenderer['General'];
  if ('InviteMain' in General.InviteNavigator) {
    // Whoever is invited signs in with the same screens, and only starts elsewhere.
    const { AuthMain: _, ...signInRoutes } = General.AuthNavigator;
    General.InviteNavigator = { ...signInRoutes, ...General.InviteNavigator };
  }

  return {
    General,
    Tabs,
    DrawerContent: registry.DrawerContent,
    sheets: createModalTable(registry.General, 'sheets'),
    fullModals: createModalTable(registry.General, 'fullModals'),
    places,
  };
}

function mergeTables<Entry>(tables: (Record<string, Entry> | undefined)[]): Record<string, Entry> {
  const merged: Record<string, Entry> = {};
  for (const [name, entry] of tables.flatMap((table) => Object.entries(table ?? {}))) {
    if (name in merged) throw new Error(`Two features declare "${name}" in the same place`);
    merged[name] = entry;
  }
  return merged;
}

function createModalTable(
  features: readonly ScreenInterface[],
  host: 'sheets' | 'fullModals',
): ModalTable {
  const entries = Object.entries(mergeTables(features.map((feature) => feature[host])));
  return Object.fromEntries(
    entries.map(([name, entry]) => [
      name,
      {
        ...entry.behaviour,
        component: (props: { onClose: () => void }) =>
          createElement(DeclaredModal, { entry, props }),
      },
    ]),
  );
}
