import { KEYS, localize } from '@/core/localisation';
import { EmptyView } from '@/ui/feedback';

/** Stands where a league was that somebody has deleted, or that the user has had to leave. */
export const LeagueGoneView = () => (
  <EmptyView
    icon="trophy"
    message={localize(KEYS.leagueDetail.goneHint)}
    title={localize(KEYS.leagueDetail.gone)}
  />
);
