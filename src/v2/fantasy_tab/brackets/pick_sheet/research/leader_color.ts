import { redesignDarkTheme, toLegible } from '@/ui/theme';

/** Of what speaks for a team, on a card. */
export const LEADER = toLegible('#ff4542', redesignDarkTheme.backgroundDark);
