import { getLabelColor } from '../theme';

/** What stands on a button's fill. A light label turns dark where it could not be read. */
export const getButtonLabelColor = (type: string, fills: readonly string[]) =>
  type === 'light' ? getLabelColor(...fills) : '#102131';

/** A button that is grey for as long as it can't be pressed. */
export const GRAYED = { fill: '#566176', label: '#A3BBD3' };

/** A faded fill is nearly as dark as the screen, so a dark label would vanish on it. */
export const FADED_LABEL = { color: '#ffffff', opacity: 0.5 };
