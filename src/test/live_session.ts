import { findPerson } from '@sandbox/accounts/contacts';
import { createToken } from '@sandbox/accounts/tokens';
import type { Setup } from '@sandbox/domain';
import { getChannelEvents, getLeagueEvents, getUserEvents } from '@/app/socket_events';
import { mainSocket } from '@/core/realtime';
import { appStore, type StoreAction } from '@/core/store';
import { endSession } from '@/state/session';
import { type DemoSandbox, startDemoSession } from './demo_session';

type Hear = (action: StoreAction) => unknown;

/** How to leave what the test itself follows, without a view. */
const leavings: (() => void)[] = [];

const follow = (
  topic: string,
  events: ReturnType<typeof getUserEvents>,
  hear: Hear = appStore.dispatch,
) =>
  new Promise<unknown>((joined) => {
    const channel = mainSocket.openChannel(topic);
    for (const [event, handle] of events) {
      channel.on(event, (payload) => hear(handle(payload as never) as StoreAction));
    }
    channel.on('phx_reply', joined);
    channel.join();
    leavings.push(channel.leave);
  });

/**
 * Gives each test of the file a sandbox of its own, in which ada is signed in.
 * A test fails if a view that is gone still holds its topic.
 */
export function liveSession() {
  let demo: DemoSandbox;

  beforeEach(async () => {
    demo = await startDemoSession();
  });

  afterEach(async () => {
    for (const leave of leavings.splice(0)) leave();
    const left = mainSocket.heldTopics;
    await endSession(appStore.dispatch);
    await demo.stop();
    expect(left).toEqual([]);
  });

  const person = (name: string) => findPerson(demo.sandbox.world, name)!;

  return {
    get world() {
      return demo.sandbox.world;
    },
    person,
    idOf: (name: string) => person(name).user_id,
    control: (command: string, body: object) => demo.control(command, body),
    isFaultWaiting: () => demo.sandbox.isFaultWaiting(),

    startOnThursday: (phases?: Setup['phases']) => demo.startOnThursday(phases),

    /** From then on the store hears the events of ada's own topic. */
    followOwnTopic: () => follow(`user:${appStore.getState().auth.user?.user_id}`, getUserEvents()),
    /** With `hear` the actions go there, and not to the store. */
    followLeague: (leagueId: string, hear?: Hear) =>
      follow(`league:${leagueId}`, getLeagueEvents(leagueId), hear),
    followChannel: (id: string) => follow(`channel:${id}`, getChannelEvents(id)),

    /** For a topic that the test follows by other means. */
    leaveAtEnd: (leave: () => void) => void leavings.push(leave),

    /** A request from somebody's other device. */
    async askAs(name: string, query: string, variables: object = {}) {
      const answer = await fetch(`${demo.sandbox.urls.api}/graphql`, {
        method: 'POST',
        headers: { Authorization: createToken(demo.sandbox.world, person(name)) },
        body: JSON.stringify({ query, variables }),
      });
      return answer.json();
    },
  };
}
