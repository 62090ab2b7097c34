import type { ComponentProps } from 'react';
import { useAppSelector } from '@/core/store';
import { PicksProjectionButton } from '@/features/picks/player/picks_projection_button';
import type { Player } from '@/state/player';
import { getNbaWeekKey } from '@/state/score';
import { usePlayerWeek } from './player_week';

type Look = Pick<
  ComponentProps<typeof PicksProjectionButton>,
  'source' | 'iconLocation' | 'displayType' | 'style'
>;

interface PlayerPicksLineProps extends Look {
  leagueId: string;
  week: number;
  player: Player;
}

/** What the picks expect of a player in this week of a league, until he has played. */
export function PlayerPicksLine({ leagueId, week, player, ...look }: PlayerPicksLineProps) {
  const { sport, season, hasPlayed } = usePlayerWeek({ leagueId, week, player });
  // A basketball player may have played, and play again.
  const gameIds = useAppSelector(({ score }) =>
    sport === 'nba'
      ? score.nbaScoreIdsForTeam[getNbaWeekKey(season, week)]?.[player.team ?? '']
      : undefined,
  );
  if (hasPlayed && !gameIds) return null;
  return (
    <PicksProjectionButton
      {...look}
      leagueId={leagueId}
      sport={sport}
      season={season}
      week={week}
      gameIds={gameIds}
      playerId={player.player_id}
      position={player.position}
    />
  );
}
