import { PlayersTabView } from '@/features/players/tab/players_tab_view';
import { useLeagueSport } from '@/v2/fantasy_tab/hooks';
import type { MiniContext } from '../sdk/types';

/** Players to search, compare and follow, as the chosen league values them. */
export function PlayersMiniView({ context }: { context: MiniContext }) {
  const leagueId = context.league?.league_id;
  const sport = useLeagueSport(leagueId) ?? 'nfl';
  return <PlayersTabView isMini key={leagueId} leagueId={leagueId} sport={sport} />;
}
