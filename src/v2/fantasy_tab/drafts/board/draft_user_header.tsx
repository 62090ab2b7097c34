import { View } from 'react-native';
import { auctionImages } from '@/assets/catalogues/auction';
import { KEYS, localize } from '@/core/localisation';
import { alertReason } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { VoiceChatUserAvatar } from '@/features/voice/voice_chat_user_avatar';
import { getDisplayDataFromRosterSlot, getIsDailyDraft } from '@/rules/draft';
import {
  claimDraftSlot,
  getDraftPickTrades,
  getDraftSlots,
  getIsUserJoinedDraft,
  getRosterListByDraftOrder,
  joinDraft,
  selectDraft,
} from '@/state/draft';
import { getActiveUsersInVoiceChat } from '@/state/voice_chat';
import { Avatar } from '@/ui/avatars';
import { RowButton } from '@/ui/buttons';
import { useSending } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { AuctionBudgetLabel } from '../auction/auction_budget_label';
import { AutopickIndicator } from '../header/autopick';
import { useRoom } from '../room';
import { getCellWidth, getHeadHeight } from './board_sizes';

const AVATAR = 24;

/** Whose column it is. */
function useSlotUser(index: number) {
  const { draftId, leagueId, isLeagueMock } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const draft = selectDraft(state, draftId);
    const roster = getRosterListByDraftOrder(state, draftId, leagueId, isLeagueMock)[index];
    const item = roster ?? getDraftSlots(state, draftId)[index];
    const shown = getDisplayDataFromRosterSlot(index, item, draft);
    const userId = (roster ? roster.owner_id : getDraftSlots(state, draftId)[index]?.userId) ?? '';
    const member = state.league.usersInLeagueMap[draft?.league_id ?? '']?.[userId];
    return {
      userId,
      displayName: shown.displayName,
      avatar: member?.metadata?.avatar || shown.avatar,
      isPresent: !!userId && !!state.draft.draftPresencesMap[draftId]?.[userId],
    };
  });
}

/** Where the slot stands in the auction of the nominated player. */
function useAuctionPart(slot: number) {
  const { draftId, type } = useRoom();
  return useAppSelectorShallowEqual((state) => {
    const draft = selectDraft(state, draftId);
    const { metadata = {}, status } = draft ?? {};
    const {
      nominating_slot,
      offering_slot,
      passed_slots = '',
      nominated_player_id,
    } = metadata ?? {};
    const own = String(slot);
    const offers = state.draft.allDraftOffersByPlayerId[draftId]?.[nominated_player_id ?? ''] ?? [];
    const isNominating = nominating_slot === own;
    const isActive = offering_slot ? offering_slot === own : isNominating;
    return {
      isShown: type === 'auction' && status === 'drafting',
      isNominating,
      isActive: type === 'auction' && isActive,
      hasPassed: passed_slots.split(',').includes(own) && offering_slot !== own,
      bid: state.draft.lastDraftOfferByPlayerId[draftId]?.[nominated_player_id ?? '']?.[slot],
      isContested: offers.length > 1,
    };
  });
}

function AuctionBadge({ slot }: { slot: number }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const isOwn = useRoom().slot === slot;
  const part = useAuctionPart(slot);
  const { isShown, isNominating, isActive, hasPassed, bid, isContested } = part;
  if (!isShown) return null;
  if (hasPassed)
    return (
      <Center style={[styles.badge, { backgroundColor: '#a3bbd3' }]}>
        <AppText color="#022047" style={styles.passed}>
          PASS
        </AppText>
      </Center>
    );
  if (!isActive && !isNominating && !bid) return null;
  const active = isNominating && !isContested ? theme.lavender : isOwn ? '#ffae58' : '#00ceb9';
  const backgroundColor = isActive ? active : '#4a5870';
  return (
    <Center style={[styles.badge, { backgroundColor }]}>
      {bid ? (
        <AppText
          color={isActive ? '#022047' : theme.primaryText}
          style={[styles.bid, bid > 99 && styles.highBid]}
        >
          {`$${bid}`}
        </AppText>
      ) : (
        <Picture
          size={12}
          source={auctionImages.auction_nominate_dark}
          tintColor={isActive ? '#022047' : theme.primaryText}
        />
      )}
    </Center>
  );
}

