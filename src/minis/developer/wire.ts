import type { MiniEntitlement, MiniManifest } from '@/core/services';

// How the app talks with a mini that runs on its developer's machine. The mini writes lines of JSON.
// The app answers with a line that tells the type and the size of the body that follows at once.

/** Where the app listens for a developer's mini, and for what builds it. */
export const MINI_PORT = 9092;
export const BUILDS_PORT = 9093;

/** A mini's first line: who it is, and from where the app can load its code. */
export interface Hello {
  _ip: string;
  _name: string;
  _description?: string;
  _entitlements?: readonly MiniEntitlement[];
  _headerOptions?: MiniManifest['headerOptions'];
}

/** Asks for an entry that the mini has read and misses, by its keys with dots between. */
export interface ContextRequest {
  _contextGet: string;
}

/** The app that a mini is connected to. */
export interface HostFacts {
  _platform: string;
  _binaryVersion: string;
  /** The label of the update that is running, "0" without one. */
  _dist: string;
  /** Whether minis come from the test content host. */
  _isStaging: boolean;
}

type Table = Readonly<Record<string, unknown>>;

/** What the app tells, by the type of the message. */
export interface HostMessages {
  context: HostFacts & { _context: Table; _entitlements: Table };
  /** Only the fields that have changed. */
  partialContext: { _context: Table };
  entitlements: { _entitlements: Table };
}

export type HostMessage = {
  [Type in keyof HostMessages]: { type: Type; body: HostMessages[Type] };
}[keyof HostMessages];

/** The size is that of the text in the engine, and not in bytes. */
export function frame<Type extends keyof HostMessages>(type: Type, body: HostMessages[Type]) {
  const text = JSON.stringify(body);
  return `${JSON.stringify({ type, size: text.length })}\n${text}`;
}

/** Hands on the text of a stream, which may arrive in pieces that end amid a letter. */
export function readText(take: (text: string) => void): (bytes: Uint8Array) => void {
  const decoder = new TextDecoder();
  return (bytes) => take(decoder.decode(bytes, { stream: true }));
}

/** Hands on what stands before each such sign, once that has come. */
function readUntil(sign: string, take: (piece: string) => void): (bytes: Uint8Array) => void {
  let rest = '';
  return readText((text) => {
    const pieces = (rest + text).split(sign);
    rest = pieces.pop() ?? '';
    for (const piece of pieces) take(piece);
  });
}

/** Hands on each line of a stream once it is complete, without empty ones. */
export const readLines = (take: (line: string) => void) =>
  readUntil('\n', (line) => {
    if (line) take(line);
  });

/** Hands on each plain record of a stream that puts nothing between them, and skips all else. */
export const readRecords = (take: (record: string) => void) =>
  readUntil('}', (piece) => {
    const start = piece.lastIndexOf('{');
    if (start >= 0) take(`${piece.slice(start)}}`);
  });

interface FrameReader {
  take: (message: HostMessage) => void;
  /** A message that can't be read is left out; those after it are not. */
  onFault: (text: string, error?: unknown) => void;
  onProgress?: (text: string, ...numbers: number[]) => void;
}

/** After a faulty line, the next header stands at the end of a body that nobody waited for. */
const HEADER = /\{"type":"\w+","size":\d+\}$/;

function parseHeader(line: string): { type: string; size: number } | undefined {
  const header = HEADER.exec(line);
  return header ? JSON.parse(header[0]) : undefined;
}

/** Hands on each message of the app once it is complete. */
export function readFrames({ take, onFault, onProgress }: FrameReader) {
  let rest = '';
  let header: ReturnType<typeof parseHeader>;

  function parseBody(text: string): unknown {
    try {
      return JSON.parse(text);
    } catch (error) {
      onFault('Failed to parse message: ', error);
      return undefined;
    }
  }

  /** Whether there may be more in what has arrived. */
  function readNext(): boolean {
    if (!header) {
      const end = rest.indexOf('\n');
      if (end < 0) return false;
      header = parseHeader(rest.slice(0, end));
      rest = rest.slice(end + 1);
      if (!header) onFault('Message header malformed, throwing out message.');
      return true;
    }
    const { type, size } = header;
    if (rest.length < size) {
      onProgress?.('Building message: ', rest.length, size, size - rest.length);
      return false;
    }
    const text = rest.slice(0, size);
    rest = rest.slice(size);
    header = undefined;
    onProgress?.('Message built.', size);
    const message = { type, body: parseBody(text) } as HostMessage;
    if (message.body) take(message);
    return true;
  }

  return readText((text) => {
    rest += text;
    while (readNext()) {
      // Until nothing complete is left.
    }
  });
}
