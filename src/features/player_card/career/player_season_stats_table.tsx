import { section } from '@/constants/stat_sections';
import { useAppSelectorShallowEqual } from '@/core/store';
import { getSeasonLabel } from '@/rules/players';
import { getSeasonStatsForPlayer } from '@/state/player';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import { NO_VALUE } from '../grid/cells';
import { getSeasonSections } from '../grid/sections';
import { type GridRow, StatGrid } from '../grid/stat_grid';
import { findSeasonLine } from '../summary/use_season_line';
import { getSeasonCell, type SeasonRules } from './season_cells';

interface PlayerSeasonStatsTableProps extends SeasonRules {
  playerId: string;
  seasons: readonly string[];
}

const TEAM_AND_GAMES = section('', { team: '', gp: 'GM' });

const widthOf = (key: string) => (key === 'team' || key === 'gp' ? 40 : 65);

/** A row for each regular season. The rows fill in as their answers come. */
export function PlayerSeasonStatsTable(props: PlayerSeasonStatsTableProps) {
  const { sport, playerId, seasons, position, scoring } = props;
  const lines = useAppSelectorShallowEqual((state) =>
    seasons.map((season) => findSeasonLine(state, { sport, playerId, season })),
  );
  const { loading, hasFailed, retry } = useLoadWhenMissing(
    `career ${sport} ${playerId} ${seasons}`,
    (dispatch) =>
      Promise.all(
        seasons.map((season) => dispatch(getSeasonStatsForPlayer(sport, playerId, season))),
      ),
  );
  // A rookie's first one may be yet to begin.
  if (seasons.length === 0) return <EmptyView isCompact title="No seasons yet" />;
  const hasLines = lines.some(Boolean);
  if (loading && !hasLines) return <LoadingView />;

  const rows = lines.map(
    (line, index): GridRow => ({
      label: getSeasonLabel(sport, seasons[index]),
      cellOf: (key) => {
        if (key === 'team') return { text: line?.team ?? '' };
        if (line) return getSeasonCell(props, line.stats, key);
        return loading || hasFailed ? { ...NO_VALUE, text: '' } : NO_VALUE;
      },
    }),
  );
  return (
    <>
      {(hasLines || !hasFailed) && (
        <StatGrid
          labelWidth={Math.max(...rows.map(({ label }) => label.length), 4) * 7 + 4}
          rows={rows}
          sections={[TEAM_AND_GAMES, ...getSeasonSections(sport, position, scoring)]}
          widthOf={widthOf}
        />
      )}
      {hasFailed && <FailedView onRetry={retry} />}
    </>
  );
}
