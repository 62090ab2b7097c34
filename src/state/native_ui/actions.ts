/*
 * Builds the actions that steer the native interface, and declares the bus events that go with
 * many of them. Creators that use announce send their event at once and return the matching action
 * for the store; those that use storeAction touch only the store. withdrawLeagueReminders does the
 * reverse and speaks only to the bus. selectDrawerMenu needs both, in a fixed order, and is
 * therefore an asynchronous operation.
 */
import type { ComponentType, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import type { DrawerNavigationType } from '@/constants/navigation_types';
import { type BusEvent, messageStream } from '@/core/message_bus';
import type { ActionOf, ActionType, Operation, StoreAction } from '@/core/store';
import { storeAction } from '@/core/store';
import { wait } from '@/utils/wait';
import type { MenuOption, ScoresMatch } from './types';

declare module '@/core/message_bus/message_stream' {
  // Each entry maps an event's type to its actions, and each action to the fields sent with it.
  interface BusEvents {
    app_event: { app_state_change: { value: string } };
    app_drawer: {
      open_drawer: { section: 'left' | 'center' | 'right'; value?: 'dms' | 'mentions' };
      lock_drawer: object;
      unlock_drawer: object;
    };
    drawer_menu: {
      opening_left_panel: object;
      select: ScoresMatch & { menu: DrawerNavigationType };
    };
    global_pop_up: {
      open: { component: ComponentType | ReactNode; dimensions?: Dimensions };
      close: object;
    };
    chat_panel: { show: object; hide: object; open: object };
    search_header: { close: object };
    slide_down_notification_handler: {
      open: { data: SlideDownRequest };
      close: object;
      withdraw: { leagueId: string };
    };
    scroll_to_handler: { '': { data: { id: string } } };
  }
}

/** The bus hears of it first, so that its followers act before the store changes. */
function announce<Type extends ActionType>(event: BusEvent, action: ActionOf<Type>) {
  // This happens when the creator is called, not when its result is dispatched. Calling a creator
  // without dispatching still reaches the bus, and dispatching a stored action again does not send
  // the event again.
  messageStream.onNext(event);
  return action;
}

export const setAppState = (state: string) =>
  announce(
    { type: 'app_event', action: 'app_state_change', value: state },
    { type: 'native.ui/SET_APP_STATE', state },
  );

export interface Dimensions {
  width: number;
  height: number;
}

/**
 * The component travels in both the event and the action, but the native_ui reducer does not keep
 * it.
 */
export const openDialog = (component: ComponentType | ReactNode, dimensions?: Dimensions) =>
  announce(
    { type: 'global_pop_up', action: 'open', component, dimensions },
    { type: 'native.ui/OPEN_DIALOG', component, dimensions },
  );

export const closeDialog = () =>
  announce({ type: 'global_pop_up', action: 'close' }, { type: 'native.ui/CLOSE_DIALOG' });

export const openPopUpMenu = (options: MenuOption[]) =>
  storeAction({
    type: 'native.ui/OPEN_POP_UP_MENU',
    // A new list is what opens the menu, also when the caller keeps its own.
    options: [...options],
  });

/**
 * Without a message id the stored one is overwritten with the default, so a deep link from an
 * earlier opening does not linger.
 */
export const showChatPanel = (leagueId: string, messageId = '') =>
  announce(
    { type: 'chat_panel', action: 'show' },
    { type: 'native.ui/SHOW_LEAGUE_CHAT_PANEL', leagueId, messageId },
  );

/**
 * The reducer only lowers the visible flag; the league and message ids stay until the next show.
 */
export const hideChatPanel = () =>
  announce({ type: 'chat_panel', action: 'hide' }, { type: 'native.ui/HIDE_LEAGUE_CHAT_PANEL' });

export const expandChatPanel = () =>
  announce({ type: 'chat_panel', action: 'open' }, { type: 'native.ui/EXPAND_LEAGUE_CHAT_PANEL' });

export const closeSearchHeader = () =>
  announce({ type: 'search_header', action: 'close' }, { type: 'native.ui/CLOSE_SEARCH_HEADER' });

/** The payload of each notice, by its type. `notifications/slide_down` declares them. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the notices
export interface SlideDownPayloads {}

/** What a request leaves out is as the notice's type has it. */
export interface SlideDownLook {
  height?: number;
  disableAutoClose?: boolean;
  customStyles?: ViewStyle;
  /** Two colours make a gradient. */
  backgroundColor?: string | readonly [string, string];
  noPadding?: boolean;
  /** It has come into sight: others may come before it, and it may be withdrawn until then. */
  onShow?: () => void;
}

/**
 * Turns the payload map into a union with one member per notice type, so checking notificationType
 * narrows payload to match. A notice type becomes valid here by being added to SlideDownPayloads.
 */
export type SlideDownRequest = {
  [Type in keyof SlideDownPayloads]: SlideDownLook & {
    notificationType: Type;
    payload?: SlideDownPayloads[Type];
  };
}[keyof SlideDownPayloads];

/**
 * Copies the known fields one by one, so anything else on the caller's object is dropped. A new
 * field in SlideDownLook must be added here too, or it will not reach the handler.
 */
export function triggerSlideDownNotification(notification: SlideDownRequest): StoreAction {
  const { notificationType, payload, height, disableAutoClose } = notification;
  const { customStyles, backgroundColor, noPadding, onShow } = notification;
  // The cast is needed because taking the fields apart loses the link between a type and its
  // payload. The event and the action then share this one object.
  const data = {
    notificationType,
    payload,
    height,
    disableAutoClose,
    customStyles,
    backgroundColor,
    noPadding,
    onShow,
  } as SlideDownRequest;
  return announce(
    { type: 'slide_down_notification_handler', action: 'open', data },
    { type: 'native.ui/TRIGGER_SLIDE_DOWN_NOTIFICATION', data },
  );
}

export const closeSlideDownNotification = () =>
  announce(
    { type: 'slide_down_notification_handler', action: 'close' },
    { type: 'native.ui/CLOSE_SLIDE_DOWN_NOTIFICATION' },
  );

/** Takes back the notices whose payload has this `leagueId`, shown or still waiting. */
export function withdrawLeagueReminders(leagueId: string): void {
  // There is no store action for this, so the store keeps no trace of a withdrawal.
  messageStream.onNext({ type: 'slide_down_notification_handler', action: 'withdraw', leagueId });
}

/**
 * The id is nested under data for the bus but lies directly on the store action.
 */
export const scrollToView = (id: string) =>
  announce({ type: 'scroll_to_handler', data: { id } }, { type: 'native.ui/SCROLL_TO_VIEW', id });

/**
 * One boolean picks between two bus actions: true sends lock_drawer and false sends unlock_drawer,
 * while the store action keeps the boolean itself.
 */
export const toggleAppDrawerLock = (isLock: boolean) =>
  announce(
    { type: 'app_drawer', action: isLock ? 'lock_drawer' : 'unlock_drawer' },
    { type: 'native.ui/TOGGLE_APP_DRAWER_LOCK', isLock },
  );

export const setChatScreenRouteData = (id: string, routeKey: string) =>
  storeAction({
    type: 'native.ui/SET_CHAT_SCREEN_ROUTE_DATA',
    id,
    routeKey,
  });

export const setShowInvitedLeagueModal = (show: boolean) =>
  storeAction({
    type: 'native.ui/SET_SHOW_INVITED_LEAGUE_MODAL',
    show,
  });

export const setTabBarIndicator = (tabIndex: number, showIndicator: boolean) =>
  storeAction({
    type: 'native.ui/SET_TAB_BAR_INDICATOR',
    tabIndex,
    showIndicator,
  });

export const showSplashScreen = (flag: boolean) =>
  storeAction({
    type: 'ui/SHOW_SPLASH_SCREEN',
    flag,
  });

/**
 * The store's half of choosing a menu: it records the match and sends nothing to the bus.
 * selectDrawerMenu uses it as its middle step.
 */
export const selectDrawerMenuWeb = (data: ScoresMatch) =>
  storeAction({
    type: 'native.ui/SELECT_SCORES_FOR_MATCH',
    data,
  });

export const cleanSpecificScore = () => storeAction({ type: 'native.ui/CLOSE_SCORES_FOR_MATCH' });

/** Opens the right drawer at a menu. The menu is chosen once the drawer has had its turn to open. */
export function selectDrawerMenu(
  menu: DrawerNavigationType,
  data: ScoresMatch,
): Operation<Promise<void>> {
  // The order matters: the drawer is told to open, the match is stored, and only after the wait
  // does the menu event go out. Sent earlier, it would reach the bus in the same turn as the
  // opening. The promise resolves once that last event is sent.
  return async (dispatch) => {
    messageStream.onNext({ type: 'app_drawer', action: 'open_drawer', section: 'right' });
    dispatch(selectDrawerMenuWeb(data));
    await wait(0);
    // The match is spread first so that type, action and menu win over any fields of the same name
    // in it.
    messageStream.onNext({ ...data, type: 'drawer_menu', action: 'select', menu });
  };
}
