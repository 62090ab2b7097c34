/*
 * Draws one league's answer for one player as a labelled pill. The hook decides the action,
 * ACTION_LOOKS turns that action into an icon and a color, and a press goes back to the hook. The
 * hook also hands over its modals, which are rendered beside the pill so that they can open from
 * this row.
 */
import { StyleSheet } from 'react-native';
import { OutlineButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { ACTION_LOOKS } from './action_looks';
import { type RosterActionOptions, usePlayerRosterActions } from './use_roster_action';

interface PlayerRosterActionButtonProps extends Pick<RosterActionOptions, 'onCloseTradeCenter'> {
  leagueId: string;
  playerId: string;
}

/** The pill at the end of a league's row: what the user can do about the player there. */
export function PlayerRosterActionButton(props: PlayerRosterActionButtonProps) {
  const { leagueId, playerId, ...options } = props;
  const theme = useAppTheme();
  const { action, disabled, loading, onAction, modals } = usePlayerRosterActions(
    leagueId,
    playerId,
    options,
  );
  // `color` is a key of the theme and not a color itself, so it has to be looked up in the current
  // theme below.
  const { circled, color } = ACTION_LOOKS[action];
  return (
    <>
      <OutlineButton
        borderColor={theme.gray500}
        disable={disabled}
        height={32}
        iconComponent={<Icon color={theme[color]} name={circled} size={16} />}
        loading={loading}
        onPress={onAction}
        style={styles.pill}
        text={action.toUpperCase()}
        textStyles={[styles.label, { color: theme.primaryText }]}
      />
      {modals}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '25%',
    minWidth: 96,
    gap: 4,
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
  },
  label: { fontSize: 12, letterSpacing: 0.25 },
});
