import { useEffect } from 'react';
import { NAVIGATION_ID, type NavigationType } from '@/constants/navigation_types';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getRequiredLegalAgreements } from '@/state/legal';
import { type NativeNavState, resetSelectedNav } from '@/state/native_nav';
import { navigateMain } from '../navigation_service';

function showLeague({ selectedNavTypeId, selectedNavData }: NativeNavState) {
  if (selectedNavData.sport === 'lounge') navigateMain('PicksTab');
  else navigateMain('LeaguesDetailScreen', { leagueId: String(selectedNavTypeId) });
}

function showDraft(selection: NativeNavState) {
  // An invitation that had to wait for a sign-up names its draft only in the callback's params.
  const waiting = selection.selectedNavTypeCallbackScreenParams;
  const draftId = selection.selectedNavTypeId || waiting.draftId;
  const { sport = waiting.sport, name: title } = selection.selectedNavData;
  if (!draftId || draftId === NAVIGATION_ID.DRAFTBOARDS) navigateMain('DraftboardListScreen');
  else {
    navigateMain('DraftboardScreen', {
      draftId: String(draftId),
      sport: String(sport),
      title: title as string | undefined,
    });
  }
}

/** The new squad's chat is there by then, and shows again once the invitations are closed. */
const BEFORE_INVITING = 500;

function showPicks({ selectedNavTypeId: leagueId, selectedNavData }: NativeNavState) {
  if (!selectedNavData.isFounded) {
    navigateMain('PicksTab');
    return;
  }
  navigateMain('PicksIndexScreen:ChatModal');
  setTimeout(
    () => navigateMain('LeagueInviteScreen', { leagueId: String(leagueId) }),
    BEFORE_INVITING,
  );
}

/** Without a name the selection is the list of friends, which has no screen. */
function showNewFriend({ selectedNavTypeId: userId }: NativeNavState) {
  if (userId && userId !== NAVIGATION_ID.FRIENDS) {
    navigateMain('UserProfileScreen', { userId: String(userId) });
  }
}

/** The other kinds of selection have no screen of their own. */
const DESTINATIONS: Partial<Record<NavigationType, (selection: NativeNavState) => void>> = {
  LEAGUE: showLeague,
  SOLO_OVER_UNDER: showPicks,
  DRAFTBOARDS: showDraft,
  CREATE_LEAGUE: () => navigateMain('CreateFantasyModal'),
  CHANNEL: () => navigateMain('FeedTab'),
  FRIENDS: showNewFriend,
};

/** Openers and invitations only select an area in the store: this leads there, once. */
export function useInviteLinkFlowNavigationHandler(): void {
  const dispatch = useAppDispatch();
  const selection = useAppSelector((state) => {
    const { selectedNavType, selectedNavData } = state.nativeNav;
    // The terms that a first squad brings would take along what is opened before them.
    const isEarly = selectedNavData.isFounded && getRequiredLegalAgreements(state).length > 0;
    return selectedNavType && !isEarly ? state.nativeNav : null;
  });
  useEffect(() => {
    if (!selection?.selectedNavType) return;
    DESTINATIONS[selection.selectedNavType]?.(selection);
    dispatch(resetSelectedNav());
  }, [dispatch, selection]);
}
