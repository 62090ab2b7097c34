import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { checkIsBeforeSeason, RESERVE, TAXI } from '@/rules/league';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useLeagueValue } from '../../hooks';

interface NoTargetsProps {
  leagueId: string;
  slotPosition: string;
  hasPlayer: boolean;
  isLocked?: boolean;
}

function getHint({ slotPosition, hasPlayer, isLocked }: NoTargetsProps, hasDrafted: boolean) {
  if (slotPosition !== RESERVE && slotPosition !== TAXI) {
    if (hasPlayer) return isLocked && KEYS.roster.lockedHint;
    return hasDrafted ? KEYS.roster.emptyHint : KEYS.roster.noTeamHint;
  }
  if (hasPlayer) return KEYS.roster.benchFullHint;
  return slotPosition === RESERVE ? KEYS.roster.reserveHint : KEYS.roster.taxiHint;
}

/** Says that a slot has no move, and why, where that isn't plain to see. */
export function NoTargets(props: NoTargetsProps) {
  const styles = themed.useThemedStyles();
  const hasDrafted = useLeagueValue(props.leagueId, (league) => !checkIsBeforeSeason(league));
  const hint = getHint(props, hasDrafted);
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
