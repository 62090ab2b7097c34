/**
 * English texts for viewing a league; gone and goneHint cover both deletion and lost membership.
 */
export const leagueDetail = {
  gone: 'This league isn’t here any more',
  goneHint: 'It was deleted, or you’re no longer a member.',
  noMatchup: 'No matchup this week',
  previousWeek: 'Previous week',
  nextWeek: 'Next week',
  draftAhead: 'The draft hasn’t started',
  draftRunning: 'The draft is under way',
};
