import { ScrollView, StyleSheet } from 'react-native';
import { getStatNameMapBySport } from '@/constants/stat_names';
import { useAppSelector } from '@/core/store';
import { useSchedule } from '@/features/scores/loaders/schedule_data_loader';
import { getAverageStatsForSeason } from '@/state/player';
import { FixedTextSize } from '@/ui/text';
import { HomeAwayTable } from '@/v2/fantasy_tab/basketball/research/home_away_table';
import type { SeasonPanelProps } from '@/v2/fantasy_tab/basketball/research/nba_home_away_average_research';
import { ResearchPanel } from '@/v2/fantasy_tab/basketball/research/research_panel';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';

/** A player's average game, at home and on the road, in his sport's own statistics. */
export function SquadHomeAwayAverageResearch(props: SeasonPanelProps & { position?: string }) {
  const { sport, playerId, displaySeason: season, leagueId, position } = props;
  // It tells the games at home from those on the road.
  useSchedule(sport, season);
  const scoringSettings = useLeagueValue(leagueId, (league) => league?.scoring_settings);
  const averages = useAppSelector((state) =>
    getAverageStatsForSeason(state, { sport, playerId, season, scoringSettings }),
  );
  const columns = Object.entries(getStatNameMapBySport(sport, position));
  return (
    <ResearchPanel title="PLAYER SEASON AVERAGE">
      <FixedTextSize>
        <ScrollView
          contentContainerStyle={styles.strip}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
        >
          <HomeAwayTable
            averages={averages}
            cellStyle={styles.cell}
            columns={columns.map(([key, label]) => ({ key, label }))}
            labelStyle={styles.first}
            season={season}
            write={(average) => average.toFixed(1)}
          />
        </ScrollView>
      </FixedTextSize>
    </ResearchPanel>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 1 },
  first: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 80,
    alignItems: 'flex-start',
    paddingLeft: 8,
    paddingRight: 0,
  },
  cell: { minWidth: 46, height: 27, paddingHorizontal: 0 },
});
