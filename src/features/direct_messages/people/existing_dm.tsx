import type { Dm } from '@/state/dm';
import { SectionHeaderRow } from '@/ui/rows';
import { DmListItem } from '../dm_list_item';

/** Offers the conversation that the chosen people have already. */
export function ExistingDm({ dm, onPress }: { dm?: Dm; onPress: (dm: Dm) => void }) {
  if (!dm) return null;
  return (
    <>
      <SectionHeaderRow title="EXISTING DM" />
      <DmListItem dm={dm} onPress={() => onPress(dm)} />
    </>
  );
}
