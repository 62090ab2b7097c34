import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store';
import { setSharedNavSelectedSquadLeagueId } from '@/state/shared_nav_params';
import { useMessageBus } from '@/ui/hooks';

declare module '@/core/message_bus/message_stream' {
  interface BusEvents {
    'chat_panel:solo_over_under': {
      open_squad: { data: { leagueId: string; messageId?: string } };
    };
  }
}

const SQUAD_PANEL = 'chat_panel:solo_over_under';

/**
 * Lets whoever leads to a squad from outside open the squads' panel at its chat. It listens from the
 * start on, when the panel's own code has yet to be read.
 */
export function useSquadOpening({ name, leagueId }: { name: string; leagueId?: string }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useMessageBus(
    (stream) =>
      stream
        .filter(({ type, action }) => type === SQUAD_PANEL && action === 'open_squad')
        .subscribe(({ data }) => {
          if (leagueId) return;
          dispatch(setSharedNavSelectedSquadLeagueId(data.leagueId));
          const { messageId } = data;
          const chat = messageId && {
            screen: 'LeagueChatScreen',
            params: { messageId, squadId: data.leagueId },
            pop: true,
          };
          navigation.dispatch(CommonActions.navigate(name, chat || undefined));
        }),
    [dispatch, leagueId, name, navigation],
  );
}
