import { ask } from '@/core/message_bus';
import { getLeavingQuestion } from '@/utils/occupations';

/** Whether a push or a link may move the user: amid a payment, for one, he is asked. */
export async function mayLeadAway(): Promise<boolean> {
  const question = getLeavingQuestion();
  return !question || ask({ ...question, cancel: 'Stay', confirm: 'Leave', isDestructive: true });
}
