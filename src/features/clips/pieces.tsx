// What the clips are built from. The people, teams and numbers in them are made up.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDefaultAvatarList, getImageSource } from '@/assets/catalogues/built_in_avatars';
import { Cue, type CueProps } from '@/ui/clips';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';

/**
 * The keys are also the type of the look prop, so a new look needs an entry here and nothing else.
 * The tag look sets no white or grey of its own here, as Tag passes its colour.
 */
const LOOKS = {
  big: { ...Fonts.Styles.H1, color: '#ffffff' },
  name: { ...Fonts.Styles.Body2Bold, color: '#ffffff' },
  note: { ...Fonts.Styles.Body3, color: ColorsV2.APP_LIGHT_GREY_BLUE },
  tag: Fonts.Styles.Menu,
};

interface WordsProps {
  look?: keyof typeof LOOKS;
  color?: string;
  text: string;
}

/**
 * Font scaling is off, so the system's text size doesn't upset the fixed sizes of a clip.
 */
export const Words = ({ look = 'name', color, text }: WordsProps) => (
  <AppText allowFontScaling={false} color={color} style={LOOKS[look]}>
    {text}
  </AppText>
);

/**
 * The index points into the built-in avatars and must lie within that list. ChatClip gives one
 * speaker the same index in each of his messages.
 */
export const Face = ({ index, size = 36 }: { index: number; size?: number }) => (
  <Picture size={size} source={getImageSource(getDefaultAvatarList()[index])} />
);

/**
 * The colour fills the background, and the text stays navy on all of them.
 */
export const Tag = ({ color, text }: { color: string; text: string }) => (
  <View style={[styles.tag, { backgroundColor: color }]}>
    <Words color={ColorsV2.APP_NAVY} look="tag" text={text} />
  </View>
);

/**
 * The caller's style comes after the card's own and wins, as when the scoreboard turns the row
 * into a column. Everything else, timing and children included, goes on to Cue.
 */
export const Card = ({ style, ...cue }: CueProps) => <Cue style={[styles.card, style]} {...cue} />;

/**
 * Takes the width that is left in a card, which pushes whatever follows it to the right edge.
 */
export const Lines = ({ name, note }: { name: string; note: string }) => (
  <View style={styles.lines}>
    <Words text={name} />
    <Words look="note" text={note} />
  </View>
);

export const Column = ({ children }: { children: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

/**
 * The minimum width keeps short tags such as "QB" and "WR" equally wide, so the names beside them
 * line up.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: 32, gap: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: ColorsV2.APP_DARK_GREY_BLUE,
    boxShadow: '0 8px 16px #00000055',
  },
  lines: { flex: 1, gap: 2 },
  tag: {
    minWidth: 40,
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 8,
  },
});
