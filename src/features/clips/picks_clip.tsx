/*
 * Plays a made-up entry of picks: the lines first, then the side taken on each, and the prize at
 * the end.
 */
import { StyleSheet } from 'react-native';
import { Cue } from '@/ui/clips';
import { Icon } from '@/ui/icons';
import { ColorsV2 } from '@/ui/theme';
import { Card, Column, Lines, Tag, Words } from './pieces';

const PICKS = [
  ['R. Calloway', '274.5 passing yards', 'OVER', ColorsV2.OVER_COLOR],
  ['J. Abernathy', '26.5 points', 'UNDER', ColorsV2.LOL_RED],
  ['M. Lindgren', '6.5 receptions', 'OVER', ColorsV2.OVER_COLOR],
];

/**
 * Cards start at 0, 0.06 and 0.12, their tags at 0.22, 0.32 and 0.42. The prize at 0.56 has to
 * stay behind the last tag if picks are added.
 */
export const PicksClip = () => (
  <Column>
    {PICKS.map(([name, line, side, color], row) => (
      <Card at={row * 0.06} key={name}>
        <Lines name={name} note={line} />
        <Cue at={0.22 + row * 0.1} from="pop">
          <Tag color={color} text={side} />
        </Cue>
      </Card>
    ))}
    <Card at={0.56} from="pop" style={styles.prize}>
      <Icon color={ColorsV2.APP_ORANGE} name="trophy" size={32} />
      <Words look="big" text="100x" />
    </Card>
  </Column>
);

const styles = StyleSheet.create({
  prize: { justifyContent: 'center', backgroundColor: ColorsV2.SQUADS_MEDIUM_PURPLE },
});
