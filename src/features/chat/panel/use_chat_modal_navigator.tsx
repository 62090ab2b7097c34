import { useRoute } from '@react-navigation/native';
import { getLeagueIdFromParams, type StackOptions } from '@/navigation';
import { LeagueChatModal } from './league_chat_modal';

const FIRST_PAGE = 'LeagueChatScreen';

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
      <LeagueChatModal
        isAtFirstPage={state.index === 0}
        leagueId={leagueId}
        name={name}
        pages={navigation}
      >
        {children}
      </LeagueChatModal>
    ),
  };
};
