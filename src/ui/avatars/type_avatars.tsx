// The pictures on the choices of a new league's type and of its draft's.
import { View } from 'react-native';
import { findPicture } from '@/assets';
import { draftTypeImages, leagueKindImages } from '@/assets/catalogues/league_choices';
import { Picture, type PictureProps } from '../images';
import { useGetTheme } from '../theme';

interface TypeAvatarProps extends Omit<PictureProps, 'source'> {
  sport?: string;
  isActive?: boolean;
  width?: number;
  height?: number;
}

/**
 * The tail of a picture's name: light and active give `light_active`. An undefined `isLight`
 * counts as dark.
 */
const ending = (isLight?: boolean, isActive?: boolean) =>
  `${isLight ? 'light' : 'dark'}${isActive ? '_active' : ''}`;

export function AvatarDraftType({
  sport,
  draftType,
  isLight,
  isActive,
  width,
  height,
  style,
  ...props
}: TypeAvatarProps & { draftType: string; isLight?: boolean }) {
  // Sport `nfl` and type `snake`, dark and inactive, ask for `nfl_snake_dark`. Here the caller
  // passes `isLight`; `AvatarLeagueType` takes it from the theme.
  const picture = findPicture(
    draftTypeImages,
    `${sport}_${draftType}_${ending(isLight, isActive)}`,
  );
  return (
    <Picture source={picture} fallback={<View />} style={[{ width, height }, style]} {...props} />
  );
}

export function AvatarLeagueType({
  sport,
  leagueType,
  isActive,
  width,
  height,
  style,
  ...props
}: TypeAvatarProps & { leagueType: number | string }) {
  const { isLight } = useGetTheme();
  // Each sport but `nba`, and a missing one too, takes the `nfl` pictures.
  const name = `${sport === 'nba' ? 'nba' : 'nfl'}_${leagueType}_${ending(isLight, isActive)}`;
  // The fallback wears this as well, so a missing picture leaves a gap of the same size.
  const look = [{ width, height, opacity: isActive ? 1 : 0.5 }, style];
  return (
    <Picture
      source={findPicture(leagueKindImages, name)}
      fallback={<View style={look} />}
      style={look}
      {...props}
    />
  );
}
