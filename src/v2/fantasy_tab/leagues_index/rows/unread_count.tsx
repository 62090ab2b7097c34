import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { ApiClient } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { countUnreadMessages } from '@/state/comment';
import { CountBadge } from '@/ui/indicators';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useLeagueValue } from '../../hooks/league_record';

/** Marks the picture of a league whose chat has news: with their number, as soon as that is known. */
export function UnreadCount({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const lastId = useLeagueValue(leagueId, (league) => league?.last_message_id);
  const lastReadId = useLeagueValue(leagueId, (league) => league?.last_read_id);
  const { data: count } = useQuery(
    {
      queryKey: ['unread_messages', leagueId, lastReadId, lastId],
      queryFn: () => countUnreadMessages(leagueId, lastReadId),
      placeholderData: keepPreviousData,
      staleTime: Infinity,
    },
    ApiClient.Client,
  );
  const label = localize(KEYS.leagueNav.unread);
  return (
    <View aria-label={count ? `${label}: ${count}` : label} role="img" style={styles.corner}>
      {count ? (
        <CountBadge borderColor={backgroundCard} count={count} style={styles.count} />
      ) : (
        <View style={styles.dot} />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  corner: { position: 'absolute', top: -7, left: 28, width: 20, height: 20 },
  count: { top: 0, right: 0 },
  dot: { flex: 1, margin: 4, borderRadius: 6, backgroundColor: theme.red },
}));
