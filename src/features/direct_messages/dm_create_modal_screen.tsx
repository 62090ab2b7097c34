import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  showNetworkActionFailureToastIfNeeded,
  showToast,
  showToastAfterLeaving,
} from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { guid } from '@/platform/random_text';
import { createMessage, PARENT_TYPE } from '@/state/comment';
import type { Dm } from '@/state/dm';
import { AppTextInput } from '@/ui/inputs';
import { useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { openConversation, type Person } from './message_people';
import { ComposePage } from './people/compose_page';
import { ExistingDm } from './people/existing_dm';
import { PeopleField } from './people/name_field';
import { PeopleList } from './people/people_list';
import { useMatchingDm } from './people/use_matching_dm';
import { usePeopleSearch } from './people/use_people_choice';

interface Props {
  selectedUsers?: readonly Person[];
  /** Runs once the conversation is made and the screen has closed. */
  onPressCreate?: () => void;
}

const GREETING_HINT = 'Send a greeting message :)';

/** Starts a conversation with anybody, by a greeting. */
export function DmCreateModalScreen({ selectedUsers, onPressCreate }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const theme = useAppTheme();
  const [creating, setCreating] = useState(false);
  const [message, setMessage] = useState('');
  const search = usePeopleSearch({ selectedUsers, isLocked: creating });
  const { choice, results, isFruitless } = search;
  const { matchingDm, find, findOrCreate } = useMatchingDm(choice.chosenIds);
  const isPreselected = !!selectedUsers?.length;
  const isListShown = !!matchingDm || results.length > 0 || isFruitless;
  /** When only the greeting has failed, the next try makes no second conversation. */
  const begun = useRef<{ people: string; parentId: string; clientId: string }>(undefined);

  async function greet(): Promise<{ errors?: string[] }> {
    const people = choice.chosenIds.join();
    if (begun.current?.people !== people) {
      const created = await findOrCreate();
      if (!created.dm) return { errors: [''], ...created };
      begun.current = { people, parentId: created.dm.dm_id, clientId: guid() };
    }
    const { parentId, clientId } = begun.current;
    return dispatch(
      createMessage({ text: message, clientId, parentId, parentType: PARENT_TYPE.DM }),
    );
  }

  function openExisting(dm: Dm) {
    navigation.goBack();
    openConversation(dm.dm_id);
  }

  async function submit() {
    Keyboard.dismiss();
    if (choice.chosen.length === 0)
      return showToast({ text: 'Please enter who you want to message' });
    setCreating(true);
    if (!message) {
      const existing = await find();
      setCreating(false);
      if (showNetworkActionFailureToastIfNeeded(existing)) return;
      if (!existing.dm) return showToast({ text: 'Please enter a message' });
      return navigation.isFocused() && openExisting(existing.dm);
    }
    if (showNetworkActionFailureToastIfNeeded(await greet())) return setCreating(false);
    if (navigation.isFocused() && matchingDm) openExisting(matchingDm);
    else {
      leaveScreen(navigation);
      showToastAfterLeaving({ icon: 'success', text: 'Message sent' });
    }
    onPressCreate?.();
  }

  return (
    <ComposePage
      action={
        <DefaultHeader.TextButton
          isEarly={choice.chosen.length === 0}
          loading={creating}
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

const styles = StyleSheet.create({
  list: { flex: 1 },
  greeting: { flex: 1, padding: 16, fontSize: 18, textAlignVertical: 'top' },
  covered: { display: 'none' },
});
