import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getAllVotes, type Poll, unvote, vote } from '@/state/poll';
import { useLocalCopy } from '@/ui/hooks';
import { PollOptionRow, VoteOptionRow } from '@/ui/options';
import { unescapeGraphqlString } from '@/utils/escapes';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import type { CardProps } from '../types';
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

function PollCard({
  poll,
  messageId,
  parentId,
}: {
  poll: Poll;
  messageId: string;
  parentId: string;
}) {
  const dispatch = useAppDispatch();
  const recorded = poll.user_votes ?? [];
  const [own, setOwn] = useLocalCopy(recorded, recorded.join());
  const [voters, setVoters] = useState<Voters>();
  const [showsVoters, setShowsVoters] = useState(false);
  const isSingle = poll.metadata?.poll_type === 'single';
  const OptionRow = isSingle ? VoteOptionRow : PollOptionRow;
  const counts = getCounts(poll, own);
  const total = counts.reduce((sum, { count }) => sum + count, 0);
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
    if (showNetworkActionFailureToastIfNeeded(outcome)) setOwn(recorded);
  }

  async function showVoters(choiceId: string) {
    const outcome = await dispatch(getAllVotes(poll.poll_id));
    if (!outcome || outcome.errors) return showNetworkActionFailureToastIfNeeded(outcome);
    setVoters({ choiceId, option: getText(choiceId), votes: outcome.data });
    setShowsVoters(true);
  }

  return (
    <CardFrame>
      <ChatText look="title">{poll.prompt}</ChatText>
      <ChatText isQuiet look="note" style={styles.rule}>
        {isSingle ? 'You can only choose 1 option' : 'You may choose more than 1 option'}
      </ChatText>
      {counts.map(({ id, count }) => (
        <OptionRow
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
    </CardFrame>
  );
}

/** A poll in a message. The store's copy of it follows everybody's votes. */
export function ChatPoll({ data, comment }: CardProps<Poll>) {
  const poll = useAppSelector((state) => state.poll.pollsMap[data.poll_id]) ?? data;
  const { message_id: messageId, parent_id: parentId } = comment;
  return poll.prompt && messageId && parentId ? (
    <PollCard {...{ poll, messageId, parentId }} />
  ) : null;
}

const styles = StyleSheet.create({ rule: { marginBottom: 4 } });
