export const getPreferredLanguages = (): string[] => [...navigator.languages];

/** A page runs from left to right unless it says otherwise. */
export const forbidRightToLeft = (): void => {};

export const setPageLanguage = (tag: string): void => {
  document.documentElement.lang = tag;
};

export const getDeviceCountry = (): string | undefined =>
  /-([A-Z]{2})\b/.exec(navigator.languages.join())?.[1];

export function subscribeToLanguages(listener: () => void): () => void {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
}
