import glyphs from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/Ionicons.json';

/** The names of Ionicons: most exist filled ("lock-closed") and as lines ("lock-closed-outline"). */
export type IconName = keyof typeof glyphs;

/** The letter under which the icon font keeps an icon. */
export const letterOf = (name: IconName): string => String.fromCodePoint(glyphs[name]);
