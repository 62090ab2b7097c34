/*
 * Registers two views of this feature as samples. The renewal card is drawn with and without the
 * commissioner's role, since that flag changes when it shows and what its button says.
 */
import { View } from 'react-native';
import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { FantasyTabDefaultView } from './chooser/fantasy_tab_default_view';
import { LeagueRenewCard } from './renewal/league_renew_card';

export const samples: Samples = {
  FantasyTabDefaultView,
  LeagueRenewCard: inSampleLeague(
    ({ leagueId }) => (
      <View style={{ gap: 12 }}>
        <LeagueRenewCard isCommish leagueId={leagueId} />
        <LeagueRenewCard isCommish={false} leagueId={leagueId} />
      </View>
    ),
    'Harvest Sprint',
  ),
};
