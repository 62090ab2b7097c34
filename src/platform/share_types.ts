export interface SharedText {
  title?: string;
  message: string;
  url?: string;
  /** Heads Android's list of apps, in place of the title. */
  chooserTitle?: string;
}

export interface Recipient {
  phone?: string | null;
  email?: string | null;
}

/** "copied" where the device has nothing to share with: the user has yet to be told. */
export type Sharing = 'handed over' | 'dismissed' | 'copied' | 'failed';

/** Android never tells which app was chosen. */
export type Network = 'android' | 'twitter' | 'facebook';
