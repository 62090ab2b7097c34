// The catalogues are not behind this door: each is imported by its own path, and so is evaluated
// only when a screen uses it.
export { type IconName, letterOf } from './art/icon_font';
export type { Catalogue, Drawing, PackagedPicture, Shape } from './art/types';
export { findPicture } from './find_picture';
