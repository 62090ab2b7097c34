import { hashText } from '../../random';
import { fullName } from '../players';
import type { Moment, Side } from '../sport';
import type { Player, Stats } from '../types';

/** Innings have no clock: whatever happens is spread evenly over this time. */
export const GAME_SECONDS = 10_800;

const INNINGS = 9;
const OUTS = 3;

/** A pitch, or what ended a turn at bat. Only the latter has a description. */
export interface Pitch extends Moment {
  type: string;
  description?: string;
  inning: number;
  half: 'T' | 'B';
  /** The side at bat. */
  team: string;
  batter: Player;
  pitcher: Player;
  /** As they are afterwards. */
  outs: number;
  balls: number;
  strikes: number;
  /** 1, 2 and 3: where somebody stands afterwards. */
  bases: number[];
}

/** Somebody on the way round, and the pitcher who let him on. */
interface Runner {
  player: Player;
  pitcher: Player;
}

interface Club {
  team: string;
  batters: Player[];
  nextBatter: number;
  /** The one who pitches, then those who may take over. */
  pitchers: Player[];
  outsOfPitcher: number;
  runsOfPitcher: number;
  runs: number;
}

/** Who fields, in the order in which they bat. */
const ORDER = ['CF', 'SS', '1B', 'DH', 'LF', 'RF', '3B', 'C', '2B'];

/** What ends a turn at bat, and how likely it is for an average batter. The rest are outs in play. */
const OUTCOMES = [
  { type: 'strikeout', share: 0.222 },
  { type: 'walk', share: 0.085 },
  { type: 'homerun', share: 0.031, hit: 4 },
  { type: 'triple', share: 0.005, hit: 3 },
  { type: 'double', share: 0.046, hit: 2 },
  { type: 'single', share: 0.146, hit: 1 },
] as const;

const HITS = ['', 'singles', 'doubles', 'triples', 'home_runs'];
const FIELDS = ['left', 'center', 'right'];
const FIELDERS = ['shortstop', 'second', 'third', 'first'];

/** From 0.8 to 1.2, always the same for a player. */
const talentOf = ({ player_id: id }: Player) => 0.8 + (hashText(`talent ${id}`) % 101) / 250;

function createClub({ team, players }: Side): Club {
  const at = (position: string) => players.filter((player) => player.position === position);
  return {
    team,
    batters: ORDER.map((position) => at(position)[0]),
    nextBatter: 0,
    pitchers: [...at('SP').slice(0, 1), ...at('RP')],
    outsOfPitcher: 0,
    runsOfPitcher: 0,
    runs: 0,
  };
}

