/*
 * Renders a strip that leads from a league's invite card to its matchmaking. It loads the league's
 * lobby, then derives from the store whether the lobby is open, recruiting and has join requests
 * waiting. Those three flags together choose the texts, the colors, the avatars and the screen
 * that a tap opens. Closing the strip sets a flag for this league in the store, and the strip then
 * renders nothing.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import {
  getLeagueType,
  getMatchmakingInviteFooter,
  MATCHMAKING_JOIN_TYPE,
} from '@/rules/matchmaking';
import { getInboundRequestsForLobbyId, getMatchmakingLeague } from '@/state/matchmaking';
import { setHasDismissedMatchmakingInviteFooter } from '@/state/native_popup';
import { AvatarStack } from '@/ui/avatars';
import { CloseIconButton, Touchable } from '@/ui/buttons';
import { useLoadWhenMissing, useSending } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, getMainColorForSport, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';

const { REQUEST, JOIN } = MATCHMAKING_JOIN_TYPE;
/**
 * Passed on as the stack's maximum. The stack still gets the full list of requesters.
 */
const MOST_FACES = 4;
const ALSO_INVITE = 'You can also invite others to join';

interface MatchmakingInviteCardFooterProps {
  sport: string;
  leagueId: string;
  style?: StyleProp<ViewStyle>;
}

/** The strip at the foot of a league's invite card, which lets its commissioner find strangers too. */
export function MatchmakingInviteCardFooter({
  sport,
  leagueId,
  style,
}: MatchmakingInviteCardFooterProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const { send } = useSending();
  const { loading } = useLoadWhenMissing(`league_lobby:${leagueId}`, (load) =>
    load(getMatchmakingLeague(leagueId)),
  );
  const lobby = useAppSelector(({ matchmaking }) => matchmaking.matchmakingLeagueMap[leagueId]);
  const requests = useAppSelector((state) => getInboundRequestsForLobbyId(state, leagueId));
  // An empty text stands for a league that is not in the store, and the season check below relies
  // on it.
  const season = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.season ?? '');
  const createSeason = useAppSelector(({ sportInfo }) => sportInfo[sport]?.league_create_season);
  const isDismissed = useAppSelector(
    ({ nativePopup }) => nativePopup.hasDismissedMatchmakingInviteFooter[leagueId],
  );
  // Once the sport's current creation season is known, only leagues of that season get the strip:
  // with '2025' known, a league of '2024' shows nothing, and neither does one not yet in the
  // store, whose season is ''. While the creation season is unknown, the check lets the league
  // pass. The hooks must stay above this return, since React needs them called in the same order
  // on every render.
  if (isDismissed || (createSeason && createSeason !== season)) return null;
  // Its room, so that it moves nothing when it comes.
  if (loading) return <View style={[styles.strip, styles.divided, style]} />;

  // With no lobby in the store this is false, so the strip offers to open the league.
  const isOpen = !!lobby?.is_open;
  // An open lobby with any other join type does not count as recruiting. It gets the text and the
  // target of an unopened one, though its background is that of an open one.
  const isRecruiting = isOpen && (lobby.join_type === REQUEST || lobby.join_type === JOIN);
  // Does not look at the join type, so an open lobby that people join at once is highlighted too
  // if requests are there.
  const isAwaited = isOpen && requests.length > 0;
  const word = getLeagueType(sport);
  // The order of the checks decides the text. With two requests waiting, a lobby by request
  // announces the two, but one that is joined at once keeps 'PEOPLE SEEKING LEAGUES', because its
  // type is checked before the number of requests.
  const describe = (): [title: string, description: string] => {
    if (!isRecruiting) {
      return [`Open ${word} to public`, `We will post the ${word} in the lobby for you`];
    }
    if (lobby.join_type === JOIN) return ['PEOPLE SEEKING LEAGUES', ALSO_INVITE];
    if (requests.length === 0) return ['NO NEW REQUESTS', ALSO_INVITE];
    return [counted(requests.length, 'JOIN REQUEST'), 'Please review the requests on time.'];
  };
  const [title, description] = describe();
  // Dark text goes with the bright HIGHLIGHT background, so both must hang on the same flag.
  const color = isAwaited ? theme.dark : theme.primaryText;
  // Recruiting leagues go to their requests and candidates, others to the form that opens them.
  const screen = isRecruiting
    ? 'MatchmakingLeagueRecruitScreen'
    : 'MatchmakingLeaguePreferencesScreen';
  // The question comes first, and the flag is set within the request, so declining it leaves the
  // strip in place.
  const hide = () =>
    send({
      ask: { title: 'Hide the matchmaking card? You can view it again from Squad Settings.' },
      // Setting the flag has no server answer to hand on, so an empty object reports that nothing
      // failed.
      request: async () => {
        dispatch(setHasDismissedMatchmakingInviteFooter(leagueId));
        return {};
      },
    });

  return (
    <Row
      style={[
        styles.strip,
        isOpen && { backgroundColor: isAwaited ? HIGHLIGHT : theme.gray500 },
        !isOpen && styles.divided,
        style,
      ]}
    >
      {getMatchmakingInviteFooter(sport).showCloseButton && (
        <CloseIconButton color={color} onPress={hide} size={18} />
      )}
      <Touchable onPress={() => navigateMain(screen, { leagueId })} style={styles.way}>
        <FlexFill>
          <AppText color={color} numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <AppText color={isAwaited ? theme.dark : theme.gray200} style={Fonts.Styles.Body3}>
            {description}
          </AppText>
        </FlexFill>
        {isRecruiting && isAwaited && lobby.join_type === REQUEST && (
          <View aria-hidden>
            <AvatarStack
              avatarOffset={18}
              avatarWidth={24}
              isHideBorder
              maxNumAvatars={MOST_FACES}
              users={requests.map((request) => ({
                user_id: request.requester_id,
                display_name: request.requester_display_name,
                avatar: request.requester_avatar,
              }))}
            />
          </View>
        )}
        <Icon
          color={isAwaited ? theme.dark : getMainColorForSport(sport)}
          name="chevron-forward"
          size={20}
        />
      </Touchable>
    </Row>
  );
}

/**
 * Read when the component renders. By then the module has run to its end, so this constant and the
 * styles may stand below their use.
 */
const HIGHLIGHT = '#00ceb8';

const themed = createThemedStyleSheet((theme) => ({
  strip: { minHeight: 60, paddingRight: 16, paddingLeft: 16 },
  divided: { borderTopWidth: 1, borderTopColor: theme.gray600 },
  way: { flex: 1, minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: Fonts.Styles.Body2Bold,
}));
