/*
 * Links a mini under development to the app over TCP and turns the app's messages into calls on a
 * listener. `connect` finds the local address, opens a socket and sends a hello; from then on
 * `takeFrom` passes on what arrives. Errors and closed sockets end in `reset`, which plans the
 * next attempt. These functions share `isWanted`, `connection` and `retry`, which tell them
 * whether to go on and which socket counts.
 */
import type { MiniEntitlement, MiniManifest } from '@/core/services';
import { getLocalAddress } from '@/platform/network';
import type { Tcp, TcpSocket } from '@/platform/tcp';
import { Duration } from '@/utils/duration';
import {
  type ContextRequest,
  type Hello,
  type HostFacts,
  type HostMessage,
  MINI_PORT,
  readFrames,
} from '../../developer/wire';
import type { MiniContext, MiniProps } from '../types';
import { viewContext } from './context_view';

export interface DevServerConfig {
  /** The phone's address, as the app's overlay shows it. */
  remoteIP: string;
  remoteSocketPort?: number;
  /** The mini's, which is also its id. */
  name: string;
  entitlements?: readonly MiniEntitlement[];
  headerOptions?: MiniManifest['headerOptions'];
  logsEnabled?: boolean;
  /** The app's scripts come from the machine that the app is developed on. */
  dev?: boolean;
}

export interface DevServerCallbacks {
  onConnected?: (isConnected: boolean) => void;
  onContextChanged?: (context: MiniContext, entitlements: MiniProps['entitlements']) => void;
  /** Only what has changed, to be laid over the context with `Object.assign`. */
  onContextUpdated?: (changed: Partial<MiniContext>) => void;
  onEntitlementsUpdated?: (entitlements: MiniProps['entitlements']) => void;
}

interface Listener extends Required<DevServerCallbacks> {
  onHostFacts: (facts: HostFacts) => void;
}

const RETRY_DELAY = Duration.seconds(5);

const log = (text: string, ...details: unknown[]) => console.log(`[Tavolen] ${text}`, ...details);

/** Stays connected with the app on the phone, until the function that it gives is called. */
export function connectToApp(tcp: Tcp, config: DevServerConfig, listener: Listener): () => void {
  const { remoteIP, remoteSocketPort = MINI_PORT, name, entitlements, headerOptions } = config;
  const logDetail = config.logsEnabled ? log : () => {};
  let isWanted = true;
  let connection: TcpSocket | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;

  // Runs after attempts that never connected and on the final stop as well, so the listener can
  // hear `false` several times in a row.
  const reset = () => {
    listener.onConnected(false);
    connection?.destroy();
    // A close event that arrives after this no longer matches `connection`, so `fail` ignores it
    // and the retry isn't planned twice.
    connection = undefined;
    clearTimeout(retry);
    if (!isWanted) return;
    retry = setTimeout(() => {
      log('Unable to connect to tavolen, retrying...');
      connect();
    }, RETRY_DELAY);
  };

  const takeFrom = (socket: TcpSocket) => (message: HostMessage) => {
    if (message.type === 'context') {
      const { _context, _entitlements, ...facts } = message.body;
      logDetail('Processing context data:', ...Object.values(facts));
      listener.onHostFacts(facts);
      // Bound to the socket that brought the context, so an older context never asks over a newer
      // connection. A failed request is logged and doesn't end the connection by itself.
      const request = (path: string) => {
        logDetail('Requesting context value: ', path);
        send(socket, { _contextGet: path }, (error) => {
          if (error) log('Failed to send context request: ', error);
        });
      };
      listener.onContextChanged(viewContext(_context, request), _entitlements);
    } else if (message.type === 'partialContext') {
      listener.onContextUpdated(message.body._context);
    } else if (message.type === 'entitlements') {
      listener.onEntitlementsUpdated(message.body._entitlements);
    }
  };

  async function connect(): Promise<void> {
    const localAddress = await getLocalAddress().catch(() => undefined);
    // The stop may have come while the address was looked up; going on would open a socket that
    // nobody closes.
    if (!isWanted) return;
    if (!localAddress) {
      console.error('[Tavolen] Failed to determine local IP address.');
      return reset();
    }
    const address = { host: remoteIP, port: remoteSocketPort, localAddress, reuseAddress: true };
    const socket = tcp.createConnection(address, () => {
      const hello: Hello = {
        _ip: localAddress,
        _name: name,
        _entitlements: entitlements,
        _headerOptions: headerOptions,
      };
      log('Send IP address: ', localAddress, name);
      send(socket, hello, (error) => {
        // The socket may have been dropped by the time the hello is written. `fail` then does
        // nothing, and a dead connection isn't reported as a live one.
        if (error || connection !== socket) return fail();
        log('Connected to the Tavolen App.');
        listener.onConnected(true);
      });
    });
    connection = socket;
    // An error is followed by the end of the connection: one of them counts.
    const fail = () => {
      if (connection === socket) reset();
    };
    socket.on('data', readFrames({ take: takeFrom(socket), onFault: log, onProgress: logDetail }));
    socket.on('error', fail);
    socket.on('close', fail);
  }

  connect();
  return () => {
    isWanted = false;
    reset();
  };
}

/**
 * A `write` that throws reports to the same callback as one that fails later, so callers handle
 * both in one place. The line break marks the end of a message; `JSON.stringify` escapes those
 * inside texts, so none appears earlier.
 */
function send(
  socket: TcpSocket,
  message: Hello | ContextRequest,
  whenWritten: (error?: unknown) => void,
): void {
  try {
    socket.write(`${JSON.stringify(message)}\n`, 'utf8', whenWritten);
  } catch (error) {
    whenWritten(error);
  }
}
