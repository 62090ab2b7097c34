import { useRoute } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { getLeagueIdFromParams, type StackOptions } from '@/navigation';
import { useIsQuiet } from '@/ui/hooks';
import { LeagueChatModal } from './league_chat_modal';
import { useSquadOpening } from './use_squad_opening';

const FIRST_PAGE = 'LeagueChatScreen';

/** A squad's is out of sight until it is asked for, and its tab is drawn at the start with the others. */
function ChatPanel(props: ComponentProps<typeof LeagueChatModal>) {
  useSquadOpening(props);
  const isQuiet = useIsQuiet();
  return props.leagueId || isQuiet ? <LeagueChatModal {...props} /> : null;
}

/** Puts the stack of a chat panel into its sheet, always with the chat as its lowest page. */
export const useChatModalNavigator: StackOptions['useNavigator'] = () => {
  const { name, params } = useRoute();
  const leagueId = getLeagueIdFromParams(params);
  const firstPage = { name: FIRST_PAGE, params: { leagueId } };
  return {
    UNSTABLE_router: (router) => ({
      getInitialState: (options) => router.getRehydratedState({ routes: [firstPage] }, options),
      getRehydratedState: (state, options) =>
        state.stale === false || state.routes[0]?.name === FIRST_PAGE
          ? router.getRehydratedState(state, options)
          : router.getRehydratedState({ routes: [firstPage, ...state.routes] }, options),
    }),
    layout: ({ state, navigation, children }) => (
      <ChatPanel
        isAtFirstPage={state.index === 0}
        leagueId={leagueId}
        name={name}
        pages={navigation}
      >
        {children}
      </ChatPanel>
    ),
  };
};
