/*
 * Draws the basketball intro, with the create season in its headline and a clip chosen by the
 * window's dimensions. Creating leads to the mode screen first and not straight to the naming
 * screen, as it does from the other intros. The sport and the caller's callback travel along.
 */
import { useState } from 'react';
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { useAppSelector } from '@/core/store';
import { getIntroClip } from '@/features/tutorials/intro_clips';
import { useAppNavigation } from '@/navigation';
import { getCreateSeason } from '@/state/sport_info';
import { GradientButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { OnboardBodyText, OnboardHeaderText } from '@/ui/onboarding';
import { getButtonGradientForSport } from '@/ui/theme';
import type { IntroProps } from './create_football_league_screen';
import { CreateLeagueVideo } from './create_league_video';
import { FindLeagueButton } from './find_league_button';

/**
 * Takes the same props as the football intro: showClose only changes the button in the header, and
 * createdCallback is handed on untouched.
 */
export function CreateNbaLeagueScreen({ showClose, createdCallback }: IntroProps) {
  const { navigate } = useAppNavigation();
  // Needed for the headline alone; the navigation below passes no season.
  const season = useAppSelector((state) => getCreateSeason(state, 'nba'));
  // May change while the page is open, yet only the value of the first render counts, as a state
  // initialiser runs once.
  const screen = useAppWindowDimensions();
  // A turn of the device does not start another clip.
  const [path] = useState(() => getIntroClip('nba', screen));
  return (
    <CreateLeagueVideo
      badge={leagueTypeImages.badge_fantasy_basketball_dark}
      path={path}
      showClose={showClose}
      sport="nba"
    >
      <OnboardHeaderText type="dark">{`${season} Leagues are here!`}</OnboardHeaderText>
      <OnboardBodyText type="dark">
        Every player counts with one game a week. You decide which.
      </OnboardBodyText>
      <GradientButton
        gradient={getButtonGradientForSport('nba')}
        onPress={() => navigate('CreateLeagueModeScreen', { sport: 'nba', createdCallback })}
        text="CREATE LEAGUE"
      />
      <FindLeagueButton sport="nba" text="FIND A LEAGUE TO JOIN" />
    </CreateLeagueVideo>
  );
}
