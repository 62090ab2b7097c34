import type { Tcp, TcpSocket } from '@/platform/tcp';
import { isHello } from './consent';
import {
  BUILDS_PORT,
  type ContextRequest,
  frame,
  type Hello,
  type HostMessages,
  MINI_PORT,
  readLines,
  readRecords,
} from './wire';

interface Desk {
  /** Whether the user lets this machine have his data. */
  admit: (hello: Hello, caller: string) => Promise<boolean>;
  /** Another mini is the one to talk with, or none any more. It knows nothing yet. */
  onMini: (hello: Hello | undefined) => void;
  /** The mini misses what these keys lead to. */
  onRead: (path: string[]) => void;
  onBuild: (isBuilding: boolean) => void;
}

/** A field of the context, a key in it, and a key in that. */
const LONGEST_PATH = 3;

const log = (text: string, error: unknown) => console.log(`[BundleDevServer] ${text}`, error);

function parse(text: string): object {
  try {
    return Object(JSON.parse(text));
  } catch (error) {
    log('Error parsing data message from client: ', error);
    return {};
  }
}

/** Listens for a mini that runs on its developer's machine, and for what builds it there. */
export function openDeveloperPorts(tcp: Tcp, host: string, desk: Desk) {
  const open = new Set<TcpSocket>();
  /** Those that the user has let in. The newest gets what the app tells. */
  const minis = new Map<TcpSocket, Hello>();
  const findNewest = () => [...minis].at(-1) ?? [];
  /** Who has the whole context, and can make something of a change. */
  const informed = new WeakSet<TcpSocket>();
  let isClosed = false;

  const greet = (socket: TcpSocket, hello: Hello) => {
    minis.delete(socket);
    minis.set(socket, hello);
    desk.onMini(hello);
  };

  const leave = (socket: TcpSocket) => {
    open.delete(socket);
    const [newest] = findNewest();
    minis.delete(socket);
    if (newest === socket) desk.onMini(findNewest()[1]);
  };

  const listen = (port: number, connect: (socket: TcpSocket) => (bytes: Uint8Array) => void) => {
    const server = tcp.createServer((socket) => {
      open.add(socket);
      socket.on('data', connect(socket));
      socket.on('error', (error) => log('An error ocurred with client socket ', error));
      socket.on('close', () => leave(socket));
    });
    server.on('listening', () => isClosed && server.close());
    server.on('error', (error) => log(`Port ${port} can't be opened: `, error));
    server.listen({ host, port, reuseAddress: true });
    return server;
  };

  const handle = async (message: object, socket: TcpSocket, caller: string) => {
    if ('_ip' in message) {
      if (!isHello(message)) return log('A mini said wrongly who it is: ', message);
      if ((await desk.admit(message, caller)) && open.has(socket)) greet(socket, message);
    } else if ('_contextGet' in message && minis.has(socket)) {
      const path = String((message as ContextRequest)._contextGet).split('.');
      if (path.length <= LONGEST_PATH) desk.onRead(path);
    }
  };

  const servers = [
    listen(MINI_PORT, (socket) => {
      // It is known only while the connection lasts.
      const caller = socket.remoteAddress ?? 'an unknown address';
      // What follows a hello waits for the user's answer.
      let former = Promise.resolve();
      return readLines((line) => {
        former = former
          .then(() => handle(parse(line), socket, caller))
          .catch((error) => log('A message from client failed: ', error));
      });
    }),
    listen(BUILDS_PORT, () =>
      readRecords((record) => {
        const [status] = Object.values(parse(record));
        if (status === 'building' || status === 'built') desk.onBuild(status === 'building');
      }),
    ),
  ];

  return {
    send<Type extends keyof HostMessages>(type: Type, body: HostMessages[Type]): void {
      const [mini] = findNewest();
      if (!mini || (type !== 'context' && !informed.has(mini))) return;
      informed.add(mini);
      const whenWritten = (error: unknown) => error && log(`${type} send error: `, error);
      try {
        mini.write(frame(type, body), 'utf8', whenWritten);
      } catch (error) {
        whenWritten(error);
      }
    },
    close(): void {
      isClosed = true;
      for (const server of servers) server.close();
      for (const socket of open) socket.destroy();
      open.clear();
      if (minis.size > 0) desk.onMini(undefined);
      minis.clear();
    },
  };
}
