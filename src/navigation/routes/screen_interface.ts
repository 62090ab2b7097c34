import type { StackNavigationOptions, StackNavigatorProps } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import type { ModalBehaviour } from '../modal_hosts/modal_state';
import { LazyModule } from './lazy_screen';

export type RouteOptions = StackNavigationOptions & {
  /** Above the tabs of a tablet, a page stands in a column unless it has use for the whole width. */
  fillsTablet?: boolean;
  /**
   * Each league, team or week that the params name has a page of its own, and only one. If only some
   * params tell the pages apart, or others that a page begins with, this names them; `false` lets one
   * page turn to whatever is next. So it does with a stack, which otherwise is opened a second time
   * rather than close what lies above it.
   */
  identity?: string | readonly string[] | false;
};

export type StackOptions = RouteOptions & {
  /** What holds for all screens of the stack. Without it they have no header. */
  screenOptions?: StackNavigationOptions;
  /** Arranges the screens in another way than as cards. */
  Navigator?: ComponentType<{ children: ReactNode }>;
  /** A hook that runs while the stack is open, and gives it a `layout` (providers) or a router. */
  useNavigator?: () => Partial<Omit<StackNavigatorProps, 'children' | 'id' | 'screenLayout'>>;
};

export interface ScreenEntry<Module = unknown, Export = string | undefined> {
  module: LazyModule<Module>;
  /** Left out when the component has the route's name. */
  exportName: Export;
  options?: RouteOptions;
}

export interface StackEntry<Screens = RouteTable, First = string> {
  first: First;
  screens: Screens;
  options?: StackOptions;
}

export interface ModalEntry<Module = unknown, Export = string> {
  module: LazyModule<Module>;
  exportName: Export;
  behaviour?: ModalBehaviour;
}

/** Screens and stacks by the names of their routes. */
export interface RouteTable {
  [name: string]: ScreenEntry | StackEntry;
}

/** From the cards right above the tabs to the layers that cover everything. */
export const GLOBAL_SLOTS = [
  'GlobalStackScreens',
  'GlobalFullscreenModals',
  // Transparent, over the current screen.
  'GlobalBottomOverlayModals',
  // Transparent, dismissed upwards.
  'GlobalTopOverlayModals',
] as const;

/** The stacks that fill the window before the tabs do. */
export const GATE_SLOTS = [
  'AuthNavigator',
  'InviteNavigator',
  'OnboardingNavigator',
  'TermsNavigator',
  'KycNavigator',
] as const;

export type GlobalSlotName = (typeof GLOBAL_SLOTS)[number];
export type GateSlotName = (typeof GATE_SLOTS)[number];
/** `SharedStackScreens` are cards inside each tab whose list holds the interface. */
export type SlotName = GlobalSlotName | GateSlotName | 'SharedStackScreens';

/** What a feature adds to the app, by place. */
export interface ScreenInterface extends Partial<Record<SlotName, RouteTable>> {
  /** Placed nowhere: other features spread these into stacks of their own. */
  GenericStackScreens?: RouteTable;
  /** What `openGlobalModal` opens. */
  sheets?: Record<string, ModalEntry>;
  /** What `openGlobalFullModal` opens. */
  fullModals?: Record<string, ModalEntry>;
}

/** Refuses a screen whose file exports nothing under the route's name. */
type Exported<Table> = {
  [Name in keyof Table]: Table[Name] extends ScreenEntry<infer Module, undefined>
    ? Name extends keyof Module
      ? unknown
      : `Its file exports no ${Name & string}`
    : unknown;
};

/** A feature's table, in its `screens.ts`. Listed in `app/routes.ts`, its names can be opened. */
export function declareScreens<Screens extends ScreenInterface>(
  screens: Screens & {
    [Slot in keyof Screens]: Slot extends keyof ScreenInterface ? Exported<Screens[Slot]> : never;
  },
): Screens {
  return screens;
}

/** A screen, loaded when it is first opened. Its component's props are the route's params. */
export function screen<Module>(
  load: () => Promise<Module>,
  options?: RouteOptions,
): ScreenEntry<Module, undefined>;
export function screen<Module, Export extends keyof Module & string>(
  load: () => Promise<Module>,
  exportName: Export,
  options?: RouteOptions,
): ScreenEntry<Module, Export>;
export function screen(
  load: () => Promise<unknown>,
  second?: string | RouteOptions,
  options?: RouteOptions,
): ScreenEntry {
  const module = new LazyModule(load);
  return typeof second === 'string'
    ? { module, exportName: second, options }
    : { module, exportName: undefined, options: second };
}

/** A route with screens of its own. Params for the stack go to the screen that it starts on. */
export function stack<Screens extends RouteTable, First extends keyof Screens & string>(
  first: First,
  screens: Screens & Exported<Screens>,
  options?: StackOptions,
): StackEntry<Screens, First> {
  return { first, screens, options };
}

/** A sheet or a full-screen layer. Its component gets the opener's `modalParams`, and `onClose`. */
export function modal<Module, Export extends keyof Module & string>(
  load: () => Promise<Module>,
  exportName: Export,
  behaviour?: ModalBehaviour,
): ModalEntry<Module, Export> {
  return { module: new LazyModule(load), exportName, behaviour };
}
