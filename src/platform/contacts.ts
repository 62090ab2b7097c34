import { Fields, getContactsAsync } from 'expo-contacts/legacy';
import type { DeviceContact } from './contact_types';

export type { DeviceContact };

/** The whole address book, without photos. Rejects without the permission to read it. */
export async function getAllContacts(): Promise<DeviceContact[]> {
  const { data } = await getContactsAsync({ fields: [Fields.Emails, Fields.PhoneNumbers] });
  return data.map(({ firstName, lastName, emails = [], phoneNumbers = [] }) => ({
    givenName: firstName,
    familyName: lastName,
    emailAddresses: emails.flatMap(({ email }) => (email ? { email } : [])),
    phoneNumbers: phoneNumbers.flatMap(({ label, number }) => (number ? { label, number } : [])),
  }));
}
