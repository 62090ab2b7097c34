/*
 * Draws the first slide's clip: the wordmark in the middle, with faces and sport icons that pop in
 * around it one after another, in the order of their list.
 */
import { StyleSheet, View } from 'react-native';
import { Face } from '@/features/clips/pieces';
import { Cue } from '@/ui/clips';
import { Wordmark } from '@/ui/decoration';
import { Icon } from '@/ui/icons';
import { ColorsV2 } from '@/ui/theme';

/** Friends and their sports gather around the name, clockwise. */
const GUESTS = [
  { left: 60, top: 56, face: 0 },
  { left: 152, top: 24, icon: 'american-football', color: ColorsV2.APP_ORANGE },
  { left: 244, top: 56, face: 1 },
  { left: 264, top: 232, icon: 'basketball', color: ColorsV2.MASCOT_ORANGE },
  { left: 192, top: 276, face: 6 },
  { left: 112, top: 276, icon: 'game-controller', color: ColorsV2.APP_AQUA },
  { left: 40, top: 232, face: 4 },
] as const;

/**
 * Positions in the list are upper left corners, so a guest's centre lies 28 further on. The ring
 * mirrors about x = 180: lefts of 60 and 244 give centres at 88 and 272.
 */
const SIZE = 56;

/**
 * Cues start 0.06 apart, from 0 for the first guest to 0.36 for the seventh. The left value
 * doubles as the key, so no two guests may share one. Faces are told from icons by the presence of
 * the field, because face 0 would fail a truth test.
 */
export function WelcomeClip() {
  return (
    <>
      <View style={styles.name}>
        <Wordmark />
      </View>
      {GUESTS.map(({ left, top, ...guest }, index) => (
        <Cue at={index * 0.06} from="pop" key={left} style={[styles.guest, { left, top }]}>
          {'face' in guest ? (
            <Face index={guest.face} size={SIZE} />
          ) : (
            <Icon color={guest.color} name={guest.icon} size={30} />
          )}
        </Cue>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  name: { alignItems: 'center' },
  guest: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: ColorsV2.APP_DARK_GREY_BLUE,
  },
});
