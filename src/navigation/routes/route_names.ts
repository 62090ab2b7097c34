import type { PropsOf } from './lazy_screen';
import type {
  GateSlotName,
  ModalEntry,
  ScreenEntry,
  SlotName,
  StackEntry,
} from './screen_interface';

/** The navigators that can fill the window, one at a time. */
export type RootNavigatorName = GateSlotName | 'MainNavigator';

export type TabName = 'FantasyTab' | 'ScoresTab' | 'PicksTab' | 'FeedTab' | 'MinisTab';

/** The params of every route, by its name. `app/routes.ts` adds those that the features declare. */
export interface Routes extends Record<'MainLeftDrawer' | 'MainBottomTabs' | TabName, undefined> {}

export type RouteName = keyof Routes;

/** A route's name and its params, which may be left out when it needs none. */
export type RouteArguments<Name extends RouteName> = [
  name: Name,
  ...(object extends Routes[Name]
    ? [params?: Routes[Name]]
    : undefined extends Routes[Name]
      ? [params?: Routes[Name]]
      : [params: Routes[Name]]),
];

/** Without this, a component that takes nothing would accept any params. */
type Exact<Params> = keyof Params extends never ? undefined : Params;

type ParamsOf<Entry, Name> =
  Entry extends StackEntry<infer Screens, infer First>
    ? ParamsOf<Screens[First & keyof Screens], First>
    : Entry extends ScreenEntry<infer Module, infer Export>
      ? Exact<PropsOf<Module, Export extends string ? Export : Name>>
      : never;

/** Each entry of the tables, and of the stacks in them, with its name. */
type Rows<Table> = Table extends unknown
  ? {
      [Name in keyof Table]:
        | { name: Name; entry: Table[Name] }
        | (Table[Name] extends { screens: infer Screens } ? Rows<Screens> : never);
    }[keyof Table]
  : never;

type Tables<Feature, Slot> = Feature extends unknown ? Feature[Slot & keyof Feature] : never;

type Row = { name: PropertyKey; entry: unknown };
type RowsOf<Feature, Slot> = Extract<Rows<Tables<Feature, Slot>>, Row>;

/** The routes that a feature, or a union of them, declares. */
export type RoutesOf<Feature> = {
  [Each in RowsOf<Feature, SlotName> as Each['name']]: ParamsOf<Each['entry'], Each['name']>;
};

/** The same without the stacks, but with the screens that other features' stacks take. */
export type ScreensOf<Feature> = {
  [Each in RowsOf<Feature, SlotName | 'GenericStackScreens'> as Each['entry'] extends {
    screens: unknown;
  }
    ? never
    : Each['name']]: ParamsOf<Each['entry'], Each['name']>;
};

/** `Omit`, for props that are a union too. */
type WithoutOnClose<Props> = Props extends object ? Omit<Props, 'onClose'> : object;

/** What the openers of a feature's modals give; `onClose` comes from the host. */
export type ModalsOf<Feature, Host extends 'sheets' | 'fullModals'> = {
  [Each in RowsOf<Feature, Host> as Each['name']]: Each['entry'] extends ModalEntry<
    infer Module,
    infer Export
  >
    ? WithoutOnClose<PropsOf<Module, Export>>
    : never;
};
