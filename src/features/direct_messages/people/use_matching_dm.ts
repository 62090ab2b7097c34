import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { createDm, DM_TYPE, type Dm, getDmByMembers } from '@/state/dm';

/**
 * The conversation of the user with exactly these people. One that was found for other people never
 * counts, not even for a moment: a message would reach somebody it is not meant for.
 */
export function useMatchingDm(userIds: readonly string[]) {
  const dispatch = useAppDispatch();
  const people = userIds.join();
  const [found, setFound] = useState<{ people: string; dm?: Dm }>();
  const check = useRef<Promise<Dm | undefined>>(undefined);

  useEffect(() => {
    const asked = people
      ? dispatch(getDmByMembers(people.split(','))).then(({ dm }) => dm ?? undefined)
      : undefined;
    check.current = asked;
    asked?.then((dm) => check.current === asked && setFound({ people, dm }));
  }, [dispatch, people]);

  const matchingDm = found?.people === people ? found.dm : undefined;
  const type = userIds.length > 1 ? DM_TYPE.GROUP : DM_TYPE.SINGLE;
  const create = () => dispatch(createDm(type.name, userIds));

  /** Waits for a check that is under way. What it creates is the match from then on. */
  async function findOrCreate(): Promise<{ dm?: Dm; errors?: string[] }> {
    const existing = matchingDm ?? (await check.current);
    if (existing) return { dm: existing };
    const outcome = await create();
    if (outcome.dm) setFound({ people, dm: outcome.dm });
    return outcome;
  }

  return { matchingDm, create, findOrCreate };
}
