/*
 * Shows the pinned messages of one league under a header, or the squad's invitation while there is
 * one. The screen settles which league is meant, then a child keyed by that league runs the hook,
 * which fetches the list and hands it to the view. The hook also joins the league's realtime
 * channel, but takes its events only as signals to fetch again and not as data.
 */
import { useEffect, useState } from 'react';
import { mainSocket } from '@/core/realtime';
import { useAppDispatch } from '@/core/store';
import { SquadInvite } from '@/features/picks/squads/squad_invite';
import { DefaultHeader, LEAGUE_HEADER_HEIGHT, useAppNavigation } from '@/navigation';
import { type Comment, pinnedMessages } from '@/state/comment';
import { FailedView, LoadingView } from '@/ui/feedback';
import { FlexFill } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { useSelectedSquadLeagueId, useSquadInvitation } from '../panel/use_selected_squad';
import { PinnedMessagesView } from './pinned_messages_view';

const CHANGES = ['message_updated', 'message_deleted', 'reaction_created', 'reaction_deleted'];

/** The pinned messages may be far older than the cached ones, so they are fetched at each change. */
function usePinnedComments(leagueId: string) {
  const dispatch = useAppDispatch();
  const [comments, setComments] = useState<readonly Comment[]>();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    // A failed first load parks the effect, and the cleanup has left the channel by then. A retry
    // clears the flag, which joins and loads afresh.
    if (hasFailed) return;
    let latest = 0;
    let hasLoaded = false;
    async function load() {
      latest += 1;
      const turn = latest;
      const outcome = await dispatch(pinnedMessages(leagueId));
      // Several events in a row start loads that overlap. Only the answer to the last one started
      // counts.
      if (turn !== latest) return;
      // Once a list has been shown, a failed refresh keeps it. Only a failed first load brings up
      // the retry view.
      if (outcome.errors) return hasLoaded || setHasFailed(true);
      hasLoaded = true;
      setComments(outcome.messages);
    }
    const channel = mainSocket.openChannel(`league:${leagueId}`);
    for (const event of CHANGES) channel.on(event, load);
    channel.join();
    load();
    return () => {
      // Outdates a load still under way, so that its answer sets nothing after an unmount or a
      // change of league.
      latest += 1;
      channel.leave();
    };
  }, [dispatch, leagueId, hasFailed]);
  return { comments, hasFailed, retry: () => setHasFailed(false) };
}

/** Without a league, those of the selected squad; an invitation may select another one meanwhile. */
export function PinnedCommentsScreen(props: { leagueId?: string | null }) {
  const navigation = useAppNavigation();
  const { backgroundCard, backgroundDark } = useAppTheme();
  const squad = useSelectedSquadLeagueId();
  // An empty string falls back to the squad too, as null does.
  const leagueId = props.leagueId || squad.leagueId;
  const invitation = useSquadInvitation(leagueId);
  return (
    <FlexFill style={{ backgroundColor: backgroundDark }}>
      <DefaultHeader.Component
        backgroundColor={backgroundCard}
        disableSafeArea
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        style={{ height: LEAGUE_HEADER_HEIGHT }}
        title="Pinned Messages"
      />
      {invitation ? (
        <SquadInvite leagueId={leagueId} />
      ) : (
        <PinnedComments key={leagueId} leagueId={leagueId} />
      )}
    </FlexFill>
  );
}

function PinnedComments({ leagueId }: { leagueId: string }) {
  const { comments, hasFailed, retry } = usePinnedComments(leagueId);
  if (!comments) return hasFailed ? <FailedView onRetry={retry} /> : <LoadingView />;
  return <PinnedMessagesView leagueId={leagueId} pinnedComments={comments} />;
}
