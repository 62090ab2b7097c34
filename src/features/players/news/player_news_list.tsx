/*
 * Turns the user's own roster in a league into the ids and player map that PlayerNewsPanel works
 * with, and hands the other panel props through. A missing roster or an empty player map ends in
 * the no-news view, so the panel is not mounted.
 */
import { useAppSelector } from '@/core/store';
import { EMPTY_SLOT } from '@/rules/league';
import { getOwnRoster } from '@/state/league';
import { NoPlayerNews, PlayerNewsPanel, type PlayerNewsPanelProps } from './player_news_panel';

type PlayerNewsListProps = Omit<PlayerNewsPanelProps, 'playerIds' | 'playerMap'> & {
  leagueId: string;
};

/** The news of the user's own team in a league, starters first. */
export function PlayerNewsList({ leagueId, ...panel }: PlayerNewsListProps) {
  const roster = useAppSelector((state) => getOwnRoster(state, leagueId));
  const playerMap = roster?.player_map ?? {};
  if (!roster || Object.keys(playerMap).length === 0) return <NoPlayerNews />;
  // A set keeps the order of first insertion: starters B, A and players A, B, C give B, A, C, with
  // nobody listed twice.
  const listed = new Set([...(roster.starters ?? []), ...(roster.players ?? [])]);
  const playerIds = [...listed].filter((id) => id !== EMPTY_SLOT);
  return (
    <PlayerNewsPanel {...panel} leagueId={leagueId} playerIds={playerIds} playerMap={playerMap} />
  );
}
