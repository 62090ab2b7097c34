/*
 * Builds the table of a season. `standings` turns what is over into pairs of scored sides, adds
 * them up to a row for each team, and sorts the rows. Where the sport has a postseason,
 * `judgePlaces` then tells what each club has made sure of. It needs the sorted table, since a
 * row's place there decides between clubs that have no games left.
 */
import { toScoreRecords } from './records';
import type { Season } from './season';
import type { Team } from './sport';

interface ScoredSide {
  team: string;
  points: number;
}

/** Both sides of every game that is over; where teams meet in series, of every series. */
function listResults(season: Season): ScoredSide[][] {
  const games = season.games.filter(({ status }) => status === 'complete');
  // One game with a series is enough to switch to matches, so that a match won by 2 games to 1
  // counts as one win and not as two wins and a loss.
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

interface Row {
  team: string;
  name: string;
  w: number;
  l: number;
  t: number;
  points_for: number;
  points_against: number;
}

/**
 * `record` is spread last, so a team starts from the wins and losses it came with, and results are
 * added on top. Equal points count as a tie.
 */
function rowOf({ team, record }: Team, results: ScoredSide[][]): Row {
  const row = { team, name: team, w: 0, l: 0, t: 0, points_for: 0, points_against: 0, ...record };
  for (const [home, away] of results) {
    if (home.team !== team && away.team !== team) continue;
    const [own, other] = home.team === team ? [home, away] : [away, home];
    row[own.points > other.points ? 'w' : own.points < other.points ? 'l' : 't'] += 1;
    row.points_for += own.points;
    row.points_against += other.points;
  }
  return row;
}

/**
 * What a club has made sure of, whatever the games to come may bring: the first place of its
 * conference or division, another place among those who go on, or that it can't go on any more.
 */
function judgePlaces(season: Season, table: readonly Row[], places: number) {
  // Games still to be played, by club. A running game counts as left, a called-off one does not.
  const left = new Map<string, number>();
  for (const { status, isCalledOff, fixture } of season.games) {
    if (status === 'complete' || isCalledOff) continue;
    for (const team of [fixture.home, fixture.away]) left.set(team, (left.get(team) ?? 0) + 1);
  }
  const leftOf = ({ team }: Row) => left.get(team) ?? 0;
  // Certain only if the other can't catch up by winning all it has left, with a tie as half a win.
  // 10 wins beat 7 with 2 games left (10 > 9), but not with 3 left (10 > 10 fails). Once neither
  // has a game left, the order of the table decides.
  const isAhead = (row: Row, other: Row) =>
    leftOf(row) + leftOf(other) > 0
      ? row.w + row.t / 2 > other.w + other.t / 2 + leftOf(other)
      : table.indexOf(row) < table.indexOf(other);

  const groupOf = (row: Row, group: 'conference' | 'division') =>
    season.findTeam(row.team)?.metadata?.[group];
  const conferenceOf = (row: Row) =>
    table.filter((one) => groupOf(one, 'conference') === groupOf(row, 'conference'));
  const rivalsOf = (row: Row) =>
    conferenceOf(row).filter(
      (one) => one !== row && groupOf(one, 'division') === groupOf(row, 'division'),
    );
  // A club without rivals in its division is first from the start, as `every` holds for an empty
  // list.
  const isFirst = (row: Row) => rivalsOf(row).every((rival) => isAhead(row, rival));
  const isBeaten = (row: Row) => rivalsOf(row).some((rival) => isAhead(rival, row));
  const conferences = new Set(table.map((row) => groupOf(row, 'conference'))).size;

  return (row: Row) => {
    const others = conferenceOf(row).filter((one) => one !== row);
    if (others.every((one) => isAhead(row, one))) return 'conference';
    if (isFirst(row)) return 'division';
    // The club's own division is among these: without a rival in it, the club would have returned
    // as first above.
    const divisions = new Set(others.map((one) => groupOf(one, 'division'))).size;
    // With 14 places, 2 conferences and 4 divisions in each, 14 / 2 - 4 leaves 3 wildcards.
    const wildcards = places / conferences - divisions;
    // Sure winners of a division take no wildcard, so they are no competition here. With 3
    // wildcards, a club is through when at most 2 others may still pass it.
    const mayPass = others.filter((one) => !isFirst(one) && !isAhead(row, one));
    if (mayPass.length < wildcards) return 'wildcard';
    // Only clubs that can't win their own division any more are sure to need a wildcard, so only
    // they can use the places up.
    const havePassed = others.filter((one) => isBeaten(one) && isAhead(one, row));
    return isBeaten(row) && havePassed.length >= wildcards ? 'eliminated' : null;
  };
}

/** The table of the regular season, the best first. Of a tournament, the records its teams came with. */
export function standings(season: Season) {
  const { teams, seasonType, postseason } = season.sport;
  const results = seasonType === 'regular' ? listResults(season) : [];
  // More wins come first, then fewer losses: 10-6-1 stands above 10-7. Where both are equal, the
  // order of the sport's teams stays, since the sort is stable.
  const table = teams
    .map((team) => rowOf(team, results))
    .sort((first, second) => second.w - first.w || first.l - second.l);
  const judge = postseason && judgePlaces(season, table, postseason.teams);
  return table.map((row) => ({ ...row, playoff_status: judge?.(row) ?? null }));
}
