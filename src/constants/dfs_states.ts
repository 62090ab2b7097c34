import { STATES_LIST } from './us_states';

const CLOSED_STATES = ['AL', 'AZ', 'HI', 'ID', 'IA', 'LA', 'MT', 'NV', 'WA', 'WY'];

/** Each of the 50 states → whether paid picks are allowed there. */
export const DFS_STATES: Readonly<Partial<Record<string, boolean>>> = Object.fromEntries(
  STATES_LIST.filter(({ abbr }) => abbr !== 'DC').map(({ abbr }) => [
    abbr,
    !CLOSED_STATES.includes(abbr),
  ]),
);

/** Where only some kinds of paid picks are offered. */
export const DFS_LIMITED_STATES: readonly unknown[] = ['CO', 'VT'];
