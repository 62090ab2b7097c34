import { isBracketLeague } from '@/constants/sports';
import { generateLeagueDescription } from '@/rules/league';
import type { InviteMetadata } from '@/state/invite';
import type { League } from '@/state/league';
import { counted } from '@/utils/text';
import type { InvitationKind } from './kinds';

const DRAFT_PHRASES: Record<string, string | undefined> = {
  nfl: 'fantasy football Draftboard',
  nba: 'fantasy basketball Draftboard',
  lcs: 'redavur AVA Draftboard',
  lec: 'fantasy LEC Draftboard',
  lck: 'fantasy LCK Draftboard',
  vcs: 'fantasy VCS Draftboard',
  cblol: 'fantasy CBLoL Draftboard',
};

const LEAGUE_PHRASES: Record<string, string | undefined> = {
  nfl: 'fantasy football league',
  nba: 'fantasy basketball league',
  cbb: 'college basketball tournament pool',
  lcs: 'redavur AVA league',
  lec: 'fantasy LEC league',
  lck: 'fantasy LCK league',
  vcs: 'fantasy VCS league',
  cblol: 'fantasy CBLoL league',
};

export interface Description {
  name?: string;
  description?: string | null;
  /** Who invites to what. */
  sentence: string;
}

function inviteTo(what: string, inviter?: string): string {
  return `${inviter ? `${inviter} has invited you` : 'You have been invited'} to join a ${what}.`;
}

/** The numbers of a link are texts. */
function describeDraft({ rounds, teams, pick_timer: seconds }: InviteMetadata): string {
  const minutes = Number(seconds) / 60;
  return [
    rounds && counted(rounds, 'round'),
    teams && counted(teams, 'team'),
    seconds && `${counted(minutes, 'min')} timer`,
  ]
    .filter(Boolean)
    .join(' - ');
}

function describeLeague({ description, num_teams: teams }: InviteMetadata): string | undefined {
  if (!description) return teams ? `${teams} team league` : undefined;
  return description.replace('  ', ' ').replace('10-Team', `${teams ?? 10}-Team`);
}

const DESCRIPTIONS: Record<InvitationKind, (told: InviteMetadata, league?: League) => Description> =
  {
    channel: ({ name, description }) => ({
      name,
      description,
      sentence: 'You have been invited to join this channel.',
    }),
    draft: (told) => ({
      name: 'Draftboard',
      description: describeDraft(told),
      sentence: inviteTo(
        DRAFT_PHRASES[told.sport ?? ''] ?? 'Draftboard',
        told.creator_display_name,
      ),
    }),
    picks: ({ name, commissioner_display_name: inviter }) => ({
      name,
      sentence: inviter ? `@${inviter} has invited you to` : 'You have been invited to',
    }),
    league(told, league) {
      const sport = told.sport ?? '';
      const isPool = isBracketLeague(sport, told.season_type);
      const phrase =
        isPool && sport !== 'cbb' ? "LCS Midseason Pick'em pool" : LEAGUE_PHRASES[sport];
      const description = league
        ? `${generateLeagueDescription(league)} League`
        : describeLeague(told);
      return {
        name: league?.name ?? told.name,
        description: isPool ? undefined : description,
        sentence: inviteTo(phrase ?? 'league', told.commissioner_display_name),
      };
    },
    friend: ({ name }) => ({
      name,
      sentence: `${name ?? 'Somebody'} wants to add you as a friend. Please accept the friend request.`,
    }),
  };

/** An invitation in words, from what its link and its code tell. */
export const describeInvitation = (
  kind: InvitationKind,
  told: InviteMetadata,
  league?: League,
): Description => DESCRIPTIONS[kind](told, league);
