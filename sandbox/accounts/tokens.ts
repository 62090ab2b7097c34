import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Person, World } from '../domain';

const CACHE = join(__dirname, '..', '..', '.cache');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

let secret = process.env.SANDBOX_SECRET;

export function createToken(world: World, { user_id, display_name }: Person): string {
  const account = world.accounts.get(user_id);
  const claims = { generation: account?.sessions.generation, is_master: account?.isStaff };
  const content = `${HEADER}.${encode({ user_id, display_name, ...claims })}`;
  return `${content}.${sign(content)}`;
}

/** Whose a genuine token is, and whether it has run out, unless their sessions were ended. */
function readToken(world: World, token: string | undefined) {
  const [header, claims, signature] = token?.split('.') ?? [];
  if (!header || !claims || !signature) return undefined;
  const expected = Buffer.from(sign(`${header}.${claims}`));
  const given = Buffer.from(signature);
  if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
  const { user_id, generation = 0 } = JSON.parse(Buffer.from(claims, 'base64url').toString('utf8'));
  const [person, account] = [world.people.get(user_id), world.accounts.get(user_id)];
  if (!person || !account || account.isDeleted) return undefined;
  if (generation < account.sessions.oldestRenewable) return undefined;
  return { person, hasRunOut: generation < account.sessions.generation };
}

export function findTokenOwner(world: World, token: string | undefined): Person | undefined {
  const read = readToken(world, token);
  return read?.hasRunOut ? undefined : read?.person;
}

/** A fresh token for one that has run out; nothing for any other. */
export function renewToken(world: World, token: string | undefined): string | undefined {
  const read = readToken(world, token);
  return read?.hasRunOut ? createToken(world, read.person) : undefined;
}

function encode(record: object): string {
  return Buffer.from(JSON.stringify(record)).toString('base64url');
}

function sign(content: string): string {
  secret ||= readOrCreateSecret(join(CACHE, 'sandbox-secret'));
  return createHmac('sha256', secret).update(content).digest('base64url');
}

/** Kept on disk, so that people stay signed in while the sandbox restarts. */
function readOrCreateSecret(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    mkdirSync(CACHE, { recursive: true });
  }
  // Linked into place whole: of several sandboxes that start at once, the first one's counts.
  const draft = `${path}.${randomBytes(6).toString('hex')}`;
  writeFileSync(draft, randomBytes(32).toString('hex'), { mode: 0o600 });
  try {
    linkSync(draft, path);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  } finally {
    rmSync(draft);
  }
  return readFileSync(path, 'utf8');
}
