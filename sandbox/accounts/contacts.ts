import { type Person, Refusal, type World } from '../domain';

/** The code in every message that the sandbox pretends to send. */
export const VERIFICATION_CODE = '1234';

declare module '../domain' {
  interface WorldRecords {
    /** Who was sent a code, the latest last: ids of people, addresses that belong to nobody yet. */
    codeReceivers: Set<string>;
  }
}

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const PHONE = /^\+?\d{7,15}$/;

export function findPerson(world: World, nameOrContact: string): Person | undefined {
  const wanted = normalise(nameOrContact);
  if (!wanted) return undefined;
  return [...world.people.values()].find(
    ({ display_name, email, phone }) =>
      display_name.toLowerCase() === wanted || email?.toLowerCase() === wanted || phone === wanted,
  );
}

/** Pretends to send a code and says, masked, where it went. */
export function sendCode(world: World, nameOrContact: string): string {
  const person = findPerson(world, nameOrContact);
  const destination = person ? (person.email ?? person.phone) : normalise(nameOrContact);
  if (!destination || !(EMAIL.test(destination) || PHONE.test(destination))) {
    throw new Refusal('Please enter an e-mail address or a phone number.', 'invalid_contact');
  }
  const receiver = person?.user_id ?? destination;
  world.codeReceivers.delete(receiver);
  world.codeReceivers.add(receiver);
  return mask(destination);
}

export function isRightCode(world: World, nameOrContact: string, code: string): boolean {
  const receiver = findPerson(world, nameOrContact)?.user_id ?? normalise(nameOrContact);
  return code === VERIFICATION_CODE && world.codeReceivers.has(receiver);
}

export function requireRightCode(world: World, nameOrContact: string, code: string) {
  if (!isRightCode(world, nameOrContact, code)) refuseCode();
}

export function refuseCode(): never {
  throw new Refusal('That code is not right. Please try again.', 'wrong_code');
}

/** An address as the two fields of a person's record. */
export function contactFields(contact: string): Pick<Person, 'email' | 'phone'> {
  const address = normalise(contact);
  return EMAIL.test(address) ? { email: address, phone: null } : { email: null, phone: address };
}

export function mask(contact: string): string {
  const [name, host] = contact.split('@');
  return host ? `${name[0]}***@${host}` : `***${name.slice(-4)}`;
}

function normalise(nameOrContact: string): string {
  const text = nameOrContact.trim().toLowerCase();
  const digits = text.replace(/[\s().-]/g, '');
  return PHONE.test(digits) ? digits : text;
}
