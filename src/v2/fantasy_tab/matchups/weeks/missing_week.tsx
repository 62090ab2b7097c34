import { KEYS, localize } from '@/core/localisation';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import type { IconName } from '@/ui/icons';
import type { useLeagueWeek } from './use_league_week';

interface MissingWeekProps extends ReturnType<typeof useLeagueWeek> {
  /** For a week that came and holds nothing to show; by default, that it has no matchup. */
  title?: string;
  icon?: IconName;
}

/** Stands where a week's rows would, and says why there are none. */
export function MissingWeek({ status, reload, title, icon = 'calendar' }: MissingWeekProps) {
  if (status === 'loading') return <LoadingView />;
  if (status === 'failed') return <FailedView onRetry={reload} />;
  return <EmptyView icon={icon} title={title ?? localize(KEYS.leagueDetail.noMatchup)} />;
}
