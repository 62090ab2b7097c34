import { createThemedStyleSheet, Fonts, getMainColorForSport } from '../theme';

export const chipStyles = createThemedStyleSheet((theme) => ({
  chip: {
    minWidth: 44,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  label: { ...Fonts.Styles.Menu, textTransform: 'uppercase' },
}));

/** What a chosen chip wears: the colour of the game, or else of the sport. */
export function getHighlight({ sport, gameType }: { sport?: string; gameType?: string }) {
  const color = getMainColorForSport(gameType ?? sport);
  return { borderColor: color, backgroundColor: `${color}40` };
}
