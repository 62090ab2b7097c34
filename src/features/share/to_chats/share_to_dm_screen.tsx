/*
 * Gathers recipients in two ways, people found by name and existing conversations picked from a
 * list. `next` creates a conversation for each person, joins those ids with the picked ones and
 * opens 'ShareContentScreen' with them. What is typed there comes back through `onType` into
 * `text`, and is handed over again if the user returns here and goes on once more.
 */
import { useState } from 'react';
import { showToast, showToastAfterLeaving } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Person } from '@/features/direct_messages/message_people';
import { ComposePage } from '@/features/direct_messages/people/compose_page';
import { PeopleField } from '@/features/direct_messages/people/name_field';
import { PeopleList } from '@/features/direct_messages/people/people_list';
import { PersonChip } from '@/features/direct_messages/people/person_chip';
import { usePeopleSearch } from '@/features/direct_messages/people/use_people_choice';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { createDm, DM_TYPE, type Dm, getDms, getDmTitle, listDms } from '@/state/dm';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { ShareRequest } from '../share_request';
import { ConversationList } from './conversation_list';

interface Props extends ShareRequest {
  selectedUsers?: readonly Person[];
}

const HINT = 'Enter one or multiple usernames';

/** Chooses the conversations, and the people, that something is shared with. */
export function ShareToDmScreen({ selectedUsers, shareType, shareData, shareParams }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  const dms = useAppSelector(getDms);
  // Whole conversations are kept, not just ids, because the chips need their titles.
  const [selectedDms, setSelectedDms] = useState<readonly Dm[]>([]);
  const [creating, setCreating] = useState(false);
  /** What was written on the next page, before the user came back from it. */
  const [text, setText] = useState('');
  // Locked while conversations are being created, so that the choice on screen stays the one
  // `next` is working on.
  const search = usePeopleSearch({ selectedUsers, isLocked: creating });
  const { choice, results, isFruitless } = search;
  const selectedIds = selectedDms.map((dm) => dm.dm_id);
  const hasRecipients = choice.chosen.length + selectedDms.length > 0;

  useLoadWhenMissing('conversations without requests', (load) =>
    load(listDms({ includeRequests: false })),
  );

  async function next() {
    // The button can be pressed with nobody chosen. That brings a toast and creates nothing.
    if (!hasRecipients) {
      return showToast({ text: 'Please enter who you want to share with' });
    }
    setCreating(true);
    // All are asked for at once, and the outcomes come back in the order of `chosenIds`. The
    // lookup of missed people relies on that order being the same as in `choice.chosen`.
    const opened = await Promise.all(
      choice.chosenIds.map((id) => dispatch(createDm(DM_TYPE.SINGLE.name, [id]))),
    );
    setCreating(false);
    // One failure does not hold up the others. With A and B chosen and no `dm` for B, the toast
    // names B and the share goes on to A.
    const missed = choice.chosen.filter((_, place) => !opened[place].dm);
    if (missed.length > 0) {
      const names = missed.map((person) => person.display_name).join(', ');
      showToastAfterLeaving({ icon: 'error', text: `Unable to share with ${names}` });
    }
    // Somebody may be chosen both by name and by their conversation.
    const dmIds = [...new Set([...opened.flatMap(({ dm }) => dm?.dm_id ?? []), ...selectedIds])];
    // The set removes doubles: d1 and d2 created, d2 and d3 picked, gives d1, d2, d3. Without any
    // id there is nobody to share with. The focus check is for a user who moved elsewhere during
    // the wait and would be pulled to the next page.
    if (dmIds.length === 0 || !navigation.isFocused()) return;
    // Built anew from its three fields, so that `selectedUsers` does not travel on.
    const request = { shareType, shareData, shareParams };
    navigation.navigate('ShareContentScreen', { ...request, dmIds, text, onType: setText });
  }

  // Search results, or word that there are none, take the place of the conversation list, which
  // returns when both are gone. A picked conversation leaves the list and becomes a chip; removing
  // the chip puts it back.
  return (
    <ComposePage
      action={
        <DefaultHeader.TextButton
          isEarly={!hasRecipients}
          loading={creating}
          onPress={next}
          text="Next"
        />
      }
      title="Share To Friends"
    >
      <PeopleField
        autoFocus={!selectedUsers?.length}
        choice={choice}
        isSearching={search.isSearching}
        label={HINT}
        placeholder={hasRecipients ? '' : HINT}
      >
        {selectedDms.map((dm) => (
          <PersonChip
            key={dm.dm_id}
            name={getDmTitle(dm, ownId)}
            onRemove={() => setSelectedDms(selectedDms.filter((other) => other !== dm))}
          />
        ))}
      </PeopleField>
      {results.length > 0 || isFruitless ? (
        <PeopleList
          isFruitless={isFruitless}
          onChoose={choice.add}
          onRetry={search.retry}
          people={results}
        />
      ) : (
        <ConversationList
          dms={dms.filter((dm) => !selectedIds.includes(dm.dm_id))}
          onChoose={(dm) => setSelectedDms([...selectedDms, dm])}
        />
      )}
    </ComposePage>
  );
}
