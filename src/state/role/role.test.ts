/*
 * Tests roles through the app's own store against the sandbox: the user's standing in seeded
 * channels, the life of a role, the undoing of refused changes and a grant made by someone else.
 * The channels' metadata is loaded before each test, as it brings both the existing roles and the
 * user's own.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getMetadataForChannels } from '@/state/channel';
import { liveSession } from '@/test/live_session';
import * as roles from '.';

const demo = liveSession();
const { dispatch, getState } = appStore;
// Ada moderates the first, is the admin of the second, and a plain member of the third.
const { football, trades, sundays } = SEEDED;
const TYPE = roles.CHANNEL_ROLE_TYPE;

const rolesIn = (channelId: string) => getState().role.possibleRoles[channelId];

beforeEach(() => dispatch(getMetadataForChannels()));

// A plain member has no highest role, because the selector passes over the default one.
it.each([
  [football, 'Moderator', true],
  [trades, 'Admin', true],
  [sundays, undefined, false],
  [SEEDED.basketball, undefined, false],
])('knows the user’s standing in %s', (channelId, highest, mayBan) => {
  expect(roles.getCurrentHighestRole(getState(), channelId)?.name).toBe(highest);
  expect(roles.getHasBanPermission(getState(), channelId)).toBe(mayBan);
});

it('lets an admin make a role, give it rights and holders, and remove it', async () => {
  const { role } = await dispatch(roles.addRole('Scout', TYPE, trades));
  const [id, ben] = [role!.role_id, demo.idOf('ben')];
  // Looks in the sandbox, since assigning and revoking change nothing in the role slice.
  const bensRoles = () => demo.world.channels.get(trades)?.members.get(ben)?.roleIds;
  await dispatch(roles.addRolePermission('topic_pin', id, TYPE, trades));
  await dispatch(roles.addRolePermission('topic_push', id, TYPE, trades));
  await dispatch(roles.removeRolePermission('topic_pin', id, TYPE, trades));
  expect(roles.getCurrentRole(getState(), trades, id)?.permissions).toEqual(['topic_push']);
  // What the store changed ahead of the answers has to equal what the server holds.
  expect(rolesIn(trades)).toEqual(demo.world.channels.get(trades)?.roles);

  await dispatch(roles.assignRole(id, TYPE, trades, ben));
  expect(bensRoles()).toEqual([id]);
  await dispatch(roles.revokeRole(id, TYPE, trades, ben));
  expect(bensRoles()).toEqual([]);
  await dispatch(roles.removeRole(id, TYPE, trades));
  // Back to three roles, without the one made above.
  expect(rolesIn(trades)).toHaveLength(3);
});

it('shows a change at once, and takes it back when it is refused', async () => {
  const before = rolesIn(football);
  // The removal below takes the last permission, because a restored one is appended and so regains
  // its place.
  const { role_id: id, permissions } = before[1];
  // These are only built here. Each reads the store when it is dispatched, after the one before
  // has been undone.
  for (const change of [
    roles.removeRole(id, TYPE, football),
    roles.addRolePermission('channel_edit', id, TYPE, football),
    roles.removeRolePermission(permissions.at(-1)!, id, TYPE, football),
  ]) {
    const outcome = dispatch(change);
    // Checked before the outcome is awaited, while only the start action can have changed the
    // roles.
    expect(rolesIn(football)).not.toEqual(before);
    expect((await outcome).errors).toHaveLength(1);
    expect(rolesIn(football)).toEqual(before);
  }
});

it('gains rights as soon as an admin grants them', async () => {
  await demo.followChannel(sundays);
  const role = `role_id: "${rolesIn(sundays)[1].role_id}", type: "channel", type_id: "${sundays}"`;
  // The grant does not pass through this store, so the right can only arrive as news from the
  // server, hence the wait.
  await demo.askAs(
    'elenafarrow',
    `mutation { assign_role(${role}, user_id: "${demo.idOf('ada')}") }`,
  );
  await waitFor(() => expect(roles.getPermissions(getState(), sundays).topic_pin).toBe(true));
});
