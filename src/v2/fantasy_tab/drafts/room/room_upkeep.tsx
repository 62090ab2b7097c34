import { useIsFocused } from '@react-navigation/native';
import { isFantasyScoringSupportedForSport } from '@/constants/sports';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { usePlayerDatabase } from '@/features/players/loaders/use_player_database';
import { WatchlistSyncManager } from '@/features/players/loaders/watchlist_sync_manager';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { triggerHaptic } from '@/platform/haptics';
import { getDraftSize } from '@/rules/draft';
import { checkIsDynastyLeague } from '@/rules/league';
import { selectDraft, updateDraftSettings } from '@/state/draft';
import { useAwake, useDidUpdateEffect, useOccupation } from '@/ui/hooks';
import { useIsOwnTurn } from './own_turn';
import { useRoom } from './room_place';

/** Draws nothing. What a room does by itself. */
export function RoomUpkeep() {
  const { draftId, sport, season } = useRoom();
  const isOwnTurn = useIsOwnTurn();
  useDidUpdateEffect(() => {
    if (isOwnTurn) triggerHaptic('notificationSuccess');
  }, [isOwnTurn]);
  useExtraRounds();
  const isFocused = useIsFocused();
  const isUnderWay =
    useAppSelector((state) => selectDraft(state, draftId)?.status === 'drafting') && isFocused;
  useAwake(isUnderWay);
  useOccupation(isUnderWay);
  // Anybody can be in the draft of a sport in which he has no league.
  usePlayerDatabase(sport);
  return (
    <>
      {isFantasyScoringSupportedForSport(sport) && <WatchlistSyncManager sport={sport} />}
      {/* The board shows bye weeks. */}
      {sport === 'nfl' && <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />}
    </>
  );
}

/** A dynasty league's finished draft may hold more picks than its rounds have: it gets more rounds. */
function useExtraRounds() {
  const dispatch = useAppDispatch();
  const { draftId, sport, isCommish } = useRoom();
  const settings = useAppSelector((state) => selectDraft(state, draftId)?.settings);
  const rounds = useAppSelector((state) => {
    const draft = selectDraft(state, draftId);
    const league = state.league.leaguesMap[draft?.league_id ?? ''];
    if (!isCommish || draft?.status !== 'complete' || !league || !checkIsDynastyLeague(league)) {
      return undefined;
    }
    const { teams, picks } = getDraftSize(draft);
    const made = draft.draftPicks?.length ?? 0;
    return made > picks ? Math.round(made / teams) : undefined;
  });
  useDidUpdateEffect(() => {
    if (rounds) dispatch(updateDraftSettings(draftId, sport, { ...settings, rounds }));
  }, [rounds]);
}
