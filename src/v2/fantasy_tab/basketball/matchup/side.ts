import type { Player } from '@/state/player';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** One player of a matchup, as all the pieces of his half of a row know him. */
export interface MatchupSide {
  leagueId: string;
  rosterId: number;
  week: number;
  season: string;
  player: Player;
  /** The left half, where his picture, his button and his games begin at the left edge. */
  flip: boolean;
}

const sideStyles = createThemedStyleSheet((theme) => ({
  left: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  right: { flexDirection: 'row-reverse', alignItems: 'center', columnGap: 4 },
  leftTexts: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
  rightTexts: { flex: 1, minWidth: 0, alignItems: 'flex-end' },
  detail: { ...Fonts.Styles.Caption1, lineHeight: 14, color: theme.secondaryText },
}));

/** Its lines run from the screen's edge to the middle. */
export function useSideStyles(flip: boolean) {
  const { left, right, leftTexts, rightTexts, detail } = sideStyles.useThemedStyles();
  return { line: flip ? left : right, texts: flip ? leftTexts : rightTexts, detail };
}
