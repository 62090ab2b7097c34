/*
 * Reads the device's contacts once per mount, asking for permission on the way, and hands them
 * over sorted by name. Two timers run beside the reading and decide how long a list waits. A
 * refusal gives an empty list, while an exception is logged and leaves the contacts undefined.
 */
import { useEffect, useState } from 'react';
import { logException } from '@/core/crash';
import { ask } from '@/core/message_bus';
import { asyncAlert, leadToSettings } from '@/core/prompts';
import { type DeviceContact, getAllContacts } from '@/platform/contacts';
import { getPlatformName } from '@/platform/device_info';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { useTimeout } from '@/ui/hooks';
import { compareNames } from '@/utils/text';

const QUESTION = 'Allow Contacts Permission';
/** The screen slides in first. */
const SHORTEST_WAIT = 300;
const LONGEST_WAIT = 2000;

async function obtainPermission(): Promise<boolean> {
  const status = await checkPermission('READ_CONTACTS');
  const isAndroid = getPlatformName() === 'android';
  // Going to the settings doesn't change the status read above, so this call still ends in false.
  if (status === 'blocked' && !isAndroid) {
    const message = 'Please enable in settings.';
    if (await ask({ title: QUESTION, message, confirm: 'Open Settings' })) leadToSettings();
  }
  // Only "denied" can still be asked for. Every other status is final here, and of those just
  // "granted" gives true.
  if (status !== 'denied') return status === 'granted';
  if (isAndroid) await asyncAlert(QUESTION, 'Tavolen needs access to your Contacts');
  return (await requestPermission('READ_CONTACTS')) === 'granted';
}

const sortName = ({ givenName, familyName }: DeviceContact) => givenName || familyName || '';

async function readContacts(): Promise<DeviceContact[]> {
  const contacts = (await obtainPermission()) ? await getAllContacts() : [];
  return [...contacts].sort((one, other) => compareNames(sortName(one), sortName(other)));
}

/** Asks for the device's contacts. A list need not wait for them once `isSettled`; they may still come. */
export function useAddressBook() {
  const [contacts, setContacts] = useState<DeviceContact[]>();
  const [isReady, setIsReady] = useState(false);
  const [isOverdue, setIsOverdue] = useState(false);
  useTimeout(() => setIsReady(true), SHORTEST_WAIT);
  useTimeout(() => setIsOverdue(true), LONGEST_WAIT);
  useEffect(() => {
    readContacts().then(setContacts, logException);
  }, []);
  // Contacts that arrive after 100 ms settle the list at 300, after 900 ms at 900. If they take 5
  // seconds, it settles at 2000 without them.
  return { contacts, isSettled: (isReady && !!contacts) || isOverdue };
}
