/*
 * Plays made-up people in the channels. At each beat of the pace, `act` draws an open topic, a
 * member of its channel and something to do, and the deed goes through `ask` to the same mutations
 * that real requests use. A `Company` for each world holds the visits under way and the timer;
 * `comeBy`, `goHome` and `gather` share those visits. `setPace` starts, changes or stops the
 * timer.
 */
import { messageMutations } from '../chat/messages';
import { reactionMutations } from '../chat/reactions';
import { signalMutations } from '../chat/signals';
import { chatOf } from '../chat/state';
import { SECOND } from '../clock';
import {
  type Command,
  type Domain,
  type Person,
  Refusal,
  type Resolver,
  refuseIf,
  type World,
} from '../domain';
import { chooseByWeight, createRandom } from '../random';
import { ANSWERS, OPENERS } from './company_lines';
import { topicMutations } from './mutations';
import { isOpen, newestFirst, type Topic } from './state';

declare module '../domain' {
  interface Setup {
    /** Seconds between two things that made-up people do in the channels. Without it they do nothing. */
    feedPace?: number;
  }
}

interface Company {
  /** Topic and person → how to send him home. */
  visits: Map<string, () => void>;
  /**
   * There only while the timer runs, which is how `gather` knows whether the company is awake.
   */
  stop?: () => void;
}

/**
 * Held weakly, so that an entry here doesn't keep a world in memory after it is dropped.
 */
const companies = new WeakMap<World, Company>();

/** These two are played by whoever tries the app. */
const DEMO_PEOPLE = 2;
const TYPING_TIME = 3 * SECOND;
/**
 * The next to come sends home the one who has been there longest.
 */
const MOST_VISITORS = 24;
const REACTIONS = ['like', 'happy', 'fire', 'eyes', 'goat'];

interface Scene {
  world: World;
  company: Company;
  random: () => number;
  topic: Topic;
  person: Person;
}

/**
 * Gives undefined for an empty list, though the type doesn't say so; `act` and `post` check for
 * that.
 */
const drawOne = <Item>(random: () => number, items: readonly Item[]) =>
  items[Math.floor(random() * items.length)];

/** As if a device had asked: the same rights hold, and everybody hears the same of it. */
function ask({ world, person }: Pick<Scene, 'world' | 'person'>, field: Resolver, args: object) {
  try {
    field(null, args, { world, person });
  } catch (error) {
    // Banned since, or the topic is gone.
    if (!(error instanceof Refusal)) throw error;
  }
}

function comeBy({ world, company, topic, person }: Scene) {
  const visit = `${topic.topic_id} ${person.user_id}`;
  // A second visit would overwrite the first one's way home, and that one could never be ended.
  if (company.visits.has(visit)) return;
  if (company.visits.size >= MOST_VISITORS) goHome(company);
  company.visits.set(visit, world.visit(`topic:${topic.topic_id}`, person));
}

function goHome({ visits }: Company) {
  // A Map keeps the order of insertion, so the first entry is the oldest visit.
  const [first] = visits;
  if (!first) return;
  visits.delete(first[0]);
  first[1]();
}

function answer(scene: Scene) {
  const { world, random, topic } = scene;
  const place = { parent_id: topic.topic_id, parent_type: 'topic', channel_id: topic.channel_id };
  ask(scene, signalMutations.typing, place);
  const message = { ...place, text: drawOne(random, ANSWERS), client_id: world.nextId() };
  // The text is drawn now and sent 3 seconds after the typing signal. By then the topic may be
  // closed to this person, and `ask` passes over the refusal.
  world.at(world.now() + TYPING_TIME, () => ask(scene, messageMutations.create_message, message));
}

function cheer(scene: Scene) {
  const { topic_id, channel_id } = scene.topic;
  const floatie = { parent_type: 'topic', parent_id: topic_id, channel_id, item: 'floatie_heart' };
  ask(scene, signalMutations.signal, floatie);
}

function react(scene: Scene) {
  const { world, random, topic } = scene;
  const latest = chatOf(world, topic.topic_id).messages.at(-1);
  // With no message to react to, a cheer takes its place.
  if (!latest) return cheer(scene);
  const reaction = drawOne(random, REACTIONS);
  const message = { message_id: latest.message_id, parent_id: topic.topic_id };
  ask(scene, reactionMutations.create_reaction, { ...message, reaction });
}

