import { useState } from 'react';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { getAllVotes, type Poll, unvote, vote } from '@/state/poll';
import { useLocalCopy, useSyncedRef } from '@/ui/hooks';
import { PollOptionRow, VoteOptionRow } from '@/ui/options';
import { unescapeGraphqlString } from '@/utils/escapes';
import { sumBy } from '@/utils/numbers';
import { type Voters, VotersSheet } from './voters_sheet';

/** The counts as they will be once the server has the user's choices. */
function getCounts(
  { votes, user_votes: recorded, choices_order: order }: Poll,
  own: readonly string[],
) {
  const count = (id: string) =>
    (votes?.[id] ?? 0) + Number(own.includes(id)) - Number(recorded?.includes(id) ?? false);
  return (order ?? []).map((id) => ({ id, count: count(id) }));
}

interface PollChoicesProps {
  poll: Poll;
  /** The message that carries the poll, and its chat. */
  messageId: string;
  parentId: string;
  isSingle: boolean;
  /** Only a poll with a single choice can be closed. */
  isClosed?: boolean;
  onVoted?: () => void;
}

/** A poll's rows: a vote shows at once, and turns back if it is refused. */
export function PollChoices({ poll, messageId, parentId, isSingle, ...props }: PollChoicesProps) {
  const dispatch = useAppDispatch();
  const recorded = poll.user_votes ?? [];
  const [own, setOwn] = useLocalCopy(recorded, recorded.join());
  // By the time of a failure the server may have more: another vote, or this one, its answer lost.
  const latestRecordedRef = useSyncedRef(recorded);
  const [voters, setVoters] = useState<Voters>();
  const [showsVoters, setShowsVoters] = useState(false);
  const OptionRow = isSingle ? VoteOptionRow : PollOptionRow;
  const counts = getCounts(poll, own);
  const total = sumBy(counts, ({ count }) => count);
  const getText = (id: string) => unescapeGraphqlString(poll.choices[id] ?? '');

  async function toggle(id: string) {
    const others = isSingle ? [] : own.filter((choice) => choice !== id);
    const isTakenBack = own.includes(id);
    setOwn(isTakenBack ? others : [...others, id]);
    // A single vote moves by itself: the server takes it from where it was.
    const ballot = [id, poll.poll_id, parentId, messageId] as const;
    const outcome = isTakenBack
      ? await dispatch(unvote(...ballot))
      : await dispatch(vote(...ballot));
    if (showReasonIfFailed(outcome)) setOwn(latestRecordedRef.current);
    else props.onVoted?.();
  }

  async function showVoters(choiceId: string) {
    const outcome = await dispatch(getAllVotes(poll.poll_id));
    if (!outcome || outcome.errors) return showReasonIfFailed(outcome);
    setVoters({ choiceId, option: getText(choiceId), votes: outcome.data });
    setShowsVoters(true);
  }

  return (
    <>
      {counts.map(({ id, count }) => (
        <OptionRow
          disabled={props.isClosed}
          id={id}
          isPublic={poll.metadata?.privacy === 'public'}
          key={id}
          numVotes={String(count)}
          onPress={() => toggle(id)}
          percentVote={total && count / total}
          selected={own.includes(id)}
          text={getText(id)}
          votesPress={showVoters}
        />
      ))}
      {voters && (
        <VotersSheet {...voters} isVisible={showsVoters} onClose={() => setShowsVoters(false)} />
      )}
    </>
  );
}
