import { useState } from 'react';
import { type Operation, useAppDispatch, useAppSelector } from '@/core/store';
import { getAllLeagues } from '@/state/league';
import { addCreateLeagueIdsSeen, increaseCreateLeaguePromptCount } from '@/state/native_popup';
import { triggerSlideDownNotification } from '@/state/native_ui';
import { getActivePromotion, getCreateSeason, PROMO_TYPES } from '@/state/sport_info';
import { useSelfOpening } from '@/ui/sheets';
import { getServerTime } from '@/utils/server_time';
import { isPlayable } from '@/v2/fantasy_tab/league_detail/playable_sports';
import { motivationData, motivationShowList } from './prompts';

/** Whoever came to open a league has left the list by then, and is not kept from it. */
const QUIET_TIME = 3000;

/** A new season is promoted to whoever has no league in it yet, until he doesn't want to hear of it. */
const findPromotedSport: Operation<string | undefined> = (_dispatch, getState) => {
  const state = getState();
  const activePromoSport = getActivePromotion(state, PROMO_TYPES.SLIDER);
  if (!activePromoSport || !isPlayable(activePromoSport)) return undefined;
  const activePromoSeason = getCreateSeason(state, activePromoSport);
  const { lastSeenNewSeasonPromo } = state.nativePopup;
  const quietUntil = lastSeenNewSeasonPromo[activePromoSport]?.[activePromoSeason] ?? 0;
  const isIn = getAllLeagues(state).some(
    ({ sport, season }) => sport === activePromoSport && season === activePromoSeason,
  );
  return isIn || quietUntil > getServerTime() ? undefined : activePromoSport;
};

/** Counts the starts, and at some of them invites the user to a league with other people. */
export const remindOfNewLeagues: Operation<void> = (dispatch, getState) => {
  dispatch(increaseCreateLeaguePromptCount());
  const { createLeaguePromptCount: starts, createLeagueIdsSeen: seen } = getState().nativePopup;
  const sport = dispatch(findPromotedSport);
  if (sport) {
    const request = { notificationType: 'new_season_reminder', payload: { sport } } as const;
    dispatch(triggerSlideDownNotification(request));
    return;
  }
  const prompt = motivationData.find(({ id }) => !seen.includes(id));
  if (!prompt || !motivationShowList.includes(starts)) return;
  dispatch(
    triggerSlideDownNotification({
      notificationType: 'create_league_motivation',
      payload: prompt,
      onShow: () => dispatch(addCreateLeagueIdsSeen(prompt.id)),
    }),
  );
};

/** Draws nothing. At a start of the app, it may invite somebody with leagues to one more. */
export function LeagueCreationNotices() {
  const dispatch = useAppDispatch();
  const [isDone, setIsDone] = useState(false);
  const isDue = useAppSelector(
    (state) => getAllLeagues(state).length > 0 && state.nativePopup.dismissedMap.hasSeenTabTutorial,
  );
  const run = () => {
    setIsDone(true);
    dispatch(remindOfNewLeagues);
  };
  useSelfOpening(run, isDue && !isDone ? QUIET_TIME : null);
  return null;
}
