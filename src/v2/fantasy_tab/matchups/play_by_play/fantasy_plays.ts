import type { Play, Player } from '@/core/services';
import { findPlayersInPlay, getFieldProgress, type NamedInPlay } from '@/rules/games';
import { calcScore, type StatMap } from '@/rules/scoring';
import { sumOf } from '@/utils/numbers';

/** A followed player's part in a play. It has points only where the play tells his statistics. */
export interface Share extends NamedInPlay {
  stats?: StatMap;
  points?: number;
}

export interface FantasyPlay {
  play: Play;
  shares: Share[];
  points: number;
  /** Where on the field the team took over the ball. */
  driveStart?: number;
}

export const timeOf = ({ time }: Play) => new Date(time).getTime();

/** The plays in which any of the players has a part. */
export function findFantasyPlays(
  plays: readonly Play[],
  players: readonly Player[],
  scoring: StatMap | undefined,
): FantasyPlay[] {
  const drives = new Map<string, { possession?: string; start?: number }>();
  const inOrder = [...plays].sort((one, other) => one.sequence - other.sequence);
  return inOrder.flatMap((play) => {
    const { metadata = {}, game_id: gameId } = play;
    const { possession, play_stats: lines } = metadata;
    if (drives.get(gameId)?.possession !== possession) {
      drives.set(gameId, { possession, start: getFieldProgress(metadata) });
    }
    const shares = findPlayersInPlay(play, players).map((named): Share => {
      const stats = lines?.find(
        (line) => (line.player_id ?? line.player?.player_id) === named.player.player_id,
      )?.stats;
      return { ...named, stats, points: stats && calcScore(play.sport, stats, scoring) };
    });
    if (shares.length === 0) return [];
    const points = sumOf(shares.map((share) => share.points ?? 0));
    return { play, shares, points, driveStart: drives.get(gameId)?.start };
  });
}

type Order = (one: FantasyPlay, other: FantasyPlay) => number;

/** Games run side by side, so that only their plays' times tell which came first. */
const oldest: Order = ({ play: one }, { play: other }) =>
  timeOf(one) - timeOf(other) || one.sequence - other.sequence;
const newest: Order = (one, other) => oldest(other, one);

export const SORTS: { value: string; name: string; order: Order }[] = [
  { value: '0', name: 'NEWEST', order: newest },
  { value: '1', name: 'OLDEST', order: oldest },
  {
    value: '2',
    name: 'HIGH-TO-LOW',
    order: (one, other) => other.points - one.points || newest(one, other),
  },
  {
    value: '3',
    name: 'LOW-TO-HIGH',
    order: (one, other) => one.points - other.points || newest(one, other),
  },
];
