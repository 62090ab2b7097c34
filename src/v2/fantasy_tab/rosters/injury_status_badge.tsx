/*
 * Turns a player's injury status into a short colored word, and draws nothing when there is no
 * such status.
 */
import { AppText } from '@/ui/text';
import { Fonts, type Theme, useAppTheme } from '@/ui/theme';

interface InjuryStatusBadgeProps {
  injuryStatus?: string | null;
  playerStatus?: string | null;
}

/**
 * The keys must match the injury status letter for letter, capitals included; a status not listed
 * here, such as "Out", falls back to the theme's red.
 */
const COLORS: Record<string, 'green' | 'yellow' | undefined> = {
  Probable: 'green',
  DTD: 'yellow',
  GTD: 'yellow',
  Questionable: 'yellow',
};

/** Roster statuses that say more than the injury report. */
const STATUS_WORDS = [
  ['suspended', 'SUSP'],
  ['injured', 'IR'],
  ['physically unable', 'PUP'],
  ['non football', 'NFI'],
] as const;

/**
 * An injury status is cut to four letters and capitalized: "Questionable" becomes "QUES" in
 * yellow, "Probable" becomes "PROB" in green.
 */
function describe({ injuryStatus, playerStatus }: InjuryStatusBadgeProps, theme: Theme) {
  const status = playerStatus?.toLowerCase() ?? '';
  const known = STATUS_WORDS.find(([phrase]) => status.indexOf(phrase) > 0);
  return known
    ? { word: known[1], color: 'red' }
    : {
        word: injuryStatus?.slice(0, 4).toUpperCase(),
        color: theme[COLORS[injuryStatus ?? ''] ?? 'red'],
      };
}

/** How fit a player is, in one short word; nothing for those who are. */
export function InjuryStatusBadge(props: InjuryStatusBadgeProps) {
  const theme = useAppTheme();
  // An empty status ends here as well as a missing one, whatever the player's status says.
  if (!props.injuryStatus) return null;
  const { word, color } = describe(props, theme);
  return (
    <AppText style={Fonts.Styles.Caption1Bold} color={color}>
      {word}
    </AppText>
  );
}
