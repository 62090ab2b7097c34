import { getMainColorForSport, useAppTheme } from '@/ui/theme';

const TRANSITION = {
  transitionProperty: ['backgroundColor', 'borderColor'],
  transitionDuration: 150,
};

/** How the choices of a sport's league look: the chosen one tinted and framed in its colour. */
export function useChoiceLook(sport: string) {
  const { backgroundCard } = useAppTheme();
  const color = getMainColorForSport(sport);
  return (isChosen: boolean) => ({
    ...TRANSITION,
    backgroundColor: isChosen ? `${color}40` : backgroundCard,
    borderColor: isChosen ? color : backgroundCard,
  });
}
