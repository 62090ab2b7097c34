import { createContext, use } from 'react';
import { getButtonGradientForSport, getMainColorForSport } from './sport_colors';
import { useAppTheme } from './themed_styles';

/** The sport that a screen or sheet is about. Without one it has the app's own accent. */
export const AccentSport = createContext<string | undefined>(undefined);

/** What the kit's buttons, dots and choices are drawn with, unless their caller says otherwise. */
export function useAccent(): string {
  const { mint } = useAppTheme();
  const sport = use(AccentSport);
  return sport ? getMainColorForSport(sport) : mint;
}

/** The same for a filled button. */
export const useAccentGradient = () => getButtonGradientForSport(use(AccentSport));
