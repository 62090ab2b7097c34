import { field, sendQuery } from '@/core/api';
import { accountCache } from '@/core/storage';
import type { User } from '@/state/auth';
import { ownAccountField } from '@/state/auth/requests';
import type { Channel } from '@/state/channel';
import { joinedChannelsField } from '@/state/channel/requests';
import type { Mention } from '@/state/inbox';
import { mentionsField } from '@/state/inbox/requests';
import type { LeagueWithTeams } from '@/state/league';
import type { AppInfo, UserPreferences } from '@/state/preference';
import { appInfoField } from '@/state/preference/requests';
import { CALENDAR_SPORTS, calendarField, type SportInfoState } from '@/state/sport_info';

/** All that the first screens need. What an answer lacked is missing here, too. */
export interface StartUpData {
  user?: User;
  leagues?: LeagueWithTeams[];
  channels?: Channel[];
  unreadMentions?: Mention[];
  sportInfo?: SportInfoState;
  appInfo?: AppInfo;
  /** The type id, "_" and the name → the preference. */
  preferences?: Record<string, UserPreferences>;
}

const leaguesField = field<LeagueWithTeams[]>('my_leagues');

const accountFields = {
  user: ownAccountField(),
  leagues: leaguesField,
  channels: joinedChannelsField(),
  unreadMentions: mentionsField(true),
  appInfo: appInfoField(),
  preferences: field<Record<string, UserPreferences>>('user_preferences'),
};

const calendarFields = Object.fromEntries(
  CALENDAR_SPORTS.map((sport) => [sport, calendarField(sport)]),
);

/** Resolves to no data when the server could not say who the user is, or in which leagues. */
export async function loadStartUpData(): Promise<{ data?: StartUpData; errors: string[] }> {
  const answer = await sendQuery('initialize_app', { ...accountFields, ...calendarFields });
  const { data, errors = [] } = answer;
  // A server in trouble answers every field with null: that says nothing about the account.
  const isBlank = Object.values(data ?? {}).every((value) => value === undefined);
  // Leagues that failed to load must not pass for an account without any.
  const isIncomplete = errors.length > 0 && !(data?.user && (data.leagues || data.user.deleted));
  if (!data || isBlank || isIncomplete) return { errors };
  const { user, leagues, channels, unreadMentions, appInfo, preferences, ...calendars } = data;
  const sportInfo = Object.fromEntries(
    Object.entries(calendars).filter(([, calendar]) => calendar),
  ) as SportInfoState;
  return {
    data: { user, leagues, channels, unreadMentions, appInfo, preferences, sportInfo },
    errors,
  };
}

export async function loadMyLeagues() {
  const { data, errors } = await sendQuery('my_leagues', { leagues: leaguesField });
  return { data: data?.leagues, errors };
}

const getCacheKey = (userId: string) => `start_up_data_${userId}`;

/**
 * The copy lacks the user, whose record is kept encrypted with the session; the channels, which
 * their slice keeps; and the mentions.
 */
export async function readStartUpCache(userId: string): Promise<StartUpData | undefined> {
  const text = await accountCache.getItem(getCacheKey(userId));
  try {
    return JSON.parse(text ?? '');
  } catch {
    // A damaged copy counts as none: it must not stand in the way of the server's answer.
    return undefined;
  }
}

export async function writeStartUpCache(userId: string, data: StartUpData): Promise<void> {
  const { user: _user, channels: _channels, unreadMentions: _mentions, ...copy } = data;
  await accountCache.setItem(getCacheKey(userId), JSON.stringify(copy));
}
