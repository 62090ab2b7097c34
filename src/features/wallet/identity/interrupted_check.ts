import {
  forgetInterruptedProgress,
  photographDocument,
  readInterruptedProgress,
} from '@/platform/document_camera';
import { Duration } from '@/utils/duration';
import { isRecent } from '@/utils/is_recent';
import type { KycWizardData, StepName } from './wizard';

/** Whoever comes back later begins anew. */
const LONGEST_AWAY = Duration.hours(1);

/** What the system's end of the app, or of its window, beneath the camera would have cost the user. */
interface InterruptedCheck {
  userId?: string;
  leftAt: number;
  isWithdrawal: boolean;
  path: readonly StepName[];
  given: KycWizardData;
}

export const writeCheck = (check: Omit<InterruptedCheck, 'leftAt'>): string =>
  JSON.stringify({ ...check, leftAt: Date.now() });

/** While the camera is open, or until the next page takes it. */
let photo: Promise<string | undefined> | undefined;

/**
 * Gives the page that asks a photo of a document. If that page has closed with its window meanwhile, the
 * photo waits for the one that goes on with the check.
 */
export async function photographFor(
  isPageOpen: { readonly current: boolean },
  check: Omit<InterruptedCheck, 'leftAt'>,
): Promise<string | undefined> {
  photo = photographDocument(writeCheck(check));
  try {
    const taken = await photo;
    return isPageOpen.current ? taken : undefined;
  } finally {
    if (isPageOpen.current) {
      photo = undefined;
      await forgetInterruptedProgress();
    }
  }
}

export async function findInterruptedCheck(userId?: string): Promise<InterruptedCheck | undefined> {
  const text = await readInterruptedProgress();
  if (!text) return undefined;
  const check: InterruptedCheck = JSON.parse(text);
  if (check.userId === userId && isRecent(check.leftAt, LONGEST_AWAY)) return check;
  await forgetInterruptedProgress();
}

/** For the page that goes on with it, together with the photo, if there may be one. */
export async function takeInterruptedCheck(userId?: string) {
  const check = await findInterruptedCheck(userId);
  if (!check) return undefined;
  await forgetInterruptedProgress();
  const taken = photo;
  photo = undefined;
  return { ...check, photo: taken };
}
