export { PlayerImage, type PlayerImageProps } from './player_image';
