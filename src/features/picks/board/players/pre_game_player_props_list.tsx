import type { ReactElement } from 'react';
import type { Player } from '@/core/services';
import { useAppSelector } from '@/core/store';
import { getSideTeam } from '@/rules/games';
import {
  getFlattenedLineGroupInfo,
  isLineGroupDisabledInArea,
  type LineGroup,
  type PlaceOfPlay,
  type PlayerWithLines,
  sortPlayersByLines,
} from '@/rules/picks';
import type { Game } from '@/state/score';
import { sumBy } from '@/utils/numbers';
import type { ById } from '@/utils/records';
import { PicksService } from '../../lines/picks_service';
import { useBoardPlace } from './board_place';
import { PicksLinesPlaceholder } from './picks_lines_placeholder';
import { type BoardListProps, PlayerGrid } from './player_grid';

interface PreGamePlayerPropsListProps extends BoardListProps {
  sport: string;
  gameId: string;
  selectedWagerType: string;
  isShowSearchBar?: boolean;
  empty: ReactElement;
}

interface Entry extends PlayerWithLines {
  playerId: string;
  team?: string | null;
}

interface GameLines {
  sport: string;
  game?: Game;
  groups: readonly LineGroup[];
  players?: ById<Player | undefined>;
  place?: PlaceOfPlay;
  wagerType: string;
}

function listEntries({ groups, players, place, wagerType }: GameLines): Entry[] {
  const lines = new Map<string, LineGroup[]>();
  for (const group of groups) {
    const { subjectId, status } = getFlattenedLineGroupInfo(group);
    if (!subjectId || status === 'closed' || isLineGroupDisabledInArea(group, place)) continue;
    lines.set(subjectId, [...(lines.get(subjectId) ?? []), group]);
  }
  const isAll = ['', 'all'].includes(wagerType.toLowerCase());
  return [...lines].map(([playerId, ofPlayer]) => {
    const player = players?.[playerId] ?? ofPlayer[0].options[0]?.subject;
    return {
      playerId,
      player,
      team: player?.team,
      lines: ofPlayer,
      popularity: isAll
        ? sumBy(ofPlayer, ({ pick_stats }) => pick_stats?.counts?.total)
        : Math.max(...ofPlayer.map(({ pick_stats }) => pick_stats?.popularity ?? 0)),
    };
  });
}

/** The guests' players at the left, the hosts' at the right; the shorter side ends in free places. */
function arrangePlayersOfGame(lines: GameLines): (string | undefined)[] {
  const { sport, game, place, wagerType } = lines;
  if (game?.status !== 'pre_game') return [];
  const home = getSideTeam(game, 'home');
  const entries = listEntries(lines);
  const sort = (ofSide: Entry[]) => sortPlayersByLines(sport, ofSide, place, wagerType);
  const guests = sort(entries.filter(({ team }) => team !== home));
  const hosts = sort(entries.filter(({ team }) => team === home));
  const rows = Math.max(guests.length, hosts.length);
  return Array.from({ length: rows }, (_, row) => [
    guests[row]?.playerId,
    hosts[row]?.playerId,
  ]).flat();
}

const NO_LINES: readonly LineGroup[] = [];

/** The players of one game, before it begins. */
export function PreGamePlayerPropsList({
  isShowSearchBar = false,
  ...props
}: PreGamePlayerPropsListProps) {
  const { sport, gameId, selectedWagerType } = props;
  const { place } = useBoardPlace();
  const lines = PicksService.Hooks.useLineGroupsByGameId(sport, gameId);
  const game = useAppSelector(({ dfs }) => dfs.scoresForDfs[sport]?.[gameId]);
  const records = useAppSelector(({ player }) => player.playerInfoMap[sport]);
  if (lines.isLoading) return <PicksLinesPlaceholder top={props.headerOffset} />;
  const players = arrangePlayersOfGame({
    sport,
    game,
    groups: lines.data ?? NO_LINES,
    players: records,
    place,
    wagerType: selectedWagerType,
  });
  return (
    <PlayerGrid
      {...props}
      key={gameId}
      hasFailed={lines.isError && !lines.data}
      players={players}
      subject={`${gameId} ${selectedWagerType} ${isShowSearchBar}`}
    />
  );
}
