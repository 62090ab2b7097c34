import { setStringAsync } from 'expo-clipboard';

/** Answers whether the text is on the clipboard now: a browser may refuse. */
export const copyToClipboard = (text: string): Promise<boolean> =>
  setStringAsync(text).catch(() => false);
