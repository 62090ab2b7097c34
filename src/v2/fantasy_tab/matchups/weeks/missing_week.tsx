import { KEYS, localize } from '@/core/localisation';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import type { useLeagueWeek } from './use_league_week';

/** Stands where a week's matchups would, and says why there are none. */
export function MissingWeek({ status, reload }: ReturnType<typeof useLeagueWeek>) {
  if (status === 'loading') return <LoadingView />;
  if (status === 'failed') return <FailedView onRetry={reload} />;
  return <EmptyView icon="calendar" title={localize(KEYS.leagueDetail.noMatchup)} />;
}
