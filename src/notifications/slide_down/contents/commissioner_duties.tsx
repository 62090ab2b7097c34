/*
 * Presents the commissioner's office as one static step: a localized heading and duty, an arrow,
 * and below it a sample league row made from the signed-in user's own name and avatar. It takes no
 * props and handles no presses; the texts come from the localisation keys, the colours from the
 * theme and the person from the auth state, so a change in the theme or the user redraws it.
 */
import { StyleSheet, View } from 'react-native';
import { noticeImages } from '@/assets/catalogues/notices';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { Fonts, useGetTheme } from '@/ui/theme';
import { NoticeTitle, WHITE } from '../notice_parts';

/** Tells a new commissioner of the office, and shows their row as the league will list it. */
export function CommissionerDuties() {
  const theme = useGetTheme();
  // An absent user or name becomes an empty string, so the avatar and the row get a string before
  // the user has loaded.
  const username = useAppSelector((state) => state.auth.user?.display_name ?? '');
  // Selected apart from the name so that each selector returns a stored value; one selector
  // building an object of both would give a new reference on each run.
  const avatar = useAppSelector((state) => state.auth.user?.avatar);
  const keys = KEYS.leagueScreen.onboarding;
  // One element placed twice, beside the heading and beside the name, so that the two badges
  // cannot differ.
  const badge = <Picture source={noticeImages.commissioner} />;

  return (
    <View style={styles.step}>
      <View style={styles.withBadge}>
        <NoticeTitle color={WHITE} screenShrink={4} style={styles.title}>
          {localize(keys.commish)}
        </NoticeTitle>
        {badge}
      </View>
      <AppText style={styles.duty}>{localize(keys.commishDuty)}</AppText>
      <Picture source={noticeImages.arrow_down} style={styles.arrow} />
      <View style={[styles.card, { backgroundColor: theme.secondaryBackgroundColor }]}>
        <View style={[styles.row, { backgroundColor: theme.lolBackgroundColor }]}>
          <AppText color={theme.actionTextColor} style={Fonts.Styles.Subhead}>
            1
          </AppText>
          <Avatar avatar={avatar} displayName={username} width={40} />
          <View style={styles.texts}>
            <View style={styles.withBadge}>
              <AppText color={theme.primaryTextColor} numberOfLines={1} style={styles.name}>
                {username}
              </AppText>
              {badge}
            </View>
            <AppText color={theme.secondaryTextColor} style={Fonts.Styles.Body3}>
              No draft position
            </AppText>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * `title` and `name` shrink so that a long text gives way to the badge beside it in `withBadge`.
 * The card's 120 less 20 of padding above and below leaves 80, which the row fills.
 */
const styles = StyleSheet.create({
  step: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 120,
  },
  withBadge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontFamily: Fonts.POPPINS_BLACK, fontSize: 24, lineHeight: 32 },
  duty: { marginTop: 4, fontSize: 16, lineHeight: 18, textAlign: 'center', color: WHITE },
  arrow: { alignSelf: 'flex-end', marginRight: 46, marginVertical: 10 },
  card: { width: '90%', height: 120, paddingVertical: 20, borderRadius: 20 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20 },
  texts: { flex: 1 },
  name: { flexShrink: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 16, lineHeight: 22 },
});
