import { storeAction } from '@/core/store';

export type { MiscState } from './reducer';

export const setAccessibilityScreenReaderEnabled = (enabled: boolean) =>
  storeAction({ type: 'misc/ACCESSIBILITY_SCREEN_READER', enabled });
