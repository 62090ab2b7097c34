/*
 * Looks up the contacts of a person's address book among the people of the world. Each contact
 * passes through match, which returns it with friend counts and the person who fits, or with zeros
 * and no user. The resolver then drops what has neither a user nor a phone.
 */
import { hasBlocked } from '../accounts/blocks';
import { contactFields } from '../accounts/contacts';
import { accountOf } from '../accounts/people';
import { type Person, type Resolver, requireUser, type World } from '../domain';
import { friendsOf, mutualFriendsOf } from './state';

export interface ContactInfo {
  name?: string | null;
  phone?: string | null;
  email?: string | null;
}

function match(world: World, viewer: Person, contact: ContactInfo) {
  const { email } = contactFields(contact.email ?? '');
  const { phone } = contactFields(contact.phone ?? '');
  // Without the !! guard, a contact with no email would fit the first person who has none either.
  const hasEmail = (person: Person) => !!email && person.email?.toLowerCase() === email;
  const hasPhone = (person: Person) => !!phone && person.phone === phone;
  const person = [...world.people.values()].find((one) => hasEmail(one) || hasPhone(one));
  // A deleted account or a block gives the same answer as no match, so the viewer cannot tell them
  // apart.
  if (!person || accountOf(world, person).isDeleted || hasBlocked(world, person, viewer.user_id)) {
    return { ...contact, num_associates: 0, num_mutual_associates: 0, user: null };
  }
  // An address goes back only if the contact held it: a match by phone alone leaves email null.
  return {
    ...contact,
    num_associates: friendsOf(world, person.user_id).length,
    num_mutual_associates: mutualFriendsOf(world, viewer.user_id, person.user_id).length,
    user: {
      ...person,
      email: hasEmail(person) ? person.email : null,
      phone: hasPhone(person) ? person.phone : null,
    },
  };
}

/** Those with an account, and of the others those whom a text message reaches: worth inviting. */
export const findFriends: Resolver = (_, args: { contact_infos: ContactInfo[] }, context) =>
  args.contact_infos
    .map((contact) => match(context.world, requireUser(context), contact))
    .filter(({ user, phone }) => user || phone);
