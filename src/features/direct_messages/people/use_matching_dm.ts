import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { createDm, DM_TYPE, type Dm, getDmByMembers } from '@/state/dm';

type Answer = { dm?: Dm | null; errors?: string[] };

/**
 * The conversation of the user with exactly these people. One that was found for other people never
 * counts, not even for a moment: a message would reach somebody it is not meant for.
 */
export function useMatchingDm(userIds: readonly string[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const people = userIds.join();
  const [found, setFound] = useState<{ people: string; dm?: Dm }>();
  const check = useRef<Promise<Answer>>(undefined);

  // Asked again on coming back: meanwhile it may have been made, or left.
  useEffect(() => {
    if (!isFocused) return;
    const asked = people ? dispatch(getDmByMembers(people.split(','))) : undefined;
    check.current = asked;
    asked?.then(({ dm }) => check.current === asked && setFound({ people, dm: dm ?? undefined }));
  }, [dispatch, people, isFocused]);

  const matchingDm = found?.people === people ? found.dm : undefined;
  const type = userIds.length > 1 ? DM_TYPE.GROUP : DM_TYPE.SINGLE;

  /** Waits for a check that is under way, and repeats one that failed. */
  async function find(): Promise<Answer> {
    const checked = await check.current;
    return checked?.errors ? dispatch(getDmByMembers(userIds)) : { dm: checked?.dm };
  }

  async function findOrCreate(): Promise<Answer> {
    const existing = await find();
    return existing.dm || existing.errors ? existing : dispatch(createDm(type.name, userIds));
  }

  return { matchingDm, find, findOrCreate };
}
