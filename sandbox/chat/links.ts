/*
 * Makes the preview card for a link without fetching anything, from the address and from what the
 * world already holds. embedOfLink tries the patterns of CARDS in order, hands the captured parts
 * of the path to the matching card function, and takes the first card that comes back. A card
 * function returns undefined when the thing it names does not exist, and the search then goes on.
 * If nothing matches, the result is a bare card with the address and its host.
 */
import type { World } from '../domain';
import { inviteRecord } from '../invites/state';
import { rosterRecord } from '../leagues/state';
import type { Embed } from './types';

/**
 * The pieces are the capture groups of the pattern in CARDS, in order, so a pattern and its card
 * function must agree on their number and sequence. Both roster patterns capture the league first,
 * then the roster.
 */
type Card = (world: World, pieces: string[], address: URL) => Embed | undefined;

const PHOTO_SIZE = { width: 400, height: 400 };

const VIDEO_SIZE = { width: 640, height: 360 };

const rosterCard: Card = (world, [leagueId, rosterId]) => {
  const state = world.leagues.get(leagueId);
  // Rosters are keyed by number while the path gives text, hence the conversion.
  const roster = state?.rosters.get(Number(rosterId));
  if (!state || !roster) return undefined;
  // A roster without an owner looks up the empty string, so the card then has no league_user.
  const owner = state.members.get(roster.owner_id ?? '');
  // The roster's own metadata is spread last, so a team_name there wins over the one its owner has
  // set.
  const data = {
    ...rosterRecord(world, roster),
    metadata: { team_name: owner?.metadata.team_name, ...roster.metadata },
    roster_positions: state.league.roster_positions,
    league: state.league,
    league_user: owner,
  };
  // A message keeps the team as it was when it was shared.
  return { type: 'roster', data: structuredClone(data) };
};

const photoCard: Card = (_world, _pieces, { href: url, hostname }) => ({
  type: 'url',
  data: { url, hostname, thumbnail: { url }, embed: { type: 'photo:raw', url, ...PHOTO_SIZE } },
});

/** The sandbox visits no site: a page's title is made from the words of its address. */
const articleCard: Card = (_world, [slug], { href: url, hostname }) => {
  // For example, the slug "five-sleepers-for-the-stretch-run" becomes the title "Five sleepers for
  // the stretch run". The patterns capture at least one character, so words[0] exists.
  const words = slug.replaceAll('-', ' ');
  const info = { title: words[0].toUpperCase() + words.slice(1), site_name: hostname };
  return { type: 'url', data: { url, hostname, info } };
};

const inviteCard: Card = (world, [code]) => {
  const invite = world.invites.get(code);
  return invite && { type: 'invite_link', data: inviteRecord(invite) };
};

const draftCard: Card = (world, [draftId]) => {
  const draft = world.drafts.get(draftId)?.draft;
  if (!draft) return undefined;
  // Cloned so that later changes to the draft's settings or metadata do not reach a card already
  // made.
  const { draft_id, sport, type, settings, metadata } = structuredClone(draft);
  return { type: 'draft_link', data: { draft_id, sport, type, settings, metadata } };
};

/**
 * The still is found by name alone: a video called highlight is expected to have
 * photos/highlight.jpg under the world's contentUrl.
 */
const getStill = (world: World, name: string) => ({
  url: `${world.contentUrl}/photos/${name}.jpg`,
});

const videoFileCard: Card = (world, [name], { href: url, hostname }) => ({
  type: 'url',
  data: {
    url,
    hostname,
    thumbnail: getStill(world, name),
    embed: { type: 'video:raw', url, ...VIDEO_SIZE },
  },
});

const videoPageCard: Card = (world, pieces, address) => {
  // articleCard returns a card for whatever slug it gets, which is why the result can be asserted
  // as present. The video page adds a still and an embed to that card's title and host.
  const { data } = articleCard(world, pieces, address)!;
  const embed = { type: 'video', url: address.href, ...VIDEO_SIZE };
  return { type: 'url', data: { ...data, thumbnail: getStill(world, pieces[0]), embed } };
};

/** The links that get a card, by their path. */
const CARDS: [path: RegExp, Card][] = [
  [/^\/i\/([\w-]+)$/, inviteCard],
  [/^\/roster\/(\d+)\/(\d+)$/, rosterCard],
  [/^\/leagues\/(\d+)\/roster\/(\d+)$/, rosterCard],
  [/^\/draft\/\w+\/(\d+)$/, draftCard],
  [/([\w-]+)\.mp4$/i, videoFileCard],
  [/^\/watch\/(\w+(?:-\w+)+)$/, videoPageCard],
  [/\.(?:jpe?g|png|gif|webp)$/i, photoCard],
  [/\/(\w+(?:-\w+)+)\/?$/, articleCard],
];

export function embedOfLink(world: World, address: URL): Embed {
  // The order of CARDS matters. A path such as /watch/ten-catches also fits the article pattern,
  // so the video page must be tried first.
  for (const [path, card] of CARDS) {
    // Slicing off the first element drops the whole match and leaves the captured groups.
    const found = path.exec(address.pathname);
    const embed = found && card(world, found.slice(1), address);
    if (embed) return embed;
  }
  return { type: 'url', data: { url: address.href, hostname: address.hostname } };
}
