/**
 * The frame that every domain of the sandbox plugs into.
 *
 * A domain is one folder: `schema.graphql` (with `extend type Query { … }` and
 * `extend type Mutation { … }`) beside an `index.ts` that exports a `Domain`. It keeps its records
 * in the world under names of its own, which it declares once:
 *
 *   declare module '../domain' { interface WorldRecords { leagues: Map<string, League> } }
 *
 * `records` makes them empty and `seed` fills them, always with the same content, when one of them
 * is first read after the start or a reset. A seed may read other domains' records; it sends no
 * events and tells nobody. Domains learn of each other's doings through `Happenings`.
 */

export interface Domain {
  /** The folder that holds `schema.graphql`: `__dirname`. A domain without resolvers has no such file. */
  directory: string;
  records?: { [Name in keyof WorldRecords]?: (world: World) => WorldRecords[Name] };
  seed?(world: World): void;
  /** What the domain does when another one calls `world.tell`. */
  hears?: { [Name in keyof Happenings]?: (world: World, details: Happenings[Name]) => void };
  /** Type name → field name → resolver. A field without one is read from its parent's property. */
  resolvers: Record<string, Record<string, Resolver>>;
  /** Root fields that answer without sign-in. All others are refused to strangers. */
  publicFields?: string[];
  /** `GET` routes by path pattern, e.g. "/scores/:sport/date/:date". Fixed words go before ":names". */
  routes?: Record<string, Route>;
  /** `POST` routes in the same form; they get the `body` as a text. */
  posts?: Record<string, Route>;
  /** Who may join a topic, by the text before its colon, e.g. "league" for "league:123". */
  topics?: Record<string, TopicRule>;
  /** What the domain does as devices come to a topic, leave it and speak there, by the same text. */
  inTopic?: Record<string, TopicCalls>;
  /** Commands of the control endpoint, POST /control/<name>; what they return is the answer. */
  commands?: Record<string, Command>;
}

/** Records of the domains; each adds its own by declaration merging. */
export interface WorldRecords {
  /** By user id. The two with demo passwords come first, then the owners of the other teams. */
  people: Map<string, Person>;
}

/** Name → details of what one domain tells the others; declared, by merging, where it is told. */
export interface Happenings {
  /** The world has been reset: the moment to refuse a `Setup`. Reading records here would seed them. */
  world_began: Setup;
  /** The clock has been set ahead, held or let go, and everything that was due is done. */
  clock_moved: object;
}

/** What a reset may choose, as in the body of POST /control/reset; domains add to it by merging. */
export interface Setup {
  /** When the world begins; the real time if missing. */
  now?: number;
}

export interface World extends WorldRecords {
  /** What the last reset chose. */
  setup: Setup & { now: number };
  /** Milliseconds since the epoch, running on from the beginning. The control endpoint moves it. */
  now(): number;
  /**
   * Does a task when the clock reaches or passes the time, unless the returned function is called
   * first. When the clock is set ahead, the tasks on the way run in order, each at its own `now()`.
   */
  at(time: number, task: () => void): () => void;
  /** Repeats a task in real time until the returned function is called, or the world is reset. */
  repeat(milliseconds: number, task: () => void): () => void;
  /**
   * A new id of 18 digits, larger than all before it and never next to one. In a seed it comes from
   * the domain's own run, which is the same at every start and lies before all ids with a time.
   */
  nextId(): string;
  /** A new id that sorts as if it had been given at that time: for seeded messages and their like. */
  idAt(time: number): string;
  /**
   * Sends an event to everybody who has joined the topic, or to those of them whom it `reaches`. A
   * payload that takes long, or isn't the same for all, is a function, and worked out for each.
   */
  publish(
    topic: string,
    event: string,
    payload: object | ((reader: Person) => object),
    reaches?: (person: Person) => boolean,
  ): void;
  /**
   * Lets a made-up person look on at a topic, beside those who have joined it on their devices, until
   * the returned function is called, or the world is reset.
   */
  visit(topic: string, person: Person): () => void;
  /** Tells every domain that `hears` of it, at once and in the order of their list. */
  tell<Name extends keyof Happenings>(name: Name, details: Happenings[Name]): void;
  /** The same for a seed that is too costly for the start: what the hearers do, nobody learns of. */
  seedLate: World['tell'];
  /** Where the API and the content host answer, for records that hold whole addresses. */
  apiUrl: string;
  contentUrl: string;
  /** What the content host needs to draw a picture: by avatar id. */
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
  kind: 'person' | 'league' | 'crest' | 'channel';
  name: string;
}

/** Who asks. `person` is missing when the request carries no valid token. */
export interface Context {
  world: World;
  person?: Person;
}

// biome-ignore lint/suspicious/noExplicitAny: each resolver names its own parent and arguments
export type Resolver = (parent: any, args: any, context: Context) => unknown;

/** Answers with anything JSON can hold, or with a `Page`; `undefined` is "not found". */
export type Route = (
  request: { params: Record<string, string>; query: URLSearchParams; body?: string },
  context: Context,
) => unknown;

export class Page {
  constructor(
    readonly text: string,
    readonly type = 'text/html',
  ) {}
}

/** One device that has joined one topic. */
export interface Member {
  person: Person;
  send(event: string, payload: object): void;
}

export interface TopicCalls {
  joined?(id: string, member: Member, world: World): void;
  left?(id: string, member: Member, world: World): void;
  /** Event → what follows when a device sends it; what is returned is the answer to that device. */
  said?: Record<
    string,
    // biome-ignore lint/suspicious/noExplicitAny: each event names the fields of its own payload
    (id: string, member: Member, payload: any, world: World) => object | undefined
  >;
}

export type TopicRule = (id: string, person: Person, world: World) => boolean;

/** What a command may do with the world's clock. */
export interface ClockHands {
  /** Moves it ahead and plays all that lies between. */
  moveClock(time: number): void;
  /** Lets it run so many times as fast as the real one; 0 holds it. */
  setSpeed(speed: number): void;
}

// biome-ignore lint/suspicious/noExplicitAny: each command names the fields of its own body
export type Command = (world: World, body: any, clock: ClockHands) => unknown;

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

/** Reads like the rule that it keeps: `refuseIf(isFull && 'The team is full.')`. */
export function refuseIf(objection: string | false | 0 | null | undefined, code?: string): void {
  if (objection) throw new Refusal(objection, code);
}

export function requireUser(context: Context): Person {
  if (!context.person) throw new Refusal('Please sign in again.', 'unauthorized', 401);
  return context.person;
}
