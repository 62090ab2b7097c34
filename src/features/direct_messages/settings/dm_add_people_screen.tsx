/*
 * Searches users by a typed name, and passes the pressed one to the opener's callback before going
 * back. The typed text becomes the sought name, which drives the search; its results, less the
 * people to leave out, go to the shared list. Until something is typed, a hint stands in the
 * list's place.
 */
import { useState } from 'react';
import { useUserSearch } from '@/features/invites/use_user_search';
import { useAppNavigation } from '@/navigation';
import { EmptyView } from '@/ui/feedback';
import type { Person } from '../message_people';
import { ComposePage } from '../people/compose_page';
import { NameField } from '../people/name_field';
import { PeopleList } from '../people/people_list';

const TYPING_PAUSE = 300;

interface Props {
  onSelect?: (person: Person) => void;
  /** Who is not offered. */
  filterUserIds?: readonly string[];
}

/** Finds one user, and hands them back to whoever opened it. */
export function DmAddPeopleScreen({ onSelect, filterUserIds = [] }: Props) {
  const navigation = useAppNavigation();
  // An emptied input leaves the last results standing.
  const [sought, setSought] = useState('');
  const { users, isSearching, retry } = useUserSearch(sought, TYPING_PAUSE);

  function choose(person: Person) {
    // Not awaited: an invitation started by this callback goes on while the screen closes.
    onSelect?.(person);
    navigation.goBack();
  }

  // People are filtered after the search, so if the only match is already excluded, the list is
  // empty and counts as fruitless. Passing merely "not searching" is enough, because the list
  // ignores it while it has rows.
  return (
    <ComposePage title="Find People">
      <NameField
        autoFocus
        isSearching={isSearching}
        keyboardType="twitter"
        label="Enter username"
        onChangeText={(text) => text && setSought(text)}
      />
      {sought ? (
        <PeopleList
          isFruitless={!isSearching}
          onChoose={choose}
          onRetry={retry}
          people={users.filter((user) => !filterUserIds.includes(user.user_id))}
        />
      ) : (
        <EmptyView icon="person-add-outline" title="Type a name to find somebody" />
      )}
    </ComposePage>
  );
}
