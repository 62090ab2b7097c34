/*
 * Gives the gallery of samples a section header, the scores of the favorite teams and, for each
 * sport, a day with its three kinds of lists. The lists load through the same hooks as elsewhere,
 * so what a sample shows depends on the games of that day.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { SCORE_SPORTS } from '@/constants/sports';
import { ScoreService } from '@/core/services';
import { noAction, type Samples } from '@/ui/samples';
import { getNow } from '@/utils/dates';
import { FavoriteTeamsScores } from '../favorites/favorite_teams_scores';
import { useSortedScores } from '../score_lists';
import { HeaderScoreList } from './header_score_list';
import { HorizontalScoreList } from './horizontal_score_list';
import { ScoreSectionHeader } from './score_section_header';
import { VerticalScoreList } from './vertical_score_list';

/** Evening games in America end in the next morning of other places. */
const today = () => getNow().subtract(9, 'hour').format('YYYY-MM-DD');

const toEdges = { marginHorizontal: -16 };

function Day({ sport }: { sport: string }) {
  const { data } = ScoreService.Hooks.useScoresByDate(sport, today());
  const games = useSortedScores(data?.data);
  // Takes the middle game as the open one, so that the strip has to scroll: of 5 games the one at
  // index 2. On a day without games this is undefined and the strip is left out.
  const open = games[Math.floor(games.length / 2)];
  // The vertical list scrolls by itself and needs a bounded height around it.
  return (
    <View style={toEdges}>
      {open && (
        <HeaderScoreList
          date={today()}
          gameId={open.game_id}
          season={open.season}
          seasonType={open.season_type}
          sport={sport}
        />
      )}
      <HorizontalScoreList date={today()} onPressSeeAll={noAction} sport={sport} />
      <View style={{ height: 400, paddingTop: 16 }}>
        <VerticalScoreList scores={games} />
      </View>
    </View>
  );
}

/**
 * The samples by sport are made from SCORE_SPORTS, so a sport added there gets its own here.
 */
export const samples: Samples = {
  Header: () => (
    <ScoreSectionHeader
      ctaEnabled
      ctaLabel="MANAGE"
      icon={AppImages.star}
      onPressCta={noAction}
      text="Favorite Teams"
    />
  ),
  'Favorite teams': () => <FavoriteTeamsScores date={today()} />,
  ...Object.fromEntries(
    SCORE_SPORTS.map((sport) => [`Today’s games: ${sport}`, () => <Day sport={sport} />]),
  ),
};
