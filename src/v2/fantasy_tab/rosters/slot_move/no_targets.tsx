import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { RESERVE, TAXI } from '@/rules/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface NoTargetsProps {
  slotPosition: string;
  hasPlayer: boolean;
  isLocked?: boolean;
}

function getHint({ slotPosition, hasPlayer, isLocked }: NoTargetsProps) {
  if (slotPosition !== RESERVE && slotPosition !== TAXI) return isLocked && KEYS.roster.lockedHint;
  if (hasPlayer) return KEYS.roster.benchFullHint;
  return slotPosition === RESERVE ? KEYS.roster.reserveHint : KEYS.roster.taxiHint;
}

/** Says that a slot has no move, and why, where that isn't plain to see. */
export function NoTargets(props: NoTargetsProps) {
  const styles = themed.useThemedStyles();
  const hint = getHint(props);
  return (
    <View style={styles.box}>
      <AppText style={styles.title}>
        {localize(props.hasPlayer ? KEYS.roster.nowhereToMove : KEYS.roster.nobodyToMove)}
      </AppText>
      {!!hint && <AppText style={styles.hint}>{localize(hint)}</AppText>}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  box: { gap: 6, paddingHorizontal: 32, paddingVertical: 24 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.gray200, textAlign: 'center' },
  hint: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText, textAlign: 'center' },
}));
