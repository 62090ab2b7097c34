import { LEAGUE_TYPE } from '@/constants/league';
import { getDefaultLeagueSettings } from '.';

test('a new league starts from its sport and its kind; only football scores catches', () => {
  const dynasty = getDefaultLeagueSettings('nfl', 'half_ppr', 14, '2026', LEAGUE_TYPE.DYNASTY);
  const redraft = getDefaultLeagueSettings('nfl', 'std', 8, '2026');
  expect(dynasty).toMatchObject({
    scoringSettingsMap: { rec: 0.5, pass_yd: 0.04 },
    settingsMap: { num_teams: 14, type: LEAGUE_TYPE.DYNASTY },
  });
  expect(redraft.scoringSettingsMap.rec).toBe(0);
  expect(dynasty.rosterPositions.length).toBeGreaterThan(redraft.rosterPositions.length);
  expect(getDefaultLeagueSettings('nba', 'ppr', 10, '2026').scoringSettingsMap.rec).toBeUndefined();
});
