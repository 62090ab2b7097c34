/*
 * Draws one button in a team's row of actions: an icon over a single line of text, with a count on
 * the icon. It keeps no state; the caller does the work in `onPress` and says through `loading`
 * when that work is running.
 */
import { ActivityIndicator, View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { CountBadge } from '@/ui/indicators';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface TeamActionProps {
  icon: IconName;
  text: string;
  /** How many things wait behind it. */
  count?: number;
  loading?: boolean;
  onPress: () => void;
}

/** One of the things to do with a team. */
export function TeamAction({ icon, text, count = 0, loading, onPress }: TeamActionProps) {
  // The spinner has the icon's size of 24, so the button keeps its height while busy. Screen
  // readers skip the spinner and learn the state from `aria-busy` on the button.
  const styles = themed.useThemedStyles();
  const { gray200, backgroundDark } = useAppTheme();
  return (
    <Touchable aria-busy={loading} onPress={onPress} style={styles.action}>
      <View>
        {loading ? (
          <ActivityIndicator aria-hidden color={gray200} size={24} />
        ) : (
          <Icon color={gray200} name={icon} size={24} />
        )}
        <CountBadge borderColor={backgroundDark} count={count} style={styles.count} />
      </View>
      <AppText numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
    </Touchable>
  );
}

/**
 * `flex: 1` gives the buttons of a row equal widths however many are shown. The negative `right`
 * moves the count out past the icon's edge, so it covers less of the picture.
 */
const themed = createThemedStyleSheet((theme) => ({
  action: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: theme.backgroundDark,
  },
  count: { right: -16 },
  text: { ...Fonts.Styles.Body3Bold, color: theme.gray200, textAlign: 'center' },
}));
