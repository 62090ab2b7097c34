import type { ReferringParams } from '@/state/branch';

/** The one kind of invitation that leads somewhere in this app. A squad's belongs to the picks. */
export const isLeagueInvite = ({ type, sport }: ReferringParams): boolean =>
  (type === 'league_invite' || type === 'deep_link_league_invite_code') && sport !== 'lounge';
