import type { DeviceContact } from './contact_types';
import { pretended } from './pretend';

export type { DeviceContact };

/** Some of them have an account in the sandbox. */
const MADE_UP: [givenName: string, familyName: string, emailOrPhone: string][] = [
  ['Carla', 'Winslow', 'carlawinslow@example.com'],
  ['Edgar', 'Sollis', 'edgarsollis@example.com'],
  ['Fiona', 'Quayle', 'fionaquayle@example.com'],
  ['Marta', 'Ellery', '+1 202 555 0143'],
  ['Theo', 'Brandt', '+1 202 555 0178'],
  ['Priya', 'Nandan', 'priya@example.org'],
  ['', 'Okafor', 'okafor@example.org'],
];

const makeUpContacts = () =>
  MADE_UP.map(([givenName, familyName, address]) => ({
    givenName,
    familyName,
    emailAddresses: address.includes('@') ? [{ email: address }] : [],
    phoneNumbers: address.includes('@') ? [] : [{ label: 'mobile', number: address }],
  }));

/** A browser has no address book, but for a pretended one, or a made-up one beside the sandbox. */
export const findAddressBook = (): DeviceContact[] | undefined =>
  pretended('contacts') ??
  (process.env.EXPO_PUBLIC_ENVIRONMENT === 'localhost' ? makeUpContacts() : undefined);

export const getAllContacts = async (): Promise<DeviceContact[]> => findAddressBook() ?? [];
