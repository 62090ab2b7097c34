import type { World } from '../domain';
import { snapshotsOf } from '../leagues/state';
import { createRandom } from '../random';
import { fullName } from '../sport/players';
import { findSport, LEAGUE_SPORTS, presentSeason } from '../sport/sports';
import { embedOfLink } from './links';
import type { ChatParent, Embed, Message } from './types';

interface Token {
  /** As it stands in the text. */
  word: string;
  embed: Embed;
}

/** Reads the token with which the rest of a text begins, if there is one. */
type Reader = (world: World, parent: Partial<ChatParent>, rest: string) => Token | undefined;

const BEGINNING = /(?<![\p{L}\p{N}])(@|#|https?:\/\/)/giu;
const LETTER = /[\p{L}\p{N}]/u;
const REFERENCES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

const OLD_BESTS: Record<string, Record<string, number>> = {
  QB: { pass_yd: 4900, pass_td: 40, pts_std: 370, pts_ppr: 370 },
  RB: { rush_yd: 1400, rush_td: 14, pts_std: 260, pts_ppr: 310 },
  WR: { rec: 110, rec_tgt: 160, rec_yd: 1450, rec_td: 12, pts_std: 217, pts_ppr: 327 },
};

const encode = (text: string) => text.replace(/[&<>]/g, (character) => REFERENCES[character]);

/** Names may hold blanks and begin with one another, so the longest that fits is meant. */
function findNamed<Named>(rest: string, candidates: [name: string, Named][]) {
  const fits = ([name]: [string, Named]) =>
    name !== '' &&
    rest.slice(1, 1 + name.length).toLowerCase() === name.toLowerCase() &&
    !LETTER.test(rest.charAt(1 + name.length));
  const [longest] = candidates.filter(fits).sort(([one], [other]) => other.length - one.length);
  return longest && { word: rest.slice(0, 1 + longest[0].length), named: longest[1] };
}

const readMention: Reader = (world, parent, rest) => {
  const people = [...(parent.memberIds?.() ?? [])].flatMap((id) => world.people.get(id) ?? []);
  const found = findNamed(
    rest,
    people.flatMap((person) =>
      [person.display_name, person.real_name].map((name): [string, typeof person] => [
        name,
        person,
      ]),
    ),
  );
  if (!found) return undefined;
  const { user_id, display_name, real_name } = found.named;
  return {
    word: found.word,
    embed: { type: 'mention', data: { user_id, display_name, real_name } },
  };
};

/** The card shows a season from before this world began, so its figures are drawn by lot. */
function drawOldSeason(playerId: string, position: string) {
  const form = 0.6 + 0.4 * createRandom(playerId)();
  const best = OLD_BESTS[position] ?? OLD_BESTS.WR;
  return Object.fromEntries(
    Object.entries(best).map(([stat, most]) => [stat, Math.round(most * form)]),
  );
}

const readHashtag: Reader = (world, parent, rest) => {
  const own = findSport(parent.sport);
  const players = (own ? [own] : LEAGUE_SPORTS).flatMap((sport) => [
    ...presentSeason(world, sport).players.values(),
  ]);
  const found = findNamed(
    rest,
    players.flatMap((player) =>
      [fullName(player), fullName(player).replaceAll(' ', '')].map(
        (name): [string, typeof player] => [name, player],
      ),
    ),
  );
  if (!found) return undefined;
  const { player_id: playerId, sport, team, position } = found.named;
  const club = findSport(sport)?.teams.find((one) => one.team === team);
  const data = {
    hashtag: found.word.slice(1),
    player: { ...snapshotsOf(world, [playerId])[playerId], number: found.named.number },
    season_stats: { 2018: drawOldSeason(playerId, position) },
    team: club && { team, name: club.name, color2: club.color.slice(1) },
  };
  return { word: found.word, embed: { type: 'hashtag', data } };
};

const readLink: Reader = (world, _parent, rest) => {
  // A stop or a bracket after an address belongs to the sentence.
  const word = /^[^\s<>"]*[^\s<>".,;:!?)]/.exec(rest)?.[0] ?? '';
  return URL.canParse(word) ? { word, embed: embedOfLink(world, new URL(word)) } : undefined;
};

const READERS: Record<string, Reader> = { '@': readMention, '#': readHashtag };

/** A typed text as it is stored: people, players and links have become tokens. */
export function writeText(
  world: World,
  parent: Partial<ChatParent>,
  typed: string | null | undefined,
): Pick<Message, 'text' | 'text_map'> {
  if (typeof typed !== 'string') return { text: null, text_map: null };
  const embeds = new Map<string, Embed>();
  let text = '';
  let readUntil = 0;
  for (const { 0: sign, index } of typed.matchAll(BEGINNING)) {
    if (index < readUntil) continue;
    const token = (READERS[sign] ?? readLink)(world, parent, typed.slice(index));
    if (!token) continue;
    embeds.set(encode(token.word), token.embed);
    text += `${encode(typed.slice(readUntil, index))}<${encode(token.word)}>`;
    readUntil = index + token.word.length;
  }
  return {
    text: text + encode(typed.slice(readUntil)),
    text_map: embeds.size > 0 ? Object.fromEntries(embeds) : null,
  };
}
