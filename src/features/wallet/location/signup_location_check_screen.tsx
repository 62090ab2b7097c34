import { useAppDispatch } from '@/core/store';
import { PicksTutorialCarouselContainer } from '@/features/picks/start/picks_tutorial_carousel';
import { setIsPicksInvite } from '@/state/branch';
import { requestPermission } from '@/state/location';
import { setDismissedMap } from '@/state/native_popup';
import { useSending } from '@/ui/hooks';

/** Whoever was invited to picks learns how they work, and is asked for his location, before the app opens. */
export function SignupLocationCheckScreen() {
  const dispatch = useAppDispatch();
  const { loading, send } = useSending();
  const complete = () =>
    send({
      async request() {
        const { permission } = await dispatch(requestPermission());
        if (permission === 'GRANTED') dispatch(setDismissedMap('locationCheckVerified'));
        dispatch(setIsPicksInvite(false));
        return undefined;
      },
    });
  return (
    <PicksTutorialCarouselContainer
      buttonText="CHECK LOCATION"
      loading={loading}
      onComplete={complete}
    />
  );
}
