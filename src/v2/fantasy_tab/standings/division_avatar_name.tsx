import { getDivisionDefaultAvatar } from '@/rules/league';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../hooks';

const COLORS = {
  black: 'black',
  blue: 'blue',
  fuscia: 'lilac',
  green: 'green',
  grey: 'gray400',
  orange: 'orange',
  pink: 'pink',
  purple: 'purple',
  red: 'red',
  teal: 'mint',
} as const;

const SIZE = 32;

interface DivisionAvatarNameProps {
  leagueId: string;
  /** From 1. */
  divisionNumber: number;
}

/** A division's picture and name; without a picture, a shield in a colour that follows the name. */
export function DivisionAvatarName({ leagueId, divisionNumber }: DivisionAvatarNameProps) {
  const styles = themed.useThemedStyles();
  const metadata = useLeagueValue(leagueId, (league) => league?.metadata);
  const name = metadata?.[`division_${divisionNumber}`];
  const backgroundColor = useAppTheme()[COLORS[name ? getDivisionDefaultAvatar(name) : 'teal']];
  return (
    <Row style={styles.row}>
      <Center style={[styles.circle, { backgroundColor }]}>
        <Picture
          fallback={<Icon color={getLabelColor(backgroundColor)} name="shield" size={18} />}
          size={SIZE}
          source={metadata?.[`division_${divisionNumber}_avatar`]}
        />
      </Center>
      <AppText numberOfLines={2} role="heading" style={styles.name}>
        {name || `Division ${divisionNumber}`}
      </AppText>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  name: { ...Fonts.Styles.Subhead, flex: 1, color: theme.primaryText },
}));
