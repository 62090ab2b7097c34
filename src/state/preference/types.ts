/** On or off, or the app version after which it is on. */
export type FeatureSwitch = boolean | string;

/** The platform's switches for the whole app. */
export interface AppInfo {
  enable_feature?: Record<string, FeatureSwitch>;
  disable_feature?: Record<string, FeatureSwitch>;
  min_versions?: Record<string, string>;
  codepush?: Record<string, Record<string, string>>;
  /** Slug of a legal document → when its present wording came into force, in milliseconds. */
  min_legal_agreement_time?: Record<string, number>;
  [setting: string]: unknown;
}

/** A setting that the server keeps for the user. */
export interface UserPreference {
  name: string;
  /** "on" or "off" for switches. */
  value: string;
  /** The user's own id for the whole account, else the id of the thing it concerns. */
  type_id: string;
}

export interface PreferenceState {
  appInfo: AppInfo | null;
}

declare module '@/core/store/types' {
  interface RootState {
    preference: PreferenceState;
  }
}
