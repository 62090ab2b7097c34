/*
 * Renders a preferences menu with two entries inside a tooltip that belongs to the scores
 * sequence. Each entry carries its own navigation call, so the menu is given no separate press
 * handler. Pressing the tooltip leads to the same sports screen as the first entry, but with
 * `isFirstTimeUserExperience` set, which the entry leaves out. The tooltip's body is a component
 * of its own that reads its themed styles through a hook.
 */
import { View } from 'react-native';
import { navigateMain, PreferencesMenu } from '@/navigation';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { ScoresTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';

/**
 * Built once at module level, so the menu gets the same array on each render.
 */
const ENTRIES = [
  {
    value: 'organize-sports',
    text: 'Organize Sports',
    icon: 'swap-vertical',
    open: () => navigateMain('ManageFavoriteSportsScreen'),
  },
  {
    value: 'manage-favorites',
    text: 'Manage Favorites',
    icon: 'star-outline',
    open: () => navigateMain('ManageFavoriteTeamsScreen'),
  },
] as const;

/** The way to the order of the sports and to the favorite teams, which a hint points out once. */
export function ScorePreferencesMenu() {
  const { gray200, primaryText } = useAppTheme();
  return (
    <SequentialTabTooltip
      onPress={() =>
        navigateMain('ManageFavoriteSportsScreen', { isFirstTimeUserExperience: true })
      }
      tooltipContent={<Invitation />}
      tooltipKey="scores"
      tooltipSequenceNumber={ScoresTooltipSequenceNumber.CustomizeMenu}
      tooltipTitle="Customize Menu"
    >
      <PreferencesMenu color={gray200} entries={ENTRIES} iconColor={primaryText} />
    </SequentialTabTooltip>
  );
}

function Invitation() {
  const styles = themed.useThemedStyles();
  return (
    <View>
      <AppText style={styles.text}>
        Select your favorite sports and teams to customize the scores experience.
      </AppText>
      <AppText style={styles.start}>START</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  start: {
    ...Fonts.Styles.ButtonSmall,
    marginTop: 8,
    textAlign: 'right',
    color: theme.primaryText,
  },
}));
