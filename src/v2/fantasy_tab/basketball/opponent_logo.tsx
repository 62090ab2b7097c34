/*
 * Draws the logo of a shown game's opponent as a square of the given size, with initials turned
 * off.
 */
import { TeamLogo } from '@/ui/player_image';
import { type ShownGame, SPORT } from './use_player_games';

interface OpponentLogoProps {
  game: ShownGame;
  size: number;
  opacity?: number;
}

export const OpponentLogo = ({ game, size, opacity }: OpponentLogoProps) => (
  <TeamLogo
    sport={SPORT}
    style={{ width: size, height: size, opacity }}
    team={game.opponent}
    useInitials={false}
  />
);
