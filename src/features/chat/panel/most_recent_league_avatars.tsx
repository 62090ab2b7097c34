/*
 * Draws a small overlapping row of avatars for a chat's latest human authors, from the snapshots
 * that useLeagueLastMessages keeps.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { Avatar } from '@/ui/avatars';
import { useAppTheme } from '@/ui/theme';
import { isGreaterThan } from '@/utils/ids';
import { useLeagueLastMessages } from './use_league_last_messages';

/**
 * Applied after bots and repeated authors are dropped, so neither uses up a place.
 */
const MOST_AUTHORS = 3;

/** Who has written last, ringed in the sport's colour while that is unread. */
export function MostRecentLeagueAvatars({ leagueId }: { leagueId: string }) {
  const theme = useAppTheme();
  const sport = useAppSelector((state) => state.league.leaguesMap[leagueId]?.sport);
  const { messages } = useLeagueLastMessages(leagueId);
  // Each snapshot carries the read mark of its own time, so the newest one in the list is asked.
  const lastReadId = messages.at(-1)?.last_read_id;
  // Each author stays only at their last message, which also keeps the keys below unique. Authors
  // A, B, A, C, D become B, A, C, D, and the slice leaves A, C, D.
  const shown = messages
    .filter(
      (message) =>
        !message.last_author_is_bot &&
        message === messages.findLast((one) => one.last_author_id === message.last_author_id),
    )
    .slice(-MOST_AUTHORS);

  return (
    <View aria-hidden style={styles.row}>
      {shown.map((message) => {
        const isUnread = isGreaterThan(message.last_message_id, lastReadId);
        const borderColor = isUnread ? theme.getColorForSport(sport) : theme.gray300;
        return (
          <Animated.View
            key={message.last_author_id}
            layout={LinearTransition}
            style={[styles.disc, { borderColor }]}
          >
            <Avatar
              avatar={message.last_author_avatar}
              displayName={message.last_author_display_name}
              width={16}
            />
          </Animated.View>
        );
      })}
    </View>
  );
}

/**
 * Each disc moves 4 to the left over its neighbour; the row's padding of 4 makes up for the first
 * one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 4 },
  disc: {
    marginLeft: -4,
    borderRadius: 9,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: '#ffffff',
  },
});
