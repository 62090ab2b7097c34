import { View } from 'react-native';
import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { LeagueCountdownCard } from '../pool/league_countdown_card';
import { BracketCard } from './bracket_card';
import { BracketCardCarousel } from './bracket_card_carousel';

const inPool = (name: string, Cards: (props: { leagueId: string }) => React.ReactNode) =>
  inSampleLeague(Cards, name);

export const samples: Samples = {
  'Own brackets before the start': inPool('Office Pool', BracketCardCarousel),
  'One bracket each': inPool('Upset Alert', BracketCardCarousel),
  'After the final': inPool('Net Cutters', BracketCardCarousel),
  'Before the playoffs are known': () => <LeagueCountdownCard isBracket sport="lcs" />,
  'In a list': inPool('Net Cutters', ({ leagueId }) => (
    <View style={{ alignItems: 'center' }}>
      <BracketCard
        borderColor="#252942"
        containerWidth={380}
        disabled
        leagueId={leagueId}
        matchupContainerWidth={380 / 11}
        rosterId={1}
      />
    </View>
  )),
};
