/*
 * Puts together a banner of the day's games that involve a favorite team. The favorites narrow
 * down the sports, the sports decide which scores are asked for, and the games that come back are
 * filtered by team and then sorted. Both queries are enabled only while the screen and its tab are
 * in focus.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { ScoreService, TeamService } from '@/core/services';
import { navigateMain } from '@/navigation';
import { isGameOf } from '@/rules/games';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { BannerSection } from '../lists/banner_section';
import { useSortedScores, useSportsInSeason } from '../score_lists';

const { useFavoriteTeams } = TeamService.Hooks;
const { useScoresOfSports } = ScoreService.Hooks;

interface FavoriteTeamsScoresProps {
  /** YYYY-MM-DD */
  date: string;
  style?: StyleProp<ViewStyle>;
}

/** The games of a day in which the user's favorite teams play, whatever their sport. */
export function FavoriteTeamsScores({ date, style }: FavoriteTeamsScoresProps) {
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  // Until the favorites are in, this list is empty, so no sport passes the filter below and no
  // game is shown.
  const { data: favorites = [] } = useFavoriteTeams({ enabled });
  const sports = useSportsInSeason().filter((sport) =>
    favorites.some((favorite) => favorite.sport === sport),
  );
  const { games } = useScoresOfSports(sports, date, { enabled });
  // One matching favorite is enough, so a game between two favorite teams still appears once.
  const own = useSortedScores(
    games.filter((game) => favorites.some((favorite) => isGameOf(game, favorite))),
  );
  return (
    <BannerSection
      ctaEnabled
      ctaLabel="MANAGE"
      games={own}
      icon={AppImages.star}
      onPressCta={() => navigateMain('ManageFavoriteTeamsScreen')}
      style={style}
      text="Favorite Teams"
    />
  );
}
