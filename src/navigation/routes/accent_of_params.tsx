import { type ReactNode, use } from 'react';
import { useAppSelector } from '@/core/store';
import { AccentSport } from '@/ui/theme';

interface SportParams {
  sport?: unknown;
  leagueId?: string;
}

/** Draws a screen or a sheet in the accent of its params' sport, or else of their league's. */
export function AccentOfParams({ params, children }: { params?: object; children: ReactNode }) {
  const { sport, leagueId = '' }: SportParams = params ?? {};
  const around = use(AccentSport);
  const leagueSport = useAppSelector(({ league }) => league?.leaguesMap[leagueId]?.sport);
  const own = typeof sport === 'string' ? sport : leagueSport;
  return <AccentSport value={own ?? around}>{children}</AccentSport>;
}
