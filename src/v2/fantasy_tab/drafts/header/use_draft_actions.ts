import { KEYS, localize } from '@/core/localisation';
import { alertReason, type Question } from '@/core/message_bus';
import { useAppDispatch, useAppStore } from '@/core/store';
import { openLeague, useAppNavigation } from '@/navigation';
import { getShortName } from '@/rules/players';
import * as drafts from '@/state/draft';
import { createLeagueFromDraft } from '@/state/league';
import { useSending } from '@/ui/hooks';
import { Duration } from '@/utils/duration';
import { leaveScreen } from '@/utils/leave_screen';
import { getServerTime } from '@/utils/server_time';
import { getTimeInTimezone } from '@/utils/time_zones';
import { useBoardView, useRoom } from '../room';

const START_TIME = 'ddd, MMM Do @ hh:mm A z';
const STARTS_AT_ONCE =
  '\nThis action cannot be undone.\n\nDrafting will commence immediately for everyone in your league.\n';

/** What the header, its menu and the banners do to the draft. One at a time; a refusal is told. */
export function useDraftActions() {
  const { draftId, sport } = useRoom();
  const { setFollowing } = useBoardView();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const { send, loading } = useSending();
  const texts = KEYS.draftboard.header;

  const getDraft = () => drafts.selectDraft(store.getState(), draftId);
  const setStatus = (status: drafts.Draft['status'], ask?: Question) =>
    send({
      ask,
      request: () => dispatch(drafts.updateDraftStatus(draftId, sport, status)),
      onSuccess: () => status === 'drafting' && setFollowing(true),
      onErrors: alertReason,
    });

  function listMissingKeepers(leagueId: string): string {
    const { allKeepersWaitingMap, keepersPlayerMap } = drafts.getDraftKeepersDataForDraftboard(
      store.getState(),
      draftId,
      leagueId,
    );
    return Object.keys(allKeepersWaitingMap)
      .flatMap((id) => keepersPlayerMap[id] ?? [])
      .map(getShortName)
      .join(', ');
  }

  /** A league's draft is begun for everybody in it: that is asked first. */
  const askToStart = (): Question | undefined => {
    const { league_id: leagueId, start_time: startTime } = getDraft() ?? {};
    if (!leagueId) return undefined;
    const isAhead = startTime && startTime - getServerTime() >= Duration.minutes(1);
    const league = store.getState().league.leaguesMap[leagueId];
    const message = isAhead
      ? localize(texts.confirmStartMessage, {
          startTimeText: getTimeInTimezone(startTime).format(START_TIME),
        })
      : STARTS_AT_ONCE;
    const missing = listMissingKeepers(leagueId);
    return {
      title: localize(texts.confirmStart, { leagueName: league?.name ?? '' }),
      message: missing ? `Keepers who are not on the board yet: ${missing}.\n${message}` : message,
    };
  };

  return {
    isBusy: loading,
    start: () => setStatus('drafting', askToStart()),
    resume: () => setStatus('drafting'),
    pause: () => setStatus('paused'),
    end: () =>
      setStatus('complete', {
        title: localize(texts.confirmEnd.header),
        message: localize(texts.confirmEnd.description),
        confirm: localize(texts.endButton),
        isDestructive: true,
      }),
    endPhase: () => {
      const { offeringDescription, nominatingDescription, header } = texts.confirmEndPhase;
      const hasNomination = getDraft()?.metadata?.nominated_player_id;
      return send({
        ask: {
          title: localize(header),
          message: localize(hasNomination ? offeringDescription : nominatingDescription),
          confirm: localize(texts.endPhaseButton),
        },
        request: () => dispatch(drafts.draftEndPhase(sport, draftId)),
        onErrors: alertReason,
      });
    },
    duplicate: () =>
      send({
        request: () => dispatch(drafts.cloneDraft(sport, draftId)),
        onSuccess: () => leaveScreen(navigation),
        toast: { text: localize(texts.duplicateComplete) },
        onErrors: alertReason,
      }),
    leave: () =>
      send({
        request: () =>
          dispatch(drafts.leaveDraft(draftId, sport, store.getState().auth.user?.user_id ?? '')),
        onSuccess: () => leaveScreen(navigation),
        onErrors: alertReason,
      }),
    remove: () =>
      send({
        ask: { title: localize(texts.deleteDraft), isDestructive: true },
        request: () => dispatch(drafts.deleteDraft(draftId, sport)),
        onSuccess: () => leaveScreen(navigation),
        onErrors: alertReason,
      }),
    convertToLeague: () =>
      send({
        request: async () => {
          const draft = getDraft();
          return draft && dispatch(createLeagueFromDraft(draft));
        },
        onSuccess(creation, isHere) {
          if (!creation?.league || !isHere) return;
          leaveScreen(navigation);
          openLeague(creation.league.league_id);
        },
        news: localize(KEYS.common.done),
        onErrors: alertReason,
      }),
  };
}
