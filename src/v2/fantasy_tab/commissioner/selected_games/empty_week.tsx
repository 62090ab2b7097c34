import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import type { useLeagueWeek } from '../../matchups/weeks/use_league_week';

interface EmptyWeekProps extends ReturnType<typeof useLeagueWeek> {
  title: string;
}

/** In place of a list without rows: the week is on its way, didn't come, or has none. */
export function EmptyWeek({ status, reload, title }: EmptyWeekProps) {
  if (status === 'loading') return <LoadingView />;
  if (status === 'failed') return <FailedView onRetry={reload} />;
  return <EmptyView icon="basketball-outline" title={title} />;
}
