/*
 * Draws the user's own topics or comments from the inbox, using one list component for both. The
 * kind picks the slice of the store, the loader and the words for an empty list, so its name has
 * to match in the store and in the table below. Loading writes to the store and the list reads
 * from there; local state tracks just how the last load went.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getChannel, getMetadataForChannels } from '@/state/channel';
import { getCommentedTopics, getMyTopics } from '@/state/inbox';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useSafeSingleEffect } from '@/ui/hooks';
import { ActivityRow } from './activity_row';

/** By their lists in the inbox. */
const KINDS = {
  topics: { load: getMyTopics, icon: 'newspaper', whenEmpty: 'No Topics Yet' },
  commented: { load: getCommentedTopics, icon: 'chatbubbles', whenEmpty: 'No Comments Yet' },
} as const;

export interface ActivityListProps {
  /** However the first load has ended. */
  onDoneInitialLoad?: () => void;
}

function ActivityList({ kind, ...props }: ActivityListProps & { kind: keyof typeof KINDS }) {
  const dispatch = useAppDispatch();
  const activities = useAppSelector(({ inbox }) => inbox[kind]);
  // A channel that is neither joined nor offered has no row.
  const hasRows = useAppSelector((state) =>
    activities.some(({ metadata }) => getChannel(state, metadata.channel_id)),
  );
  const paddingBottom = useAppSelector(({ device }) => device.safeAreaBottom);
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const { load, icon, whenEmpty } = KINDS[kind];

  // Serves the first load and the retry button alike, so a retry shows the loading view again if
  // there are no rows.
  async function fetchFirstPage() {
    setStatus('loading');
    // Not awaited, so the status depends on the activities alone. Rows appear once the store has
    // their channels.
    dispatch(getMetadataForChannels());
    const { errors } = await dispatch(load());
    setStatus(errors ? 'failed' : 'loaded');
  }
  // A load that reports errors still resolves, so the callback runs after that too. A retry calls
  // the fetch directly and does not repeat the callback.
  useSafeSingleEffect(() => fetchFirstPage().then(props.onDoneInitialLoad));

  // Rows come before the status: activities already in the store stay visible while a new load
  // runs or after it has failed.
  if (hasRows) {
    return (
      <FlatList
        contentContainerStyle={{ paddingBottom }}
        data={activities}
        keyboardShouldPersistTaps="handled"
        keyExtractor={(activity) => activity.type_id}
        renderItem={({ item }) => <ActivityRow activity={item} />}
        tabIndex={0}
      />
    );
  }
  if (status === 'loading') return <LoadingView />;
  if (status === 'failed') return <FailedView onRetry={fetchFirstPage} />;
  return <EmptyView icon={icon} title={whenEmpty} />;
}

/** The latest topics that the user has begun in public channels. */
export const UserTopicsList = (props: ActivityListProps) => (
  <ActivityList kind="topics" {...props} />
);

/** The user's latest messages there, each with its topic. */
export const UserCommentsList = (props: ActivityListProps) => (
  <ActivityList kind="commented" {...props} />
);
