import {
  forgetInterruptedProgress,
  readInterruptedProgress,
  takeInterruptedPhoto,
} from '@/platform/document_camera';
import { Duration } from '@/utils/duration';
import { isRecent } from '@/utils/is_recent';
import type { KycWizardData, StepName } from './wizard';

/** Whoever comes back later begins anew. */
const LONGEST_AWAY = Duration.hours(1);

/** What the system's end of the app, while it photographed a document, would have cost the user. */
interface InterruptedCheck {
  userId?: string;
  leftAt: number;
  isWithdrawal: boolean;
  path: readonly StepName[];
  given: KycWizardData;
}

export const writeCheck = (check: Omit<InterruptedCheck, 'leftAt'>): string =>
  JSON.stringify({ ...check, leftAt: Date.now() });

export async function findInterruptedCheck(userId?: string): Promise<InterruptedCheck | undefined> {
  const text = await readInterruptedProgress();
  if (!text) return undefined;
  const check: InterruptedCheck = JSON.parse(text);
  if (check.userId === userId && isRecent(check.leftAt, LONGEST_AWAY)) return check;
  await forgetInterruptedProgress();
}

/** For the page that goes on with it, together with the photo, if there is one. */
export async function takeInterruptedCheck(userId?: string) {
  const check = await findInterruptedCheck(userId);
  if (!check) return undefined;
  await forgetInterruptedProgress();
  return { ...check, photo: await takeInterruptedPhoto() };
}
