import { type Person, Refusal, type World } from '../domain';
import { LEGAL_TEXTS_IN_FORCE_SINCE } from './app_info';
import { hashPassword } from './passwords';

/** What only the person sees, and what the server knows to sign them in. */
export interface Account {
  passwordHash: string | null;
  cookies: number;
  notifications: Record<string, number>;
  /** Part of the account's data → when it last changed. */
  dataUpdated: Record<string, number>;
  metadata: Record<string, unknown>;
  asyncBundles: string[];
  /** By type id, "_" and name. */
  preferences: Map<string, Preference>;
  dismissals: Record<string, string>;
  /** Whom the person has blocked → since when. */
  blocks: Map<string, number>;
  /** Sport → the steps that have been rewarded. */
  rewards: Record<string, Record<string, true>>;
  pushTokens: Map<string, PushToken>;
  badgeCount: number;
  appInformation: { app_type: string; app_instance_id: string } | null;
  summonerName: string | null;
  summonerRegion: string | null;
  /** The new address that waits for its code. */
  verification: string | null;
  isDeleted: boolean;
  isStaff?: true;
  /** Each token names its generation: an earlier one has run out, or is no longer renewed. */
  sessions: { generation: number; oldestRenewable: number };
}

export interface Preference {
  name: string;
  value: string;
  type_id: string;
}

export interface PushToken {
  token: string;
  token_type: string;
  device_id?: string;
}

declare module '../domain' {
  interface WorldRecords {
    /** By user id. */
    accounts: Map<string, Account>;
  }
}

export const DEMO_PEOPLE = [
  { displayName: 'ada', realName: 'Ada Marlow', password: 'touchdown1' },
  { displayName: 'ben', realName: 'Ben Castell', password: 'touchdown2', phone: '+12025550102' },
];

const OTHER_PEOPLE = [
  'Carla Winslow',
  'Dmitri Osgood',
  'Elena Farrow',
  'Felix Tamblyn',
  'Greta Lindqvist',
  'Hassan Verity',
  'Imogen Stroud',
  'Jonas Pellew',
  'Keiko Ashdown',
  'Luca Brandreth',
  'Maya Thornbury',
  'Nils Corrigan',
  'Odette Vance',
  'Pablo Renshaw',
  'Quinn Hathersage',
  'Rosa Ellingham',
  'Samir Goodwater',
  'Tessa Mulgrew',
  'Umar Beckwith',
  'Vera Castellan',
  'Walt Penhallow',
  'Xenia Rowntree',
  'Yusuf Larkspur',
  'Zoe Whitcombe',
  'Abel Fenwick',
  'Bianca Orrery',
  'Cyrus Netherby',
  'Delia Marchbanks',
  'Edgar Sollis',
  'Fiona Quayle',
  'Gus Ravenhill',
  'Hana Trevelyan',
  'Ivo Kestrel',
  'June Applegarth',
];

/** Works for the platform, and so is offered the developer screen. */
export const STAFF = { displayName: 'felixtamblyn', password: 'touchdown3' };

/** Those who meet a gate when they sign in: one has yet to be onboarded, one accepted old terms. */
const NEWCOMER = { displayName: 'cyrusnetherby', password: 'touchdown4' };
const LATECOMER = { displayName: 'deliamarchbanks', password: 'touchdown5' };

const YEAR = 365 * 24 * 60 * 60 * 1000;

export function seedPeople(world: World) {
  const created = world.now() - 2 * YEAR;
  for (const person of DEMO_PEOPLE) {
    settleIn(accountOf(world, addPerson(world, { ...person, created })), world.now());
  }
  for (const realName of OTHER_PEOPLE) {
    const displayName = realName.replace(/\W/g, '').toLowerCase();
    const role = [STAFF, NEWCOMER, LATECOMER].find((one) => one.displayName === displayName);
    const person = addPerson(world, { displayName, realName, created, ...role });
    const account = accountOf(world, person);
    if (role === STAFF) account.isStaff = true;
    if (role === NEWCOMER) account.metadata.onboarding = 'due';
    else settleIn(account, role === LATECOMER ? LEGAL_TEXTS_IN_FORCE_SINCE - YEAR : world.now());
  }
}

/** As after the onboarding, the terms and the tour. */
export function settleIn(account: Account, acceptedAt: number) {
  account.metadata.onboarding = 'done';
  Object.assign(account.dataUpdated, { general_terms: acceptedAt, privacy_policy: acceptedAt });
}

interface NewPerson {
  displayName: string;
  created: number;
  realName?: string;
  avatar?: string;
  email?: string | null;
  phone?: string | null;
  password?: string;
}

export function addPerson(world: World, newPerson: NewPerson): Person {
  const { displayName, created, realName = '', phone = null, password } = newPerson;
  const userId = world.nextId();
  const { email = `${displayName}@example.com`, avatar = `person-${userId}` } = newPerson;
  const person: Person = {
    user_id: userId,
    display_name: displayName,
    real_name: realName,
    avatar,
    email,
    phone,
    created,
  };
  world.people.set(userId, person);
  world.accounts.set(userId, createAccount(world.now(), password));
  // Whoever lets a device show pushes wants them, until he says otherwise.
  const push = { name: 'allow_pn', value: 'on', type_id: userId };
  accountOf(world, person).preferences.set(`${userId}_allow_pn`, push);
  if (!email && !phone) accountOf(world, person).notifications.account_needs_email_or_phone = 1;
  world.pictures.set(avatar, { kind: 'person', name: realName || displayName });
  return person;
}

/** So that a device's copies from before a restart of the sandbox count as old. */
const STAMPED_AT_FIRST = ['blocked_users', 'blockers', 'preferences', 'bans'];

function createAccount(now: number, password?: string): Account {
  return {
    passwordHash: password ? hashPassword(password) : null,
    cookies: 100,
    notifications: password ? {} : { account_needs_password: 1 },
    dataUpdated: Object.fromEntries(STAMPED_AT_FIRST.map((part) => [part, now])),
    metadata: {},
    asyncBundles: [],
    preferences: new Map(),
    dismissals: {},
    blocks: new Map(),
    rewards: {},
    pushTokens: new Map(),
    badgeCount: 0,
    appInformation: null,
    summonerName: null,
    summonerRegion: null,
    verification: null,
    isDeleted: false,
    sessions: { generation: 0, oldestRenewable: 0 },
  };
}

export function accountOf(world: World, { user_id }: Person): Account {
  const account = world.accounts.get(user_id);
  if (!account) throw new Error(`Person ${user_id} has no account.`);
  return account;
}

/** Nobody can sign in as them. */
export const isMadeUp = (world: World, userId: string): boolean =>
  !world.accounts.get(userId)?.passwordHash;

export function requirePerson(world: World, userId: string): Person {
  const person = world.people.get(userId);
  if (!person) throw new Refusal('There is no such user.', 'not_found');
  return person;
}
