import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { Refusal } from '../domain';

const LARGEST_BODY = 30 * 1024 * 1024;
const LOCAL_HOSTS = new Set(['localhost', '127.0.0.1', '[::1]']);

/** Pages from elsewhere must not reach into a developer's machine. */
export function isAllowedOrigin(origin: string | undefined): boolean {
  return !origin || (URL.canParse(origin) && LOCAL_HOSTS.has(new URL(origin).hostname));
}

/** Whatever stands in the request's first line; what is no path counts as the root. */
export function addressOf({ url = '' }: IncomingMessage): URL {
  return new URL(`http://localhost${url.startsWith('/') ? url : '/'}`);
}

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const pieces: Buffer[] = [];
  let size = 0;
  for await (const piece of request) {
    size += piece.length;
    if (size > LARGEST_BODY) throw new Refusal('That is too large.', 'too_large', 413);
    pieces.push(piece);
  }
  return Buffer.concat(pieces);
}

export async function readJson<T extends object>(request: IncomingMessage): Promise<T> {
  const text = (await readBody(request)).toString('utf8');
  try {
    const body: unknown = JSON.parse(text || '{}');
    if (body && typeof body === 'object') return body as T;
  } catch {
    // Answered below, like any other body that is no record.
  }
  throw new Refusal('The body must be a JSON object.', 'invalid_request');
}

export function sendJson(response: ServerResponse, status: number, body: unknown) {
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(body ?? null));
}

/** Listens on the loopback address only; the port that was given or found is the answer. */
export function listen(server: Server, port: number): Promise<number> {
  // Clients give idle connections up. Were the server to, a request on its way would now and then be lost.
  server.keepAliveTimeout = 0;
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const isTaken = error.code === 'EADDRINUSE';
      reject(isTaken ? new Error(`Port ${port} is already in use by another program.`) : error);
    });
    server.listen(port, '127.0.0.1', () => {
      const address = server.address();
      resolve(typeof address === 'object' && address ? address.port : port);
    });
  });
}

export function close(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
}
