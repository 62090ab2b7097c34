import { NAVIGATION_TYPE } from '@/constants/navigation_types';
import { useAppSelector } from '@/core/store';
import { getDefaultScoringSettingsForScoringType } from '@/rules/scoring';
import { getAverageStatsForSeason } from '@/state/player';
import { AppBasicTable } from '@/ui/tables';
import { FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet } from '@/ui/theme';
import { formatMinutesAndSeconds } from '@/utils/duration';
import { useLeagueValue } from '../../hooks';
import { panelTexts, ResearchPanel } from './research_panel';

export interface SeasonPanelProps {
  sport: string;
  playerId: string;
  displaySeason: string;
  leagueId?: string;
}

const KEYS_IN_LEAGUES = ['fpts', 'sp', 'pts', 'reb', 'ast', 'stl'];
const KEYS_IN_PICKS = ['pts', 'fpts', 'sp', 'reb', 'ast', 'stl'];

const ROWS = [
  ['ALL GAMES', 'allStats'],
  ['HOME', 'homeStats'],
  ['ROAD', 'awayStats'],
] as const;

function writeAverage(key: string, value?: number): string {
  if (!value) return '-';
  return key === 'sp' ? formatMinutesAndSeconds(value) : value.toFixed(key === 'fpts' ? 2 : 1);
}

/** His average game, at home and on the road. */
export function NbaHomeAwayAverageResearch(props: SeasonPanelProps) {
  const { sport, playerId, displaySeason: season, leagueId } = props;
  const styles = themed.useThemedStyles();
  const texts = panelTexts.useThemedStyles();
  const isPicks = useAppSelector(
    ({ nativeNav }) => nativeNav.selectedNavType === NAVIGATION_TYPE.SOLO_OVER_UNDER,
  );
  const scoringSettings =
    useLeagueValue(leagueId, (league) => league?.scoring_settings) ??
    getDefaultScoringSettingsForScoringType('nba', '', isPicks);
  const averages = useAppSelector((state) =>
    getAverageStatsForSeason(state, { sport, playerId, season, scoringSettings }),
  );
  const keys = isPicks ? KEYS_IN_PICKS : KEYS_IN_LEAGUES;

  return (
    <ResearchPanel title="PLAYER SEASON AVERAGE">
      <FixedTextSize>
        <AppBasicTable
          columns={[
            { containerStyle: styles.first, textStyle: texts.label },
            ...keys.map((_key, index) => ({
              containerStyle: [styles.cell, index % 2 === 0 && styles.shaded],
            })),
          ]}
          data={[
            [season, ...keys.map((key) => (key === 'sp' ? 'MIN' : key.toUpperCase()))],
            ...ROWS.map(([label, side]) => [
              label,
              ...keys.map((key) => writeAverage(key, averages[side][key])),
            ]),
          ]}
          rows={[{ textStyle: texts.label }, ...ROWS.map(() => ({ textStyle: texts.value }))]}
        />
      </FixedTextSize>
    </ResearchPanel>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  first: { flex: 1.5, alignItems: 'flex-start', paddingLeft: 12, paddingRight: 0 },
  cell: { height: 34, paddingHorizontal: 0 },
  shaded: { backgroundColor: `${theme.gray600}99` },
}));
