/** An entry of the device's address book. */
export interface DeviceContact {
  givenName?: string;
  familyName?: string;
  emailAddresses: { email: string }[];
  phoneNumbers: { label: string; number: string }[];
}

declare module './pretend' {
  interface DeviceAnswers {
    contacts: DeviceContact[];
  }
}
