import type { ReactElement } from 'react';
import { useAppSelector } from '@/core/store';
import { getFlattenedLineGroupInfo, type LineGroup } from '@/rules/picks';
import { sumBy } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import { InGameOverUnderDataHandler } from '../../lines/in_game_over_under_data_handler';
import { PicksService } from '../../lines/picks_service';
import { ALL_WAGERS } from '../wagers/list_wager_chips';
import { PicksLinesPlaceholder } from './picks_lines_placeholder';
import { type BoardListProps, PlayerGrid } from './player_grid';

interface InGamePlayerPropsListProps extends BoardListProps {
  sport: string;
  gameId: string;
  selectedWagerType: string;
  empty: ReactElement;
}

/** How often lines of a kind are picked. Whoever has none comes last. */
function countPicks(groups: readonly LineGroup[], wagerType: string): number {
  const counted = groups.filter(
    (group) => wagerType === ALL_WAGERS || getFlattenedLineGroupInfo(group).wagerType === wagerType,
  );
  if (counted.length === 0) return -1;
  return sumBy(counted, ({ pick_stats }) => pick_stats?.counts?.total);
}

/** Each player's lines, his list the same as long as none of them changes. */
function fileByPlayer(groups: readonly LineGroup[]): ById<readonly LineGroup[]> {
  const byPlayer: Record<string, LineGroup[]> = {};
  for (const group of groups) {
    const { subjectId } = getFlattenedLineGroupInfo(group);
    if (!subjectId || group.status === 'closed') continue;
    byPlayer[subjectId] ??= [];
    byPlayer[subjectId].push(group);
  }
  return Object.fromEntries(Object.entries(byPlayer).map(([id, lines]) => [id, sameList(lines)]));
}

/** The players of a running game, with the lines that are open while it is played. */
export function InGamePlayerPropsList(props: InGamePlayerPropsListProps) {
  const { sport, gameId, selectedWagerType } = props;
  const season = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season ?? '');
  const seasonType = useAppSelector(({ sportInfo }) => sportInfo[sport]?.season_type ?? '');
  const game = { sport, season, seasonType, gameId };
  const { data, isLoading, isError } = PicksService.Hooks.useInGameLineGroupsForGame({
    ...game,
    queryConfig: { enabled: true },
  });
  const lines = fileByPlayer(Object.values(data ?? {}));
  const players = Object.keys(lines).sort(
    (one, other) =>
      countPicks(lines[other], selectedWagerType) - countPicks(lines[one], selectedWagerType),
  );
  return (
    <>
      <InGameOverUnderDataHandler gameId={gameId} sport={sport} />
      {isLoading ? (
        <PicksLinesPlaceholder top={props.headerOffset} />
      ) : (
        <PlayerGrid
          {...props}
          key={gameId}
          linesOfPlayers={lines}
          hasFailed={isError && !data}
          players={players}
          subject={`${gameId} ${selectedWagerType}`}
        />
      )}
    </>
  );
}
