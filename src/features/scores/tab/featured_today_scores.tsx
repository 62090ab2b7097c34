/*
 * Draws one day's top games as a banner. It loads that day's games for the sports in season along
 * with the favorite teams, then lets `pickTopGames` choose by those and by the user's own order of
 * sports. Both queries are enabled only while the screen and its tab are focused.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { ScoreService, TeamService } from '@/core/services';
import { pickTopGames } from '@/rules/games';
import type { Game } from '@/state/score';
import { useIsScreenAndTabFocused } from '@/ui/hooks';
import { BannerSection } from '../lists/banner_section';
import { useSportsInSeason } from '../score_lists';
import { useCustomScoresSportOrder } from './ordered_sports';

const { useFavoriteTeams } = TeamService.Hooks;
const { useScoresOfSports } = ScoreService.Hooks;

interface FeaturedTodayScoresProps {
  /** YYYY-MM-DD */
  date: string;
  style?: StyleProp<ViewStyle>;
}

/** The games of a day that most people want to see. */
export function FeaturedTodayScores({ date, style }: FeaturedTodayScoresProps) {
  const { isScreenAndTabFocused: enabled } = useIsScreenAndTabFocused();
  // Until the favorites have come the list is empty, and the choice is made without them.
  const { data: favorites = [] } = useFavoriteTeams({ enabled });
  const { games } = useScoresOfSports(useSportsInSeason(), date, { enabled });
  const top = pickTopGames<Game>(games, favorites, useCustomScoresSportOrder());
  return <BannerSection games={top} icon={AppImages.icon_popular} style={style} text="Top Games" />;
}
