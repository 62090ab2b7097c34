/*
 * Checks two lookups of the reports: awards grouped by roster and then turned into headings, and
 * the season and type of statistics that the research panel asks for.
 */
import {
  getResearchPanelParameters,
  getWeeklyReportAwardsByRoster,
  getWeeklyReportHeaderFromKey,
} from '.';

test('a team’s awards have their headings', () => {
  const [one, two] = [{ roster_id: 1 }, { roster_id: 2 }];
  const report = {
    week: 3,
    blowout: one,
    highest_loser: two,
    stars: { K: one },
    bench: { TE: one },
  };
  const awards = getWeeklyReportAwardsByRoster(report);
  expect(awards[1].map(getWeeklyReportHeaderFromKey)).toEqual([
    'BIGGEST BLOWOUT 😂',
    'K OF THE WEEK ⭐',
    'TE BENCHWARMER OF THE WEEK 👀',
  ]);
  // An award without a heading stays in its team's list and gives an empty text.
  expect(awards[2].map(getWeeklyReportHeaderFromKey)).toEqual(['']);
});

// On 1 May football is past its cut-over of 29 April, while basketball still waits for 25 May.
test.each([
  ['nfl', 'pre', '04-01', { season: '2025', type: 'season_stats' }],
  ['nfl', 'off', '05-01', { season: '2026', type: 'season_proj' }],
  ['nba', 'off', '05-01', { season: '2025', type: 'season_stats' }],
  ['nfl', 'regular', '10-01', { season: '2026', type: 'proj' }],
  ['lcs', 'regular', '10-01', {}],
])('research of %s, %s, on %s', (sport, seasonType, day, expected) => {
  const date = new Date(`2026-${day}`);
  expect(getResearchPanelParameters(sport, seasonType, '2026', 1, { date })).toEqual(expected);
});
