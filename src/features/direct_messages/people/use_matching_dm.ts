import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { createDm, DM_TYPE, type Dm, getDmByMembers } from '@/state/dm';

/**
 * The conversation of the user with exactly these people. One that was found for other people never
 * counts, not even for a moment: a message would reach somebody it is not meant for.
 */
export function useMatchingDm(userIds: readonly string[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const people = userIds.join();
  const [found, setFound] = useState<{ people: string; dm?: Dm }>();
  const check = useRef<Promise<Dm | undefined>>(undefined);

  // Asked again on coming back: meanwhile it may have been made, or left.
  useEffect(() => {
    if (!isFocused) return;
    const asked = people
      ? dispatch(getDmByMembers(people.split(','))).then(({ dm }) => dm ?? undefined)
      : undefined;
    check.current = asked;
    asked?.then((dm) => check.current === asked && setFound({ people, dm }));
  }, [dispatch, people, isFocused]);

  const matchingDm = found?.people === people ? found.dm : undefined;
  const type = userIds.length > 1 ? DM_TYPE.GROUP : DM_TYPE.SINGLE;
  const create = () => dispatch(createDm(type.name, userIds));

  /** Waits for a check that is under way. */
  async function findOrCreate(): Promise<{ dm?: Dm; errors?: string[] }> {
    const existing = await check.current;
    return existing ? { dm: existing } : create();
  }

  return { matchingDm, create, findOrCreate };
}
