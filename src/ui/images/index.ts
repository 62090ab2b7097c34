export { getImageUrl } from './image_urls';
export { LeaguePicture } from './league_picture';
export { getLeagueDefaultAvatar, stringToHexColor } from './name_colors';
export { Picture, type PictureProps, type PictureSource } from './picture';
export { Jersey, Silhouette } from './player_drawings';
export { PersonPortrait, TeamPortrait } from './portraits';
