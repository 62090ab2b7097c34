import { View } from 'react-native';
import { getFullLabelFromWagerType } from '@/rules/picks';
import { IconButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface SortHeaderProps {
  sport: string;
  wagerType?: string;
  /** Shows the players one by one. */
  onTurnPages: () => void;
}

/** Says in which order the players stand, and leads to their pages. */
export function PlayerPropsSortHeader({ sport, wagerType, onTurnPages }: SortHeaderProps) {
  const { primaryText, secondaryText } = useAppTheme();
  const styles = themed.useThemedStyles();
  const isOfOneKind = !!wagerType && wagerType !== 'ALL';
  return (
    <View style={styles.row}>
      <Icon color={secondaryText} name="trending-up" size={16} />
      <AppText numberOfLines={1} style={styles.text}>
        {'Sorted by most popular '}
        {isOfOneKind && (
          <AppText inheritStyles style={styles.kind}>
            {`${getFullLabelFromWagerType(sport, wagerType).toUpperCase()} `}
          </AppText>
        )}
        {'picks'}
      </AppText>
      <IconButton
        color={primaryText}
        label="Players one by one"
        name="albums-outline"
        onPress={onTurnPages}
        size={18}
        style={styles.pages}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 20,
    paddingHorizontal: 4,
    marginBottom: 8,
  },
  pages: { marginRight: -10 },
  text: { ...Fonts.Styles.Body3, flex: 1, color: theme.secondaryText },
  kind: { fontFamily: Fonts.INTER_BOLD },
}));
