/*
 * Plays a basketball game out in advance and returns it as a list of events in order. A loop
 * advances the clock by one possession at a time and lets it end in a turnover, a foul or a shot.
 * The helpers inside `simulateGame` share the clock, the score and who attacks, and each event
 * copies these as they stand, so points and possession must be changed before the event is noted.
 * Chance comes from `random` alone, so adding or moving a draw changes everything after it.
 */
import { chooseByWeight, hashText } from '../../random';
import type { Moment, Side } from '../sport';
import type { Player, Stats } from '../types';

export const GAME_SECONDS = 2880;

/** One event on the court. Its text is put together only when somebody reads it. */
export interface CourtEvent extends Moment {
  /**
   * `describePlay` looks this up in its table of texts, so a new type needs an entry there.
   */
  type: string;
  /**
   * Who acts, not always who attacks: a shooting foul names the defending club.
   */
  team: string;
  /** Who has the ball afterwards. */
  possession: string;
  player?: Player;
  /** Who assisted, blocked, stole or fouled. */
  other?: Player;
  /** The ids of the five who play, of the home team and of the visitors. */
  onCourt: readonly string[][];
}

type Skill = 'shots' | 'threes' | 'rebounds' | 'assists' | 'steals' | 'blocks';

/** How much of each a position does, against the others; `threes` is the share of its shots. */
const SKILLS: Record<string, Record<Skill, number>> = {
  PG: { shots: 1.1, threes: 0.46, rebounds: 0.7, assists: 2.6, steals: 1.4, blocks: 0.3 },
  SG: { shots: 1.15, threes: 0.5, rebounds: 0.75, assists: 1.1, steals: 1.2, blocks: 0.4 },
  SF: { shots: 1, threes: 0.42, rebounds: 0.9, assists: 0.8, steals: 1, blocks: 0.7 },
  PF: { shots: 0.9, threes: 0.3, rebounds: 1.25, assists: 0.6, steals: 0.8, blocks: 1.3 },
  C: { shots: 0.85, threes: 0.1, rebounds: 1.6, assists: 0.6, steals: 0.6, blocks: 2.6 },
};

/**
 * These objects go into the credits of many events as they are, uncopied, so a reader of events
 * must not change them.
 */
const SHOTS = {
  two: {
    name: 'twopoint',
    chance: 0.54,
    made: { fga: 1, fgm: 1, pts: 2 },
    missed: { fga: 1, fgmi: 1 },
  },
  three: {
    name: 'threepoint',
    chance: 0.36,
    made: { fga: 1, fgm: 1, tpa: 1, tpm: 1, pts: 3 },
    missed: { fga: 1, fgmi: 1, tpa: 1, tpmi: 1 },
  },
};

/**
 * The game divides into 12 such stints, numbered 0 to 11.
 */
const STINT_SECONDS = 240;
/**
 * Credited in full when a stint opens, so each position adds up to 12 times 240, the whole 2880
 * seconds.
 */
const ON_COURT: Stats = { sp: STINT_SECONDS };

interface Athlete {
  player: Player;
  skills: Record<Skill, number>;
}

interface Club {
  team: string;
  /** By position, the first choice first. */
  depths: Athlete[][];
  /**
   * Empty until the first pass of the game loop fills it, before any possession.
   */
  court: Athlete[];
  points: number;
}

/**
 * Positions follow the order of `SKILLS`, and depth follows the order of the given players. Each
 * position needs at least one player, or the lineup has a hole.
 */
function createClub({ team, players }: Side): Club {
  const depths = Object.entries(SKILLS).map(([position, usual]) =>
    players
      .filter((player) => player.position === position)
      .map((player, depth) => {
        // Hashing the id gives a player the same talent in every game. First choices range from
        // 0.85 to 1.75, the others from 0.8 to 1.13; a remainder of 55 makes 1.35 for a starter
        // and about 0.98 for a substitute.
        const talent =
          (depth ? 0.8 : 0.85) + (hashText(player.player_id) % 100) / (depth ? 300 : 110);
        const { shots, rebounds, assists } = usual;
        // Rebounds feel only a third of the talent: at 1.75 they grow by 1.25. Threes, steals and
        // blocks keep the position's usual value.
        const gifts = {
          shots: shots * talent,
          rebounds: (rebounds * (2 + talent)) / 3,
          assists: assists * talent,
        };
        return { player, skills: { ...usual, ...gifts } };
      }),
  );
  return { team, depths, court: [], points: 0 };
}

/** Starters open the game, and then each rests for one stint in three. */
function lineupOf({ depths }: Club, stint: number): Athlete[] {
  return depths.map((athletes, position) => {
    // In stint 1 the SF rests, in stint 2 the SG and the C, in stint 3 the PG and the PF.
    const isResting = stint > 0 && (stint + position) % 3 === 0;
    // From stint 9 on the third choice steps in if there is one. Without a substitute the starter
    // plays on.
    return (isResting && athletes[stint > 8 && athletes[2] ? 2 : 1]) || athletes[0];
  });
}

