export const leagueNav = {
  status: {
    pre_draft: 'Pre-draft',
    drafting: 'Drafting',
    complete: 'Complete',
  },
  teamsJoined: '{joined} of {total} teams joined',
  final: 'Final',
  projected: 'Proj. {points}',
  unread: 'Unread messages',
};
