type Written = (error?: Error | null) => void;

export interface TcpSocket {
  readonly remoteAddress?: string;
  on(event: 'data', listener: (bytes: Uint8Array) => void): unknown;
  on(event: 'error', listener: (error: Error) => void): unknown;
  on(event: 'close', listener: () => void): unknown;
  write(text: string, encoding: 'utf8', whenWritten: Written): unknown;
  destroy(): unknown;
}

export interface TcpServer {
  on(event: 'error', listener: (error: Error) => void): unknown;
  on(event: 'listening', listener: () => void): unknown;
  listen(place: { host: string; port: number; reuseAddress: boolean }): unknown;
  /** On phones this does nothing before it listens. */
  close(): unknown;
}

interface TcpAddress {
  host: string;
  port: number;
  /** From which of the device's own addresses it leaves. */
  localAddress?: string;
  reuseAddress?: boolean;
}

/** Plain connections to other machines, in the shape of Node's `net`. */
export interface Tcp {
  createServer(onConnection: (socket: TcpSocket) => void): TcpServer;
  createConnection(address: TcpAddress, whenConnected: () => void): TcpSocket;
}
