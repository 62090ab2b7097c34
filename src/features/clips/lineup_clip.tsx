/*
 * Plays a lineup that fills from the right, after which each starter's points pop up.
 */
import { Cue } from '@/ui/clips';
import { ColorsV2 } from '@/ui/theme';
import { Card, Column, Lines, Tag, Words } from './pieces';

const STARTERS = [
  ['QB', ColorsV2.LOL_RED, 'R. Calloway', '312 yds, 3 TD', '24.5'],
  ['RB', ColorsV2.APP_MINT, 'T. Okonkwo', '118 yds, 1 TD', '17.8'],
  ['WR', ColorsV2.MASCOT_BLUE, 'M. Lindgren', '9 rec, 134 yds', '22.4'],
  ['TE', ColorsV2.APP_ORANGE, 'D. Ferreira', '5 rec, 1 TD', '15.1'],
];

/**
 * The last card starts at 3 × 0.07 = 0.21, before the first points at 0.38. The points then follow
 * 0.08 apart, the last at 0.62. Positions serve as keys and must differ.
 */
export const LineupClip = () => (
  <Column>
    {STARTERS.map(([position, color, name, note, points], row) => (
      <Card at={row * 0.07} from="right" key={position}>
        <Tag color={color} text={position} />
        <Lines name={name} note={note} />
        <Cue at={0.38 + row * 0.08} from="pop">
          <Words color={ColorsV2.APP_VERY_LIGHT_GREEN} text={`+${points}`} />
        </Cue>
      </Card>
    ))}
  </Column>
);
