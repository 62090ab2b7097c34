/*
 * Draws the football intro and settles which season a new league is for. The open seasons come
 * from the store: the first fills the headline, and a second one is offered only through a pop-up
 * menu. Whether a football league turns up for the year before the first season decides if
 * renewing or creating is the main button. Every way of creating ends in the same navigation,
 * which carries the season and the caller's callback.
 */
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { FOOTBALL_CLIP } from '@/features/tutorials/intro_clips';
import { useAppNavigation } from '@/navigation';
import { getPreviousSeasonLeagues } from '@/state/league';
import { openPopUpMenu } from '@/state/native_ui';
import { getCreateSeason } from '@/state/sport_info';
import { GradientButton, OutlineButton } from '@/ui/buttons';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import type { NewLeague } from '../create_league';
import { CreateLeagueVideo } from './create_league_video';
import { FindLeagueButton } from './find_league_button';

export interface IntroProps extends Pick<NewLeague, 'createdCallback'> {
  showClose?: boolean;
}

/** While one season is played and the next is open already, a new league can be for either. */
function useOpenSeasons(): string[] {
  const next = useAppSelector((state) => getCreateSeason(state, 'nfl'));
  // Undefined outside the regular season, or while the sport's info is missing; the create season
  // is then the only choice.
  const present = useAppSelector(({ sportInfo: { nfl } }) =>
    nfl?.season_type === 'regular' ? nfl.league_season : undefined,
  );
  // The create season has to stay first, since the headline and the renewal check read index 0.
  // With next '2025' and present '2024' the list is ['2025', '2024']; when both are '2025' it is
  // ['2025'], so the menu doesn't offer one season twice.
  return present && present !== next ? [next, present] : [next];
}

export function CreateFootballLeagueScreen({ showClose, createdCallback }: IntroProps) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const seasons = useOpenSeasons();
  const userId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  // Number turns the season into a year for the subtraction: with '2025' first, 2024 is asked for.
  const canRenew = useAppSelector((state) =>
    getPreviousSeasonLeagues(state, Number(seasons[0]) - 1, userId).some(
      ({ sport }) => sport === 'nfl',
    ),
  );
  const start = (season: string) =>
    navigate('CreateLeagueNameScreen', { sport: 'nfl', season, createdCallback });
  const create = () => {
    // A single season needs no menu and goes straight to the naming screen.
    if (seasons.length === 1) return start(seasons[0]);
    const options = seasons.map((season) => ({
      title: `Season ${season}`,
      menuTitle: 'Pick a Season',
      onPress: () => start(season),
    }));
    dispatch(openPopUpMenu(options));
  };
  return (
    <CreateLeagueVideo
      badge={leagueTypeImages.badge_fantasy_football_dark}
      path={FOOTBALL_CLIP}
      showClose={showClose}
      sport="nfl"
    >
      <OnboardHeaderText type="dark">{`${seasons[0]} Leagues are here!`}</OnboardHeaderText>
      <OnboardBodyText type="dark">
        Create a league with your friends, family, or co-workers!
      </OnboardBodyText>
      {canRenew ? (
        <>
          <GradientButton onPress={() => navigate('RenewLeaguesListScreen')} text="RENEW LEAGUE" />
          <OutlineButton height={48} onPress={create} text="CREATE LEAGUE" />
        </>
      ) : (
        <GradientButton onPress={create} text="CREATE LEAGUE" />
      )}
      <FindLeagueButton sport="nfl" text="FIND A LEAGUE TO JOIN" />
    </CreateLeagueVideo>
  );
}
