/*
 * Lets the user choose people and write a greeting, then finds or makes the conversation with them
 * and sends the greeting into it. The chosen people drive both the search and the lookup of a
 * conversation they already have, which is offered above the results. Pressing CREATE first needs
 * somebody chosen; without a text it only looks for an existing conversation, and with one it runs
 * the greeting in two steps, conversation first and message second. When that fails, the user is
 * offered this screen again with the people, the text and whatever step had already succeeded.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Failure } from '@/core/api';
import { showToast, showToastAfterLeaving } from '@/core/message_bus';
import { useAppStore } from '@/core/store';
import {
  DefaultHeader,
  offerBack,
  pushMain,
  useAppNavigation,
  useClosing,
  useDiscardQuestion,
} from '@/navigation';
import { guid } from '@/platform/random_text';
import { createMessage, PARENT_TYPE } from '@/state/comment';
import type { Dm } from '@/state/dm';
import { keepTypedText } from '@/state/ui';
import { useSending } from '@/ui/hooks';
import { AppTextInput } from '@/ui/inputs';
import { useAppTheme } from '@/ui/theme';
import { openConversation, type Person } from './message_people';
import { ComposePage } from './people/compose_page';
import { ExistingDm } from './people/existing_dm';
import { PeopleField } from './people/name_field';
import { PeopleList } from './people/people_list';
import { useMatchingDm } from './people/use_matching_dm';
import { usePeopleSearch } from './people/use_people_choice';

/**
 * Handed over as a parameter when the screen is pushed again after a failure, so that the new
 * screen can start where the old one stopped.
 */
interface FailedGreeting {
  message: string;
  /** When only the greeting has failed, the next try makes no second conversation. */
  begun?: { people: string; parentId: string; text: string; clientId: string };
}

interface Props {
  selectedUsers?: readonly Person[];
  /** What was written here before, and could not be sent. */
  failed?: FailedGreeting;
  /** Runs once the conversation is made and the screen has closed. */
  onPressCreate?: () => void;
}

const GREETING_HINT = 'Send a greeting message :)';

