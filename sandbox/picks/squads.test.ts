/*
 * Seeds a demo world and counts what its squads leave behind: shared entries, a request to ada,
 * and her referrals.
 */
import { DOMAINS } from '../domains';
import { listReferrals } from '../wallet/referrals';
import { createWorld } from '../world';
import { startSquads } from './squads';

test('the demo begins with squads that play, an invitation into another, and friends who were brought', () => {
  const { world, reset, seedAll, stop } = createWorld(DOMAINS, () => undefined);
  reset({ marketPace: 5 });
  seedAll();
  const [ada] = world.people.values();
  // Relies on the order of SQUADS, which startSquads keeps in its answer; the second squad is
  // skipped.
  const [own, , inviting] = startSquads(world);
  world.seedLate('earlier_entries_wanted', {});
  const shared = [...world.parlays.values()].filter(({ league_id: id }) => id === own.league_id);
  expect(shared).toHaveLength(3);
  const asked = [...world.requests.values()].filter(
    ({ requestee_id: id, type_id: squad }) => id === ada.user_id && squad === inviting.league_id,
  );
  expect(asked).toHaveLength(1);
  expect(listReferrals(world, ada.user_id)).toHaveLength(6);
  stop();
});
