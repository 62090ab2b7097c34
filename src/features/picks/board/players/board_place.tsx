import { createContext, type ReactNode, use } from 'react';
import { DFS_LIMITED_STATES } from '@/constants/dfs_states';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import type { PlaceOfPlay } from '@/rules/picks';
import { getIsLocationBlocked } from '@/state/dfs';
import { getCachedUserLocation } from '@/state/location';

interface BoardPlace {
  place?: PlaceOfPlay;
  /** Only some kinds of lines are offered there. */
  isLimited: boolean;
  /** Picks aren't offered there at all. */
  isBlocked: boolean;
}

const Context = createContext<BoardPlace>({ isLimited: false, isBlocked: false });

/** Reads once for all cards where the user is. */
export function BoardPlaceProvider({ children }: { children: ReactNode }) {
  const place = useAppSelectorShallowEqual(getCachedUserLocation);
  const isBlocked = useAppSelector(getIsLocationBlocked);
  const isLimited = DFS_LIMITED_STATES.includes(place.state ?? '');
  return <Context value={{ place, isLimited, isBlocked }}>{children}</Context>;
}

export const useBoardPlace = () => use(Context);
