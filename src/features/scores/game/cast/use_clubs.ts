/*
 * Reads both team codes off a scoreboard, which may hold a plain string or an object, and pairs
 * each with its club's colour, or gray400 where there is none.
 */
import type { Scoreboard } from '@/rules/games';
import { useAppTheme } from '@/ui/theme';
import { useGameTeam } from '../../items/game_teams';

const getCode = (team: Scoreboard['home_team']) => (typeof team === 'string' ? team : team?.team);

/** The guests and the hosts, by their codes and colours. */
export function useClubs(board: Scoreboard) {
  const { gray400 } = useAppTheme();
  const [away, home] = [getCode(board.away_team), getCode(board.home_team)];
  return {
    away: { team: away, color: useGameTeam(away).color ?? gray400 },
    home: { team: home, color: useGameTeam(home).color ?? gray400 },
  };
}
