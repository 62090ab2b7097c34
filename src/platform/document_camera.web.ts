import { launchImageLibraryAsync } from 'expo-image-picker';
import { pretend, pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    /** In base64; an empty text for a user who takes none. */
    documentPhoto: string;
    /** A phone ended the app while its camera was open, at this progress. */
    interruptedProgress: string;
  }
}

/** A browser opens its file chooser, where a phone offers its camera. */
export async function photographDocument(_progress: string): Promise<string | undefined> {
  const answer = pretended('documentPhoto');
  if (answer !== undefined) return answer || undefined;
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', base64: true });
  return assets?.[0]?.base64 ?? undefined;
}

export const readInterruptedProgress = async () => pretended('interruptedProgress');

export const forgetInterruptedProgress = async () => pretend({ interruptedProgress: undefined });
