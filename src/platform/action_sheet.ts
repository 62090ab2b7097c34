import type { ActionSheet } from './action_sheet_types';

/** Shows the system's own list of actions, and tells whether there is one: only iOS has it. */
export function showSystemActionSheet(_sheet: ActionSheet): boolean {
  return false;
}
