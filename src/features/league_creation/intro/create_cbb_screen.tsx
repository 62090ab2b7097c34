/*
 * Draws the college basketball intro inside the shared clip frame. It hands over no clip path, so
 * the badge stays a still picture that can't be pressed. The create button takes a fixed set of
 * league parameters and the caller's callback to the naming screen, and shows only while the sport
 * is playable; the button for finding a pool is there either way.
 */
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import { getButtonGradientForSport } from '@/ui/theme';
import { isPlayable } from '@/v2/fantasy_tab/league_detail/playable_sports';
import type { IntroProps } from './create_football_league_screen';
import { CreateLeagueVideo } from './create_league_video';
import { FindLeagueButton } from './find_league_button';

/**
 * Spread into the navigation parameters below, so sport, type and season type are settled before
 * the user gives the pool a name.
 */
const POOL = { sport: 'cbb', type: 1, seasonType: 'post' };

export function CreateCbbScreen({ showClose, createdCallback }: IntroProps) {
  const { navigate } = useAppNavigation();
  return (
    <CreateLeagueVideo
      badge={leagueTypeImages.badge_bracket_rally_dark}
      showClose={showClose}
      sport="cbb"
    >
      <OnboardHeaderText type="dark">NCAA 🏀 Bracket Game!</OnboardHeaderText>
      <OnboardBodyText type="dark">
        {'Create or join a Bracket Rally pool.\nTournament begins in March.'}
      </OnboardBodyText>
      {isPlayable('cbb') && (
        <GradientButton
          gradient={getButtonGradientForSport('cbb')}
          onPress={() => navigate('CreateLeagueNameScreen', { ...POOL, createdCallback })}
          text="CREATE A POOL"
        />
      )}
      <FindLeagueButton sport="cbb" text="FIND A POOL TO JOIN" />
    </CreateLeagueVideo>
  );
}
