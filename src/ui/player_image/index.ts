export { PlayerImage, type PlayerImageProps } from './player_image';
export { TeamLogo } from './team_logo';
