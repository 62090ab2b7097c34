import { useAppDispatch } from '@/core/store';
import { messagePeople, type Person } from '@/features/direct_messages/message_people';
import { RoundAction } from './round_action';

/** Leads to the conversation that the user has with somebody, or to its start. */
export function MessageAction({ person }: { person: Person }) {
  const dispatch = useAppDispatch();
  return (
    <RoundAction
      caption="MESSAGE"
      icon="chatbubble"
      onPress={() => dispatch(messagePeople([person]))}
    />
  );
}
