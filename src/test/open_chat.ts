/*
 * Opens a league's chat through the app's own store and socket, and lets ben act on the same world
 * through a GraphQL executor, without a request over the network. The league has to be in the
 * store already, since its id is looked up there by name.
 */
import { DOMAINS } from '@sandbox/domains';
import { Faults } from '@sandbox/server/faults';
import { createGraphQL } from '@sandbox/server/graphql';
import { mainSocket } from '@/core/realtime';
import { appStore } from '@/core/store';
import { CHAT_KEY, getMessages, joinChat, SyncStorage } from '@/state/comment';
import { type DemoSandbox, findLeague } from './demo_session';

/** A league's chat as ada has it open, with ben at the other end. */
export async function openChat({ sandbox: { world } }: DemoSandbox, leagueName: string) {
  const parentId = findLeague(leagueName).league_id;
  // Goes by the order of the map: the first two people of the world have to be ada and ben.
  const [ada, ben] = world.people.values();
  const answer = createGraphQL(DOMAINS, new Faults());

  // This second channel serves to hear `phx_reply`. Its listener is attached before `join`, so the
  // reply can't be missed.
  const watcher = mainSocket.openChannel(`league:${parentId}`);
  const joined = new Promise((resolve) => watcher.on('phx_reply', resolve));
  watcher.join();
  const leave = appStore.dispatch(joinChat('league', parentId));
  await Promise.all([joined, appStore.dispatch(getMessages(parentId))]);
  // The watcher lets go only after `joinChat` was dispatched, the reply has come and the messages
  // are loaded.
  watcher.leave();

  const getEntry = () => SyncStorage.get(CHAT_KEY(parentId));
  return {
    parentId,
    ada,
    ben,
    leave,
    getEntry,
    // Takes the last id as the newest; with no ids it gives undefined.
    getNewest: () => getEntry().comments[getEntry().ids.at(-1)!],
    /** Takes a mutation's field, as in `poll_vote(…) { poll_id }`. */
    async asBen(field: string) {
      const { body } = await answer({ query: `mutation { ${field} }` }, { world, person: ben });
      expect(body).not.toHaveProperty('errors');
    },
  };
}

export type OpenChat = Awaited<ReturnType<typeof openChat>>;
