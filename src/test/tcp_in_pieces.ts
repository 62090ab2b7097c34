import { createConnection, createServer, type Server } from 'node:net';
import type { Tcp, TcpSocket } from '@/platform/tcp';

/** The ports that are asked for may be taken: each stands for a free one. */
export const servers = new Map<number, Server>();

/** Each byte arrives by itself. */
const inPieces = (socket: TcpSocket): TcpSocket => ({
  remoteAddress: socket.remoteAddress,
  on: (event: string, listener: (given: never) => void) =>
    event === 'data'
      ? socket.on('data', (bytes) => {
          for (let at = 0; at < bytes.length; at += 1)
            listener(bytes.subarray(at, at + 1) as never);
        })
      : socket.on(event as 'error', listener as () => void),
  write: (text, encoding, whenWritten) => socket.write(text, encoding, whenWritten),
  destroy: () => socket.destroy(),
});

/** Real connections of this machine with itself, at their worst. */
export const getTcp = (): Tcp => ({
  createServer(onConnection) {
    const server = createServer((socket) => onConnection(inPieces(socket as TcpSocket)));
    return {
      on: (event, listener) => server.on(event, listener),
      listen({ host, port }) {
        servers.set(port, server);
        server.listen(0, host);
      },
      close: () => server.close(),
    };
  },
  createConnection({ port, ...address }, whenConnected) {
    const place = servers.get(port)?.address();
    const free = typeof place === 'object' ? place?.port : undefined;
    return inPieces(
      createConnection({ ...address, port: free ?? port }, whenConnected) as TcpSocket,
    );
  },
});