/** Takes an open slot of a mock draft; whoever has only looked on joins it with that. */
function ClaimButton({ slot }: { slot: number }) {
  const { draftId, sport } = useRoom();
  const dispatch = useAppDispatch();
  const { send, loading } = useSending();
  const hasJoined = useAppSelector((state) =>
    getIsUserJoinedDraft(state, draftId, state.auth.user?.user_id),
  );
  const claim = async () => {
    const joined = hasJoined ? undefined : await dispatch(joinDraft(draftId, sport));
    return joined?.errors ? joined : dispatch(claimDraftSlot(sport, draftId, slot));
  };
  return (
    <RowButton
      loading={loading}
      onPress={() => send({ request: claim, onErrors: alertReason })}
      text={localize(KEYS.draftboard.screen.claimButton).toUpperCase()}
    />
  );
}

/** The head of a column: who drafts there, whether they are here, and what they do in an auction. */
export function DraftUserHeader({ index }: { index: number }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { draftId, leagueId, type, slot: ownSlot, isLeagueMock } = useRoom();
  const slot = index + 1;
  const { userId, displayName, avatar, isPresent } = useSlotUser(index);
  const { isActive, isShown } = useAuctionPart(slot);
  const room = leagueId ?? draftId;
  const speaker = useAppSelector((state) =>
    getActiveUsersInVoiceChat(state, room).find(({ user_id: id }) => id === userId),
  );
  const isNominator = useAppSelector(
    (state) => !!userId && selectDraft(state, draftId)?.metadata?.nominating_user_id === userId,
  );
  // A slot that can't be taken here shows as the team that it stands for.
  const vacancy = useAppSelector((state) => {
    const draft = selectDraft(state, draftId);
    if (userId || draft?.status !== 'pre_draft') return undefined;
    if (draft.league_id) return 'awaited';
    const isSettled =
      isLeagueMock && ownSlot > 0 && getDraftPickTrades(state, draftId, leagueId).length > 0;
    return isSettled || getIsDailyDraft(draft.metadata) ? undefined : 'free';
  });
  const size = { width: getCellWidth(type), height: getHeadHeight(type) };
  if (vacancy)
    return (
      <Center style={size}>
        {vacancy === 'free' ? <ClaimButton slot={slot} /> : <View style={styles.placeholder} />}
      </Center>
    );

  const isOwn = slot === ownSlot;
  const color = isNominator ? '#a3acff' : isOwn ? theme.primaryText : theme.secondaryText;
  return (
    <View style={[size, styles.head, isActive && isShown && styles.active]}>
      <Row style={styles.person}>
        <View>
          {speaker ? (
            <VoiceChatUserAvatar
              avatarOnly
              channelId={room}
              showConnectedIcon
              sizeAdjustment={60 - AVATAR}
              style={styles.inVoiceChat}
              voiceChatUser={speaker}
            />
          ) : (
            <Avatar
              avatar={avatar}
              displayName={displayName}
              noBorder
              useDefaultAvatarImage={!userId}
              useGradient
              width={AVATAR}
            />
          )}
          <View style={styles.overAvatar}>
            <AutopickIndicator draftId={draftId} height={AVATAR} userId={userId} width={AVATAR} />
          </View>
          {type === 'auction' && <AuctionBadge slot={slot} />}
          {isPresent && <View style={styles.present} />}
        </View>
        <AppText
          color={color}
          mayEnd
          numberOfLines={1}
          style={[styles.name, (isOwn || isNominator) && styles.strong, !userId && styles.nobody]}
        >
          {displayName}
        </AppText>
      </Row>
      {type === 'auction' && <AuctionBudgetLabel slot={slot} />}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  head: { justifyContent: 'center', paddingHorizontal: 2 },
  active: { backgroundColor: '#00ceb930', borderRadius: 8 },
  person: { gap: 5 },
  // The light around the avatar takes no room.
  inVoiceChat: { margin: -3 },
  overAvatar: { position: 'absolute' },
  name: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 11, lineHeight: 14, flex: 1 },
  strong: { fontFamily: Fonts.INTER_BOLD },
  nobody: { fontSize: 10 },
  present: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#05CDB8',
  },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 1,
  },
  passed: { fontFamily: Fonts.INTER_BOLD, fontSize: 6, lineHeight: 8 },
  bid: { fontFamily: Fonts.INTER_BOLD, fontSize: 8, lineHeight: 10 },
  highBid: { fontSize: 7 },
  placeholder: { width: 48, height: 8, borderRadius: 4, backgroundColor: theme.gray600 },
}));
