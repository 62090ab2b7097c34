/*
 * Draws a school's logo at a given size, either bare or centred on a disc of the given colour.
 */
import { View } from 'react-native';
import { getImageUrl, Picture } from '@/ui/images';

interface SchoolLogoProps {
  team: string | undefined;
  size: number;
  /** Puts it into a circle of this colour. */
  color?: string;
}

export function SchoolLogo({ team, size, color }: SchoolLogoProps) {
  // On a disc the logo takes 70% of the size: of 20 it gets 14.
  const inner = color ? Math.round(size * 0.7) : size;
  const logo = (
    <Picture contentFit="contain" size={inner} source={team && getImageUrl('school', { team })} />
  );
  if (!color) return logo;
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        backgroundColor: color,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {logo}
    </View>
  );
}
