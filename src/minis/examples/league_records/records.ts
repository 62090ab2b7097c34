/** One team's side of a game. */
export interface Side {
  roster_id: number;
  matchup_id?: number | null;
  points?: number | null;
  custom_points?: number | null;
}

/** All sides of a week. */
export interface Week {
  week: number;
  sides: readonly Side[];
}

export interface Feat {
  rosterId: number;
  value: number;
  /** Its only week, or the one with which it began. */
  from: number;
  to: number;
  /** The team that was beaten. */
  loserId?: number;
}

/** So many of each kind are kept. */
const PLACES = 3;

const pointsOf = ({ points, custom_points }: Side) => custom_points ?? points ?? 0;

/** The earlier of two equal ones goes first. */
const best = (feats: Feat[]) =>
  feats.sort((one, other) => other.value - one.value || one.from - other.from).slice(0, PLACES);

/** A week's decided games, from the winner's side. */
const listWins = ({ week, sides }: Week): Required<Feat>[] =>
  sides.flatMap((side) => {
    const rival = sides.find(
      ({ roster_id, matchup_id }) =>
        !!matchup_id && matchup_id === side.matchup_id && roster_id !== side.roster_id,
    );
    const value = rival ? pointsOf(side) - pointsOf(rival) : 0;
    if (!rival || value <= 0) return [];
    return [{ rosterId: side.roster_id, loserId: rival.roster_id, value, from: week, to: week }];
  });

/** Each run of at least two weeks in which a team won. */
function listStreaks(weeks: readonly Week[]): Feat[] {
  const ended: Feat[] = [];
  let running: Feat[] = [];
  for (const week of weeks) {
    const winners = listWins(week).map(({ rosterId }) => rosterId);
    ended.push(...running.filter(({ rosterId }) => !winners.includes(rosterId)));
    running = winners.map((rosterId) => {
      const former = running.find((streak) => streak.rosterId === rosterId);
      const from = former?.from ?? week.week;
      return { rosterId, from, to: week.week, value: (former?.value ?? 0) + 1 };
    });
  }
  return [...ended, ...running].filter(({ value }) => value > 1);
}

/** What the teams of a league have done best in these weeks. */
export function findRecords(weeks: readonly Week[]) {
  const scores = weeks.flatMap(({ week, sides }) =>
    sides.map((side) => ({
      rosterId: side.roster_id,
      value: pointsOf(side),
      from: week,
      to: week,
    })),
  );
  return {
    scores: best(scores.filter(({ value }) => value > 0)),
    wins: best(weeks.flatMap(listWins)),
    streaks: best(listStreaks(weeks)),
  };
}
