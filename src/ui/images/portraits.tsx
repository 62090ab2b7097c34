import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstChar } from '@/utils/text';
import { Icon } from '../icons';
import { AppText } from '../text';
import { Fonts } from '../theme';
import { getPortraitColor } from './name_colors';

interface PortraitProps {
  name: string;
  size: number;
}

function Disc({ name, size, children }: PortraitProps & { children: ReactNode }) {
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.disc, shape, { backgroundColor: getPortraitColor(name) }]}>
      {children}
    </View>
  );
}

/** The first letters of the first and the last word. */
function getInitials(name: string): string {
  // Blanks, dots, underscores and hyphens part the words, and the filter drops the empty pieces
  // that they leave at either end. "blue_sky-fan 7" gives four words and the initials "B7".
  const words = name.split(/[\s._-]+/).filter(Boolean);
  // A single word gives one letter, and a name without words gives an empty text.
  const ends = words.length > 1 ? [words[0], words[words.length - 1]] : words;
  return ends.map((word) => firstChar(word)?.toUpperCase()).join('');
}

/** Stands for a person without a picture. */
export function PersonPortrait({ name, size }: PortraitProps) {
  return (
    <Disc name={name} size={size}>
      <AppText aria-hidden style={[styles.letters, { fontSize: size * 0.38 }]}>
        {getInitials(name)}
      </AppText>
    </Disc>
  );
}

/** Stands for a team without a picture. */
export function TeamPortrait({ name, size }: PortraitProps) {
  return (
    <Disc name={name} size={size}>
      <Icon name="shield" size={size * 0.6} color="#ffffff" />
    </Disc>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  letters: { fontFamily: Fonts.POPPINS_SEMIBOLD, color: '#ffffff' },
});
