/*
 * Writes the scenes that fill the seeded leagues' chats with one of nearly each kind of card. Each
 * scene function gets a Scene and speaks through it: say for members or the platform, tell for
 * league news, react for reactions. Messages appear in the order of the calls, so questions,
 * answers and quotations depend on it. CHAT_SEEDS ties the scenes to leagues by name, beside the
 * number of talks and of unread messages. The scenes pick people by position, so the order of
 * people matters.
 */
import { getPickKey } from '@/rules/league';
import { DAY, MINUTE } from '../../clock';
import type { Person, World } from '../../domain';
import { SQUADS } from '../../leagues/seeds/squads';
import { playerName, rostersOf } from '../../leagues/state';
import type { LeagueState } from '../../leagues/types';
import { gifAttachment } from '../../outside_services/gifs/catalogue';
import {
  nicknameNews,
  noteNews,
  scoringNews,
  tauntNews,
  teamNameNews,
  tradeBlockNews,
  trophyNews,
} from '../league_news/news';
import { addPoll } from '../post';
import type { Attachment, Message } from '../types';
import { SHOWCASE_LEAGUE } from './showcase';

/** A league's chat while it is being written. Without an author, the platform speaks. */
export interface Scene {
  world: World;
  state: LeagueState;
  /** ada, ben, then the other members. */
  people: Person[];
  /**
   * Gives back the message, so that a scene can pin it, react to it or quote it. The text is null
   * where the attachment stands alone.
   */
  say(author: Person | undefined, text: string | null, attachment?: Attachment): Message;
  tell(news?: { text: string; attachment: Attachment }): void;
  react(message: Message, reaction: string, count: number): void;
}

/**
 * Makes a poll with votes already cast and sends it as a message. It sets up by hand what
 * create_poll, create_message and vote would do for real members.
 */
function ask(scene: Scene, author: Person, prompt: string, choices: string[]): Message {
  const { world, state, people } = scene;
  // The chat is named at once because this poll does not pass through readAttachment, which
  // otherwise ties it. Untied, it would open for its author alone.
  const poll = addPoll(world, prompt, choices, {
    metadata: { poll_type: 'single', privacy: 'public' },
    creatorId: author.user_id,
    chat: { type: 'league', id: state.league.league_id },
  });
  const ids = Object.keys(poll.choices);
  // Up to seven members vote, leaving out the first two people. With three choices the votes fall
  // on 0, 1, 2, 0, 0, 1, 2, which makes 3, 2 and 2; with two choices they make 4 and 3. The
  // ballots are written directly, so no vote events go out.
  poll.ballots = people
    .slice(2, 9)
    .map(({ user_id }, index) => ({ user_id, choice_id: ids[(index % 4) % ids.length] }));
  return scene.say(author, null, { type: 'poll', data: poll.poll_id });
}

/** What members share with each other, one of each kind. */
function sundayTalk(scene: Scene): void {
  const { world, state, people, say, react } = scene;
  const [ada, ben, third, fourth, fifth] = people;
  const { league_id: leagueId } = state.league;
  // Only ben's first team is used. It needs at least one starter, since the boast below names
  // starters[0].
  const [team] = rostersOf(state, ben.user_id);

  // The pin is written onto the returned message, because say takes no flag for it.
  say(ada, 'House rules: set your lineup every week, and dues are in by the playoffs.').pinned =
    true;
  say(third, 'Worth a read: https://news.tavolen.example/five-sleepers-for-the-stretch-run');
  const photo = { url: `${world.contentUrl}/photos/watch-party.jpg`, width: '400', height: '300' };
  react(say(fourth, 'The view from my seat', { type: 'photo', data: photo }), 'heart', 4);
  const rules = { filename: 'League rules.pdf', filesize: 48_213, mimetype: 'application/pdf' };
  say(ada, null, {
    type: 'file',
    data: { ...rules, url: 'https://files.tavolen.example/rules.pdf' },
  });
  // The path has the form /roster/league/roster, one of the patterns that links.ts turns into a
  // roster card.
  say(ben, `Look upon my team: https://tavolen.example/roster/${leagueId}/${team.roster_id}`);
  const sticker = {
    item_type_id: 'otter',
    mood: 'action_joy01',
    assets_url: `${world.contentUrl}/mascots/otter`,
  };
  say(fifth, null, { type: 'mascot', data: sticker });
  ask(scene, third, 'What are we eating on Sunday?', ['Chili', 'Wings', 'Whatever is left']);
  // Kept in a variable because both reactions and the reply below refer to it.
  const boast = say(ben, `#${playerName(world, team.starters[0])} is going to carry me this week.`);
  react(boast, 'fire', 3);
  react(boast, 'clown', 2);
  // The quotation has its own wording and is not taken from the boast, so a change to one text
  // needs a change to the other.
  const quoted = { displayName: ben.display_name, text: 'He is going to carry me this week.' };
  say(third, 'You said that last week.', {
    type: 'reply',
    data: { ...quoted, messageId: boast.message_id },
  });
  react(say(fourth, null, gifAttachment(world, 'nope')), 'happy', 5);
  say(ben, `@${ada.display_name} have you looked at my offer yet?`);
}

