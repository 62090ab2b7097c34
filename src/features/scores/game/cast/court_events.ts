import type { Play, PlayDetails } from '@/core/services';

type Stats = Record<string, number>;

/** The players whom a play names, in its order. */
export const listPlayers = ({ play_stats = [] }: PlayDetails = {}) =>
  play_stats.flatMap(({ player_id, player, stats }) => {
    const id = player_id ?? player?.player_id;
    return id ? { id, stats: stats as Stats } : [];
  });

export interface CourtBadge {
  text?: string;
  /** Whose photo it has; without one, the logo of the team. */
  playerId?: string;
  team?: string;
  /** A row of photos beneath it. */
  playerIds?: readonly string[];
  /**
   * The ball changes hands: from one picture to the other, in the direction of play. Otherwise the
   * game stands still, and the badge stays until the next play.
   */
  isTurnover?: boolean;
}

interface BadgeRule {
  text: string;
  /** Whose photo: the play's own player's, or that of the last one who was fouled. */
  photo?: 'own' | 'fouled';
  /** Whose logo, where there is no photo. */
  logo: 'own' | 'other';
}

const TIMEOUT: BadgeRule = { text: 'Timeout', logo: 'own' };
const FOUL: BadgeRule = { text: 'Draws Foul!', photo: 'fouled', logo: 'other' };

const BADGES: Partial<Record<string, BadgeRule>> = {
  teamtimeout: TIMEOUT,
  tvtimeout: TIMEOUT,
  personalfoul: FOUL,
  shootingfoul: FOUL,
  offensivefoul: FOUL,
  technicalfoul: { text: 'Technical Foul!', photo: 'own', logo: 'other' },
  defensivegoaltending: { text: 'Goal Tending!', photo: 'own', logo: 'own' },
  opentip: { text: 'Wins Tipoff!', photo: 'own', logo: 'own' },
  lineupchange: { text: 'Lineup Change', logo: 'own' },
};

/** What is said about the newest play; nothing about most. */
export function describeBadge(
  [play, before]: readonly Play[],
  teams: readonly (string | undefined)[],
): CourtBadge | undefined {
  const { type = '', team } = play?.metadata ?? {};
  const players = listPlayers(play?.metadata);
  const [own] = players;
  if (type === 'turnover') {
    // The foul that led to it has just been told.
    if (before?.metadata?.type === 'offensivefoul') return undefined;
    return { playerId: own?.id, team, isTurnover: true };
  }
  const rule = BADGES[type];
  if (!rule) return undefined;
  const fouled = rule.photo === 'fouled' && players.findLast(({ stats }) => stats.fd);
  return {
    text: rule.text,
    playerId: rule.photo && (fouled || own)?.id,
    team: rule.logo === 'own' ? team : teams.find((other) => other !== team),
    playerIds: type === 'lineupchange' ? players.map(({ id }) => id) : undefined,
  };
}

const MARKED = /^(threepoint|twopoint|freethrow)(made|miss)$|^(rebound|steal)$/;
const MARKERS = 3;

/** The latest shots, rebounds and steals, the newest last. */
export function listMarkedPlays(plays: readonly Play[]) {
  const marked: { play: Play; type: string; team?: string }[] = [];
  for (const play of plays) {
    const { type = '', team, possession } = play.metadata ?? {};
    const isSteal =
      type === 'turnover' && listPlayers(play.metadata).some(({ stats }) => stats.stl);
    if (isSteal) marked.unshift({ play, type: 'steal', team: possession });
    else if (MARKED.test(type)) marked.unshift({ play, type, team });
    if (marked.length === MARKERS) break;
  }
  return marked;
}
