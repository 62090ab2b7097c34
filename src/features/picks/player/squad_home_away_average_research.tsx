import { ScrollView } from 'react-native';
import { getStatNameMapBySport } from '@/constants/stat_names';
import { useAppSelector } from '@/core/store';
import { getAverageStatsForSeason } from '@/state/player';
import { AppBasicTable } from '@/ui/tables';
import { FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';
import type { SeasonPanelProps } from '@/v2/fantasy_tab/basketball/research/nba_home_away_average_research';
import { panelTexts, ResearchPanel } from '@/v2/fantasy_tab/basketball/research/research_panel';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';

const ROWS = [
  ['ALL GAMES', 'allStats'],
  ['HOME', 'homeStats'],
  ['ROAD', 'awayStats'],
] as const;

const writeAverage = (average?: number) => (average ? average.toFixed(1) : '-');

/** A player's average game, at home and on the road, in his sport's own statistics. */
export function SquadHomeAwayAverageResearch(props: SeasonPanelProps) {
  const { sport, playerId, displaySeason: season, leagueId } = props;
  const styles = themed.useThemedStyles();
  const texts = panelTexts.useThemedStyles();
  const scoringSettings = useLeagueValue(leagueId, (league) => league?.scoring_settings);
  const averages = useAppSelector((state) =>
    getAverageStatsForSeason(state, { sport, playerId, season, scoringSettings }),
  );
  const position = useAppSelector(
    ({ player }) => player.playerInfoMap[sport]?.[playerId]?.position,
  );
  const columns = Object.entries(getStatNameMapBySport(sport, position ?? ''));
  return (
    <ResearchPanel title="PLAYER SEASON AVERAGE">
      <FixedTextSize>
        <ScrollView
          contentContainerStyle={styles.strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          tabIndex={0}
        >
          <AppBasicTable
            columns={[
              { containerStyle: styles.first, textStyle: texts.label },
              ...columns.map((_column, index) => ({
                containerStyle: [styles.cell, index % 2 === 0 && styles.shaded],
              })),
            ]}
            data={[
              [season, ...columns.map(([, label]) => label)],
              ...ROWS.map(([label, side]) => [
                label,
                ...columns.map(([key]) => writeAverage(averages[side][key])),
              ]),
            ]}
            rows={[{ textStyle: texts.label }, ...ROWS.map(() => ({ textStyle: texts.value }))]}
          />
        </ScrollView>
      </FixedTextSize>
    </ResearchPanel>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  strip: { flexGrow: 1 },
  first: { flex: 0, width: 68, alignItems: 'flex-start', paddingLeft: 8, paddingRight: 0 },
  cell: { minWidth: 46, height: 27, paddingHorizontal: 0 },
  shaded: { backgroundColor: `${theme.gray600}99` },
}));
