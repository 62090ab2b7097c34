import { DAY, HOUR, MINUTE } from '../../clock';
import type { World } from '../../domain';
import { leagueChat } from '../../leagues/chat';
import type { LeagueState } from '../../leagues/types';
import { createRandom } from '../../random';
import { seasonOf, yearsBackOf } from '../../sport/sports';
import { tradesIn } from '../../transactions/records';
import { joinNews, reportNews } from '../league_news/news';
import { postNews } from '../league_news/post_news';
import { announceReview } from '../league_news/trade_review';
import { transactionNews } from '../league_news/transactions';
import { postMessage } from '../post';
import { chatOf } from '../state';
import { BANTER } from './banter';
import { CHAT_SEEDS, ceremony, type Scene } from './cards';

const FIRST_TALK = 40 * DAY;
const ENDING = 2 * HOUR;
const REACTIONS = ['like', 'happy', 'facepalm', 'fire', 'eyes', 'goat'];

export function seedChats(world: World): void {
  for (const name of Object.keys(CHAT_SEEDS)) {
    // The first of that name: a renewed league may have come since the start.
    const state = [...world.leagues.values()].find(({ league }) => league.name === name);
    if (state) seedChat(world, state, CHAT_SEEDS[name], world.setup.now);
  }
}

export function seedEarlierChat(world: World, { state }: { state: LeagueState }): void {
  const yearsBack = yearsBackOf(state.league);
  const end = world.setup.now - (yearsBack * 365 - 45) * DAY;
  seedChat(world, state, { talks: 10 + 4 * yearsBack, ending: ceremony, unread: 0 }, end);
}

function seedChat(
  world: World,
  state: LeagueState,
  { talks, ending, unread }: (typeof CHAT_SEEDS)[string],
  now: number,
): void {
  const { league_id: leagueId, name } = state.league;
  const random = createRandom(name);
  const draw = (count: number) => Math.floor(random() * count);
  const parent = leagueChat(world, leagueId)!;
  const people = [...state.members.keys()].flatMap((id) => world.people.get(id) ?? []);

  let time = now - FIRST_TALK - DAY;
  const goOn = () => {
    time += MINUTE + draw(6 * MINUTE);
    return time;
  };
  const scene: Scene = {
    world,
    state,
    people,
    say: (author, text, attachment) =>
      postMessage(world, parent, { author, text, attachment, created: goOn() }),
    tell: (news) => postNews(world, state, news, goOn()),
    react(message, reaction, count) {
      const admirers = people.slice(2).filter(({ user_id }) => user_id !== message.author_id);
      message.reactors.push(
        ...admirers.slice(0, count).map(({ user_id }) => ({ reaction, reactor_id: user_id })),
      );
    },
  };

  for (const member of state.members.values()) scene.tell(joinNews(state, member));
  const firstTalk = draw(BANTER.length);
  for (let talk = 0; talk < talks; talk += 1) {
    time = now - 2 * ENDING - (FIRST_TALK * (talks - 1 - talk)) / talks - draw(6 * HOUR);
    const speaker = draw(people.length);
    for (const [turn, line] of BANTER[(firstTalk + talk) % BANTER.length].entries()) {
      // Whoever began has every other word.
      const author = people[(speaker + (turn % 2 ? turn : 0)) % people.length];
      const message = scene.say(author, line);
      if (draw(4) === 0) scene.react(message, REACTIONS[draw(REACTIONS.length)], 1 + draw(3));
    }
  }
  for (const transaction of state.transactions) {
    // One of this session may be what has set off the seeding, and is about to be told.
    if (transaction.status !== 'complete' || transaction.status_updated >= now) continue;
    const lost = state.transactions.filter(
      (other) => other.status === 'failed' && other.status_updated === transaction.status_updated,
    );
    postNews(
      world,
      state,
      transactionNews(world, state, [transaction, ...lost]),
      transaction.status_updated,
    );
  }
  seedReviews(world, state);
  seedReport(world, state);
  time = now - ENDING;
  ending?.(scene);

  const { messages, readMarks } = chatOf(world, leagueId);
  for (const [index, { user_id: userId }] of people.entries()) {
    const behind = [unread, 0][index] ?? draw(4);
    readMarks.set(userId, messages.at(-1 - behind)!.message_id);
  }
}

/** Three who have no part in a trade under review have voted on it: two against, one for it. */
function seedReviews(world: World, state: LeagueState): void {
  for (const trade of tradesIn(state, 'pending')) {
    if (trade.status_updated >= world.setup.now) continue;
    const poll = announceReview(world, state, trade, trade.status_updated);
    if (!poll) continue;
    const [veto, allow] = Object.keys(poll.choices);
    const [, , ...voters] = state.members.keys();
    poll.ballots = [veto, allow, veto].map((choice_id, at) => ({ user_id: voters[at], choice_id }));
  }
}

/** Of the last week that was over when the world began; earlier reports wait until they are asked for. */
function seedReport(world: World, state: LeagueState): void {
  const season = seasonOf(world, state.league);
  const ends = season?.weekEnds.slice(0, state.league.settings.last_scored_leg + 1) ?? [];
  const week = ends.findLastIndex((end) => end <= world.setup.now);
  if (week > 0) postNews(world, state, reportNews(world, state, week), ends[week]);
}
