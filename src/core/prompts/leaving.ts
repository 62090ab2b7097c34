import { ask } from '@/core/message_bus';
import { getLeavingQuestion } from '@/utils/occupations';

/**
 * Whether a push, a link or a press beside the page may move the user: amid a payment, for one, he is
 * asked. What closes only the page on top leaves all that those below hold.
 */
export async function mayLeadAway(options?: { isTopOnly: boolean }): Promise<boolean> {
  const question = getLeavingQuestion(options);
  return !question || ask({ ...question, cancel: 'Stay', confirm: 'Leave', isDestructive: true });
}
