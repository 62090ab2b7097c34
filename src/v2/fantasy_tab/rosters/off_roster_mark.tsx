import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

/** Marks a player of a week's lineup who has left the team since. */
export const OffRosterMark = () => (
  <AppText color={useAppTheme().salmon} style={Fonts.Styles.Caption1Bold}>
    OFF ROSTER
  </AppText>
);
