import { useAppSelector } from '@/core/store';
import { getTrendingChannels } from '@/state/channel';
import { useLoadWhenMissing } from '@/ui/hooks';

const MOST_SUGGESTIONS = 12;

/** What many people talk in, and the user hasn't joined. */
export function useSuggestedChannels(): readonly string[] {
  const ids = useAppSelector((state) => state.channel.channels);
  const trendingIds = useAppSelector((state) => state.channel.trendingChannels);
  useLoadWhenMissing('suggested_channels', (dispatch) =>
    dispatch(getTrendingChannels(MOST_SUGGESTIONS)),
  );
  return trendingIds.filter((id) => !ids.includes(id));
}
