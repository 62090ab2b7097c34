import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { ApiClient } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { getUnreadMessages } from '@/state/comment';
import { findHeardMessages } from '@/state/league';
import { isAuthorHidden } from '@/state/local_data';
import { useIsQuiet } from '@/ui/hooks';
import { CountBadge } from '@/ui/indicators';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { isGreaterThan } from '@/utils/ids';
import { useLeagueValue } from '../../hooks/league_record';

/** The server is asked once; messages that come live from then on are added to its answer. */
function useUnreadCount(leagueId: string): number | undefined {
  const lastId = useLeagueValue(leagueId, (league) => league?.last_message_id);
  const lastReadId = useLeagueValue(leagueId, (league) => league?.last_read_id);
  const heard = useAppSelector(({ league }) => findHeardMessages(league, leagueId));
  const localData = useAppSelector((state) => state.localData);
  const lastUnheardId = heard ? heard.after : lastId;
  const { data: earlier } = useQuery(
    {
      queryKey: ['unread_messages', leagueId, lastReadId, lastUnheardId],
      queryFn: () =>
        isGreaterThan(lastUnheardId, lastReadId) ? getUnreadMessages(leagueId, lastReadId) : [],
      placeholderData: keepPreviousData,
      staleTime: Infinity,
    },
    ApiClient.Client,
  );
  if (!earlier) return undefined;
  const shown = earlier.filter(({ author_id: id }) => !isAuthorHidden({ localData }, id));
  const ids = [...shown.map(({ message_id: id }) => id), ...(heard?.ids ?? [])];
  return new Set(ids.filter((id) => isGreaterThan(id, lastReadId))).size;
}

/** Marks the picture of a league whose chat has news: with their number, as soon as that is known. */
export function UnreadCount({ leagueId }: { leagueId: string }) {
  return useIsQuiet() ? <CountedMark leagueId={leagueId} /> : <Mark />;
}

function CountedMark({ leagueId }: { leagueId: string }) {
  return <Mark count={useUnreadCount(leagueId)} />;
}

function Mark({ count }: { count?: number }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  // All that is unread is hidden.
  if (count === 0) return null;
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
