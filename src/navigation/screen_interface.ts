import type { createStackNavigator } from '@react-navigation/stack';
import type { ReactNode } from 'react';

/** A stack navigator as features see it: they declare screens and groups of screens for it. */
export type ScreenDeclarer = Pick<ReturnType<typeof createStackNavigator>, 'Screen' | 'Group'>;

export type ScreenSlot = (navigator: ScreenDeclarer) => ReactNode;

/**
 * The screens that a feature adds to the app, by place. A slot is called at every render of the
 * navigator that owns the place, so it may read contexts and the store.
 */
export interface ScreenInterface {
  /** Ordinary cards above the tabs. */
  GlobalStackScreens?: ScreenSlot;
  GlobalFullscreenModals?: ScreenSlot;
  /** Transparent, over the current screen. */
  GlobalBottomOverlayModals?: ScreenSlot;
  /** Transparent, dismissed upwards. */
  GlobalTopOverlayModals?: ScreenSlot;
  /** Cards inside each tab whose list holds the interface. */
  SharedStackScreens?: ScreenSlot;
  /** For stacks of other features, which call this slot themselves. */
  GenericStackScreens?: ScreenSlot;
}

export type GlobalSlotName =
  | 'GlobalStackScreens'
  | 'GlobalFullscreenModals'
  | 'GlobalBottomOverlayModals'
  | 'GlobalTopOverlayModals';
