import { useState } from 'react';
import { debounce } from '@/utils/time_windows';

/** A tab that was only passed through is not worth coming back to. */
const SETTLING_TIME = 1000;

// For as long as the app runs, so that they outlast the navigators.
const initialLeagueTabKeyRef: { current?: string } = {};
const initialLeagueSubTabKeyRef: { current?: string } = {};

const settleInto = (ref: { current?: string }) =>
  debounce(SETTLING_TIME, (key: string) => {
    ref.current = key;
  });

const createSelectedLeagueTabs = () => ({
  initialLeagueTabKeyRef,
  initialLeagueSubTabKeyRef,
  setSelectedLeagueTab: settleInto(initialLeagueTabKeyRef),
  setSelectedLeagueSubTab: settleInto(initialLeagueSubTabKeyRef),
});

/** The tab and the inner tab last chosen in a league, on which it opens again. */
export const useInitialSelectedLeagueTabs = () => useState(createSelectedLeagueTabs)[0];
