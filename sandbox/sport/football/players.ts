import { blankPlayer, makeUpPlayers, type Position } from '../players';
import type { Team } from '../sport';
import type { Player } from '../types';
import { TEAMS } from './teams';

const POSITIONS: Record<string, Position> = {
  QB: { inSquad: 2, free: 6, height: 74, weight: 215, numbers: [1, 18] },
  RB: { inSquad: 4, free: 16, height: 70, weight: 208, numbers: [20, 29], second: ['WR', 0.04] },
  WR: { inSquad: 6, free: 22, height: 72, weight: 196, numbers: [10, 79], second: ['RB', 0.04] },
  TE: { inSquad: 3, free: 8, height: 76, weight: 246, numbers: [80, 19], second: ['WR', 0.04] },
  K: { inSquad: 1, free: 4, height: 71, weight: 188, numbers: [1, 19] },
};

/** A club's defence is a player too, under the code of the club. */
function createDefense(sport: string, { team, name }: Team): Player {
  const words = name.split(' ');
  return {
    ...blankPlayer(sport, team, 'DEF'),
    first_name: words.slice(0, -1).join(' '),
    last_name: words.at(-1) ?? name,
    team,
    // None of them is a rookie.
    years_exp: 1,
  };
}

/** About 600: the clubs' squads, some free agents and the defences. */
export const createPlayers = (sport: string): Player[] => [
  ...makeUpPlayers({ sport, luck: 'players', firstId: 4000, teams: TEAMS, positions: POSITIONS }),
  ...TEAMS.map((team) => createDefense(sport, team)),
];

/** The receivers share three places, and the last of the backs and receivers return the kicks. */
export function arrangeDepthChart({ WR = [], ...others }: Record<string, string[]>) {
  const receiversOf = (place: number) => WR.filter((_id, depth) => depth % 3 === place);
  return {
    KR: others.RB?.slice(-1) ?? [],
    PR: WR.slice(-1),
    PK: others.K ?? [],
    KO: others.K ?? [],
    ...others,
    WR1: receiversOf(0),
    WR2: receiversOf(1),
    WR3: receiversOf(2),
  };
}