/** Plays a whole game out, pitch by pitch, with as many innings as it takes. */
export function simulateGame(homeSide: Side, awaySide: Side, random: () => number): Pitch[] {
  const [home, away] = [createClub(homeSide), createClub(awaySide)];
  const pitches: Omit<Pitch, 'elapsed'>[] = [];
  const chooseFrom = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)];

  function playHalf(inning: number, half: Pitch['half']) {
    const [offense, defense] = half === 'T' ? [away, home] : [home, away];
    const bases: (Runner | undefined)[] = [];
    let outs = 0;
    const isWon = () => half === 'B' && inning >= INNINGS && home.runs > away.runs;

    function note(
      type: string,
      batter: Player,
      { balls = 0, strikes = 0, description }: Partial<Pitch> = {},
      credits: Moment['credits'] = [],
    ) {
      pitches.push({
        type,
        description,
        inning,
        half,
        team: offense.team,
        batter,
        pitcher: defense.pitchers[0],
        outs,
        balls,
        strikes,
        bases: [1, 2, 3].filter((base) => bases[base]),
        homePoints: home.runs,
        awayPoints: away.runs,
        credits,
      });
    }

    /** Everybody who comes home counts for himself, and against the pitcher who let him on. */
    function score(runners: Runner[]): Moment['credits'] {
      offense.runs += runners.length;
      defense.runsOfPitcher += runners.length;
      return runners.flatMap(({ player, pitcher }): Moment['credits'] => [
        [player.player_id, { runs: 1 }],
        [pitcher.player_id, { earned_runs: 1 }],
      ]);
    }

    /** Moves whoever is on a base ahead, the foremost first, and returns those who come home. */
    function advance(getSteps: (base: number) => number): Runner[] {
      const scored: Runner[] = [];
      for (const base of [3, 2, 1]) {
        const runner = bases[base];
        const steps = runner ? getSteps(base) : 0;
        if (!runner || !steps) continue;
        bases[base] = undefined;
        if (base + steps > 3) scored.push(runner);
        else bases[base + steps] = runner;
      }
      return scored;
    }

    /** The pitches before the last one, which leave so many balls and strikes. */
    function throwPitches(batter: Player, balls: number, strikes: number) {
      let [thrownBalls, thrownStrikes] = [0, 0];
      while (thrownBalls < balls || thrownStrikes < strikes) {
        const left = balls - thrownBalls + strikes - thrownStrikes;
        const isBall = random() * left < balls - thrownBalls;
        if (isBall) thrownBalls += 1;
        else thrownStrikes += 1;
        const type = isBall ? 'ball' : random() < 0.4 ? 'foul' : 'strike';
        note(type, batter, { balls: thrownBalls, strikes: thrownStrikes });
      }
    }

    function changePitcher(batter: Player) {
      const { pitchers, outsOfPitcher, runsOfPitcher } = defense;
      const isStarter = pitchers[0].position === 'SP';
      const isTired = isStarter
        ? outsOfPitcher >= 15 + Math.floor(random() * 6) || runsOfPitcher >= 5
        : outsOfPitcher >= 3 || runsOfPitcher >= 3;
      if (!isTired || pitchers.length === 1) return;
      pitchers.shift();
      defense.outsOfPitcher = 0;
      defense.runsOfPitcher = 0;
      note('pitchingchange', batter, {
        description: `${fullName(pitchers[0])} comes in to pitch for ${defense.team}`,
      });
    }

    function steal(batter: Player) {
      const runner = bases[1];
      if (!runner || bases[2] || random() > 0.05) return;
      advance((base) => (base === 1 ? 1 : 0));
      const description = `${fullName(runner.player)} steals second`;
      note('steal', batter, { description }, [[runner.player.player_id, { stolen_bases: 1 }]]);
    }

    function bat(batter: Player) {
      const pitcher = defense.pitchers[0];
      const skill = talentOf(batter) / talentOf(pitcher);
      let chance = random();
      const outcome = OUTCOMES.find((one) => {
        chance -= 'hit' in one ? one.share * skill : one.share;
        return chance < 0;
      });
      const type = outcome?.type ?? 'out';
      throwPitches(
        batter,
        type === 'walk' ? 3 : Math.floor(random() * 4),
        type === 'strikeout' ? 2 : Math.floor(random() * 3),
      );

      const own: Stats = {};
      const his: Stats = {};
      const name = fullName(batter);
      const runner = { player: batter, pitcher };
      let scored: Runner[] = [];
      let description = '';
      const out = (count = 1) => {
        outs += count;
        his.p_outs = count;
        defense.outsOfPitcher += count;
      };

      if (type === 'strikeout') {
        out();
        Object.assign(own, { at_bats: 1, b_strike_outs: 1 });
        his.p_strike_outs = 1;
        description = `${name} strikes out ${random() < 0.25 ? 'looking' : 'swinging'}`;
      } else if (type === 'walk') {
        // Runners move only where somebody comes from behind.
        const free = [1, 2, 3].find((base) => !bases[base]) ?? 4;
        scored = advance((base) => (base < free ? 1 : 0));
        bases[1] = runner;
        own.b_walks = 1;
        his.walks = 1;
        description = `${name} walks`;
      } else if (outcome && 'hit' in outcome) {
        const { hit } = outcome;
        const isDeep = random() < 0.6;
        scored = advance((base) => (hit < 3 && isDeep && base === 3 - hit ? hit + 1 : hit));
        if (hit === 4) scored.push(runner);
        else bases[hit] = runner;
        Object.assign(own, { at_bats: 1, hits: 1, total_bases: hit, [HITS[hit]]: 1 });
        his.hits_allowed = 1;
        const verb = hit === 4 ? 'homers' : `${type}s`;
        description = `${name} ${verb} to ${chooseFrom(FIELDS)} field`;
      } else {
        const isGrounder = random() < 0.5;
        const isDouble = isGrounder && bases[1] && outs < OUTS - 1 && random() < 0.35;
        const isSacrifice = !isGrounder && bases[3] && outs < OUTS - 1 && random() < 0.5;
        if (isDouble) bases[1] = undefined;
        out(isDouble ? 2 : 1);
        own.at_bats = isSacrifice ? 0 : 1;
        // Nobody scores on the last out.
        if (isSacrifice) scored = advance((base) => (base === 3 ? 1 : 0));
        else if (isGrounder && outs < OUTS) scored = advance((base) => (bases[base + 1] ? 0 : 1));
        if (isDouble) description = `${name} grounds into a double play`;
        else if (isSacrifice)
          description = `${name} hits a sacrifice fly to ${chooseFrom(FIELDS)} field`;
        else if (isGrounder) description = `${name} grounds out to ${chooseFrom(FIELDERS)}`;
        else description = `${name} flies out to ${chooseFrom(FIELDS)} field`;
      }

      // A home side that needs no more wins with the run that it needs, unless the ball is gone.
      const needed = away.runs - home.runs + 1;
      if (half === 'B' && inning >= INNINGS && type !== 'homerun') scored = scored.slice(0, needed);
      if (scored.length > 0) own.rbis = scored.length;
      const runs = score(scored);
      const others = scored.filter(({ player }) => player !== batter);
      const news = others.map(({ player }) => `${fullName(player)} scores`);
      note(type, batter, { description: [description, ...news].join('. ') }, [
        [batter.player_id, own],
        [pitcher.player_id, his],
        ...runs,
      ]);
    }

    while (outs < OUTS && !isWon()) {
      const batter = offense.batters[offense.nextBatter % ORDER.length];
      offense.nextBatter += 1;
      changePitcher(batter);
      steal(batter);
      bat(batter);
    }
  }

  for (let inning = 1; inning <= INNINGS || home.runs === away.runs; inning += 1) {
    playHalf(inning, 'T');
    // The last half is played only by a home side that still needs it.
    if (inning < INNINGS || home.runs <= away.runs) playHalf(inning, 'B');
  }
  return pitches.map((pitch, index) => ({
    ...pitch,
    elapsed: ((index + 1) / pitches.length) * GAME_SECONDS,
  }));
}
