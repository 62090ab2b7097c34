import { getLeavingQuestion } from '@/utils/occupations';
import { asyncAlert } from './async_alert';

const LEAVE = 'Leave';

/** Whether a push or a link may move the user: amid a payment, for one, he is asked. */
export async function mayLeadAway(): Promise<boolean> {
  const question = getLeavingQuestion();
  if (!question) return true;
  const buttons = [
    { text: 'Stay', style: 'cancel' as const },
    { text: LEAVE, style: 'destructive' as const },
  ];
  return (await asyncAlert(question.title, question.message, buttons)) === LEAVE;
}
