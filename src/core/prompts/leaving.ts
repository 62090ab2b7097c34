import { ask } from '@/core/message_bus';
import { getLeavingQuestion } from '@/utils/occupations';

/** Whether a push, a link or a press beside the page may move the user: amid a payment, for one, he is asked. */
export async function mayLeadAway(): Promise<boolean> {
  const question = getLeavingQuestion();
  return !question || ask({ ...question, cancel: 'Stay', confirm: 'Leave', isDestructive: true });
}
