import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { useUserSearch } from '@/features/invites/use_user_search';
import { idsOf, type Person } from '../message_people';

const TYPING_PAUSE = 100;

interface Options {
  selectedUsers?: readonly Person[];
  /** While something is being done for those chosen, they stay who they are. */
  isLocked: boolean;
}

/** Who is chosen so far, in order, and what has been typed to find the next. */
export function usePeopleChoice({ selectedUsers = [], isLocked }: Options) {
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  const [chosen, setChosen] = useState(selectedUsers.filter((person) => person.user_id));
  const [text, setText] = useState('');
  const chosenIds = idsOf(chosen);

  function change(people: Person[]) {
    if (isLocked) return;
    setChosen(people);
    setText('');
  }

  return {
    chosen,
    chosenIds,
    text,
    setText,
    add: (person: Person) => change([...chosen, person]),
    remove: (person: Person) => change(chosen.filter((other) => other !== person)),
    canBeChosen: ({ user_id: id }: Person) => id !== ownId && !chosenIds.includes(id),
  };
}

export type PeopleChoice = ReturnType<typeof usePeopleChoice>;

/** A choice among all users, whom the server finds by name. */
export function usePeopleSearch(options: Options) {
  const choice = usePeopleChoice(options);
  const { users, isSearching, retry } = useUserSearch(choice.text, TYPING_PAUSE);
  const results = users.filter(choice.canBeChosen);
  const isFruitless = !!choice.text && !isSearching && results.length === 0;
  return { choice, results, isSearching, isFruitless, retry };
}
