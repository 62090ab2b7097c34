export { useInitialSelectedLeagueTabs } from '../tabs/selected_league_tabs';
export { useIsScreenAndTabFocused } from '../tabs/tab_context';
export {
  ChatNavigationContext,
  ChatNavigationContextProvider,
  slideWithCard,
  useChatNavigationContext,
  withChatNavigationContext,
} from './chat_navigation';
export { CoverableScreens } from './cover_screens';
export { PanelProvider } from './panel';
export { useRostersByUser, useUserDrafts } from './run_once_loaders';
export { captureView, useScreenshot } from './screenshots';
export { useAppState } from './use_app_state';
export { useAwake } from './use_awake';
export { useBackButtonControl } from './use_back_button_control';
export { type BusHandlers, useBusActions } from './use_bus_actions';
export { useCloseWithSheets } from './use_close_with_sheets';
export { useDelayedSearch } from './use_delayed_search';
export { useDialogFocus } from './use_dialog_focus';
export { useDidUpdateEffect } from './use_did_update_effect';
export { useDismissRequest, useEscapeKey } from './use_dismiss_request';
export { useFirstFocus } from './use_first_focus';
export { useIsStackNavigatorWithForwardHistorySwipeActive } from './use_forward_history_swipe';
export { useHasBeen } from './use_has_been';
export { useHasShown } from './use_has_shown';
export { useHeldPlace } from './use_held_place';
export { useIsCramped } from './use_is_cramped';
export { useIsMounted } from './use_is_mounted';
export { useIsOpen } from './use_is_open';
export { useIsQuiet } from './use_is_quiet';
export { useIsSeen } from './use_is_seen';
export { useKeyboardHeight, withKeyboardHeight } from './use_keyboard_height';
export { useKeyboardHidden } from './use_keyboard_hidden';
export { useLoadWhenMissing } from './use_load_when_missing';
export { useLocalCopy } from './use_local_copy';
export { useMergeState } from './use_merge_state';
export { useMessageBus } from './use_message_bus';
export {
  useIsWindowTaken,
  useOccupation,
  useRestartHold,
  useUnsavedChanges,
} from './use_occupation';
export { useOnReturn } from './use_on_return';
export { usePersistentState } from './use_persistent_state';
export { useReportLoading } from './use_report_loading';
export { useReturns } from './use_returns';
export { useSafeSingleEffect } from './use_safe_single_effect';
export { useSavedValue } from './use_saved_value';
export { useScrollOffset } from './use_scroll_offset';
export { type FormFailure, type Sending, useFormSending, useSending } from './use_sending';
export { useSyncedRef } from './use_synced_ref';
export { useTimeout } from './use_timeout';
export { useWhatChanged } from './use_what_changed';
export {
  AppWindowDimensions,
  LOW_WINDOW,
  READING_COLUMN,
  READING_WIDTH,
  ReadingWidth,
  useAppFullWindowDimensions,
  useAppWindowDimensions,
  useIsWindowLow,
  withAppFullWindowDimensions,
  withAppWindowDimensions,
} from './window_dimensions';
export { withHookProperty } from './with_hook_property';
