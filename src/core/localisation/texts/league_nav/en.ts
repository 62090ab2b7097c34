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
  start: {
    title: 'Your leagues will be here',
    message: 'As soon as you join a league, you can follow its matchups and set your lineup.',
    refresh: 'Check again',
  },
};
