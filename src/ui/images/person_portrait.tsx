import { StyleSheet } from 'react-native';
import { BareView } from '@/platform/bare_view';
import { firstChar } from '@/utils/text';
import { AppText } from '../text';
import { Fonts } from '../theme';
import { getPortraitColor } from './name_colors';

/** The first letters of the first and the last word. */
function getInitials(name: string): string {
  const words = name.split(/[\s._-]+/).filter(Boolean);
  const ends = words.length > 1 ? [words[0], words[words.length - 1]] : words;
  return ends.map((word) => firstChar(word)?.toUpperCase()).join('');
}

interface PersonPortraitProps {
  name: string;
  size: number;
  /** Only its middle shows, which has room for one letter. */
  isNarrow?: boolean;
}

/** Stands for somebody whose picture can't be had. */
export function PersonPortrait({ name, size, isNarrow }: PersonPortraitProps) {
  const shape = { width: size, height: size, borderRadius: size / 2 };
  return (
    <BareView style={[styles.disc, shape, { backgroundColor: getPortraitColor(name) }]}>
      <AppText aria-hidden style={[styles.letters, { fontSize: size * 0.38 }]}>
        {isNarrow ? firstChar(getInitials(name)) : getInitials(name)}
      </AppText>
    </BareView>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  letters: { fontFamily: Fonts.POPPINS_SEMIBOLD, color: '#ffffff' },
});
