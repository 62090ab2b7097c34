/*
 * Draws the LoL intro for more than one sport: the sport parameter picks the clip, the button
 * colours and where both buttons lead. The header gets an extra button that opens a support
 * article, which the frame leaves out while the clip plays. Creating needs a playable sport,
 * finding a league doesn't, and a search is counted under one game name whatever the sport.
 */
import { leagueTypeImages } from '@/assets/catalogues/league_types';
import { KEYS, localize } from '@/core/localisation';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { OnboardBodyText } from '@/ui/onboarding';
import { getButtonGradientForSport, useAppTheme } from '@/ui/theme';
import { isPlayable } from '@/v2/fantasy_tab/league_detail/playable_sports';
import type { NewLeague } from '../create_league';
import { CreateLeagueVideo } from './create_league_video';
import { FindLeagueButton } from './find_league_button';

/**
 * Only 'lcs' has a clip of its own and any other sport gets the shared one: 'lcs' gives a name
 * with tutorial_lcs, everything else one with tutorial_lol. The frame puts the content host in
 * front, so the path has to begin with a slash.
 */
const clipOf = (sport: string) =>
  `/videos/onboarding/tutorial_${sport === 'lcs' ? 'lcs' : 'lol'}_intro_small.mp4`;

/**
 * Replaces the theme's dark background for the screen, the panel and the lower end of the
 * gradient.
 */
const BLUE = '#0b2a6b';

export function CreateLolIntroScreen({
  sport = 'lcs',
  createdCallback,
}: Partial<Pick<NewLeague, 'sport' | 'createdCallback'>>) {
  const { navigate } = useAppNavigation();
  const { white } = useAppTheme();
  const texts = KEYS.introScreen.lol;
  return (
    <CreateLeagueVideo
      backgroundColor={BLUE}
      badge={leagueTypeImages.badge_fantasy_lol_dark}
      path={clipOf(sport)}
      renderRight={() => (
        <DefaultHeader.TextButton
          color={white}
          onPress={() => presentIntercomContent(IntercomArticles.HOW_TO_PLAY_LOL)}
          text={localize(texts.howTo.button).toUpperCase()}
        />
      )}
      sport={sport}
    >
      <OnboardBodyText type="dark">{localize(texts.video)}</OnboardBodyText>
      {isPlayable(sport) && (
        <GradientButton
          gradient={getButtonGradientForSport(sport)}
          onPress={() => navigate('CreateLeagueNameScreen', { sport, createdCallback })}
          text={localize(texts.createLeague).toUpperCase()}
        />
      )}
      <FindLeagueButton game="lol" sport={sport} text={localize(texts.findLeague).toUpperCase()} />
    </CreateLeagueVideo>
  );
}
