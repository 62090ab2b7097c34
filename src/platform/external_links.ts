import { type Opening, openWindow } from './outside_window';
import { pretended } from './pretend';

declare module './pretend' {
  interface DeviceAnswers {
    /** Nothing opens: the link only counts as opened, or as not. */
    outsideLinks: Opening;
  }
}

// An address may come from a chat message or a link that somebody sent: nothing else is handed on.
const OPENABLE = /^(https?|mailto|tel):/i;

/** Opens a web, mail or telephone address outside the app. */
export async function openOutside(address: string): Promise<Opening> {
  const trimmed = address.trim();
  if (!OPENABLE.test(trimmed)) return 'refused';
  return pretended('outsideLinks') ?? openWindow(trimmed);
}
