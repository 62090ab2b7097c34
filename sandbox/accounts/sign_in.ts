/*
 * Signs people up and in, proves their email or phone by code, resets or changes passwords and
 * closes accounts. A resolver first runs its checks (captcha, name, contact, code or password),
 * and a failed one throws a Refusal, so the writes below it do not happen. A changed contact takes
 * two calls: request_verification parks it on the account, and verify_contact_update moves it to
 * the person. Passwords are replaced through setPassword, which also resets the counter that goes
 * with them.
 */
import { type Domain, type Person, Refusal, requireUser, type World } from '../domain';
import { requireCaptcha } from '../outside_services/captcha';
import {
  contactFields,
  findPerson,
  isRightCode,
  mask,
  refuseCode,
  requireRightCode,
  sendCode,
  VERIFICATION_CODE,
} from './contacts';
import { announceOwnRecord, ownRecord, setCounters } from './own_record';
import { hashPassword, isPassword } from './passwords';
import { accountOf, addPerson } from './people';

/**
 * The anchors make the whole name count: "Ada1" passes thanks to the i flag, while "ada_1" fails
 * on the underscore and "al" on its length.
 */
const USERNAME = /^[a-z0-9]{3,20}$/i;

export const signInResolvers: Domain['resolvers'] = {
  Query: {
    login(_, { email_or_phone_or_username: name, password = '', captcha }, { world }) {
      requireCaptcha(world, 'login', captcha);
      const person = findMember(world, name);
      const { passwordHash } = accountOf(world, person);
      // The one password field may carry the password or a code that was sent to this name.
      // Without a stored hash the first half is falsy, so only a code lets the person in.
      const isRight =
        (passwordHash && isPassword(password, passwordHash)) || isRightCode(world, name, password);
      if (!isRight) {
        throw new Refusal('That password is not right. Please try again.', 'wrong_password');
      }
      return ownRecord(world, person);
    },

    login_context_by_email_or_phone_or_username(
      _,
      { email_or_phone_or_username: name },
      { world },
    ) {
      const person = findPerson(world, name);
      // An unknown name is an ordinary answer here, not a refusal as it is in login.
      if (!person) return null;
      const account = accountOf(world, person);
      // Contacts go out masked, next to flags that tell which ways of signing in exist. A missing
      // contact stays null, because && stops before mask.
      return {
        user_id: person.user_id,
        display_name: person.display_name,
        real_name: person.real_name,
        avatar: person.avatar,
        has_password: account.passwordHash !== null,
        has_email: person.email !== null,
        has_phone: person.phone !== null,
        masked_email: person.email && mask(person.email),
        masked_phone: person.phone && mask(person.phone),
        summoner_name: account.summonerName,
        summoner_region: account.summonerRegion,
        async_bundles: account.asyncBundles,
      };
    },
  },

  Mutation: {
    // Nobody is added until the captcha, the username and the contact have passed, so a refused
    // sign-up leaves no person behind.
    user(_, { display_name: displayName, avatar_url: avatar, ...given }, { world }) {
      const { email_or_phone: contact, code, password, captcha } = given;
      // The captcha is checked for a named action: a contact with an @ counts as sign_up, and a
      // phone number or no contact at all as sign_up_phone.
      requireCaptcha(world, contact?.includes('@') ? 'sign_up' : 'sign_up_phone', captcha);
      requireFreeUsername(world, displayName);
      // A contact may be left out, but one that is given has to be free and proven by its code.
      if (contact) {
        requireFreeContact(world, contact);
        requireRightCode(world, contact, code);
      }
      const address = contact ? contactFields(contact) : { email: null, phone: null };
      const created = world.now();
      const person = addPerson(world, { displayName, avatar, password, created, ...address });
      return ownRecord(world, person);
    },

    // The contact is not looked up, since a code is needed before the account exists: user asks
    // for it at sign-up.
    create_verification_code(_, { email_or_phone: contact, captcha }, { world }) {
      requireCaptcha(world, 'create_verification_code', captcha);
      return { value: sendCode(world, contact) };
    },

    verify_verification_code(_, { email_or_phone: contact, code }, { world }) {
      // Throws on a wrong code, so true is the only answer that ever comes back.
      requireRightCode(world, contact, code);
      return true;
    },

    request_verification(_, { email_or_phone: contact, captcha }, context) {
      const person = requireUser(context);
      requireCaptcha(context.world, 'create_verification_code', captcha);
      requireFreeContact(context.world, contact);
      sendCode(context.world, contact);
      // The new contact only waits here. The person keeps the old one until verify_contact_update
      // gets the right code.
      accountOf(context.world, person).verification = contact;
      announceOwnRecord(context.world, person);
      return true;
    },

    verify_contact_update(_, { code }, context) {
      const person = requireUser(context);
      const account = accountOf(context.world, person);
      requireRightCode(context.world, account.verification ?? '', code);
      const { email, phone } = contactFields(account.verification ?? '');
      // Where contactFields yields nothing for one kind, ?? keeps what the person had, so proving
      // a new phone number does not wipe the email.
      Object.assign(person, { email: email ?? person.email, phone: phone ?? person.phone });
      account.verification = null;
      setCounters(context.world, person, { account_needs_email_or_phone: 0 });
      return announceOwnRecord(context.world, person, 'account_verified');
    },

    request_password_reset(_, { email_or_phone: contact, captcha }, { world }) {
      requireCaptcha(world, 'create_reset_password_code', captcha);
      // Called for its refusal alone: no code goes out for an unknown or deleted account.
      findMember(world, contact);
      sendCode(world, contact);
      return true;
    },

    /** Without a name beside it, the code is taken for the one that was sent last. */
    reset_password(_, { code, password }, { world }) {
      // Receivers who are nobody's user id, such as a contact still signing up, are passed over.
      // If u1, u2 and then such a contact were sent codes, u2 is found.
      const receiver = [...world.codeReceivers].findLast((id) => world.people.has(id)) ?? '';
      const person = world.people.get(receiver);
      if (!person || code !== VERIFICATION_CODE) refuseCode();
      setPassword(world, person, password);
      return true;
    },

    reset_password_with_code(_, { email_or_phone: contact, password, code }, { world }) {
      const person = findMember(world, contact);
      requireRightCode(world, contact, code);
      setPassword(world, person, password);
      return true;
    },

    change_password(_, { password, old_password: oldPassword = '' }, context) {
      const person = requireUser(context);
      // The old password may be missing for somebody who never had one, as requirePassword lets
      // such accounts through; this is how a first password is set.
      requirePassword(context.world, person, oldPassword);
      setPassword(context.world, person, password);
      return true;
    },

    delete_user(_, { password = '' }, context) {
      const person = requireUser(context);
      const account = accountOf(context.world, person);
      // Without a password, a code that was sent to the account stands for one.
      if (account.passwordHash) requirePassword(context.world, person, password);
      else requireRightCode(context.world, person.display_name, password);
      // The account is marked rather than removed, so the person's id still resolves elsewhere.
      // findMember and the reading of tokens turn it away from now on.
      account.isDeleted = true;
      // Whoever comes back begins anew, with the same number if he likes.
      Object.assign(person, { email: null, phone: null });
      return person;
    },
  },
};

