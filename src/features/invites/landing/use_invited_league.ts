import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { generateLeagueDescription } from '@/rules/league';
import type { ReferringParams } from '@/state/branch';
import { getCode, type InviteMetadata } from '@/state/invite';
import { getLeague, getUsersInLeague, type League } from '@/state/league';

function describe({ description, num_teams: teams }: InviteMetadata): string | undefined {
  if (!description) return teams ? `${teams} team league` : undefined;
  return description.replace('  ', ' ').replace('10-Team', `${teams ?? 10}-Team`);
}

/** What is known of the league behind a link: from the league itself, else the link, else its code. */
export function useInvitedLeague(link: ReferringParams) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user?.user_id);
  const [ofCode, setOfCode] = useState<InviteMetadata>();
  const [league, setLeague] = useState<League>();
  const [memberIds, setMemberIds] = useState<string[]>([]);
  const { code } = link;
  const told = { ...ofCode, ...link } as InviteMetadata;
  const leagueId = told.league_id;

  useEffect(() => {
    if (!code) return;
    dispatch(getCode(code)).then((answer) =>
      setOfCode((!answer.errors && answer.code?.metadata) || {}),
    );
  }, [dispatch, code]);

  useEffect(() => {
    if (!leagueId) return;
    dispatch(getLeague(leagueId)).then((answer) => answer.errors || setLeague(answer.league));
    // Neither from a remembered answer nor into one: joining is about to change it.
    dispatch(getUsersInLeague(leagueId, true)).then(
      (answer) => answer.errors || setMemberIds(answer.users.map((user) => user.user_id)),
    );
  }, [dispatch, leagueId]);

  return {
    isLoading: !!code && !ofCode && !told.name,
    leagueId,
    name: league?.name ?? told.name,
    avatar: league?.avatar ?? told.avatar,
    sport: told.sport ?? undefined,
    seasonType: told.season_type,
    description: league ? `${generateLeagueDescription(league)} League` : describe(told),
    inviter: told.commissioner_display_name,
    /** Of a contest, whose rules must be agreed to. */
    rulesAddress: league?.metadata?.opt_in_url,
    hasJoined: !!userId && memberIds.includes(userId),
  };
}

export type InvitedLeague = ReturnType<typeof useInvitedLeague>;
