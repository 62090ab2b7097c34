/*
 * Shows the badges of a dozen slots in a row, once in their colours and once disabled; SUPER_FLEX
 * among them brings in a shortened name.
 */
import { SampleRow, type Samples } from '../samples';
import { RosterSlotBadge } from '.';

const SLOTS = ['QB', 'RB', 'WR', 'TE', 'FLEX', 'SUPER_FLEX', 'K', 'DEF', 'PG', 'BN', 'IR', 'TX'];

const Badges = ({ disabled }: { disabled?: boolean }) => (
  <SampleRow>
    {SLOTS.map((slot) => (
      <RosterSlotBadge disabled={disabled} key={slot} slotPosition={slot} />
    ))}
  </SampleRow>
);

export const samples: Samples = {
  Slots: () => <Badges />,
  'Slots that can’t be moved': () => <Badges disabled />,
};
