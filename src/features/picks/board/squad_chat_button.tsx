import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  readInvitedSquad,
  useSelectedSquadLeagueId,
  useSquadInvitation,
} from '@/features/chat/panel/use_selected_squad';
import { navigateMain } from '@/navigation';
import { getOverUnderLeagues } from '@/state/league';
import { getAllRequests, getPicksInviteRequests } from '@/state/request';
import { Touchable } from '@/ui/buttons';
import { useSafeSingleEffect } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { SafeBlurView } from '@/ui/sheets';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { isGreaterThan } from '@/utils/ids';
import { onPressCreateSquad } from '../squads/create_squad';
import { SquadPickerItem } from '../squads/squad_picker_item';

const SIZE = 48;

/** Opens the chat of the selected squad; whoever has none, nor an invitation, can found one. */
export function SquadChatButton() {
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { leagueId } = useSelectedSquadLeagueId();
  const hasSquads = useAppSelector((state) => getOverUnderLeagues(state).length > 0);
  const isInvited = useAppSelector((state) => getPicksInviteRequests(state).length > 0);
  const squad = useAppSelector(({ league }) => league.leaguesMap[leagueId]);
  const invitation = useSquadInvitation(leagueId);
  useSafeSingleEffect(() => dispatch(getAllRequests()));

  const hasNone = !hasSquads && !isInvited;
  const shown = invitation ? readInvitedSquad(invitation) : squad;
  if (!shown && !hasNone) return null;
  const isUnread =
    !!squad?.last_message_id && isGreaterThan(squad.last_message_id, squad.last_read_id ?? '0');
  const borderColor = isUnread || invitation || hasNone ? theme.lilac : `${theme.lavender}80`;
  return (
    <Touchable
      accessibilityLabel={hasNone ? 'Create a squad' : `Chat of ${shown?.name ?? 'your squad'}`}
      onPress={hasNone ? onPressCreateSquad : () => navigateMain('PicksIndexScreen:ChatModal')}
      style={[styles.button, { borderColor }]}
    >
      <SafeBlurView blurAmount={8} blurType="dark" style={StyleSheet.absoluteFill} />
      <View style={styles.veil} />
      {shown ? (
        <SquadPickerItem
          borderRadius={6}
          hideInviteIcon
          hideName
          league={{ ...shown, league_id: leagueId }}
          size={26}
        />
      ) : (
        <Icon color={theme.lilac} name="person-add" size={22} />
      )}
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: {
    width: SIZE,
    height: SIZE,
    borderWidth: 1,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  veil: { position: 'absolute', inset: 0, backgroundColor: `${theme.lavender}26` },
}));
