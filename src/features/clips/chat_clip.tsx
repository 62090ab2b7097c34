/*
 * Plays a short made-up chat in which the user's own messages enter from the right and the others
 * from the left.
 */
import { StyleSheet } from 'react-native';
import { ColorsV2 } from '@/ui/theme';
import { Card, Column, Face, Words } from './pieces';

const MESSAGES = [
  { face: 1, text: 'Did you see that catch?' },
  { face: 0, text: 'That’s my receiver!', isMine: true },
  { face: 6, text: 'Trade him to me. Please.' },
  { face: 0, text: 'Not a chance', isMine: true },
];

/**
 * Rows start 0.17 apart, so the four come at 0, 0.17, 0.34 and 0.51. The text is the key, so no
 * two messages may be the same.
 */
export const ChatClip = () => (
  <Column>
    {MESSAGES.map(({ face, text, isMine }, row) => (
      <Card
        at={row * 0.17}
        from={isMine ? 'right' : 'left'}
        key={text}
        style={isMine ? styles.mine : styles.theirs}
      >
        <Face index={face} />
        <Words color={isMine ? ColorsV2.APP_NAVY : undefined} text={text} />
      </Card>
    ))}
  </Column>
);

const styles = StyleSheet.create({
  theirs: { alignSelf: 'flex-start', borderBottomLeftRadius: 4 },
  mine: {
    alignSelf: 'flex-end',
    flexDirection: 'row-reverse',
    borderBottomRightRadius: 4,
    backgroundColor: ColorsV2.APP_MINT,
  },
});
