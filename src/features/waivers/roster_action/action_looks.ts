/*
 * Maps each roster action to its icons and theme colour, from which the action button picks; a new
 * action must get an entry here, as the record covers the whole union.
 */
import type { IconName } from '@/ui/icons';
import type { RosterAction } from './decide_roster_action';

interface ActionLook {
  /** Inside a frame, and with a circle of its own. */
  icon: IconName;
  circled: IconName;
  color: 'salmon' | 'aqua' | 'yellow' | 'green';
}

export const ACTION_LOOKS: Record<RosterAction, ActionLook> = {
  drop: { icon: 'remove', circled: 'remove-circle', color: 'salmon' },
  trade: { icon: 'swap-horizontal', circled: 'swap-horizontal', color: 'aqua' },
  claim: { icon: 'time', circled: 'add-circle', color: 'yellow' },
  claimed: { icon: 'checkmark', circled: 'add-circle', color: 'yellow' },
  add: { icon: 'add', circled: 'add-circle', color: 'green' },
};
