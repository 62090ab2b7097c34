import { type Change, createReducer } from '@/core/store';
import type { ById } from '@/utils/records';

export interface UiState {
  /** The app was opened from a pushed topic that the screens have not dealt with yet. */
  isOpenFromPush: boolean;
  devMode: boolean;
  /** What has been typed in a chat and not been sent, by the chat's id. */
  typedTexts: ById<string>;
}

declare module '@/core/store/types' {
  interface RootState {
    ui: UiState;
  }
  interface ActionPayloads {
    'ui/NOTIFY_ERROR': { message: string };
    'ui/SEND_TYPING_INDICATOR': object;
    'ui/SET_DEV_MODE': { flag: boolean };
    'ui/KEEP_TYPED_TEXT': { parentId: string; text: string };
    'ui/RESET_IS_OPEN_FROM_PUSH': object;
  }
}

const noteOpenedNotification: Change<UiState, 'notification/NOTIFICATION_ON_OPENED'> = (
  _,
  { data },
) => (data?.additionalData?.type === 'topic_push' ? { isOpenFromPush: true } : undefined);

export const initialState: UiState = { isOpenFromPush: false, devMode: false, typedTexts: {} };

export const reducer = createReducer(initialState, {
  'ui/SET_DEV_MODE': (_, { flag }) => ({ devMode: flag }),
  'ui/KEEP_TYPED_TEXT': ({ typedTexts }, { parentId, text }) =>
    (typedTexts[parentId] ?? '') === text
      ? undefined
      : { typedTexts: { ...typedTexts, [parentId]: text } },
  'ui/RESET_IS_OPEN_FROM_PUSH': () => ({ isOpenFromPush: false }),
  'notification/NOTIFICATION_ON_OPENED': noteOpenedNotification,
  'notification/ONE_SIGNAL_ON_OPENED': noteOpenedNotification,
});
