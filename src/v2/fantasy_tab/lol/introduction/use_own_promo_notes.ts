import { useAppSelector } from '@/core/store';

/** What the user's place in a league remembers, such as the share of its promotion. */
export const useOwnPromoNotes = (leagueId: string) =>
  useAppSelector(
    ({ auth, league }) =>
      league.usersInLeagueMap[leagueId]?.[auth.user?.user_id ?? '']?.metadata ?? undefined,
  );
