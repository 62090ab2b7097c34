import { enhanceWithTeamRankingsData, initTeamData, RankType } from '.';

const line = (team: string, score: number) => ({ sport: 'nfl', team, stats: { score } });
const rankOf = (team: string, sport = 'nfl') =>
  enhanceWithTeamRankingsData({}, sport, team)?.[RankType.OFFENSE];

it('ranks level teams in their order, and keeps a rank until its team is ranked again', () => {
  initTeamData([line('A', 30), line('B', 24), line('C', 30)]);
  expect([rankOf('A'), rankOf('B'), rankOf('C'), rankOf('A', 'nba')]).toEqual([1, 3, 2, undefined]);
  initTeamData([line('B', 40)]);
  expect([rankOf('B'), rankOf('C')]).toEqual([1, 2]);
});
