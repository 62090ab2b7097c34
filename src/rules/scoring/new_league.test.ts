/*
 * Checks the plans for new leagues: the settings that each kind gets from scratch, the scoring and
 * roster places by sport and type, and what a copy keeps. The cases start from a plain football
 * league and change single choices.
 */
import { LEAGUE_TYPE } from '@/constants/league';
import { planLeague } from '.';

const FOOTBALL = { sport: 'nfl', season: '2026' };
const { KEEPER, DYNASTY, REDRAFT } = LEAGUE_TYPE;

// Only the settings named here are compared. Four teams shorten the playoffs and start them a week
// later, in week 16. Lock-In has mode 0, which must survive although it is falsy.
test.each([
  ['a plain one', {}, { num_teams: 10, type: REDRAFT, playoff_teams: 6, pick_trading: 1 }],
  ['a small one', { numTeams: 4 }, { num_teams: 4, playoff_teams: 4, playoff_week_start: 16 }],
  ['a dynasty', { type: DYNASTY, numTeams: 14 }, { num_teams: 14, type: DYNASTY, taxi_slots: 2 }],
  ['best ball', { isBestball: true }, { best_ball: 1, disable_adds: 1, disable_trades: 1 }],
  ['Lock-In', { sport: 'nba', gameMode: 0 }, { game_mode: 0, type: REDRAFT }],
  ['champions', { sport: 'lcs', numTeams: 10 }, { num_teams: 10, playoff_teams: 4 }],
  ['a pool', { sport: 'cbb', seasonType: 'post' }, { num_teams: 10_000, max_rosters: 1, type: 1 }],
  ['a squad', { sport: 'lounge' }, { num_teams: 100 }],
])('%s has the settings of its kind', (_, choices, settings) => {
  expect(planLeague({ ...FOOTBALL, ...choices }).settingsMap).toMatchObject(settings);
});

// 25 passing yards per point arrive as 0.04 points per yard.
test('only football scores catches, and a dynasty has room for more players', () => {
  const usual = planLeague(FOOTBALL);
  expect(usual.scoringSettingsMap).toMatchObject({ rec: 1, pass_yd: 0.04 });
  expect(planLeague({ ...FOOTBALL, sport: 'nba' }).scoringSettingsMap.rec).toBeUndefined();
  const { rosterPositions } = planLeague({ ...FOOTBALL, type: DYNASTY });
  expect(rosterPositions.length).toBeGreaterThan(usual.rosterPositions.length);
});

// The choices give only name and season here. The eight teams and best ball are ignored, so the
// copy keeps 12 teams, while the weeks played, the last winner and the topic are dropped.
test('a copy takes over the rules, but not where the season stands or what is only the other’s', () => {
  const copied = {
    league_id: '7',
    ...{ sport: 'nfl', season: '2025', season_type: 'regular', status: 'in_season' },
    roster_positions: ['QB', 'BN'],
    scoring_settings: { rec: 0.5 },
    settings: { type: KEEPER, num_teams: 12, leg: 9, last_scored_leg: 8 },
    metadata: { keeper_deadline: '3', latest_league_winner_roster_id: '4', recruit_topic_id: '5' },
  };
  expect(planLeague({ ...FOOTBALL, name: 'Twin', numTeams: 8, isBestball: true }, copied)).toEqual({
    ...{ name: 'Twin', sport: 'nfl', season: '2026', seasonType: 'regular' },
    rosterPositions: ['QB', 'BN'],
    scoringSettingsMap: { rec: 0.5 },
    settingsMap: { type: KEEPER, num_teams: 12 },
    metadataMap: { keeper_deadline: '3', copy_from_league_id: '7' },
  });
});
