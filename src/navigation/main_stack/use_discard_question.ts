import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { ask } from '@/core/message_bus';
import { noteLeaving } from '../navigation_service';

interface Question {
  title: string;
  message: string;
  cancel: string;
}

/** While the screen holds something unsent, whatever would close it asks first. */
export function useDiscardQuestion(isUnsent: boolean, question: Question): void {
  const navigation = useNavigation();
  usePreventRemove(isUnsent, ({ data }) => {
    const answer = ask({ ...question, confirm: 'Discard', isDestructive: true });
    noteLeaving(answer);
    answer.then((isWanted) => isWanted && navigation.dispatch(data.action));
  });
}
