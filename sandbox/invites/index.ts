/*
 * Issues invitation links, looks them up and lets people in by them. Each invite lies in
 * `world.invites` under its code, and what its type means is left to the invite kinds: they
 * describe the target, tell who is in already and do the joining. Creating an invite runs the
 * kind's checks first and stores last; using one joins first and counts the use last, so a refusal
 * on the way changes no invite. The two web routes merely pass a link on to the browser's app.
 */
import { randomBytes } from 'node:crypto';
import ports from '../../scripts/ports.json';
import { SEEDED } from '../channels/seeds';
import { showInChat } from '../chat/seeds/showcase';
import { type Domain, Page, type Person, Refusal, requireUser, type World } from '../domain';
import type { ContactInfo } from '../friends/address_book';
import { NEIGHBOURS_LEAGUE } from '../leagues/seeds/neighbours';
import { findInviteKind } from './kinds';
import { type Invite, inviteRecord, isValid } from './state';

type Wish = Pick<Invite, 'type' | 'type_id'> &
  Partial<Pick<Invite, 'code' | 'expires_at' | 'uses_remaining'>>;

const CODE = /^[\w-]{4,40}$/;

/**
 * A missing field and null both mean no limit. Zero uses left is still a limit, as `??` lets 0
 * through.
 */
const isUnlimited = (invite: Partial<Invite>) =>
  (invite.expires_at ?? invite.uses_remaining ?? null) === null;

/**
 * A code of the creator's own choice must be well formed and free. Without one, an unlimited wish
 * gets the code of an unlimited invite the creator already has for the same target: carla, asking
 * for a plain link to the neighbours' league, gets `lakeside` again, but not `last-summer`, which
 * has an expiry. Otherwise the code is ten random hex digits.
 */
function chooseCode(world: World, creator: Person, wish: Wish): string {
  if (wish.code) {
    if (!CODE.test(wish.code)) {
      throw new Refusal('A code has 4 to 40 letters and digits.', 'invalid_request');
    }
    if (world.invites.has(wish.code)) throw new Refusal('That code is taken.', 'code_taken');
    return wish.code;
  }
  // Somebody's plain link to one thing stays the same.
  const held = [...world.invites.values()].find(
    (invite) =>
      invite.creatorId === creator.user_id &&
      invite.type === wish.type &&
      invite.type_id === wish.type_id &&
      [invite, wish].every(isUnlimited),
  );
  return held?.code ?? randomBytes(5).toString('hex');
}

function createInvite(world: World, creator: Person, wish: Wish): Invite {
  const { type_id, expires_at = null, uses_remaining = null } = wish;
  // Cards and landing screens know one kind of link for every draft.
  const type = wish.type === 'mockdraft_invite' ? 'draft_invite' : wish.type;
  // Comes before the code is chosen, so a creator who may not invite leaves nothing behind.
  const metadata = findInviteKind(type).describe(world, type_id, creator);
  // The mapped type has to go in: stored invites carry `draft_invite`, so a search for the wished
  // type would miss them.
  const code = chooseCode(world, creator, { ...wish, type });
  const creatorId = creator.user_id;
  const invite = { code, type, type_id, metadata, expires_at, uses_remaining, creatorId };
  // With a code that was held already this replaces the old invite, which brings the metadata up
  // to date under the same link.
  world.invites.set(code, invite);
  return invite;
}

function findInvite(world: World, code: string): Invite {
  const invite = world.invites.get(code);
  if (!invite) throw new Refusal('This invitation does not exist.', 'not_found');
  return invite;
}

function requireValid(world: World, invite: Invite): Invite {
  if (!isValid(world, invite)) {
    throw new Refusal('This invitation is no longer valid.', 'expired');
  }
  return invite;
}

