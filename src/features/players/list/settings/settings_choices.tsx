import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { useAppSelector } from '@/core/store';
import { shiftSeason } from '@/rules/league';
import { getSeasonLabel } from '@/rules/players';
import { getIsDailyDraftStatsInLeagueVisible } from '@/state/dfs';
import type { Option } from '@/ui/options';
import type { ListCalendar } from '../ranking/list_inputs';
import type { ListSettings, Period, StatType } from '../ranking/types';
import { ChipGroup } from './chip_group';

const SEASONS_OFFERED = 4;

const STAT_TYPES: Record<StatType, string> = {
  stats: 'Stats',
  proj: 'Projections',
  adp: 'ADP',
  dadp: 'Daily ADP',
};

const SEASON_PERIODS = { season_total: 'Total', season_average: 'Per game' };
const SCORING_TYPES = { std: 'Standard', half_ppr: 'Half PPR', ppr: 'PPR' };
const LEAGUE_TYPES = { redraft: 'Redraft', dynasty: 'Dynasty' };

const optionsOf = <Value extends string>(names: Record<Value, string>) =>
  Object.entries(names).map(([value, name]) => ({ value, name }) as Option<Value>);

/** "Week 8 Projections", "2025 Stats per game". The present season's weeks need no year. */
export function describeSettings(sport: string, settings: ListSettings, presentSeason: string) {
  const { statType, period, season } = settings;
  const isWeek = typeof period === 'number';
  return [
    (!isWeek || season !== presentSeason) && getSeasonLabel(sport, season),
    isWeek && `Week ${period}`,
    STAT_TYPES[statType],
    period === 'season_average' && 'per game',
  ]
    .filter(Boolean)
    .join(' ');
}

/** Drafts have no period to choose: the season's are a total, and the daily ones this week's. */
export function settleSettings(settings: ListSettings, calendar: ListCalendar): ListSettings {
  if (settings.statType === 'adp') return { ...settings, period: 'season_total' };
  if (settings.statType !== 'dadp') return settings;
  return { ...settings, period: calendar.currentWeek, season: calendar.season };
}

interface SettingsChoicesProps {
  sport: string;
  calendar: ListCalendar;
  settings: ListSettings;
  onChange: (change: Partial<ListSettings>) => void;
}

export function SettingsChoices({ sport, calendar, settings, onChange }: SettingsChoicesProps) {
  const { statType, season } = settings;
  const hasDailyDrafts = useAppSelector(
    (state) =>
      sport === 'nfl' &&
      calendar.seasonType === 'regular' &&
      getIsDailyDraftStatsInLeagueVisible(state),
  );
  const seasons = Array.from({ length: SEASONS_OFFERED }, (_, age) => {
    const value = shiftSeason(calendar.season, -age);
    return { value, name: getSeasonLabel(sport, value) };
  });
  const isStillPlayed = season === calendar.season && calendar.seasonType === 'regular';
  const weekCount =
    statType === 'stats' && isStillPlayed
      ? calendar.currentWeek
      : getFantasyNumWeeksForSport(sport, season);
  const periods: Option<Period>[] = [
    ...optionsOf(SEASON_PERIODS),
    ...Array.from({ length: weekCount ?? 0 }, (_, index) => ({
      value: index + 1,
      name: `Wk ${index + 1}`,
    })),
  ];

  const group = <Key extends keyof ListSettings>(
    key: Key,
    title: string,
    options: readonly Option<NonNullable<ListSettings[Key]>>[],
  ) =>
    settings[key] !== undefined && (
      <ChipGroup
        onPress={(value) => onChange({ [key]: value })}
        options={options}
        selected={settings[key] ?? undefined}
        sport={sport}
        title={title}
      />
    );

  return (
    <>
      {group(
        'statType',
        'Rank by',
        optionsOf(STAT_TYPES).filter(({ value }) => value !== 'dadp' || hasDailyDrafts),
      )}
      {statType !== 'dadp' && group('season', 'Season', seasons)}
      {(statType === 'stats' || statType === 'proj') && group('period', 'Period', periods)}
      {group('scoringType', 'Scoring', optionsOf(SCORING_TYPES))}
      {group('leagueType', 'League type', optionsOf(LEAGUE_TYPES))}
    </>
  );
}
