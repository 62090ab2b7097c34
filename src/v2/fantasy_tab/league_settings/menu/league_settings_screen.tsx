/*
 * Chooses between the squad screen and the ordinary league menu, and draws the latter with one tab
 * for members and two for commissioners. LeagueMenu owns what must outlast a tab: the selected
 * page, the exit and whether a tutorial is open. GeneralTab only asks for the tutorial, and the
 * overlays, which stand beside the tabs, ask for it to be closed.
 */
import { type ReactNode, useState } from 'react';
import { Animated } from 'react-native';
import { GAME_MODE } from '@/constants/league';
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { SquadLeagueSettingsScreen } from '@/features/contests/squads/squad_league_settings_screen';
import { CollapsingTitleScreen } from '@/navigation';
import { Held } from '@/ui/layout';
import { useAnimatedFromZero } from '@/ui/motion';
import { NbaGamePickTutorial } from '../../basketball/tutorial/nba_game_pick_tutorial';
import { useIsCommish, useLeagueSport, useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { LolTutorialOverlay } from '../../lol/introduction/lol_tutorial_overlay';
import { PageSwitch } from '../form/page_switch';
import { CommissionerTab } from './commissioner_tab';
import { GeneralTab } from './general_tab';
import { useLeagueExit } from './use_league_exit';

/**
 * The positions of the names given to PageSwitch; reorder both or neither.
 */
const [GENERAL, COMMISH] = [0, 1];

/** A tab comes in from its own side. */
function Sliding({ from, children }: { from: number; children: ReactNode }) {
  // Belongs to one mounted instance, so each tab needs its own key: without it React would reuse
  // this component on a switch and the new tab wouldn't slide in.
  const progress = useAnimatedFromZero(1, 250);
  // With `from` at 40, half the progress leaves the tab 20 to the right and half opaque.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return (
    <Animated.View style={{ opacity: progress, transform: [{ translateX }] }}>
      {children}
    </Animated.View>
  );
}

export function LeagueSettingsScreen({ leagueId }: { leagueId: string }) {
  // Only the value of the first render decides, since useState ignores later ones. A mounted
  // screen therefore can't turn from a squad into another league.
  const sport = useLeagueSport(leagueId);
  // It stays one while the way leads out of it.
  const [isSquad] = useState(sport === 'lounge');
  return isSquad ? (
    <SquadLeagueSettingsScreen leagueId={leagueId} />
  ) : (
    <LeagueMenu leagueId={leagueId} />
  );
}

/** The door to all that can be set for a league, and to the commissioner's tools. */
function LeagueMenu({ leagueId }: { leagueId: string }) {
  // Undefined once the store no longer holds the league, hence the optional reads below.
  const league = useLeagueValue(leagueId, (held) => held);
  const isCommish = useIsCommish(leagueId);
  // May still say COMMISH after the role is lost. The tab is drawn only if isCommish holds as
  // well, so such a member falls back to the general one.
  const [selected, select] = useState(GENERAL);
  const [showsTutorial, setShowsTutorial] = useState(false);
  const exit = useLeagueExit();
  const { title, cbbTitle } = KEYS.mainSettings.commish;
  // The tutorial's rules hold where managers pick their players' games beforehand.
  const isRift =
    isLeagueOfLegends(league?.sport) && !isBracketLeague(league?.sport, league?.season_type);
  // An nba league without a game_mode counts as one that picks games.
  const picksGames = league?.sport === 'nba' && league.settings.game_mode !== GAME_MODE.LOCK_IN;

  // Both conditions are needed: a league that vanishes without this user leaving it should give
  // way to LeagueGoneView.
  return (
    // While the way leads back to the list, the league that is gone from it still stands here.
    <Held isHolding={!league && exit.isLeaving}>
      <CollapsingTitleScreen
        subtitle={
          league && localize(isBracketLeague(league.sport, league.season_type) ? cbbTitle : title)
        }
        title={league?.name ?? ''}
      >
        {league ? (
          <>
            {isCommish && (
              <PageSwitch names={['GENERAL', 'COMMISH']} onSelect={select} selected={selected} />
            )}
            {isCommish && selected === COMMISH ? (
              <Sliding from={40} key={COMMISH}>
                <CommissionerTab exit={exit} league={league} />
              </Sliding>
            ) : (
              <Sliding from={-40} key={GENERAL}>
                <GeneralTab
                  exit={exit}
                  league={league}
                  showTutorial={picksGames || isRift ? () => setShowsTutorial(true) : undefined}
                />
              </Sliding>
            )}
            {isRift && (
              <LolTutorialOverlay
                leagueId={leagueId}
                onClose={() => setShowsTutorial(false)}
                show={showsTutorial}
              />
            )}
            {picksGames && (
              <NbaGamePickTutorial
                leagueId={leagueId}
                onClose={() => setShowsTutorial(false)}
                show={showsTutorial}
              />
            )}
          </>
        ) : (
          <LeagueGoneView />
        )}
      </CollapsingTitleScreen>
    </Held>
  );
}
