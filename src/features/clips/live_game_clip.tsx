/*
 * Plays one scoring drive: a scoreboard with a field bar on top, and below it a card for each
 * play. The list of plays drives both, so a play's card and its stretch of the field appear at the
 * same moment.
 */
import { StyleSheet, View } from 'react-native';
import { Cue } from '@/ui/clips';
import { ColorsV2, redesignDarkTheme } from '@/ui/theme';
import { Card, Column, Lines, Tag, Words } from './pieces';

/**
 * Shared by the last play and by both halves of the score change, so that they can't fall out of
 * step.
 */
const TOUCHDOWN = 0.58;

/** A drive: when each play is made, and what share of the field it gains. */
const PLAYS = [
  { at: 0.12, gain: 2, name: '1st & 10', note: 'Okonkwo runs for 18 yards' },
  { at: 0.34, gain: 4, name: '2nd & 6', note: 'Calloway finds Lindgren for 41' },
  { at: TOUCHDOWN, gain: 3, name: 'Touchdown!', note: 'Ferreira, 27 yards' },
];

/**
 * The gains are flex shares: 2, 4 and 3 make 9, so the second play covers four ninths of the bar,
 * less the gaps. The times serve as keys, so no two plays may start together.
 */
export const LiveGameClip = () => (
  <Column>
    <Card at={0} from="above" style={styles.board}>
      <View style={styles.row}>
        <Words text="OWLS" />
        <Words look="big" text="21" />
        <Tag color={ColorsV2.LOL_RED} text="LIVE" />
        <View>
          <Cue at={0} from="fade" style={styles.formerScore} until={TOUCHDOWN}>
            <Words look="big" text="20" />
          </Cue>
          <Cue at={TOUCHDOWN} from="pop">
            <Words color={ColorsV2.APP_VERY_LIGHT_GREEN} look="big" text="26" />
          </Cue>
        </View>
        <Words text="FOXES" />
      </View>
      <View style={styles.field}>
        {PLAYS.map(({ at, gain }) => (
          <Cue at={at} from="left" key={at} style={[styles.gain, { flex: gain }]} />
        ))}
      </View>
    </Card>
    {PLAYS.map(({ at, name, note }) => (
      <Card at={at} key={at} style={styles.play}>
        <Lines name={name} note={note} />
      </Card>
    ))}
  </Column>
);

/**
 * The former score is taken out of the layout, so the new one appears in the same spot instead of
 * beside it.
 */
const styles = StyleSheet.create({
  board: { flexDirection: 'column', alignItems: 'stretch', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  formerScore: { position: 'absolute' },
  field: {
    flexDirection: 'row',
    gap: 3,
    height: 8,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: redesignDarkTheme.backgroundDark,
  },
  gain: { backgroundColor: ColorsV2.APP_MINT },
  play: { paddingVertical: 8 },
});
