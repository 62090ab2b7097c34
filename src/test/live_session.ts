import { findPerson } from '@sandbox/accounts/contacts';
import { createToken } from '@sandbox/accounts/tokens';
import { getUserEvents } from '@/app/socket_events';
import { mainSocket } from '@/core/realtime';
import { appStore, type StoreAction } from '@/core/store';
import { endSession } from '@/state/session';
import { type DemoSandbox, startDemoSession } from './demo_session';

/** Gives each test of the file a sandbox of its own, in which ada is signed in. */
export function liveSession() {
  let demo: DemoSandbox;

  beforeEach(async () => {
    demo = await startDemoSession();
  });

  afterEach(async () => {
    await endSession(appStore.dispatch);
    await demo.stop();
  });

  const person = (name: string) => findPerson(demo.sandbox.world, name)!;

  return {
    get world() {
      return demo.sandbox.world;
    },
    person,
    idOf: (name: string) => person(name).user_id,
    control: (command: string, body: object) => demo.control(command, body),

    /** From then on the store hears the events of ada's own topic. */
    followOwnTopic: () =>
      new Promise<unknown>((joined) => {
        const channel = mainSocket.openChannel(`user:${appStore.getState().auth.user?.user_id}`);
        for (const [event, handle] of getUserEvents()) {
          channel.on(event, (payload) =>
            appStore.dispatch(handle(payload as never) as StoreAction),
          );
        }
        channel.on('phx_reply', joined);
        channel.join();
      }),

    /** A request from somebody's other device. */
    async askAs(name: string, query: string, variables: object = {}) {
      const answer = await fetch(`${demo.sandbox.urls.api}/graphql`, {
        method: 'POST',
        headers: { Authorization: createToken(person(name)) },
        body: JSON.stringify({ query, variables }),
      });
      return answer.json();
    },
  };
}
