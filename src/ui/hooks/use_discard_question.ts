import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { ask } from '@/core/message_bus';

interface Question {
  title: string;
  message: string;
  cancel: string;
}

/** While the screen holds something unsent, whatever would close it asks first. */
export function useDiscardQuestion(isUnsent: boolean, question: Question): void {
  const navigation = useNavigation();
  usePreventRemove(isUnsent, async ({ data }) => {
    const isWanted = await ask({ ...question, confirm: 'Discard', isDestructive: true });
    if (isWanted) navigation.dispatch(data.action);
  });
}
