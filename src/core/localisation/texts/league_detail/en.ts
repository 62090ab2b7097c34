export const leagueDetail = {
  gone: 'This league isn’t here any more',
  goneHint: 'It was deleted, or you’re no longer a member.',
  noTeam: 'You have no team in this league',
  noMatchup: 'No matchup this week',
  previousWeek: 'Previous week',
  nextWeek: 'Next week',
  standings: 'Standings',
  record: 'W-L',
  pointsFor: 'Points',
  draftAhead: 'The draft hasn’t started',
  draftRunning: 'The draft is under way',
};
