/**
 * Reads the page's address and the browser's navigator through globalThis, so that without them
 * the answers are undefined or, for the system, the empty text. The system is told from the
 * platform's name first, and "Linux" is tried only after Android.
 */
export const getPageHost = (): string | undefined => globalThis.location?.host || undefined;

export const getPageProtocol = (): string | undefined => globalThis.location?.protocol;

export function getOSWeb(): string | undefined {
  if (!globalThis.navigator) return '';
  const { platform, userAgent } = navigator;
  if (/^Mac(intosh|Intel|PPC|68K)$/.test(platform)) return 'Mac OS';
  if (/^iP(hone|ad|od)$/.test(platform)) return 'iOS';
  if (/^Win(32|64|dows|CE)$/.test(platform)) return 'Windows';
  // Android calls its platform Linux.
  if (userAgent.includes('Android')) return 'Android';
  return platform.includes('Linux') ? 'Linux' : undefined;
}
