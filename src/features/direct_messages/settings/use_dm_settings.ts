/*
 * Loads the members and the notification setting of a conversation, and changes both. The status
 * is the trigger of a load as well as its result: setting it to loading makes the effect run,
 * which is all that a retry does. Changes show before the server has answered: the switch follows
 * an unsaved choice, and an invited person gets a row at once.
 */
import { useEffect, useState } from 'react';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { addMember, getDmMembers, getDmSettings, updateDmPreference } from '@/state/dm';
import { debounce } from '@/utils/time_windows';
import type { Person } from '../message_people';

const TOGGLING_PAUSE = 500;

export interface Member extends Person {
  is_owner?: boolean;
  /** Of an invitation made on this visit. */
  status?: 'loading' | 'done' | 'error';
}

/** A conversation's members and the user's own notification switch, and the ways to change them. */
export function useDmSettings(dmId: string) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [members, setMembers] = useState<readonly Member[]>([]);
  const [isSavedOn, setIsSavedOn] = useState(false);
  // An object rather than a boolean, so that two presses with the same value can still be told
  // apart.
  const [unsaved, setUnsaved] = useState<{ isOn: boolean }>();

  useEffect(() => {
    if (status !== 'loading') return;
    // Both are asked at once, and an error in either fails the whole load. What the other one
    // brought is kept all the same.
    const answers = Promise.all([dispatch(getDmMembers(dmId)), dispatch(getDmSettings(dmId))]);
    answers.then(([list, own]) => {
      setMembers(list.members ?? []);
      setIsSavedOn(!!own.dmMember?.allow_pn);
      setStatus(list.errors || own.errors ? 'failed' : 'loaded');
    });
  }, [dispatch, dmId, status]);

  // It outlives the screen, so a change just before leaving is saved too. A refused one goes back.
  const [save] = useState(() =>
    debounce(TOGGLING_PAUSE, async (choice: { isOn: boolean }) => {
      const outcome = await dispatch(updateDmPreference(dmId, choice.isOn, true));
      if (!showNetworkActionFailureToastIfNeeded(outcome)) setIsSavedOn(choice.isOn);
      // Forgets the choice only if no newer one has been made. If "off" is pressed while "on" is
      // being saved, the answer to "on" leaves "off" standing until its own save ends.
      setUnsaved((latest) => (latest === choice ? undefined : latest));
    }),
  );

  function setNotifying(isOn: boolean) {
    const choice = { isOn };
    // State and save must get the same object, because the save compares by identity.
    setUnsaved(choice);
    save(choice);
  }

  async function invite(person: Person) {
    const row: Member = { ...person, status: 'loading' };
    setMembers((rows) => [row, ...rows]);
    const { errors } = await dispatch(addMember(dmId, [person.user_id]));
    const answered: Member = { ...person, status: errors ? 'error' : 'done' };
    // Finds the row by identity, not by user id. If a reload has replaced the list meanwhile,
    // nothing matches and the answer is dropped.
    setMembers((rows) => rows.map((other) => (other === row ? answered : other)));
  }

  // `??` lets an unsaved "off" win over a saved "on"; `||` would not.
  const isNotifying = unsaved?.isOn ?? isSavedOn;
  return { status, retry: () => setStatus('loading'), members, invite, isNotifying, setNotifying };
}
