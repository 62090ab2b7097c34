/*
 * Draws a card for a scheduled event with the time left until its draft. Everything comes from the
 * event itself, with no league read from the store. Its description serves as the title, and its
 * name appears both on the avatar and as the manager. The card takes no presses.
 */
import { View } from 'react-native';
import type { ScheduledEvent } from '@/state/event';
import { AvatarLeague } from '@/ui/avatars';
import { countdownText, useSecondsUntil } from '@/ui/indicators';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** A league that the platform manages, while the user waits for its draft. */
export function ManagedLeagueNavListItem({ eventItem }: { eventItem: ScheduledEvent }) {
  const styles = themed.useThemedStyles();
  // Counted from the event's start time and turned into text only in the nested bold part, so the
  // words before it keep the plain style.
  const secondsLeft = useSecondsUntil(eventItem.start_time);
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <AvatarLeague name={eventItem.name} width={32} />
      </View>
      <View style={styles.texts}>
        <AppText numberOfLines={1} screenShrink={2} style={styles.title}>
          {eventItem.description}
        </AppText>
        <AppText style={styles.line}>
          {'Draft begins in '}
          <AppText style={styles.time}>{countdownText(secondsLeft, { useDaysText: true })}</AppText>
        </AppText>
        <AppText numberOfLines={1} style={[styles.line, styles.manager]}>
          {`Managed by: ${eventItem.name}`}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The left padding of 12 overrides the general 16, and the 48 wide column centres the 32 wide
 * avatar, which leaves 8 on either side of it.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    paddingLeft: 12,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  picture: { width: 48, alignItems: 'center' },
  texts: { flex: 1, minWidth: 0 },
  title: { ...Fonts.Styles.Subhead, lineHeight: 22, color: theme.primaryText },
  line: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.primaryText },
  time: { ...Fonts.Styles.Body3Bold, color: theme.primaryText, fontVariant: ['tabular-nums'] },
  manager: { opacity: 0.6 },
}));
