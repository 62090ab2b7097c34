/*
 * Decides whether a playoff week is still too far ahead for its pairings to be known, and draws
 * the notice that can stand in for them. The hook reads the league and its sport's calendar from
 * the store; the note takes no input.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppSelector } from '@/core/store';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** Whether it is a playoff week still to come, for which nobody can say yet who will meet. */
export const useAreMatchupsPending = (leagueId: string, week: number) =>
  useAppSelector((state) => {
    const league = state.league.leaguesMap[leagueId];
    const calendar = league && state.sportInfo[league.sport];
    // A calendar of another season can't be compared with this league's weeks.
    if (!calendar || calendar.season !== league.season || league.status === 'complete')
      return false;
    // With playoffs from week 15 and display week 14, week 15 is pending; once display week is 15,
    // it no longer is. A missing display week falls back to the asked week, which gives false.
    const { playoff_week_start: start } = league.settings;
    return !!start && week >= start && (calendar.display_week || week) < week;
  });

export function PendingMatchupsNote() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.note}>
      <View style={styles.circle}>
        <Picture source={AppImages.img_empty_score} style={styles.picture} />
      </View>
      <AppText style={styles.text}>League matchups will be finalized pending any</AppText>
      <AppText style={styles.text}>stat corrections on Wed 1am PST</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  note: { alignItems: 'center', padding: 16 },
  circle: {
    width: 268,
    height: 268,
    marginBottom: 16,
    borderRadius: 134,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.backgroundDark,
  },
  picture: { width: 200, height: 200 },
  text: {
    ...Fonts.Styles.Body2Bold,
    lineHeight: 20,
    textAlign: 'center',
    color: theme.secondaryText,
  },
}));
