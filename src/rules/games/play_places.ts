import type { Play } from '@/core/services';
import { clamp } from '@/utils/numbers';
import { createRandom } from '@/utils/random';

/*
 * Where on the field or the court a play went. Records name a football play's first spot and its
 * yards, and of a shot only its kind. All else is drawn from the play's id, so that it is the same
 * for everybody.
 */

/** Whether a sport's games are shown as a drawing of the field or the court. */
export const isTavolenCastAvailable = (sport: string) => sport === 'nfl' || sport === 'nba';

/** In yards from the left goal line; beyond 0 and 100 lie the end zones. */
export interface FootballPath {
  isLeftToRight: boolean;
  team?: string;
  opponent?: string;
  from: number;
  /** Where a thrown ball came down. */
  thrownTo?: number;
  /** Where a kicked ball came down. */
  kickedTo?: number;
  /** Where the play's own team was stopped. */
  to: number;
  /** How far the other team then brought the ball back. */
  returnedTo?: number;
  hasScored: boolean;
}

interface Course {
  /** All in yards gained. */
  thrown?: number;
  kicked?: number;
  gained: number;
  returned?: number;
}

interface Snap {
  gained: number;
  yardsToGoal: number;
  /** The next random share of a distance, in whole yards. */
  draw: (least: number, most: number) => number;
}

const pass = ({ gained, draw }: Snap): Course => ({
  thrown: gained > 4 ? Math.round((gained * draw(50, 100)) / 100) : gained,
  gained,
});

const GOAL_POSTS = 10;

const COURSES: Partial<Record<string, (snap: Snap) => Course>> = {
  PassComplete: pass,
  PassCompleted: pass,
  PassIncomplete: ({ draw, yardsToGoal }) => ({
    thrown: Math.min(draw(5, 28), yardsToGoal + 5),
    gained: 0,
  }),
  PassIntercepted: ({ draw, yardsToGoal }) => {
    const thrown = Math.min(draw(6, 30), yardsToGoal);
    return { thrown, gained: thrown, returned: draw(3, 20) };
  },
  Fumble: ({ gained, draw }) => ({ gained, returned: draw(2, 12) }),
  Punt: ({ draw, yardsToGoal }) => {
    const kicked = Math.min(draw(36, 52), yardsToGoal - 3);
    return { kicked, gained: kicked, returned: draw(0, 14) };
  },
  Kickoff: ({ draw }) => ({ kicked: 62, gained: 62, returned: draw(16, 30) }),
  FieldGoal: ({ yardsToGoal }) => ({ kicked: yardsToGoal + GOAL_POSTS, gained: 0 }),
};

/** From where a touchdown's try is played, whatever the record says. */
const TRIES: Partial<Record<string, number>> = { ExtraPoint: 15, TwoPointConversion: 2 };

const LEAST_FLIGHT = 3;

/** The ball is brought back to where the other team then has it. */
function bringBackTo(end: number, course: Course): Course {
  const { thrown, kicked, returned } = course;
  if (returned === undefined) return course;
  const flies = thrown !== undefined || kicked !== undefined;
  const gained = flies ? Math.max(LEAST_FLIGHT, end + returned) : course.gained;
  return {
    thrown: thrown && gained,
    kicked: kicked && gained,
    gained,
    returned: Math.max(0, gained - end),
  };
}

/**
 * The guests attack to the right. `ball` is where the other team has it after the play, if that is
 * known. Nothing for a play that has no place on the field.
 */
export function findFootballPath(
  play: Play,
  guests: string | undefined,
  ball?: number,
): FootballPath | undefined {
  const { type = '', possession, opponent, ...details } = play.metadata ?? {};
  const { yard_line: yardLine, yard_line_territory: territory, yards_gained = 0 } = details;
  if (!possession || (yardLine === undefined && !TRIES[type])) return undefined;

  const random = createRandom(String(play.play_id));
  const draw = (least: number, most: number) => Math.round(least + random() * (most - least));
  const yardsToGoal =
    TRIES[type] ?? (territory === possession ? 100 - (yardLine ?? 0) : (yardLine ?? 0));
  const snap = { gained: yards_gained, yardsToGoal, draw };
  const plan = COURSES[type === 'ExtraPoint' ? 'FieldGoal' : type];
  const drawn = plan?.(snap) ?? { gained: yards_gained };

  const isLeftToRight = possession === guests;
  const progressOfBall = isLeftToRight ? ball : ball && 100 - ball;
  const { thrown, kicked, gained, returned } =
    progressOfBall === undefined ? drawn : bringBackTo(progressOfBall - (100 - yardsToGoal), drawn);
  /** From yards gained to the place on the field. */
  const place = (yards: number) => {
    const progress = clamp(100 - yardsToGoal + yards, -5, 100 + GOAL_POSTS);
    return isLeftToRight ? progress : 100 - progress;
  };
  return {
    isLeftToRight,
    team: possession,
    opponent,
    from: place(0),
    thrownTo: thrown === undefined ? undefined : place(thrown),
    kickedTo: kicked === undefined ? undefined : place(kicked),
    to: place(gained),
    returnedTo: returned ? place(gained - returned) : undefined,
    hasScored: !!details.is_scoring_play,
  };
}

/** Shares of the court's length, from the left, and of its depth, from the far side. */
export interface CourtSpot {
  along: number;
  across: number;
}

/** A basket's place, in shares of the length from the end of the court that it stands at. */
const BASKET = { along: 0.056, across: 0.5 };

/** How far from the basket, in feet, and how far to either side of it, in degrees. */
const SPOTS: Partial<Record<string, { feet: [number, number]; degrees: number }>> = {
  threepoint: { feet: [24, 27], degrees: 62 },
  twopoint: { feet: [2, 19], degrees: 75 },
  freethrow: { feet: [15, 15], degrees: 0 },
  rebound: { feet: [3, 9], degrees: 80 },
  steal: { feet: [14, 38], degrees: 40 },
};

const COURT_FEET = { along: 94, across: 50 };

/** Near the basket at one end. Nothing for an event that has no place on the court. */
export function findCourtSpot(
  play: Play,
  type: string,
  basket: 'left' | 'right',
): CourtSpot | undefined {
  const spot = SPOTS[type.replace(/(made|miss)$/, '')];
  if (!spot) return undefined;
  const random = createRandom(String(play.play_id));
  const [least, most] = spot.feet;
  const feet = least + random() * (most - least);
  const angle = ((random() * 2 - 1) * spot.degrees * Math.PI) / 180;
  const along = BASKET.along + (feet * Math.cos(angle)) / COURT_FEET.along;
  return {
    along: basket === 'left' ? along : 1 - along,
    across: clamp(BASKET.across + (feet * Math.sin(angle)) / COURT_FEET.across, 0.04, 0.96),
  };
}
