/*
 * Checks the rules behind the card's grids without rendering: which sections and columns appear,
 * how cells are written, and how weeks, playoff rounds and seasons are listed. Most cases are
 * tables of inputs with the expected text, and sections are flattened to one line so that order is
 * tested along with content.
 */
import type { StatSection } from '@/constants/stat_sections';
import type { PlayerStatLine } from '@/state/player';
import { getSeasonCell } from '../career/season_cells';
import { buildGameDate, buildPlayoffDisplayNames, describeOpponent } from '../game_log/daily_games';
import { listPlayoffWeeks, listRegularWeeks } from '../game_log/football_weeks';
import { getWeeklyCell } from '../game_log/weekly_cells';
import { getCardSeasons } from './card_seasons';
import { getDailySections, getSeasonSections, getWeeklySections } from './sections';

/**
 * Fills in empty stats, so a case names just the fields that matter to it.
 */
const line = (fields: Partial<PlayerStatLine>) => ({ stats: {}, ...fields }) as PlayerStatLine;

/** The labels of the first sections, and the titles of the others. */
const outline = (sections: StatSection[], spelled: number) =>
  sections
    .map(({ section, stats }, index) =>
      index < spelled ? stats.map(({ label }) => label).join(' ') : section,
    )
    .join(' | ');

// Half a point per reception puts HALF-PPR first and a full point PPR. The college quarterback
// keeps PPR first at 0, as only the NFL swaps its ranks, and DEF keeps its own rank section in any
// scoring.
it.each([
  ['nfl', 'WR', { rec: 0.5 }, 'FPTS | HALF-PPR PPR | RECEIVING | RUSHING | RETURNING'],
  ['nfl', 'WR', undefined, 'PPR HALF-PPR | PPR HALF-PPR | RECEIVING | RUSHING | RETURNING'],
  ['nfl', 'QB', { rec: 1 }, 'FPTS | PPR HALF-PPR | PASS | RUSHING'],
  ['nfl', 'K', {}, 'FPTS | STD PPR | XP | FG'],
  ['cfb', 'QB', { rec: 0 }, 'FPTS | PPR HALF-PPR | PASS | RUSHING'],
  ['nfl', 'DEF', { rec: 1 }, 'FPTS | STD | DEFENSE'],
  ['nfl', 'P', { rec: 0 }, 'FPTS | STD PPR'],
])('a career in %s, %s, scored %j', (sport, position, scoring, expected) => {
  expect(outline(getSeasonSections(sport, position, scoring), 2)).toBe(expected);
});

// An empty scoring object still counts as a league, so P gets FPTS with {} and nothing at all
// without scoring. College football has no fantasy section here, so its first section is already
// the passing one.
it.each([
  ['nfl', 'TE', undefined, true, 'FPTS SNP% RANK | RECEIVING | RUSHING'],
  ['nfl', 'TE', undefined, false, 'STD PPR SNP% RANK | RECEIVING | RUSHING'],
  ['nfl', 'K', undefined, false, 'STD PPR SNP% | XP | FG'],
  ['nfl', 'DEF', {}, false, 'FPTS | DEFENSE'],
  ['nfl', 'P', {}, false, 'FPTS SNP% RANK'],
  ['nfl', 'P', undefined, false, ''],
  ['cfb', 'QB', {}, false, 'ATT CMP YD TD INT | RUSHING'],
])('weeks in %s, %s, scored %j, picks %s', (sport, position, scoring, isPicks, expected) => {
  expect(outline(getWeeklySections(sport, position, scoring, isPicks), 1)).toBe(expected);
});

it('lists a bonus only where it counts, and pitching only for who has pitched', () => {
  // The scoring names one of the four bonuses, and one column is left.
  expect(getDailySections('nba', 'C', { bonus_reb_20p: 2 }, []).at(-1)?.stats).toHaveLength(1);
  // With no bonus scored the section is empty and disappears, title included.
  expect(outline(getDailySections('nba', 'C', {}, []), 0)).toBe('GAME | SHOOTING');
  // No game has a pitching key, so only the two batting columns remain.
  expect(outline(getDailySections('mlb', '1B', {}, [{ at_bats: 4, hits: 1 }]), 1)).toBe('AB HITS');
});

it.each([
  ['nba', 'fgm_fga', '7.5/16.7'],
  ['nba', 'fgp', '.450'],
  ['nba', 'ftp', '-'],
  ['nba', 'pts', '25.0'],
  ['nba', 'stl', '0.0'],
  ['nba', 'pos_rank_std', '-'],
  ['cbb', 'pts', '1500'],
  ['cbb', 'fgm_fga', '450/1000'],
])('a season of %s writes %s as %s', (sport, key, text) => {
  // Over 60 games 450 and 1000 become 7.5/16.7, and 1500 points become 25.0, while the college
  // rows keep their totals. Without free throws the rate is a dash, but missing steals are 0.0.
  const stats = { gp: 60, fgm: 450, fga: 1000, pts: 1500 };
  expect(getSeasonCell({ sport, position: 'PG' }, stats, key).text).toBe(text);
});

