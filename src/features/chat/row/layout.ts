import { StyleSheet } from 'react-native';

export const AVATAR_SIZE = 32;
const GAP = 10;

/** The two columns of every row, so that all texts of a chat begin on one line. */
export const rowLayout = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: 13,
    paddingVertical: 2,
    cursor: 'auto',
  },
  side: { width: AVATAR_SIZE, alignItems: 'center' },
  besideNothing: { marginLeft: AVATAR_SIZE + GAP },
  underAvatar: { marginLeft: -(AVATAR_SIZE + GAP) },
});
