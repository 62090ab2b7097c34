export const leagueNav = {
  status: {
    pre_draft: 'Pre-draft',
    drafting: 'Drafting',
    complete: 'Complete',
  },
  teamsJoined: '{joined} of {total} teams joined',
  bracketCount: '{count} brackets in the pool',
  bestBracket: 'Your best bracket: {place} with {points} points',
  final: 'Final',
  projected: 'Proj. {points}',
  unread: 'Unread messages',
};
