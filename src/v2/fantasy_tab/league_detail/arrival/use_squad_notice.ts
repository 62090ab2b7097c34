import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { getOverUnderLeagues } from '@/state/league';
import {
  setHasSeenCreateSquadDropDownSlider,
  setHasSeenCreateSquadPromoDropDownSlider,
} from '@/state/native_popup';
import { triggerSlideDownNotification } from '@/state/native_ui';
import { getCreateSquadPromoData, isAllowDfs } from '@/state/preference';

/** An offer that runs, or else a word to whoever has picks and nobody to share them with. */
function findNotice(state: RootState) {
  if (!isAllowDfs(state) || getOverUnderLeagues(state).length > 0) return undefined;
  const { nativePopup, dfs } = state;
  if (getCreateSquadPromoData(state).key && !nativePopup.hasSeenCreateSquadPromoDropDownSlider) {
    return 'offer';
  }
  const playsAlone = dfs.myParlayIds.length > 0;
  return playsAlone && !nativePopup.hasSeenCreateSquadDropDownSlider ? 'hint' : undefined;
}

/** Raises the notice about squads that is due; nothing if there is none. Each comes once. */
export function useSquadNotice(leagueId: string) {
  const dispatch = useAppDispatch();
  const notice = useAppSelector(findNotice);
  if (!notice) return undefined;
  return () => {
    if (notice === 'offer') {
      dispatch(
        triggerSlideDownNotification({
          notificationType: 'create_squad_promo_reminder',
          payload: { leagueId },
          disableAutoClose: true,
          onShow: () => dispatch(setHasSeenCreateSquadPromoDropDownSlider()),
        }),
      );
    } else {
      dispatch(
        triggerSlideDownNotification({
          notificationType: 'create_squad_reminder',
          payload: { leagueId, sport: 'lounge' },
          disableAutoClose: true,
          onShow: () => dispatch(setHasSeenCreateSquadDropDownSlider()),
        }),
      );
    }
  };
}
