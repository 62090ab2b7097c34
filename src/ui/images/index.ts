export { GradientImageTile } from './gradient_image_tile';
export { getHeroThumbnailUrl, getHeroUrl, getImageUrl, getTeamLogoClassName } from './image_urls';
export { LeaguePicture } from './league_picture';
export { getLeagueDefaultAvatar, stringToHexColor } from './name_colors';
export { PersonPortrait } from './person_portrait';
export { Picture, type PictureProps, type PictureSource } from './picture';
export { Jersey, Silhouette } from './player_drawings';
export { TinyPicture } from './tiny_picture';
export { getTopicImageUrl, getTopicPlayerData } from './topic_picture';
