import { Linking } from 'react-native';

// An address may come from a chat message or a link that somebody sent: nothing else is handed on.
const OPENABLE = /^(https?|mailto|tel):/i;

/** Opens a web, mail or telephone address outside the app. Answers whether it was opened. */
export async function openExternalLink(address: string): Promise<boolean> {
  const trimmed = address.trim();
  if (!OPENABLE.test(trimmed)) return false;
  try {
    await Linking.openURL(trimmed);
    return true;
  } catch {
    return false;
  }
}
