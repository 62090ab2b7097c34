import type { MiniContext } from 'tavolen-minis';

type League = NonNullable<MiniContext['league']>;
type Team = NonNullable<MiniContext['rostersInLeagueMap'][string]>[string];

export interface Gap {
  slot: string;
  reason: string;
}

/** Places that don't score. */
const RESTING = ['BN', 'IR', 'TAXI'];

/** Who is listed so won't play, or may not. */
const DOUBTS: Partial<Record<string, string>> = {
  Out: 'is out',
  IR: 'is on injured reserve',
  PUP: 'can’t play yet',
  Sus: 'is suspended',
  Doubtful: 'is doubtful',
  Questionable: 'is questionable',
};

/** The user's team; nothing while the league's teams aren't here, and null if none is his. */
export function findOwnTeam({ user, rostersInLeagueMap }: MiniContext, league: League) {
  const rosters = rostersInLeagueMap[league.league_id];
  if (!rosters || !user) return undefined;
  const isOwn = ({ owner_id, co_owners }: Team) =>
    owner_id === user.user_id || !!co_owners?.includes(user.user_id);
  return Object.values(rosters).find(isOwn) ?? null;
}

/** What is wrong with a team's lineup, in the order of its places. */
export function findGaps({ playersInSportMap }: MiniContext, league: League, team: Team): Gap[] {
  const places = league.roster_positions.filter((slot) => !RESTING.includes(slot));
  return places.flatMap((slot, index): Gap[] => {
    const id = team.starters?.[index] ?? '0';
    if (id === '0' || id === '') return [{ slot, reason: 'Nobody plays here' }];
    const player = team.player_map?.[id] ?? playersInSportMap[league.sport]?.[id];
    const doubt = DOUBTS[player?.injury_status ?? ''];
    if (!player || !doubt) return [];
    const name = `${player.first_name ?? ''} ${player.last_name ?? ''}`.trim();
    return [{ slot, reason: `${name} ${doubt}` }];
  });
}
