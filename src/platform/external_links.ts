import { Linking } from 'react-native';
import { pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    /** Nothing opens: the link only counts as opened, or as refused. */
    outsideLinks: 'opened' | 'refused';
  }
}

// An address may come from a chat message or a link that somebody sent: nothing else is handed on.
const OPENABLE = /^(https?|mailto|tel):/i;

/** Opens a web, mail or telephone address outside the app. Answers whether it was opened. */
export async function openOutside(address: string): Promise<boolean> {
  const trimmed = address.trim();
  if (!OPENABLE.test(trimmed)) return false;
  if (pretended('outsideLinks')) return pretended('outsideLinks') === 'opened';
  try {
    // Asked first whether it can, Android denies every app that our manifest does not name.
    await Linking.openURL(trimmed);
    return true;
  } catch {
    return false;
  }
}
