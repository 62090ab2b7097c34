/*
 * Shows one invitation into a squad, with who sent it, when, and how many members there are, and
 * lets the user join or decline. The invitation is looked up by the league's id, and nothing is
 * drawn while there is none. Members are loaded separately, so their count may appear later than
 * the rest. Both answers send the same three values from the invitation to the store; declining
 * also asks for the chat modal to be closed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { messageStream } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { readInvitedSquad, useSquadInvitation } from '@/features/chat/panel/use_selected_squad';
import { getUsersInLeague } from '@/state/league';
import { acceptRequest, declineRequest } from '@/state/request';
import { IconButton, RowButton } from '@/ui/buttons';
import { useIsWindowLow, useLoadWhenMissing, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { SquadPickerItem } from './squad_picker_item';

/** Stands in place of a squad's chat until the invitation into it is answered. */
export function SquadInvite({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  // The gradient appends two alpha digits to `lilac`, which must therefore be a six-digit hex
  // colour. `66` is 40% opaque and `00` fully transparent, so the band fades out to the right.
  const { backgroundCard, lilac, white } = useAppTheme();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  // In a low window the picture is left out, and the panel has the page to itself.
  const isLow = useIsWindowLow();
  const invitation = useSquadInvitation(leagueId);
  // Undefined until the members are there. The text below leaves the count out then, and also when
  // it is 0.
  const count = useAppSelector(({ league }) => league.userIdsInLeague[leagueId]?.length);
  // The key contains the league's id, so that the members of one squad aren't taken for those of
  // another.
  useLoadWhenMissing(`members of squad ${leagueId}`, (load) => load(getUsersInLeague(leagueId)));
  // Must stay below every hook: the invitation can come or go between renders, and React needs the
  // same hooks to run each time.
  if (!invitation) return null;
  // Kind, requester and type id together name the request; both answers below pass them in this
  // order.
  const {
    request_type: kind,
    requester_id: requesterId,
    type_id: typeId,
    requester_display_name: requester,
  } = invitation;
  // Its `league_id` may be missing, so the item below is given the id from the props instead,
  // written after the spread to win over it.
  const squad = readInvitedSquad(invitation);

  // The close message goes out on success alone, so a failed request leaves the invitation on
  // screen to be answered again.
  const decline = () =>
    send({
      // Wrapped in a function, so the request is dispatched when `send` calls it and not while its
      // options are being built.
      request: () => dispatch(declineRequest(kind, requesterId, typeId)),
      onSuccess: () =>
        messageStream.onNext({
          type: 'league_chat_modal',
          action: 'close',
          data: { isPicks: true },
        }),
      toast: { icon: 'success', text: 'Invite declined!' },
    });
  // Unlike declining, this sends no message to close the chat. The view empties by itself once the
  // invitation is no longer found.
  const join = () =>
    send({
      request: () => dispatch(acceptRequest(kind, requesterId, typeId)),
      toast: { icon: 'success', text: "You've joined the squad!" },
    });

  return (
    <View style={styles.page}>
      {!isLow && (
        <View style={styles.picture}>
          <Picture size={160} source={picksImages.squad_welcome} />
        </View>
      )}
      <View style={styles.panel}>
        <Row style={styles.title}>
          <Icon color={lilac} name="chatbubbles" size={18} />
          <AppText numberOfLines={1} style={styles.from}>
            <AppText color={toLegible(lilac, backgroundCard)}>Invite From •</AppText>
            {` @${requester}`}
          </AppText>
          <AppText style={styles.quiet}>
            <RelativeTime since={invitation.created} />
          </AppText>
        </Row>
        <LinearGradient
          colors={[`${lilac}66`, `${lilac}00`]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={styles.band}
        >
          <SquadPickerItem
            borderRadius={6}
            hideInviteIcon
            hideName
            league={{ ...squad, league_id: leagueId }}
          />
          <View style={styles.texts}>
            <AppText numberOfLines={2} style={styles.name}>
              {squad.name}
            </AppText>
            <AppText numberOfLines={1} style={styles.quiet}>
              {`@${requester}${count ? ` • ${counted(count, 'user')}` : ''}`}
            </AppText>
          </View>
          <IconButton
            color={white}
            label="Decline"
            name="close"
            onPress={decline}
            size={20}
            style={styles.decline}
          />
          <RowButton color={lilac} onPress={join} text="JOIN" />
        </LinearGradient>
      </View>
    </View>
  );
}

/**
 * The picture and the panel share the height two to one, but the panel keeps at least 160. A page
 * of 720 gives them 480 and 240; one of 390 would leave the panel 130, so it takes 160 and the
 * picture 230.
 */
const themed = createThemedStyleSheet((theme) => ({
  page: { flex: 1 },
  picture: { flex: 2, alignItems: 'center', justifyContent: 'center' },
  panel: {
    flex: 1,
    minHeight: 160,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  title: { gap: 8, padding: 16 },
  from: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.white },
  quiet: { ...Fonts.Styles.Body3, color: theme.gray200 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.white },
  decline: {
    minWidth: 32,
    minHeight: 32,
    borderRadius: 16,
    backgroundColor: theme.gray600,
  },
}));
