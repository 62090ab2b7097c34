/*
 * Shows a league's conversations in its chat panel, with pending requests in a strip above them
 * and a banner for other leagues below. The lists come from the store, while the refresh hook
 * fetches into it and reports only readiness and status. Nothing is fetched or listed until the
 * arrival delay has passed, and a loading view lies over the page until the first answer. A
 * failure takes over the page only when the store has nothing to show.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { RequestListItem } from '@/features/requests';
import { useAppNavigation } from '@/navigation';
import { getLeagueDms, listDms } from '@/state/dm';
import { isAppInFront } from '@/state/native_ui';
import {
  acceptRequest,
  declineRequest,
  type FriendRequest,
  getLeagueDmRequests,
} from '@/state/request';
import { IconButton } from '@/ui/buttons';
import { FailedView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { FlexFill } from '@/ui/layout';
import { DmListLoadingView } from '@/ui/loading';
import { useAppTheme } from '@/ui/theme';
import { DmList } from '../dm_list';
import { OtherLeaguesBanner } from './other_leagues_banner';
import { PanelPage, useLeagueColor } from './panel_page';

/** Until the page has slid in. */
const ARRIVAL = 350;

/** Fetches the conversations whenever the page, or the app, comes to the front. */
function useDmRefresh() {
  // Three conditions gate the fetch: the delay is over, the page has focus and the app is in
  // front. Whenever one of them turns true and the others hold, the effect fetches again.
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isInFront = useAppSelector(isAppInFront);
  const [isReady, setIsReady] = useState(false);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // The delay is null once the page is ready, and retry brings it back by clearing isReady.
  useTimeout(() => setIsReady(true), isReady ? null : ARRIVAL);

  // Status is not set back to loading here, so coming back to the page refreshes it without
  // covering the conversations already shown.
  useEffect(() => {
    if (!isReady || !isFocused || !isInFront) return;
    dispatch(listDms({ includeRequests: true })).then(({ errors }) =>
      setStatus(errors ? 'failed' : 'loaded'),
    );
  }, [dispatch, isReady, isFocused, isInFront]);

  // Fetches nothing itself. Clearing isReady restarts the 350 ms delay, and its end sets isReady
  // again, which runs the effect. Setting only the status would leave the page loading for good.
  function retry() {
    setIsReady(false);
    setStatus('loading');
  }
  return { isReady, status, retry };
}

function RequestStrip({ requests }: { requests: readonly FriendRequest[] }) {
  const dispatch = useAppDispatch();
  return (
    <ScrollView
      contentContainerStyle={styles.strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {requests.map((request) => {
        // A tuple through "as const", so that it can be spread into the three positional arguments
        // of both actions.
        const key = [request.request_type, request.requester_id, request.type_id] as const;
        return (
          <RequestListItem
            item={request}
            key={request.type_id}
            onAccept={() => dispatch(acceptRequest(...key))}
            onDecline={() => dispatch(declineRequest(...key)).then(showReasonIfFailed)}
            requestType="dm"
          />
        );
      })}
    </ScrollView>
  );
}

/** The user's conversations with members of one league, and their invitations into more. */
export function LeagueDmScreen({ leagueId }: { leagueId: string }) {
  const navigation = useAppNavigation();
  const { white } = useAppTheme();
  const color = useLeagueColor(leagueId);
  const { isReady, status, retry } = useDmRefresh();
  const dms = useAppSelector((state) => getLeagueDms(state, leagueId));
  const messageRequests = useAppSelector((state) => getLeagueDmRequests(state, leagueId));
  // Requests count as content: with no conversations but one request, the strip is shown and the
  // invitation to start a conversation is not.
  const isEmpty = dms.length === 0 && messageRequests.length === 0;
  // A failed refresh over stored conversations or requests leaves them in view, with no error
  // page.
  const hasFailed = isEmpty && status === 'failed';
  // Shared by the button in the header and the one in the empty list, so both lead to the creation
  // page for this league.
  const start = () => navigation.navigate('LeagueDmCreationScreen', { leagueId });

  return (
    <PanelPage
      action={
        <IconButton color={white} label="New message" name="create-outline" onPress={start} />
      }
      title="Direct Messages"
    >
      <FlexFill>
        {hasFailed && <FailedView onRetry={retry} />}
        {isReady && !hasFailed && (
          <DmList
            dms={dms}
            isShowEmpty={isEmpty}
            leagueChatPanelId={leagueId}
            onPressStartConversation={start}
            renderHeader={() =>
              messageRequests.length > 0 ? <RequestStrip requests={messageRequests} /> : null
            }
            startConversationCtaColor={color}
          />
        )}
        <DmListLoadingView triggerFadeOut={status !== 'loading'} />
      </FlexFill>
      <OtherLeaguesBanner leagueId={leagueId} />
    </PanelPage>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
});
