import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

/** The places that a team has gained or lost; nothing where it has stayed. */
export function RankChange({ change }: { change: number }) {
  const { mint, salmon } = useAppTheme();
  if (change === 0) return null;
  return (
    <AppText color={change > 0 ? mint : salmon} style={Fonts.Styles.Caption1Bold}>
      {change > 0 ? `+${change}` : change}
    </AppText>
  );
}
