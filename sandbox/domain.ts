/**
 * The frame that every domain of the sandbox plugs into.
 *
 * A domain is one folder: `schema.graphql` (with `extend type Query { … }` and
 * `extend type Mutation { … }`) beside an `index.ts` that exports a `Domain`. It keeps its records
 * in the world under names of its own, which it declares once:
 *
 *   declare module '../domain' { interface WorldRecords { leagues: Map<string, League> } }
 *
 * `seed` fills them, at the start and again at every reset, always with the same content.
 */

export interface Domain {
  /** The folder that holds `schema.graphql`: `__dirname`. */
  directory: string;
  seed(world: World): void;
  /** Type name → field name → resolver. A field without one is read from its parent's property. */
  resolvers: Record<string, Record<string, Resolver>>;
  /** Root fields that answer without sign-in. All others are refused to strangers. */
  publicFields?: string[];
  /** `GET` routes by path pattern, e.g. "/scores/:sport/date/:date". The first match answers. */
  routes?: Record<string, Route>;
  /** Who may join a topic, by the text before its colon, e.g. "league" for "league:123". */
  topics?: Record<string, TopicRule>;
  /** Commands of the control endpoint, POST /control/<name>; what they return is the answer. */
  commands?: Record<string, Command>;
}

/** Records of the domains; each adds its own by declaration merging. */
export interface WorldRecords {
  /** By user id. The two with demo passwords come first, then the owners of the other teams. */
  people: Map<string, Person>;
}

export interface World extends WorldRecords {
  /** Milliseconds since the epoch: the real time until `setNow`, then running on from that. */
  now(): number;
  setNow(now: number): void;
  /** A new id: 18 digits, never given before, larger than all before it. */
  nextId(): string;
  /** Sends an event to everybody who has joined the topic. */
  publish(topic: string, event: string, payload: object): void;
  /** Repeats a task until the returned function is called, or the world is reset or stopped. */
  repeat(milliseconds: number, task: () => void): () => void;
  /** What the content host needs to draw a picture: by avatar id or player id. */
  pictures: Map<string, PictureSubject>;
}

export interface Person {
  user_id: string;
  display_name: string;
  real_name: string;
  avatar: string | null;
  email: string | null;
  phone: string | null;
  created: number;
}

export interface PictureSubject {
  kind: 'person' | 'league' | 'crest' | 'player';
  name: string;
  /** A player's team and number, and the team's colour as "#rrggbb". */
  team?: string;
  number?: number;
  color?: string;
}

/** Who asks. `person` is missing when the request carries no valid token. */
export interface Context {
  world: World;
  person?: Person;
}

// biome-ignore lint/suspicious/noExplicitAny: each resolver names its own parent and arguments
export type Resolver = (parent: any, args: any, context: Context) => unknown;

/** Answers with anything JSON can hold; `undefined` is "not found". */
export type Route = (
  request: { params: Record<string, string>; query: URLSearchParams },
  context: Context,
) => unknown;

export type TopicRule = (id: string, person: Person, world: World) => boolean;

// biome-ignore lint/suspicious/noExplicitAny: each command names the fields of its own body
export type Command = (world: World, body: any) => unknown;

/** Thrown by resolvers and routes; the client gets `message` and `code`. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 'refused',
    readonly status = 400,
  ) {
    super(message);
  }
}

export function requireUser(context: Context): Person {
  if (!context.person) throw new Refusal('Please sign in again.', 'unauthorized', 401);
  return context.person;
}
