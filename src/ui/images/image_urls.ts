import config from '@/core/config';

interface PictureParameters {
  sport?: string;
  playerId?: string;
  team?: string;
  id?: string;
  avatar?: string;
  /** The full size in place of the thumbnail. */
  highRes?: boolean;
  /** The team's letters in place of its emblem. */
  teamLogoInitials?: boolean;
}

type PictureKind =
  'player' | 'team' | 'school' | 'hero' | 'hero-thumb' | 'user' | 'league' | 'channel';

const piece = (value = '') => encodeURIComponent(value);

const avatarPath = ({ avatar, highRes }: PictureParameters) =>
  `/avatars/${highRes ? '' : 'thumbs/'}${piece(avatar)}`;

const paths: Record<PictureKind, (parameters: PictureParameters) => string> = {
  player: ({ sport, playerId, highRes }) =>
    `/content/${piece(sport)}/players/${highRes ? '' : 'thumb/'}${piece(playerId)}.jpg`,
  team: ({ sport, team, teamLogoInitials }) =>
    `/images/team_logos/${piece(sport)}${teamLogoInitials ? '_abbr' : ''}/${piece(team?.toLowerCase())}.png`,
  school: ({ team }) => `/images/team_logos/cbb/${piece(team?.toLowerCase())}-l.webp`,
  hero: ({ sport, id }) => `/content/${piece(sport)}/heroes/${piece(id)}.png`,
  'hero-thumb': ({ sport, id }) => `/content/${piece(sport)}/heroes/thumb/${piece(id)}.png`,
  user: avatarPath,
  league: avatarPath,
  channel: avatarPath,
};

/** Where the content host keeps a picture. */
export function getImageUrl(kind: PictureKind, parameters: PictureParameters): string {
  return config.app.asset_url + paths[kind](parameters);
}

/** The champions are the same in all competitions, and are kept under one of them. */
const champion = (id: string) => ({ sport: 'lcs', id: id.toLowerCase() });

export const getHeroUrl = (id = '') => getImageUrl('hero', champion(id));

export const getHeroThumbnailUrl = (id = '') => getImageUrl('hero-thumb', champion(id));

export const getTeamLogoClassName = (team: string) => `avatar-nfl-${team}`;
