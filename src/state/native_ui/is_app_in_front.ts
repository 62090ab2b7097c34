import type { RootState } from '@/core/store';

/** Also under what iOS lays over it for a moment, as for Face ID: coming back from that brings no news. */
export const isAppInFront = ({ nativeUI }: RootState): boolean =>
  nativeUI.appState !== 'background';