it.each([
  ['snaps_pct', { snp: 70, tm_off_snp: 65 }, { text: '100', fill: '#C5E1A5' }],
  ['snaps_pct', { off_snp: 12 }, { text: '0' }],
  ['pos_rank', { pos_rank_ppr: 999 }, { text: '-' }],
  ['pos_rank', { pos_rank_ppr: 12, pos_rank_std: 3 }, { prefix: 'WR', text: '12' }],
  ['pts_custom', { rec: 3 }, { text: '3.00', fill: '#cfcfcf' }],
  ['rec_yd', {}, { text: '0', fill: '#ef9a9a' }],
])('a week shows %s of %j', (key, stats, cell) => {
  // 70 of 65 snaps would be 108 percent and is capped at 100; without a team total it is 0. A full
  // point per reception picks the PPR rank, 12 and not 3, and makes three catches 3.00.
  const rules = { sport: 'nfl', position: 'WR', scoring: { rec: 1 } };
  // Matches only the fields that a case names, so the fill may be left out.
  expect(getWeeklyCell(rules, stats, key)).toMatchObject(cell);
});

it('keeps opponents in their weeks across a gap, and follows a trade', () => {
  // Week 3 has no line, and the two schedules disagree about it on purpose.
  const weeks = listRegularWeeks({
    count: 4,
    team: 'NEW',
    lines: { 1: line({ team: 'OLD' }), 4: line({ team: 'NEW' }) },
    schedules: { OLD: { week_1: 'A', week_3: 'BYE' }, NEW: { week_3: 'X', week_4: '@B' } },
  });
  // Week 3 reads the old team's BYE and not the new team's X: the trade counts from week 4, the
  // first line that names the new team.
  expect(weeks.map(({ opponent }) => opponent)).toEqual(['A', '', 'BYE', '@B']);
});

it('begins the playoffs with a bye, and has none without a game in the first two rounds', () => {
  // The null in round 1 becomes a bye because round 2 was played. The null in round 3 adds no row.
  expect(listPlayoffWeeks({ 1: null, 2: line({ opponent: 'KC' }), 3: null })).toEqual([
    { label: 'WC', opponent: 'BYE' },
    { label: 'DIV', opponent: 'KC', stats: {} },
  ]);
  expect(listPlayoffWeeks({ 1: null, 2: null })).toEqual([]);
});

// Each letter is one game's opponent, in the order of play. Single games at the start are PI, and
// the first opponent met twice running begins R1.
it.each([
  ['A', 'PI'],
  ['AB', 'PI PI'],
  ['AA', 'R1 R1'],
  ['AAB', 'R1 R1 CS'],
  ['ABBB', 'PI R1 R1 R1'],
  ['ABCCDDEEF', 'PI PI R1 R1 CS CS CF CF F'],
])('playoff games against %s are %s', (opponents, rounds) => {
  const groups = [...opponents].map((opponent) => [{ opponent }]);
  // The names come back last game first, so they are reversed to line up with the letters.
  expect(buildPlayoffDisplayNames(groups).reverse().join(' ')).toBe(rounds);
});

it('tells when and where a game was', () => {
  // The id names BOS before NY. The team named last gets the "@", and the other sees its opponent
  // bare.
  const game = line({ game_id: '20240115_BOS_NY', team: 'NY', opponent: 'BOS' });
  expect(describeOpponent(game)).toBe('@BOS');
  expect(describeOpponent({ ...game, team: 'BOS', opponent: 'NY' })).toBe('NY');
  expect([buildGameDate({ date: '2024-01-15' }), buildGameDate({})]).toEqual(['01/15', '']);
});

it('lists five seasons of a defence, and none after the one that the card shows first', () => {
  // The current season is later than the displayed one, so 2024 has to be filtered out.
  const card = { sport: 'nfl', isDefense: false, currentSeason: '2024', displaySeason: '2023' };
  expect(getCardSeasons(card, 2)).toEqual(['2023', '2022']);
  expect(getCardSeasons({ ...card, isDefense: true }).join(' ')).toBe('2023 2022 2021 2020 2019');

  // As texts "2024-spring" sorts after "2023-summer", so the filter works for splits without
  // parsing them.
  const splits = { currentSeason: '2024-spring', displaySeason: '2023-summer' };
  const player = { ...card, ...splits, sport: 'lcs' };
  expect(getCardSeasons(player, 0)).toEqual(['2023-summer']);
  expect(getCardSeasons({ ...player, isDefense: true }).slice(0, 2)).toEqual([
    '2023-summer',
    '2023-spring',
  ]);
});
