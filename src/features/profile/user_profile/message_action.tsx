import { useAppDispatch } from '@/core/store';
import { messagePeople, type Person } from '@/features/direct_messages/message_people';
import { useSending } from '@/ui/hooks';
import { RoundAction } from './round_action';

/** Leads to the conversation that the user has with somebody, or to its start. */
export function MessageAction({ person }: { person: Person }) {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const request = () => dispatch(messagePeople([person])).then(() => undefined);
  return (
    <RoundAction
      caption="MESSAGE"
      icon="chatbubble"
      loading={loading}
      onPress={() => send({ request })}
    />
  );
}
