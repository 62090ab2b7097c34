import { AppText } from '@/ui/text';
import { Fonts, type Theme, useAppTheme } from '@/ui/theme';
import { toRowColor } from './row_colors';

interface InjuryStatusBadgeProps {
  injuryStatus?: string | null;
  playerStatus?: string | null;
  /** The whole designation in place of its first four letters. */
  fullInjuryStatus?: boolean;
  /** Only its first letter; a roster status that takes its place stays whole. */
  abbreviate?: boolean;
  /** One letter in every case. */
  minMode?: boolean;
}

/** In small letters: the players' records and the injury reports differ in their capitals. */
const COLORS: Partial<Record<string, 'green' | 'yellow'>> = {
  probable: 'green',
  dtd: 'yellow',
  gtd: 'yellow',
  questionable: 'yellow',
};

/** Roster statuses that say more than the injury report. */
const STATUS_WORDS = [
  ['suspended', 'SUSP'],
  ['injured', 'IR'],
  ['physically unable', 'PUP'],
  ['non football', 'NFI'],
] as const;

const PLAIN_RED = '#ff0000';

function describe(injury: string, props: InjuryStatusBadgeProps, theme: Theme) {
  const status = props.playerStatus?.toLowerCase() ?? '';
  const known = STATUS_WORDS.find(([phrase]) => status.indexOf(phrase) > 0);
  if (known) return { word: known[1], color: PLAIN_RED };
  return {
    word: props.fullInjuryStatus ? injury : injury.slice(0, props.abbreviate ? 1 : 4),
    color: theme[COLORS[injury.toLowerCase()] ?? 'red'],
  };
}

/** How fit a player is, in one short word; nothing for those who are. */
export function InjuryStatusBadge(props: InjuryStatusBadgeProps) {
  const theme = useAppTheme();
  if (!props.injuryStatus) return null;
  const { word, color } = describe(props.injuryStatus, props, theme);
  return (
    <AppText style={Fonts.Styles.Caption1Bold} color={toRowColor(color)}>
      {(props.minMode ? word[0] : word).toUpperCase()}
    </AppText>
  );
}
