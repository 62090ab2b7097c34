/**
 * English texts for league status, pool brackets and scores. Singular and plural are separate
 * strings; a shared third place reads "T3".
 */
export const leagueNav = {
  status: {
    pre_draft: 'Pre-draft',
    drafting: 'Drafting',
    complete: 'Complete',
  },
  teamsJoined: '{joined} of {total} teams joined',
  bracketCount: {
    one: '1 bracket in the pool',
    many: '{count} brackets in the pool',
  },
  bestBracket: {
    one: 'Your best bracket: {place} with 1 point',
    many: 'Your best bracket: {place} with {points} points',
  },
  sharedPlace: 'T{place}',
  final: 'Final',
  projected: 'Proj. {points}',
  unread: 'Unread messages',
};