export function requireFreeUsername(world: World, displayName: string, asker?: Person) {
  if (!USERNAME.test(displayName)) {
    throw new Refusal('A username has 3 to 20 letters and digits.', 'invalid_username');
  }
  // Nobody found falls back to the asker, so a free name compares equal, and so does the asker's
  // own. Only somebody else's name is refused. Without an asker, both sides are undefined for a
  // free name.
  if ((findPerson(world, displayName) ?? asker) !== asker) {
    throw new Refusal('That username is taken.', 'username_taken');
  }
}

/**
 * There is no exception for an asker: whoever holds the contact already, it counts as taken.
 */
function requireFreeContact(world: World, contact: string) {
  if (findPerson(world, contact)) {
    throw new Refusal('There is already an account with that address.', 'contact_taken');
  }
}

function findMember(world: World, nameOrContact: string): Person {
  const person = findPerson(world, nameOrContact);
  // A deleted account gets the same refusal as one that never was.
  if (!person || accountOf(world, person).isDeleted) {
    throw new Refusal('There is no account with that name.', 'unknown_account');
  }
  return person;
}

/** Passes for accounts that have no password yet. */
function requirePassword(world: World, person: Person, password: string) {
  const { passwordHash } = accountOf(world, person);
  if (passwordHash && !isPassword(password, passwordHash)) {
    throw new Refusal('That password is not right. Please try again.', 'wrong_password');
  }
}

/**
 * Hash and counter change together, so the app stops asking for a password as soon as there is
 * one.
 */
function setPassword(world: World, person: Person, password: string) {
  accountOf(world, person).passwordHash = hashPassword(password);
  setCounters(world, person, { account_needs_password: 0 });
}
