export interface SharedText {
  title?: string;
  message: string;
  url?: string;
}

export interface Recipient {
  phone?: string | null;
  email?: string | null;
}

/** "copied" where the device has nothing to share with: the user has yet to be told. */
export type Sharing = 'handed over' | 'copied' | 'failed';
