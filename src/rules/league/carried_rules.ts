import type { LeagueRules } from './types';

/** Where a league stands in its season, and what belongs to nobody but itself. */
const OWN_SETTINGS = ['leg', 'last_scored_leg'];
const OWN_METADATA = [
  'latest_league_winner_roster_id',
  'recruit_topic_id',
  'recruit_channel_id',
  'opt_in_url',
  'next_league_id',
];

function without<Value>(map: Readonly<Partial<Record<string, Value>>>, keys: readonly string[]) {
  const kept = Object.entries(map).filter(
    ([key, value]) => !keys.includes(key) && value !== undefined && value !== null,
  );
  return Object.fromEntries(kept) as Record<string, Value>;
}

/** What another league can take over from this one: a copy, or its own next season. */
export const carryRules = ({ settings, metadata }: Pick<LeagueRules, 'settings' | 'metadata'>) => ({
  settings: without(settings, OWN_SETTINGS),
  metadata: without(metadata ?? {}, OWN_METADATA),
});
