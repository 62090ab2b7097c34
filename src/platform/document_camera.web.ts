import { launchImageLibraryAsync } from 'expo-image-picker';
import { pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    /** In base64; an empty text for a user who takes none. */
    documentPhoto: string;
  }
}

/** A browser opens its file chooser, where a phone offers its camera. */
export async function photographDocument(): Promise<string | undefined> {
  const answer = pretended('documentPhoto');
  if (answer !== undefined) return answer || undefined;
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', base64: true });
  return assets?.[0]?.base64 ?? undefined;
}
