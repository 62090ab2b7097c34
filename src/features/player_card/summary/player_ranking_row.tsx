/*
 * Shows a player's season ranks, with the rank fields chosen by sport, position and scoring.
 */
import { getPlayerRankFieldsByPosition } from '@/rules/stats';
import { Figures } from './figures';
import { type SeasonRowProps, useSeasonLine } from './use_season_line';

/** His place in a season, at his position and among all. */
export function PlayerRankingRow(props: SeasonRowProps & { position?: string | null }) {
  const { sport, position, scoringSettings, isPicks } = props;
  const stats = useSeasonLine(props)?.stats;
  // For picks the half-PPR ranks are dropped and PPR in a name becomes FPTS. A rank of 3 is shown
  // as #3, and a missing one as a dash.
  const figures = getPlayerRankFieldsByPosition(sport, position, scoringSettings)
    .filter(({ key }) => !isPicks || !key.endsWith('_half_ppr'))
    .map(({ key, name }): [string, string] => [
      isPicks ? name.replace('PPR', 'FPTS') : name,
      stats?.[key] ? `#${stats[key]}` : '-',
    ]);
  return <Figures figures={figures} />;
}
