import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { CollapsingTitleScreen } from '@/navigation';
import type { League } from '@/state/league';
import { useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { AlertSwitches } from './alert_switches';

function findScope({ sport, season_type: seasonType }: League) {
  if (sport === 'lounge') return 'dfs';
  return isBracketLeague(sport, seasonType) ? 'bracket' : 'league';
}

/** What the user hears about one league. */
export function LeagueAlertPrefScreen({ leagueId }: { leagueId: string }) {
  const league = useLeagueValue(leagueId, (held) => held);
  return (
    <CollapsingTitleScreen
      subtitle={league?.name}
      title={localize(KEYS.mainSettings.general.cbboptions.notifications.title)}
    >
      {league ? (
        <AlertSwitches leagueId={leagueId} scope={findScope(league)} />
      ) : (
        <LeagueGoneView />
      )}
    </CollapsingTitleScreen>
  );
}
