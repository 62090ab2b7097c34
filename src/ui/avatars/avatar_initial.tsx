/*
 * Draws the first letter of a name, in upper case, on a square coloured from that name.
 */
import { StyleSheet, View } from 'react-native';
import { firstChar } from '@/utils/text';
import { stringToHexColor } from '../images';
import { AppText } from '../text';
import { Fonts, getLabelColor } from '../theme';

/** The first letter of a name, for things that have no picture. */
export function AvatarInitial({ name, width = 40 }: { name: string; width?: number }) {
  // The letter's colour is derived from this one, so the two should change together.
  const backgroundColor = stringToHexColor(name);
  // The letter grows with the square: a width of 40 gives a font size of 16. If the name yields no
  // first character, the square stays blank.
  return (
    <View style={[styles.square, { width, height: width, backgroundColor }]}>
      <AppText
        aria-hidden
        color={getLabelColor(backgroundColor)}
        style={[styles.letter, { fontSize: width / 2 - 4 }]}
      >
        {firstChar(name)?.toUpperCase()}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  letter: { fontFamily: Fonts.INTER_BOLD },
});
