import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ask } from '@/core/message_bus';
import { noteLeaving, noteUnsent } from '../navigation_service';

interface Question {
  title: string;
  message: string;
  cancel: string;
}

/** While the screen holds something unsent, whatever would close it asks first. */
export function useDiscardQuestion(isUnsent: boolean, question: Question): void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  useEffect(() => (isUnsent ? noteUnsent(key) : undefined), [isUnsent, key]);
  usePreventRemove(isUnsent, ({ data: { action } }) => {
    const answer = ask({ ...question, confirm: 'Discard', isDestructive: true });
    noteLeaving(answer);
    answer.then((isWanted) => {
      // Sent meanwhile, the screen has closed by itself: a way back would now close the next one.
      const leadsOn = !isGone.current || 'name' in Object(action.payload);
      if (isWanted && leadsOn) navigation.dispatch(action);
    });
  });
}
