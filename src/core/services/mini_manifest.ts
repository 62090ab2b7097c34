/** How the list of minis is grouped. */
export const MiniCategory = {
  LOCAL_DEVELOPER: 'Developer',
  FEATURED: 'Featured',
  GAMES: 'Games',
  SPORTUTILITY: 'Sport Utility',
  COMING_SOON: 'Coming Soon',
  EMBEDDED: 'Embedded',
} as const;

/** Data of the user or a feature of the device that a mini asks for: "user:email". */
export type MiniEntitlement = `${'user' | 'wallet' | 'location' | 'action'}:${string}`;

/** A mini's entry in the version map. */
export interface MiniManifest {
  name: string;
  description?: string;
  /** One of `MiniCategory`. */
  category?: string;
  version?: number;
  /** The mini is new to whoever has not seen this one. */
  notificationVersion?: number;
  entitlements?: readonly MiniEntitlement[];
  headerOptions?: { useLeagueSelector?: boolean };
  /** Gets the reports of faults. */
  email?: string;
  /** A paid daily fantasy game. */
  _dfs?: boolean;
  /** In place of the icon beside its files. */
  _icon?: string;
  /** Of a mini that is a view of the app. */
  _props?: object;
  /** The SHA-256 of each of its files, in hexadecimal digits. Other files are not run. */
  checksums?: Readonly<Record<string, string>>;
}

/** By mini id, in the order in which they are listed. */
export type MiniVersionMap = Record<string, MiniManifest>;
