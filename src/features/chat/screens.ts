import { conversationScreens } from '@/features/direct_messages/screens';
import {
  declareScreens,
  PersistentModalNavigator,
  type ScreenEntry,
  screen,
  stack,
} from '@/navigation';
import { useChatModalNavigator } from './panel/use_chat_modal_navigator';

const chat = screen(() => import('./chat_screen'), { identity: 'parentId' });

/** What can be opened inside a chat panel. */
const CHAT_PAGES = {
  // The lowest page of its panel, whichever squad is selected.
  LeagueChatScreen: screen(() => import('./panel/league_chat_screen'), { identity: false }),
  ChatScreen: chat,
  ...conversationScreens.GenericStackScreens,
  PinnedCommentsScreen: screen(() => import('./pinned/pinned_comments_screen')),
};

const SQUAD_PAGES = {
  ...CHAT_PAGES,
  SquadPicksScreen: screen(() => import('@/features/contests/squads/squad_picks_screen')),
};

const options = { useNavigator: useChatModalNavigator };
const createLeaguePanel = () => stack('LeagueChatScreen', CHAT_PAGES, options);
export const createSquadPanel = () => stack('LeagueChatScreen', SQUAD_PAGES, options);

type WithChatModal<Name extends string, Entry, Panel> = Record<`${Name}:Screen`, Entry> &
  Record<`${Name}:ChatModal`, Panel>;

/** A screen with a chat panel over it: a league's, or without a `leagueId` the selected squad's. */
export function createScreenWithChatModal<
  Name extends string,
  Entry extends ScreenEntry,
  Panel = ReturnType<typeof createLeaguePanel>,
>(name: Name, entry: Entry, panel?: Panel) {
  const screens = {
    [`${name}:Screen`]: entry,
    [`${name}:ChatModal`]: panel ?? createLeaguePanel(),
  } as WithChatModal<Name, Entry, Panel>;
  const options = { Navigator: PersistentModalNavigator };
  return { first: `${name}:Screen` as const, screens, options };
}

export const chatScreens = declareScreens({
  GlobalStackScreens: {
    ChatStack: stack('ChatScreen', { ChatScreen: chat }),
  },
  GlobalFullscreenModals: {
    CreatePollModal: screen(() => import('./cards/poll/create_poll_modal')),
  },
});
