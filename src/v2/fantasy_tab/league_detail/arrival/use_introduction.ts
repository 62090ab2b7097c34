import { useState } from 'react';
import { isBracketLeague, isFantasyScoringSupportedForSport } from '@/constants/sports';
import { openGlobalModal } from '@/core/message_bus';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { hasTouchScreen } from '@/platform/touch_screen';
import { generateLeagueDescription } from '@/rules/league';
import { setShowInvitedLeagueModal } from '@/state/native_ui';
import { useSelfOpening } from '@/ui/sheets';

/** Lets the league slide in before anything is laid over it. */
const ARRIVAL_TIME = 400;

/** Tells whether there was anything to show. */
const introduce =
  (leagueId: string, isInvited: boolean): Operation<boolean> =>
  (_dispatch, getState) => {
    const { auth, league: leagues, nativePopup } = getState();
    const league = leagues.leaguesMap[leagueId];
    // It may have gone while the screen was still to be drawn again.
    if (!league) return false;

    // The welcome's lessons are about football.
    if (isInvited && league.sport === 'nfl') {
      const modalParams = {
        invitedUser: true,
        username: auth.user?.display_name,
        leagueName: league.name,
        leagueAvatar: league.avatar,
        subDescription: generateLeagueDescription(league),
        league,
      };
      openGlobalModal({ modal: 'tutorial_swiper', modalParams });
      return true;
    }
    // A mouse turns pages by their tabs.
    if (!hasTouchScreen()) return false;
    // It names the tabs of football and basketball; the others have their own.
    const hasUsualTabs = isFantasyScoringSupportedForSport(league.sport);
    if (hasUsualTabs && !nativePopup.dismissedMap.leagueSwipeTutorial) {
      navigateMain('TabSwipeTutorialScreen', { leagueStatus: league.status });
      return true;
    }
    const hasMatchups =
      league.status === 'in_season' && !isBracketLeague(league.sport, league.season_type);
    if (!hasMatchups || nativePopup.dismissedMap.matchupSwipeTutorial) return false;
    navigateMain('MatchupSwipeTutorialScreen', { leagueId });
    return true;
  };

interface Arrival {
  invitedUser?: boolean;
  /** The opener has a notice of its own to show. */
  hasConfirmation: boolean;
}

/**
 * Welcomes somebody who was invited, or shows a newcomer the swipes between tabs and matchups.
 * A visit gets one interruption at most: this tells when it is free for notices and hints.
 */
export function useIntroduction(leagueId: string, { invitedUser, hasConfirmation }: Arrival) {
  const dispatch = useAppDispatch();
  // The tour of the app's tabs comes first.
  const isReady = useAppSelector(
    ({ league, nativePopup }) =>
      !!league.leaguesMap[leagueId] && nativePopup.dismissedMap.hasSeenTabTutorial,
  );
  const isWelcomeDue = useAppSelector(({ nativeUI }) => nativeUI.showInvitedLeagueModal);
  const [isFree, setIsFree] = useState<boolean>();
  const hasArrived = isFree !== undefined;

  const arrive = () => {
    // Also in a league that was open already: the welcome must not be left for the next one.
    if (isWelcomeDue) dispatch(setShowInvitedLeagueModal(false));
    if (hasArrived) return;
    setIsFree(hasConfirmation || !dispatch(introduce(leagueId, invitedUser || isWelcomeDue)));
  };
  useSelfOpening(arrive, isReady && (!hasArrived || isWelcomeDue) ? ARRIVAL_TIME : null);
  return !!isFree;
}
