import { type ReactNode, useState } from 'react';
import { Animated } from 'react-native';
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { CollapsingTitleScreen } from '@/navigation';
import { Held } from '@/ui/layout';
import { useAnimatedFromZero } from '@/ui/motion';
import { NbaGamePickTutorial } from '../../basketball/tutorial/nba_game_pick_tutorial';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { PageSwitch } from '../form/page_switch';
import { CommissionerTab } from './commissioner_tab';
import { GeneralTab } from './general_tab';
import { useLeagueExit } from './use_league_exit';

const [GENERAL, COMMISH] = [0, 1];

/** A tab comes in from its own side. */
function Sliding({ from, children }: { from: number; children: ReactNode }) {
  const progress = useAnimatedFromZero(1, 250);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  return (
    <Animated.View style={{ opacity: progress, transform: [{ translateX }] }}>
      {children}
    </Animated.View>
  );
}

/** The door to all that can be set for a league, and to the commissioner's tools. */
export function LeagueSettingsScreen({ leagueId }: { leagueId: string }) {
  const league = useLeagueValue(leagueId, (held) => held);
  const isCommish = useIsCommish(leagueId);
  const [selected, select] = useState(GENERAL);
  const [showsTutorial, setShowsTutorial] = useState(false);
  const exit = useLeagueExit();
  const { title, cbbTitle } = KEYS.mainSettings.commish;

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
                  showTutorial={league.sport === 'nba' ? () => setShowsTutorial(true) : undefined}
                />
              </Sliding>
            )}
            <NbaGamePickTutorial
              leagueId={leagueId}
              onClose={() => setShowsTutorial(false)}
              show={showsTutorial}
            />
          </>
        ) : (
          <LeagueGoneView />
        )}
      </CollapsingTitleScreen>
    </Held>
  );
}
