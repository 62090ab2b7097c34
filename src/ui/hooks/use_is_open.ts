import {
  NavigationContainerRefContext,
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { use } from 'react';
import { useIsMounted } from './use_is_mounted';

type State = NavigationState | PartialState<NavigationState>;

const holds = ({ routes }: State, page: string): boolean =>
  routes.some(({ key, state }) => key === page || (!!state && holds(state, page)));

/** For what comes later: tells whether the view is there, and not on a page that is sliding away. */
export function useIsOpen(): () => boolean {
  const isMountedRef = useIsMounted();
  const container = use(NavigationContainerRefContext);
  const page = use(NavigationRouteContext)?.key;
  return () => {
    const state = page && container?.getRootState();
    return isMountedRef.current && (!state || holds(state, page));
  };
}
