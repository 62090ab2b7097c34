/*
 * Fetches a profile and keeps the answer in the component's own state, together with a flag for
 * failure. Gaining focus starts a fetch, and callers can start more through reload; a counter lets
 * only the newest one write its answer.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { getProfile, type Profile } from '@/state/profile';
import { useSyncedRef } from '@/ui/hooks';

/** Somebody's profile, fetched whenever the screen comes to the front. A failure keeps what is shown. */
export function useProfile(userId: string, channelId?: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [answer, setAnswer] = useState<{ profile?: Profile; hasFailed?: boolean }>({});
  const newest = useRef(0);

  async function reload() {
    newest.current += 1;
    const turn = newest.current;
    const outcome = await dispatch(getProfile(userId, { channelId }));
    // If fetch 1 answers after fetch 2 has begun, 1 is not 2 and the answer is dropped, so a slow
    // old profile cannot replace a newer one.
    if (turn !== newest.current) return;
    // hasFailed is set only when there is no profile to show, so a failed refresh goes unmarked.
    if (outcome.errors) setAnswer(({ profile }) => ({ profile, hasFailed: !profile }));
    else setAnswer({ profile: outcome.profile });
  }

  // reload is a new function on each render. As a dependency of the effect it would start another
  // fetch after each answer, so the effect reaches it through a ref.
  const latestReloadRef = useSyncedRef(reload);
  useEffect(() => {
    if (isFocused) latestReloadRef.current();
  }, [isFocused, latestReloadRef]);

  return { ...answer, reload };
}
