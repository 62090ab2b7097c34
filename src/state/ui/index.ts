import { showToast } from '@/core/message_bus';
import {
  type Change,
  createReducer,
  domainActionTypes,
  type Operation,
  type StateModule,
  type StoreAction,
} from '@/core/store';
import { typingOnDmRequest, typingOnLeagueRequest, typingOnTopicRequest } from './requests';

export interface UiState {
  /** The app was opened from a pushed topic that the screens have not dealt with yet. */
  isOpenFromPush: boolean;
  devMode: boolean;
}

declare module '@/core/store/types' {
  interface RootState {
    ui: UiState;
  }
}

export const uiActionTypes = domainActionTypes('ui', [
  'NOTIFY_ERROR',
  'SEND_TYPING_INDICATOR',
  'SET_DEV_MODE',
  'RESET_IS_OPEN_FROM_PUSH',
]);
const types = uiActionTypes;

export function notifyError(message: string): Operation<StoreAction> {
  return (dispatch) => {
    showToast({ icon: 'error', text: message });
    return dispatch({ type: types.NOTIFY_ERROR, message });
  };
}

export const resetIsOpenFromPush = () => ({ type: types.RESET_IS_OPEN_FROM_PUSH });

export const setDevMode = (flag: boolean) => ({ type: types.SET_DEV_MODE, flag });

const typingRequests = {
  dm: typingOnDmRequest,
  draft: typingOnDmRequest,
  league: typingOnLeagueRequest,
};

export function sendTypingIndicator(
  parentType: 'topic' | keyof typeof typingRequests,
  parentId: string,
  channelId = '',
): Operation<Promise<void>> {
  return async (dispatch) => {
    const chat = { parent_type: parentType, parent_id: parentId };
    const { errors } =
      parentType === 'topic'
        ? await typingOnTopicRequest({ ...chat, channel_id: channelId })
        : await typingRequests[parentType](chat);
    if (!errors) dispatch({ type: types.SEND_TYPING_INDICATOR });
  };
}

const noteOpenedNotification: Change<UiState> = (_, { data }) =>
  data?.additionalData?.type === 'topic_push' ? { isOpenFromPush: true } : undefined;

const initialState: UiState = { isOpenFromPush: false, devMode: false };

export const uiModule: StateModule<UiState> = {
  actions: { notifyError, resetIsOpenFromPush, setDevMode, sendTypingIndicator },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.SET_DEV_MODE]: (_, { flag }) => ({ devMode: flag }),
    [types.RESET_IS_OPEN_FROM_PUSH]: () => ({ isOpenFromPush: false }),
    'notification/NOTIFICATION_ON_OPENED': noteOpenedNotification,
    'notification/ONE_SIGNAL_ON_OPENED': noteOpenedNotification,
  }),
  selectors: {},
};