function post(scene: Scene) {
  const { world, random, topic } = scene;
  // The channel is sure to exist, because `act` found the person among its members.
  const { channel, tags } = world.channels.get(topic.channel_id)!;
  // A channel without tags gives undefined here, and the topic is then posted with none.
  const tag = drawOne(random, tags);
  ask(scene, topicMutations.create_topic, {
    channel_id: channel.channel_id,
    title: drawOne(random, OPENERS),
    channel_tags: tag ? [tag.tag] : [],
  });
}

/** What somebody does next, and how often among 20 things. */
const ACTS: [weight: number, act: (scene: Scene) => void][] = [
  [6, comeBy],
  [3, ({ company }) => goHome(company)],
  [5, answer],
  [3, cheer],
  [2, react],
  [1, post],
];

/**
 * One beat of the feed. Private channels and closed or deleted topics are left alone, and nothing
 * happens where the drawn topic has no made-up member.
 */
function act(world: World, company: Company) {
  const random = createRandom(world.nextId());
  const topics = [...world.topics.values()].filter(
    (topic) =>
      isOpen(topic) && !topic.deleted && !world.channels.get(topic.channel_id)?.channel.is_private,
  );
  // People gather where others are, and under what is new.
  const watched = new Set([...company.visits.keys()].map((visit) => visit.split(' ')[0]));
  // By age the weights are 1, 1/2, 1/3 and so on; a topic with visitors weighs 2 at any age. If
  // the second of three is watched, it is drawn with 2 / (1 + 2 + 1/3), or 60 percent.
  const places = topics.sort(newestFirst).map((topic, age): [Topic, number] => {
    return [topic, watched.has(topic.topic_id) ? 2 : 1 / (age + 1)];
  });
  const [topic] = chooseByWeight(random, places, ([, weight]) => weight);
  const person = drawOne(random, listVisitors(world, topic));
  if (!person) return;
  const [, next] = chooseByWeight(random, ACTS, ([weight]) => weight);
  next({ world, company, random, topic, person });
}

/**
 * Leaves out the first two people of the world, then keeps those who belong to the topic's
 * channel.
 */
const listVisitors = (world: World, topic: Topic) =>
  [...world.people.values()]
    .slice(DEMO_PEOPLE)
    .filter(({ user_id: id }) => world.channels.get(topic.channel_id)?.members.has(id));

/**
 * The old timer is stopped first, or both would run on. The visits are carried over, so that
 * people already there can still be sent home. With a pace of 0 no timer starts.
 */
function setPace(world: World, pace = 0) {
  companies.get(world)?.stop?.();
  const company: Company = { visits: companies.get(world)?.visits ?? new Map() };
  companies.set(world, company);
  if (pace > 0) company.stop = world.repeat(pace * SECOND, () => act(world, company));
}

/** Whoever opens a topic finds others there. */
function gather(topicId: string, world: World) {
  const company = companies.get(world);
  const topic = world.topics.get(topicId);
  if (!company?.stop || !topic) return;
  // Seeded with the topic's id, so the same topic draws the same number from 1 to 5 each time.
  // Somebody drawn twice comes once, so fewer may turn up.
  const random = createRandom(topicId);
  const people = listVisitors(world, topic);
  for (let left = 1 + Math.floor(random() * 5); left > 0; left -= 1) {
    comeBy({ world, company, random, topic, person: drawOne(random, people) });
  }
}

/** Lets people post, answer, react and look on by themselves, so that the channels live. */
export const company = {
  began: ((world, { feedPace }) => {
    // Without this, `setPace` would carry over visits from before the world began anew.
    companies.delete(world);
    setPace(world, feedPace);
  }) satisfies NonNullable<Domain['hears']>['world_began'],

  inTopic: {
    topic: { joined: (topicId, _member, world) => gather(topicId, world) },
  } satisfies Domain['inTopic'],

  /** `{ pace }`: so many seconds between two things that happen; 0 sends everybody to sleep. */
  feed: ((world, { pace }: { pace: number }) => {
    // Written as a negation so that NaN and a missing pace are refused along with negative
    // numbers; `pace < 0` would let them through.
    refuseIf(!(pace >= 0) && '"pace" must be 0 or more.', 'invalid_request');
    setPace(world, pace);
    return { pace };
  }) satisfies Command,
};
