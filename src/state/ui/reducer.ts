import { type Change, createReducer } from '@/core/store';

export interface UiState {
  /** The app was opened from a pushed topic that the screens have not dealt with yet. */
  isOpenFromPush: boolean;
  devMode: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    ui: UiState;
  }
  interface ActionPayloads {
    'ui/NOTIFY_ERROR': { message: string };
    'ui/SEND_TYPING_INDICATOR': object;
    'ui/SET_DEV_MODE': { flag: boolean };
    'ui/RESET_IS_OPEN_FROM_PUSH': object;
  }
}

const noteOpenedNotification: Change<UiState, 'notification/NOTIFICATION_ON_OPENED'> = (
  _,
  { data },
) => (data?.additionalData?.type === 'topic_push' ? { isOpenFromPush: true } : undefined);

export const initialState: UiState = { isOpenFromPush: false, devMode: false };

export const reducer = createReducer(initialState, {
  'ui/SET_DEV_MODE': (_, { flag }) => ({ devMode: flag }),
  'ui/RESET_IS_OPEN_FROM_PUSH': () => ({ isOpenFromPush: false }),
  'notification/NOTIFICATION_ON_OPENED': noteOpenedNotification,
  'notification/ONE_SIGNAL_ON_OPENED': noteOpenedNotification,
});
