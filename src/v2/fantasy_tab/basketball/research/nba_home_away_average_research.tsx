/*
 * Gathers a player's season averages from the store and hands them to HomeAwayTable. The scoring
 * settings go into the selector that works the averages out, and the selected navigation type
 * decides the order of the columns as well as the fallback settings.
 */
import { StyleSheet } from 'react-native';
import { NAVIGATION_TYPE } from '@/constants/navigation_types';
import { useAppSelector } from '@/core/store';
import { useSchedule } from '@/features/scores/loaders/schedule_data_loader';
import { getDefaultScoringSettingsForScoringType } from '@/rules/scoring';
import { getAverageStatsForSeason } from '@/state/player';
import { FixedTextSize } from '@/ui/text';
import { formatMinutesAndSeconds } from '@/utils/duration';
import { useLeagueValue } from '../../hooks';
import { HomeAwayTable } from './home_away_table';
import { ResearchPanel } from './research_panel';

export interface SeasonPanelProps {
  sport: string;
  playerId: string;
  displaySeason: string;
  leagueId?: string;
}

/**
 * Both lists hold the same six keys, and their order is that of the columns: in picks the points
 * come before the fantasy points.
 */
const KEYS_IN_LEAGUES = ['fpts', 'sp', 'pts', 'reb', 'ast', 'stl'];
const KEYS_IN_PICKS = ['pts', 'fpts', 'sp', 'reb', 'ast', 'stl'];

/**
 * An average of 25.34 pts is written as 25.3 and one of 41.256 fpts as 41.26, while sp goes
 * through the duration format.
 */
const writeAverage = (average: number, key: string) =>
  key === 'sp' ? formatMinutesAndSeconds(average) : average.toFixed(key === 'fpts' ? 2 : 1);

/** His average game, at home and on the road. */
export function NbaHomeAwayAverageResearch(props: SeasonPanelProps) {
  const { sport, playerId, displaySeason: season, leagueId } = props;
  // It tells the games at home from those on the road.
  useSchedule(sport, season);
  const isPicks = useAppSelector(
    ({ nativeNav }) => nativeNav.selectedNavType === NAVIGATION_TYPE.SOLO_OVER_UNDER,
  );
  // A league's own settings win. Where there are none, the nba defaults step in, so that fpts can
  // be worked out without a league too.
  const scoringSettings =
    useLeagueValue(leagueId, (league) => league?.scoring_settings) ??
    getDefaultScoringSettingsForScoringType('nba', '', isPicks);
  // The season is the displayed one, which can be earlier than that of the games to choose from.
  const averages = useAppSelector((state) =>
    getAverageStatsForSeason(state, { sport, playerId, season, scoringSettings }),
  );
  const keys = isPicks ? KEYS_IN_PICKS : KEYS_IN_LEAGUES;

  return (
    <ResearchPanel title="PLAYER SEASON AVERAGE">
      <FixedTextSize>
        <HomeAwayTable
          averages={averages}
          cellStyle={styles.cell}
          columns={keys.map((key) => ({ key, label: key === 'sp' ? 'MIN' : key.toUpperCase() }))}
          labelStyle={styles.first}
          season={season}
          write={writeAverage}
        />
      </FixedTextSize>
    </ResearchPanel>
  );
}

const styles = StyleSheet.create({
  first: { flex: 1.5, alignItems: 'flex-start', paddingLeft: 12, paddingRight: 0 },
  cell: { height: 34, paddingHorizontal: 0 },
});
