import { createContext, type ReactNode, use } from 'react';
import { type Team, TeamService } from '@/core/services';
import { FixedTextSize } from '@/ui/text';
import type { ById } from '@/utils/records';

const { useFavoriteTeams, useTeamsBySport } = TeamService.Hooks;

interface GameTeamsValue {
  sport: string;
  /** Empty until they have come. */
  teamsMap: ById<Team>;
  isLoading: boolean;
  /** The codes of this sport's favorites. */
  favorites: readonly string[];
}

const Context = createContext<GameTeamsValue | undefined>(undefined);

interface GameTeamsProps {
  sport: string;
  children: ReactNode;
}

/**
 * Hands the teams of a sport down to the games inside it. Every item stands in one of its own; a
 * list that puts one around them all reads the teams only once.
 */
export function GameTeams({ sport, children }: GameTeamsProps) {
  return use(Context)?.sport === sport ? children : <Reader sport={sport}>{children}</Reader>;
}

const NONE = {};

function Reader({ sport, children }: GameTeamsProps) {
  const { data, isLoading } = useTeamsBySport(sport);
  const { data: favoriteTeams } = useFavoriteTeams();
  const value = {
    sport,
    teamsMap: data?.teamsMap ?? NONE,
    isLoading,
    favorites: (favoriteTeams ?? [])
      .filter((favorite) => favorite.sport === sport)
      .map(({ team }) => team),
  };
  return (
    <Context value={value}>
      <FixedTextSize>{children}</FixedTextSize>
    </Context>
  );
}

/** A team as the games around show it. */
export function useGameTeam(code = '') {
  const { teamsMap = NONE as ById<Team>, isLoading = false, favorites = [] } = use(Context) ?? {};
  const { name, metadata } = teamsMap[code] ?? {};
  return {
    isLoading,
    name: name ?? code,
    /** A college's without its mascot. */
    shortName: metadata?.school || (name ?? code),
    abbreviation: metadata?.abbr ?? code,
    color: metadata?.color1 ? `#${metadata.color1}` : undefined,
    isFavorite: favorites.includes(code),
  };
}
