/*
 * Lets a member write a poll and send it to a chat. One form object holds the question, the
 * options and the switches; edits go through change, which also clears the errors of the last try,
 * and the Create button hands the form to usePollCreation. Once posted, the page closes. A poll
 * that failed is handed to offerBack, whose callback pushes this page again with the form and its
 * failure.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ComposePage } from '@/features/direct_messages/people/compose_page';
import {
  DefaultHeader,
  offerBack,
  pushMain,
  useAppNavigation,
  useClosing,
  useDiscardQuestion,
} from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { RowTextInput } from '@/ui/inputs';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import {
  SectionHeaderRow,
  ValidationMessageBlock,
  ValidationMessageBlockConstants,
} from '@/ui/rows';
import { RoundCheckbox } from '@/ui/switches';
import { useAppTheme } from '@/ui/theme';
import { ChatText } from '../../row/chat_text';
import type { ChatPlace } from '../../types';
import { type FailedPoll, type PollForm, usePollCreation } from './use_poll_creation';

/**
 * An empty option below this index gets no bin icon. findMistake asks for the same number of
 * filled options, so the two have to stay in step.
 */
const FEWEST_OPTIONS = 2;
/**
 * The first of each pair is a field of PollForm, used both to read the switch and to write it
 * through change.
 */
const SWITCHES = [
  ['isSingle', 'Single choice'],
  ['isAnonymous', 'Anonymous votes'],
] as const;

/**
 * Shared by each opening of the page, so its options array must not be altered in place. The edits
 * below build new arrays.
 */
const EMPTY: PollForm = { prompt: '', options: ['', ''], isSingle: false, isAnonymous: false };

interface CreatePollModalProps extends ChatPlace {
  defaultText?: string;
  /** One that was written here before. */
  failed?: FailedPoll;
}

export function CreatePollModal({ defaultText = '', failed, ...place }: CreatePollModalProps) {
  const navigation = useAppNavigation();
  const close = useClosing();
  const theme = useAppTheme();
  // Read on the first render only. The form of a failed poll goes before the default text.
  const [form, setForm] = useState(failed?.form ?? { ...EMPTY, prompt: defaultText });
  const { prompt, options } = form;
  const outcomes = {
    onPosted: close,
    onFailed: (poll: FailedPoll) =>
      offerBack(poll.failure, { thing: 'poll', done: 'posted' }, () =>
        pushMain('CreatePollModal', { ...place, failed: poll }),
      ),
  };
  const creation = usePollCreation(place, outcomes, failed);
  // The default text alone, blank options and flipped switches don't count as written. A poll
  // brought back does, because its page is pushed without a defaultText.
  const isWritten = prompt !== defaultText || options.some((text) => text.trim());
  useDiscardQuestion(isWritten && !creation.loading, { title: 'Discard this poll?' });
  // An object and not a bare number: each request is a new object, so the effect runs even when
  // the same index is asked for twice.
  const [focus, setFocus] = useState<{ index: number }>();
  // Filled by the rows' refs before the effect runs, which is how an option just added can take
  // the focus. React puts null here when a row goes.
  const inputs = useRef<({ focus(): void } | null)[]>([]);
  useEffect(() => {
    if (focus) inputs.current[focus.index]?.focus();
  }, [focus]);

  function change(fields: Partial<PollForm>) {
    // Builds on the form of this render, so fields that change together belong in one call; a
    // second call would undo the first.
    setForm({ ...form, ...fields });
    creation.clearErrors();
  }

  function addOption() {
    change({ options: [...options, ''] });
    // The old length is the new option's index: with two options, the added one is at 2 and reads
    // 'Option 3'.
    setFocus({ index: options.length });
  }

  function renderOption(option: string, index: number) {
    const name = `Option ${index + 1}`;
    const write = (text: string) =>
      change({ options: options.map((old, at) => (at === index ? text : old)) });
    // Goes by position, as two options may have the same text. Those after it move up and are
    // renumbered.
    const remove = () => change({ options: options.filter((_, at) => at !== index) });
    return (
      <RowTextInput
        autoFocus={false}
        backgroundColor={theme.backgroundCard}
        key={index}
        onChangeText={write}
        onPressRightIcon={option ? () => write('') : remove}
        placeholder={name}
        ref={(input) => {
          inputs.current[index] = input;
        }}
        rightIcon={option ? 'close-circle' : index < FEWEST_OPTIONS ? undefined : 'trash-outline'}
        rightIconLabel={`${option ? 'Clear' : 'Remove'} ${name}`}
        style={styles.option}
        value={option}
      />
    );
  }

  return (
    <ComposePage
      action={
        <DefaultHeader.TextButton
          isEarly={!!creation.findMistake(form)}
          loading={creation.loading}
          onPress={() => creation.create(form)}
          text="Create"
        />
      }
      leftContent={<DefaultHeader.CloseButton navigation={navigation} />}
      title="Start a Poll"
    >
      <ValidationMessageBlock
        messages={creation.errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        <SectionHeaderRow title="POLL TOPIC" />
        <RowTextInput
          backgroundColor={theme.backgroundCard}
          blurOnSubmit
          multiline
          onChangeText={(text) => change({ prompt: text })}
          onSubmitEditing={() => setFocus({ index: 0 })}
          placeholder="Ask something"
          returnKeyType="next"
          style={styles.prompt}
          value={prompt}
        />
        <SectionHeaderRow containerStyle={styles.section} title="OPTIONS" />
        {options.map(renderOption)}
        <Touchable onPress={addOption} style={styles.row}>
          <ChatText color={theme.mint} look="strong">
            + Add options
          </ChatText>
        </Touchable>
        {SWITCHES.map(([field, label]) => (
          <Row key={field} style={styles.row}>
            <RoundCheckbox
              accessibilityLabel={label}
              onChange={(value) => change({ [field]: value })}
              value={form[field]}
            />
            <ChatText>{label}</ChatText>
          </Row>
        ))}
        <SafeAreaBottomContainer />
      </ScrollView>
    </ComposePage>
  );
}

const styles = StyleSheet.create({
  prompt: { height: 96, paddingVertical: 12, fontSize: 18, textAlignVertical: 'top' },
  option: { fontSize: 16 },
  section: { marginTop: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 16,
  },
});