/** Plays a whole game out, possession by possession. Level at the end, the next score wins. */
export function simulateGame(homeSide: Side, awaySide: Side, random: () => number): CourtEvent[] {
  const [home, away] = [createClub(homeSide), createClub(awaySide)];
  const events: CourtEvent[] = [];
  let [offense, defense] = random() < 0.5 ? [home, away] : [away, home];
  let elapsed = 0;
  let stint = 0;
  // Replaced at each lineup change, never altered, so earlier events keep the fives they were
  // noted with.
  let onCourt: string[][] = [];

  function choose({ court }: Club, skill: Skill, except?: Athlete): Athlete {
    const athletes = except ? court.filter((athlete) => athlete !== except) : court;
    return chooseByWeight(random, athletes, ({ skills }) => skills[skill]);
  }

  function note(
    type: string,
    club: Club,
    credits: Moment['credits'],
    by?: Athlete,
    other?: Athlete,
  ) {
    events.push({
      type,
      elapsed,
      team: club.team,
      possession: offense.team,
      player: by?.player,
      other: other?.player,
      onCourt,
      homePoints: home.points,
      awayPoints: away.points,
      credits,
    });
  }

  /** An event of one player, and perhaps of a second one beside him. */
  function act(type: string, club: Club, by: Athlete, stats: Stats, other?: Athlete, his?: Stats) {
    // The score rises before the event is noted, so a basket's event already includes its own
    // points.
    club.points += stats.pts ?? 0;
    const credits: Moment['credits'] = [[by.player.player_id, stats]];
    if (other && his) credits.push([other.player.player_id, his]);
    note(type, club, credits, by, other);
  }

  function changeEnds() {
    // Only the shared variables swap. A helper that is running keeps its own `club` and
    // `opponent`.
    [offense, defense] = [defense, offense];
  }

  function loseBall(club: Club, opponent: Club) {
    const thief = random() < 0.55 ? choose(opponent, 'steals') : undefined;
    // Comes before the event, whose possession must name the club that has the ball afterwards.
    changeEnds();
    act('turnover', club, choose(club, 'assists'), { to: 1 }, thief, { stl: 1 });
  }

  function drawFoul(club: Club, opponent: Club) {
    const shooter = choose(club, 'shots');
    act('shootingfoul', opponent, choose(opponent, 'rebounds'), { pf: 1 }, shooter, { fd: 1 });
    for (const isLast of [false, true]) {
      // The ball passes on with the second free throw, made or missed; no rebound follows it.
      if (isLast) changeEnds();
      if (random() < 0.78) act('freethrowmade', club, shooter, { fta: 1, ftm: 1, pts: 1 });
      else act('freethrowmiss', club, shooter, { fta: 1, ftmi: 1 });
    }
  }

  function shoot(club: Club, opponent: Club) {
    const shooter = choose(club, 'shots');
    const isThree = random() < shooter.skills.threes;
    const shot = isThree ? SHOTS.three : SHOTS.two;
    if (random() < shot.chance) {
      const passer = random() < 0.62 ? choose(club, 'assists', shooter) : undefined;
      changeEnds();
      return act(`${shot.name}made`, club, shooter, shot.made, passer, { ast: 1 });
    }
    // Only two-point shots are blocked, and the table of texts has no wording for a blocked three.
    const blocker = !isThree && random() < 0.2 ? choose(opponent, 'blocks') : undefined;
    act(`${shot.name}miss`, club, shooter, shot.missed, blocker, { blk: 1 });
    // A quarter of the misses stay with the attackers: ends aren't changed, so the same club has
    // the next possession.
    if (random() < 0.25) return act('rebound', club, choose(club, 'rebounds'), { reb: 1, oreb: 1 });
    changeEnds();
    act('rebound', opponent, choose(opponent, 'rebounds'), { reb: 1, dreb: 1 });
  }

  // When level at 2880 seconds, possessions go on with the clock standing still until one leaves
  // the scores apart.
  while (elapsed < GAME_SECONDS || home.points === away.points) {
    // The first condition keeps a thirteenth lineup from opening at 2880, which is 12 times 240.
    if (elapsed < GAME_SECONDS && elapsed >= stint * STINT_SECONDS) {
      for (const club of [home, away]) club.court = lineupOf(club, stint);
      onCourt = [home, away].map(({ court }) => court.map(({ player }) => player.player_id));
      for (const club of [home, away]) {
        note(
          'lineupchange',
          club,
          club.court.map(({ player }) => [player.player_id, ON_COURT]),
        );
      }
      stint += 1;
    }
    // A possession lasts from 5 to just under 21 seconds, cut off at the end of the game.
    elapsed = Math.min(GAME_SECONDS, elapsed + 5 + random() * 16);
    // One draw decides: below 0.12 a turnover, below 0.22 a foul, otherwise a shot. So 0.15 is a
    // foul.
    const chance = random();
    (chance < 0.12 ? loseBall : chance < 0.22 ? drawFoul : shoot)(offense, defense);
  }
  return events;
}
