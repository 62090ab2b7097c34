/*
 * Plays several minis that connect to the opened ports, and checks whom the app talks with. Two
 * are let in and one is refused; what is sent goes to the newest admitted one, and once its socket
 * ends, to the one admitted before it.
 */
import { waitFor } from '@testing-library/react-native';
import { getTcp, servers } from '@/test/tcp_in_pieces';
import { openDeveloperPorts } from './developer_ports';
import { type Hello, MINI_PORT, readFrames } from './wire';

function connect(name: string) {
  const told: string[] = [];
  const address = { host: '127.0.0.1', port: MINI_PORT };
  const socket = getTcp().createConnection(address, () => {
    const hello = JSON.stringify({ _ip: '127.0.0.1', _name: name });
    // Both requests leave in one write with the hello, so they have to wait until the admission is
    // settled. The second path has four keys, one above the limit of three, and must not reach
    // onRead.
    const requests =
      '{"_contextGet":"leaguesMap.1"}\n{"_contextGet":"leaguesMap.1.settings.leg"}\n';
    socket.write(`${hello}\n${requests}`, 'utf8', () => {});
  });
  // The app may end it at any time.
  socket.on('error', () => {});
  socket.on('data', readFrames({ take: ({ type }) => told.push(type), onFault: () => {} }));
  return { socket, told };
}

it('talks with the newest mini that the user lets in, and after it with the one before', async () => {
  const spoken: (string | undefined)[] = [];
  const onRead = jest.fn();
  const ports = openDeveloperPorts(getTcp(), '127.0.0.1', {
    admit: async ({ _name }, caller) => caller === '127.0.0.1' && _name !== 'stranger',
    onMini: (hello: Hello | undefined) => void spoken.push(hello?._name),
    onRead,
    onBuild: () => {},
  });
  const talk = () => {
    // This first one is dropped, as the mini has no context yet; so three sends give two messages.
    ports.send('entitlements', { _entitlements: {} });
    ports.send('context', {} as never);
    ports.send('entitlements', { _entitlements: {} });
  };
  await waitFor(() => expect(servers.get(MINI_PORT)?.listening).toBe(true));
  const dice = connect('dice');
  await waitFor(() => expect(spoken).toEqual(['dice']));
  const poker = connect('poker');
  await waitFor(() => expect(spoken).toEqual(['dice', 'poker']));
  const stranger = connect('stranger');
  talk();
  // Nobody hears of a change before he has the rest.
  await waitFor(() => expect(poker.told).toEqual(['context', 'entitlements']));
  expect([dice.told, stranger.told]).toEqual([[], []]);
  // One read each comes from dice and poker. The stranger asks too, but is not among the admitted.
  await waitFor(() =>
    expect(onRead.mock.calls).toEqual([[['leaguesMap', '1']], [['leaguesMap', '1']]]),
  );

  poker.socket.destroy();
  await waitFor(() => expect(spoken).toEqual(['dice', 'poker', 'dice']));
  talk();
  await waitFor(() => expect(dice.told).toEqual(['context', 'entitlements']));
  ports.close();
  // Dice is still admitted when the ports close, so the end is reported once more.
  expect(spoken.at(-1)).toBeUndefined();
  stranger.socket.destroy();
});
