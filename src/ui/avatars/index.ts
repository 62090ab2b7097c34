export { Avatar, type AvatarProps } from './avatar';
export { AvatarGroup } from './avatar_group';
export { AvatarInitial } from './avatar_initial';
export { AvatarLeague } from './avatar_league';
export { AvatarStack } from './avatar_stack';
export type { PicturedUser } from './user_record';
