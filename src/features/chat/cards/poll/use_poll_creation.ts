import { useRef } from 'react';
import { Keyboard } from 'react-native';
import type { Failure } from '@/core/api';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { guid } from '@/platform/random_text';
import { createMessage } from '@/state/comment';
import { getTopicParentData } from '@/state/inbox';
import { createPoll } from '@/state/poll';
import { useSending } from '@/ui/hooks';
import type { ChatPlace } from '../../types';

export interface PollForm {
  prompt: string;
  options: readonly string[];
  isSingle: boolean;
  isAnonymous: boolean;
}

function findMistake({ prompt, options }: PollForm) {
  if (!prompt.trim()) return 'Please enter a poll question';
  const filled = options.filter((option) => option.trim());
  return filled.length < 2 ? 'Please provide at least 2 poll options' : undefined;
}

/** A poll that could not be posted, and all that its next try has to know. */
export interface FailedPoll {
  form: PollForm;
  failure: Failure;
  made?: { form: PollForm; pollId: string; clientId: string };
}

interface Outcomes {
  onPosted: () => void;
  /** It has failed after the user has left, who may want to go on with it. */
  onLeft: (poll: FailedPoll) => void;
}

/** Makes a poll and posts it. If only the posting failed, the same form posts the same poll again. */
export function usePollCreation(
  { chatType, parentId }: ChatPlace,
  { onPosted, onLeft }: Outcomes,
  failed?: FailedPoll,
) {
  const dispatch = useAppDispatch();
  const topic = useAppSelector((state) => getTopicParentData(state, parentId));
  const { loading, errors, setErrors, send } = useSending(failed?.failure);
  const made = useRef(failed?.made);

  async function makeAndPost(form: PollForm) {
    if (made.current?.form !== form) {
      const choices = form.options.filter((option) => option !== '');
      const privacy = form.isAnonymous ? 'private' : 'public';
      const outcome = await dispatch(
        createPoll(form.prompt, choices, form.isSingle ? 'single' : null, privacy),
      );
      if (outcome.errors) return outcome;
      made.current = { form, pollId: outcome.poll.poll_id, clientId: guid() };
    }
    Keyboard.dismiss();
    return dispatch(
      createMessage({
        text: '',
        clientId: made.current.clientId,
        parentId,
        parentType: chatType,
        channelId: topic.channel_id,
        shardMin: topic.shard_min,
        shardMax: topic.shard_max,
        attachment: { type: 'poll', id: made.current.pollId },
      }),
    );
  }

  function create(form: PollForm) {
    const mistake = findMistake(form);
    if (mistake) setErrors([mistake]);
    else
      send({
        request: () => makeAndPost(form),
        onSuccess: onPosted,
        onLeft: (failure) => onLeft({ form, failure, made: made.current }),
      });
  }

  return { create, findMistake, loading, errors, clearErrors: () => setErrors([]) };
}