/** In place of the web site, which would open the installed app: the browser's app takes the link. */
function openApp(path: string): Page {
  // The whole address becomes one query value, so it is encoded here, on top of the encoding that
  // the routes give the code.
  const link = encodeURIComponent(`http://localhost:${ports.api}/${path}`);
  const address = `http://localhost:${ports.app}/?link=${link}`;
  return new Page(`<!doctype html><meta http-equiv="refresh" content="0;url=${address}">`);
}

/** Links to try by hand: /i/lakeside, /i/hoops, /i/friend-of-ivo and /i/last-summer. */
function seedInvites(world: World) {
  const people = [...world.people.values()];
  // Relies on the order in which people were seeded.
  const [carla, ivo] = [people[2], people[people.length - 2]];
  const leagues = [...world.leagues.values()];
  // Leagues must be seeded before invites, or the destructuring throws.
  const { league } = leagues.find((state) => state.league.name === NEIGHBOURS_LEAGUE)!;
  const toLeague = { type: 'league_invite', type_id: league.league_id };
  createInvite(world, carla, { ...toLeague, code: 'lakeside' });
  // Validity needs an expiry later than the present, so a link that ends at the world's starting
  // time is expired from the outset.
  createInvite(world, carla, { ...toLeague, code: 'last-summer', expires_at: world.setup.now });
  createInvite(world, ivo, { type: 'friend_invite', type_id: ivo.user_id, code: 'friend-of-ivo' });
  const toChannel = { type: 'channel_invite', type_id: SEEDED.basketball };
  createInvite(world, people[1], { ...toChannel, code: 'hoops' });
  showInChat(world, 'league', 'The neighbours need one more. https://tavolen.example/i/lakeside');
  showInChat(world, 'channel', 'For the winter: https://tavolen.example/i/hoops');
}

export const invitesDomain: Domain = {
  directory: __dirname,
  records: { invites: () => new Map(), sentInvitations: () => [] },
  seed: seedInvites,
  publicFields: ['get_code'],
  routes: {
    '/i/:code': ({ params }) => openApp(`i/${encodeURIComponent(params.code)}`),
    '/promo/:code': ({ params }) => openApp(`promo/${encodeURIComponent(params.code)}`),
  },
  resolvers: {
    Query: {
      get_code(_, { code }, { world, person }) {
        const invite = requireValid(world, findInvite(world, code));
        const { hasJoined, requireRoom } = findInviteKind(invite.type);
        // Guests may look too, and for them the room is checked. Whoever is in already sees the
        // invite of a full target, though not an expired one.
        if (!person || !hasJoined(world, invite.type_id, person)) {
          requireRoom?.(world, invite.type_id);
        }
        return inviteRecord(invite);
      },
    },
    Mutation: {
      create_invite_link: (_, wish, context) =>
        inviteRecord(createInvite(context.world, requireUser(context), wish)),

      use_code(_, { code }, context) {
        const { world } = context;
        const person = requireUser(context);
        const invite = findInvite(world, code);
        const kind = findInviteKind(invite.type);
        // Members pass even with an expired or used-up link, and it costs no use.
        if (!kind.hasJoined(world, invite.type_id, person)) {
          kind.join(world, requireValid(world, invite).type_id, person);
          // Counted after join(), which may refuse. One use left becomes 0 and ends the link; null
          // stays unlimited.
          if (invite.uses_remaining) invite.uses_remaining -= 1;
        }
        return inviteRecord(invite);
      },

      invite_friends(_, args: { contact_infos: ContactInfo[]; my_name: string }, context) {
        // The whole list is checked before anything is recorded, so one contact without number and
        // address stops them all.
        if (args.contact_infos.some(({ phone, email }) => !phone && !email)) {
          throw new Refusal('A contact needs a number or an e-mail address.', 'invalid_contact');
        }
        const sender = { sender_id: requireUser(context).user_id, sender_name: args.my_name };
        for (const contact of args.contact_infos) {
          context.world.sentInvitations.push({ ...sender, contact });
        }
        return true;
      },
    },
  },
};
