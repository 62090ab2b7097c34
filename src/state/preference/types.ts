import type { ChooseGameDataSet } from '@/constants/games_on_offer';
import type { Failure } from '@/core/api';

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
  /** Country → the regions in which the game may be played. */
  dfs_regions?: Record<string, string[]>;
  daily_draft_regions?: Record<string, string[]>;
  tavolenGames?: ChooseGameDataSet;
  min_parlay_multiplier?: number;
  min_promo_parlay_multiplier?: number;
  [setting: string]: unknown;
}

/** A setting that the server keeps for the user. */
export interface UserPreferences {
  name: string;
  /** "on" or "off" for switches. */
  value: string;
  /** The user's own id for the whole account, else the id of the thing it concerns. */
  type_id: string;
}

export type PreferenceValue = Pick<UserPreferences, 'name' | 'value'>;

export interface PreferenceState {
  appInfo: AppInfo | null;
}

declare module '@/core/store/types' {
  interface RootState {
    preference: PreferenceState;
  }
  interface ActionPayloads {
    'preference/GET_APP_INFO': object;
    'preference/GET_APP_INFO_COMPLETE': { appInfo?: AppInfo };
    'preference/GET_APP_INFO_ERROR': Failure;
    'preference/UPDATE_PREFERENCES': object;
    'preference/UPDATE_PREFERENCES_COMPLETE': {
      nameValueArray: readonly PreferenceValue[];
      typeId: string;
    };
    'preference/UPDATE_PREFERENCES_ERROR': Failure;
  }
}
