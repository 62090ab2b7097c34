/*
 * Checks a poll form, creates the poll and then submits a chat message that carries it. create
 * stops at the first mistake; otherwise useFormSending runs the request and reports to the page
 * through onPosted or onFailed. The order is fixed, because the message needs the id that the new
 * poll gets.
 */
import { Keyboard } from 'react-native';
import type { Failure } from '@/core/api';
import { type Operation, useAppDispatch } from '@/core/store';
import { createPoll } from '@/state/poll';
import { type FormFailure, useFormSending } from '@/ui/hooks';
import { shareRuns } from '@/utils/take_turns';
import { submitMessage } from '../../list/sending';
import type { ChatPlace } from '../../types';

export interface PollForm {
  prompt: string;
  options: readonly string[];
  isSingle: boolean;
  isAnonymous: boolean;
}

function findMistake({ prompt, options }: PollForm) {
  if (!prompt.trim()) return 'Please enter a poll question';
  // Blank options don't count: 'Yes', two spaces and an empty one make one filled option, which is
  // too few.
  const filled = options.filter((option) => option.trim());
  return filled.length < 2 ? 'Please provide at least 2 poll options' : undefined;
}

/** A poll that could not be made. */
export interface FailedPoll {
  form: PollForm;
  failure: FormFailure;
}

interface Outcomes {
  onPosted: () => void;
  /** The page can't tell of it by itself any more. */
  onFailed: (poll: FailedPoll) => void;
}

/**
 * One for the module and not one for each page, so it outlasts a page. Its key holds the chat and
 * the whole form, which makes an edited form another run.
 */
const shared = shareRuns();

/** Nobody sees the poll before its message, which the chat sends like any other. */
const makeAndPost =
  (place: ChatPlace, form: PollForm): Operation<Promise<Partial<Failure>>> =>
  async (dispatch) => {
    const choices = form.options.filter((option) => option !== '');
    const privacy = form.isAnonymous ? 'private' : 'public';
    // The undefined before the spread lets poll be read from an answer that lacks it. The other
    // fields are returned as the failure.
    const { poll, ...failure } = {
      poll: undefined,
      ...(await dispatch(
        createPoll(form.prompt, choices, form.isSingle ? 'single' : null, privacy),
      )),
    };
    if (!poll) return failure;
    const attachment = { type: 'poll', id: poll.poll_id } as const;
    dispatch(submitMessage(place, { text: null, attachment }));
    // Nothing in it means success. The message isn't awaited, so this speaks for the poll alone.
    return {};
  };

export function usePollCreation(
  place: ChatPlace,
  { onPosted, onFailed }: Outcomes,
  failed?: FailedPoll,
) {
  const dispatch = useAppDispatch();
  const { loading, errors, setErrors, send } = useFormSending(failed?.failure);

  function create(form: PollForm) {
    const mistake = findMistake(form);
    if (mistake) return setErrors([mistake]);
    Keyboard.dismiss();
    send({
      request: () =>
        shared(JSON.stringify([place.parentId, form]), () => dispatch(makeAndPost(place, form))),
      onSuccess: onPosted,
      onErrors: (_, failure) => onFailed({ form, failure }),
    });
  }

  return { create, findMistake, loading, errors, clearErrors: () => setErrors([]) };
}
