import { Fragment } from 'react';
import type {
  GlobalSlotName,
  ScreenDeclarer,
  ScreenInterface,
  ScreenSlot,
} from './screen_interface';

export type TabKey = 'Fantasy' | 'Scores' | 'Picks' | 'Feed' | 'Minis';

export interface NavigationRouteRegistry {
  /** Whose global screens stand on the root stack, in this order. */
  General: readonly ScreenInterface[];
  /** Whose shared screens fill each tab's stack. A tab that is missing here is not shown. */
  Tabs: Partial<Record<TabKey, readonly ScreenInterface[]>>;
}

export interface RouteRenderer {
  General: Record<GlobalSlotName, ScreenSlot>;
  Tabs: Partial<Record<TabKey, ScreenSlot>>;
}

function renderSlot(interfaces: readonly ScreenInterface[], slot: keyof ScreenInterface) {
  return (navigator: ScreenDeclarer) =>
    interfaces.map((screens, position) => (
      <Fragment key={position}>{screens[slot]?.(navigator)}</Fragment>
    ));
}

/** Turns the lists of the registry into what the main stack asks for each place. */
export function createRouteRenderer({ General, Tabs }: NavigationRouteRegistry): RouteRenderer {
  return {
    General: {
      GlobalStackScreens: renderSlot(General, 'GlobalStackScreens'),
      GlobalFullscreenModals: renderSlot(General, 'GlobalFullscreenModals'),
      GlobalBottomOverlayModals: renderSlot(General, 'GlobalBottomOverlayModals'),
      GlobalTopOverlayModals: renderSlot(General, 'GlobalTopOverlayModals'),
    },
    Tabs: Object.fromEntries(
      Object.entries(Tabs).map(([tab, interfaces]) => [
        tab,
        renderSlot(interfaces, 'SharedStackScreens'),
      ]),
    ),
  };
}