/** What the platform tells of a league that is looked after. */
function frontOffice({ world, state, people, say, tell }: Scene): void {
  const [, ben, third] = people;
  const { league, members } = state;
  const { leg } = league.settings;
  // The news below uses this team's first three players, so a squad with fewer would leave some of
  // it without a player.
  const [team] = rostersOf(state, ben.user_id);
  const member = members.get(ben.user_id)!;
  // Converted first, because adding 1 to a season held as text would join them: '2025' would
  // become '20251'.
  const nextSeason = Number(league.season) + 1;

  // Compares the league's real scoring with a copy in which rec is 0. The league's own settings
  // stay as they are.
  tell(scoringNews({ ...league.scoring_settings, rec: 0 }, league.scoring_settings));
  tell(teamNameNews(member));
  say(third, 'What happened to the first eight?');
  tell(nicknameNews(world, member, [[team.players[1], 'The Foundation']]));
  tell(noteNews(world, team.players[2], 'Under contract for two more seasons.', 'add'));
  tell(tradeBlockNews(world, state, team.roster_id, team.players[0]));
  const pick = { roster_id: team.roster_id, season: `${nextSeason}`, round: 2 };
  // The last argument can be a player's id, as two lines above, or the key of a draft pick, as
  // here.
  tell(tradeBlockNews(world, state, team.roster_id, getPickKey(pick)));
  // The leg is part of both metadata names, so the taunt belongs to that one leg: for leg 5 the
  // first is mascot_message_leg_5.
  const taunt = {
    [`mascot_message_leg_${leg}`]: 'Even my rebuild beats you.',
    [`mascot_message_emotion_leg_${leg}`]: 'action_joy01',
  };
  // The taunt goes into a copy of the member, so the stored metadata is not changed by the seed.
  tell(tauntNews(world, state, { ...member, metadata: { ...member.metadata, ...taunt } }, leg));
  say(third, 'Big words from the bottom of the table.');
}

/** A promotion, then a video of each kind: on another site, on the platform's host, from a phone. */
function filmRoom({ world, state, people, say }: Scene): void {
  const [, ben, third, fourth] = people;
  const url = `${world.contentUrl}/videos/highlight.mp4`;
  // With no author the platform speaks. The members' messages that follow show a video page's
  // link, a video file's link within a sentence, and an attached video.
  say(undefined, null, { type: 'lcs_share', data: state.league.league_id });
  say(third, 'https://video.tavolen.example/watch/ten-catches-nobody-believed');
  say(fourth, `Watch the left guard ${url}`);
  say(ben, null, { type: 'video', data: { url, width: '540', height: '960' } });
  say(third, 'That is enough film for one week.');
}

function draftPlans(scene: Scene): void {
  const { world, state, people, say } = scene;
  const { league, rosters, members } = state;
  ask(scene, people[0], 'When shall we draft?', ['Friday evening', 'Saturday noon']);
  const quarter = 15 * MINUTE;
  // Three days ahead, rounded up to a full quarter of an hour: 10:07 becomes 10:15, while 10:00
  // stays.
  const start = Math.ceil((world.setup.now + 3 * DAY) / quarter) * quarter;
  const time = { start_time: start, league_id: league.league_id, league_name: league.name };
  say(undefined, 'The draft has a date.', { type: 'draft_time', data: time });
  // A seat without an owner gives null and is not dropped, so the other teams keep their places in
  // the order.
  const order = [...rosters.values()].map(({ owner_id: id }) => members.get(id ?? '') ?? null);
  // Cloned so that the message keeps the members as they are now, whatever changes in the league
  // later.
  say(undefined, 'The draft order is set.', { type: 'draft_order', data: structuredClone(order) });
  say(people[1], 'We still have empty seats. Invite your friends!');
}

function squadTalk({ people, say, react }: Scene): void {
  const [ada, ben, third, fourth] = people;
  say(
    ada,
    'Share your entry with the squad before the early games, then nobody can say I told you so.',
  );
  react(say(third, 'Four picks, all of them more. I believe in people.'), 'fire', 2);
  say(fourth, 'I take the other side of every one of those.');
  say(ben, 'Can I copy the one that won last week?');
}

/** Between two who pick and ban against each other this week. */
function riftTalk({ people, say, react }: Scene): void {
  const [ada, ben, third] = people;
  say(third, 'Who had Old Tusk as the pick of the week? Not me.');
  react(say(ada, 'Me! Forty points from the top lane.'), 'fire', 3);
  say(ada, 'Ben, are you going to ban my mid laner’s champion again?');
  say(ben, 'A gentleman never tells. His match begins soon enough.');
}

/**
 * Says nothing when trophyNews has no trophies to give.
 */
export function ceremony({ state, tell }: Scene): void {
  const trophies = trophyNews(state);
  if (trophies) tell(trophies);
}

/** By league: how often the talk has gone round, how it ends, and how much ada has not read. */
export const CHAT_SEEDS: Record<
  string,
  { talks: number; ending?: (scene: Scene) => void; unread: number }
> = {
  'Sunday Supper Club': { talks: 50, ending: sundayTalk, unread: 3 },
  'The Long Haul': { talks: 12, ending: frontOffice, unread: 1 },
  [SHOWCASE_LEAGUE]: { talks: 9, ending: filmRoom, unread: 0 },
  'Back Porch Bowl': { talks: 0, ending: draftPlans, unread: 0 },
  'Hardwood Social': { talks: 7, unread: 0 },
  'Finders Keepers': { talks: 3, unread: 0 },
  'Set and Forget': { talks: 2, unread: 0 },
  'Harvest Sprint': { talks: 2, ending: ceremony, unread: 0 },
  'Paint Job': { talks: 2, unread: 0 },
  [SQUADS.own]: { talks: 0, ending: squadTalk, unread: 2 },
  'Back Porch Rift': { talks: 0, ending: riftTalk, unread: 1 },
  'Spring Sprint': { talks: 0, ending: ceremony, unread: 0 },
};