/** Starts a conversation with anybody, by a greeting. */
export function DmCreateModalScreen({ selectedUsers, failed, onPressCreate }: Props) {
  const { dispatch, getState } = useAppStore();
  const navigation = useAppNavigation();
  const close = useClosing();
  const theme = useAppTheme();
  const { loading, send } = useSending();
  const [message, setMessage] = useState(failed?.message ?? '');
  const [chosenDm, setChosenDm] = useState<Dm>();
  // Whitespace alone does not count as written. Choosing an existing conversation clears this too,
  // because the text then goes along with the user and nothing is lost by leaving.
  const isUnsent = !!message.trim() && !loading && !chosenDm;
  useDiscardQuestion(isUnsent, { title: 'Discard this message?' });
  const search = usePeopleSearch({ selectedUsers, isLocked: loading });
  const { choice, results, isFruitless } = search;
  const { matchingDm, find, findOrCreate } = useMatchingDm(choice.chosenIds);
  const isPreselected = !!selectedUsers?.length;
  // While this holds, the greeting input is hidden by a style and not unmounted, and the list
  // takes its room.
  const isListShown = !!matchingDm || results.length > 0 || isFruitless;
  // A ref and not state, since greet writes it between its awaits and reads it again at once, and
  // no part of the page is drawn from it.
  const begun = useRef(failed?.begun);

  // Runs the two steps and remembers the first. With ids 7 and 9 chosen the key is "7,9": if the
  // message fails, a second try with the same key skips findOrCreate and goes straight to the
  // message. Choosing other people changes the key, so a conversation is looked up or made again.
  async function greet(): Promise<Partial<Failure>> {
    const people = choice.chosenIds.join();
    if (begun.current?.people !== people) {
      const created = await findOrCreate();
      // The spread comes last, so that errors reported by findOrCreate replace the default. Either
      // way the caller gets errors when there is no conversation.
      if (!created.dm) return { errors: [''], ...created };
      // Stored before the message is sent; set any later, a failed message would leave no trace of
      // the conversation made for it.
      begun.current = { people, parentId: created.dm.dm_id, text: message, clientId: guid() };
    }
    // An id stands for one message: by the old one, other words would count as sent already.
    if (begun.current.text !== message)
      begun.current = { ...begun.current, text: message, clientId: guid() };
    // Text and id are taken from the same record, so a repeated try with unchanged words carries
    // the same clientId.
    const { text, parentId, clientId } = begun.current;
    return dispatch(createMessage({ text, clientId, parentId, parentType: PARENT_TYPE.DM }));
  }

  // Goes back first, so that this screen does not stay beneath the conversation.
  function leadTo(dm: Dm) {
    navigation.goBack();
    openConversation(dm.dm_id);
  }
  // Lets the effect below call the latest leadTo without listing it as a dependency. The function
  // is new on each render and would otherwise run the effect again.
  const leadOn = useEffectEvent(leadTo);
  // Leaving waits for the render in which chosenDm is set. By then isUnsent is false, and the
  // discard question has been told so before goBack runs.
  useEffect(() => {
    if (chosenDm) leadOn(chosenDm);
  }, [chosenDm]);

  /** What was written goes along. */
  function openExisting(dm: Dm) {
    // Text already kept for that conversation goes first: "Hi" held and "there" written here
    // become "Hi there". With no message written, the kept text is left as it is.
    const held = getState().ui.typedTexts[dm.dm_id];
    if (message) dispatch(keepTypedText(dm.dm_id, [held, message].filter(Boolean).join(' ')));
    setChosenDm(dm);
  }

  function submit() {
    Keyboard.dismiss();
    if (choice.chosen.length === 0) showToast({ text: 'Please enter who you want to message' });
    else if (!message)
      send({
        request: find,
        // A lookup that succeeds may still find nothing. Then a new conversation would be needed,
        // and that takes a greeting.
        onSuccess({ dm }, isHere) {
          if (!dm) showToast({ text: 'Please enter a message' });
          else if (isHere) leadTo(dm);
        },
      });
    else
      send({
        request: greet,
        onErrors(_, failure) {
          // The people chosen by now replace the ones the screen was opened with, and
          // onPressCreate goes along so that a later success still runs it.
          const written = { selectedUsers: choice.chosen, onPressCreate };
          offerBack(failure, { thing: 'message', done: 'sent' }, () =>
            pushMain('DmCreateModalScreen', {
              ...written,
              failed: { message, begun: begun.current },
            }),
          );
        },
        // matchingDm is the one known when CREATE was pressed. Only a user who is still here is
        // led into it; otherwise the screen closes and a toast tells of the success. onPressCreate
        // runs in both cases.
        onSuccess(_, isHere) {
          if (isHere && matchingDm) leadTo(matchingDm);
          else {
            close();
            showToastAfterLeaving({ icon: 'success', text: 'Message sent' });
          }
          onPressCreate?.();
        },
      });
  }

  return (
    <ComposePage
      action={
        <DefaultHeader.TextButton
          isEarly={choice.chosen.length === 0}
          loading={loading}
          onPress={submit}
          text="CREATE"
        />
      }
      leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
      title="New Message"
    >
      <PeopleField
        autoFocus={!isPreselected}
        choice={choice}
        hasBackspace
        isSearching={search.isSearching}
        label="Enter one or multiple usernames"
      />
      {isListShown && (
        <View style={styles.list}>
          <PeopleList
            header={<ExistingDm dm={matchingDm} onPress={openExisting} />}
            isFruitless={isFruitless}
            onChoose={choice.add}
            onRetry={search.retry}
            people={results}
          />
        </View>
      )}
      <AppTextInput
        accessibilityLabel={GREETING_HINT}
        autoCapitalize="sentences"
        autoCorrect
        autoFocus={isPreselected}
        multiline
        onChangeText={setMessage}
        placeholder={GREETING_HINT}
        style={[styles.greeting, { color: theme.primaryText }, isListShown && styles.covered]}
        value={message}
      />
    </ComposePage>
  );
}

/**
 * Both the list and the greeting ask for the free height, so the covered style must come last in
 * the input's array to take it out of the layout.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  greeting: { flex: 1, padding: 16, fontSize: 18, textAlignVertical: 'top' },
  covered: { display: 'none' },
});
