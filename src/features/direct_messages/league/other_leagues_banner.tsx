/*
 * Shows a banner with the names of the last authors and the number of conversations when the store
 * selector returns some from outside this league, and nothing otherwise. It holds no state of its
 * own, so it comes and goes as the store changes. A press opens the left panel on its
 * conversations.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { openLeftPanel } from '@/navigation';
import { getOtherLeagueDms } from '@/state/dm';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center, FlexFill } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';

/** Tells of unread conversations that a league's list leaves out, and leads to all of them. */
export function OtherLeaguesBanner({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const unreadOtherLeagueDms = useAppSelector((state) => getOtherLeagueDms(state, leagueId, true));
  // At least 16, or the safe area where that is larger: an inset of 34 gives 34, an inset of 0
  // gives 16.
  const marginBottom = useAppSelector((state) => Math.max(state.device.safeAreaBottom, 16));
  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // each render, with or without a banner.
  if (unreadOtherLeagueDms.length === 0) return null;
  // The names are joined in the selector's order and cut to one line, while the count stands apart
  // and stays readable. Somebody who wrote last in two conversations is named twice.
  return (
    <Touchable onPress={() => openLeftPanel('dms')} style={[styles.banner, { marginBottom }]}>
      <Center style={styles.circle}>
        <Icon color={theme.primaryText} name="chatbubbles" size={20} />
        <View style={styles.dot} />
      </Center>
      <FlexFill>
        <AppText numberOfLines={1} style={styles.title}>
          DM's from other leagues
        </AppText>
        <AppText numberOfLines={1} style={styles.note}>
          {unreadOtherLeagueDms.map((dm) => dm.last_author_display_name).join(', ')}
        </AppText>
      </FlexFill>
      <AppText style={styles.note}>{counted(unreadOtherLeagueDms.length, 'unread')}</AppText>
    </Touchable>
  );
}

/**
 * The dot is placed absolutely within the circle, so it sits on the circle's top right corner and
 * takes no room from the icon.
 */
const themed = createThemedStyleSheet((theme) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  circle: { width: 40, height: 40, borderRadius: 20, backgroundColor: theme.gray500 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: theme.red,
  },
  title: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: theme.primaryText },
  note: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.secondaryText },
}));
