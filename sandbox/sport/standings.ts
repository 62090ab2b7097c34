import { toScoreRecords } from './records';
import type { Season } from './season';

interface ScoredSide {
  team: string;
  points: number;
}

/** Both sides of every game that is over; where teams meet in series, of every series. */
function listResults(season: Season): ScoredSide[][] {
  const games = season.games.filter(({ status }) => status === 'complete');
  if (games.some(({ fixture }) => fixture.series)) {
    return toScoreRecords(season, games)
      .filter(({ status, metadata }) => status === 'complete' && metadata.type === 'match')
      .map(({ metadata }) => [metadata.home_team, metadata.away_team] as ScoredSide[]);
  }
  return games.map(({ fixture, result: { latest } }) => [
    { team: fixture.home, points: latest?.homePoints ?? 0 },
    { team: fixture.away, points: latest?.awayPoints ?? 0 },
  ]);
}

/** The table of the regular season, the best first. Of a tournament, the records its teams came with. */
export function standings(season: Season) {
  const { teams, seasonType } = season.sport;
  const results = seasonType === 'regular' ? listResults(season) : [];
  const rows = teams.map(({ team, record }) => {
    const margins = results.flatMap(([home, away]) => {
      if (home.team === team) return home.points - away.points;
      return away.team === team ? away.points - home.points : [];
    });
    const count = (sign: number) => margins.filter((margin) => Math.sign(margin) === sign).length;
    return { team, name: team, w: count(1), l: count(-1), t: count(0), ...record };
  });
  return rows.sort((first, second) => second.w - first.w || first.l - second.l);
}
