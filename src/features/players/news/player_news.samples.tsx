import { View } from 'react-native';
import type { Samples } from '@/ui/samples';
import { PlayerNote } from '../notes/player_note';
import { inSampleLeague } from '../sample_league';
import { PlayerNewsList } from './player_news_list';
import { PlayerNewsResearch } from './player_news_research';
import { PlayerNewsSection } from './player_news_section';

export const samples: Samples = {
  PlayerNote: inSampleLeague(({ leagueId, players }) =>
    players
      .slice(0, 2)
      .map(({ player_id }) => (
        <PlayerNote key={player_id} leagueId={leagueId} playerId={player_id} />
      )),
  ),
  PlayerNewsList: inSampleLeague(({ leagueId }) => (
    <View style={{ height: 420, marginHorizontal: -16 }}>
      <PlayerNewsList leagueId={leagueId} sort="new" sport="nfl" />
    </View>
  )),
  PlayerNewsResearch: inSampleLeague(({ players }) => (
    <PlayerNewsResearch playerId={players[0].player_id} sport="nfl" />
  )),
  PlayerNewsSection: inSampleLeague(({ players }) => (
    <PlayerNewsSection playerId={players[1].player_id} sport="nfl" />
  )),
};
