import { useDeferredValue } from 'react';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { getDisplayDataFromRosterSlot, getPositionalLimitAllowed } from '@/rules/draft';
import {
  getDraftboardData,
  getDraftedPlayers,
  getDraftSlots,
  getOverPositionalLimitMap,
  selectDraft,
} from '@/state/draft';
import { Avatar } from '@/ui/avatars';
import { LoadingDots, Touchable } from '@/ui/buttons';
import { Center, Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { DraftAuctionSelectButton } from '../auction/draft_auction_select_button';
import { useCommishPick, useIsReadyToPick, useMakePick, useRoom } from '../room';

/** Who has taken a player: the team that holds him, or whoever made the pick. */
function useDrafter(playerId: string) {
  const { draftId } = useRoom();
  return useAppSelector((state) => {
    const pick = getDraftedPlayers(state, draftId)[playerId];
    if (!pick) return undefined;
    const draft = selectDraft(state, draftId);
    const slot = Number(pick.metadata?.slot);
    const userId = slot ? getDraftSlots(state, draftId)[slot - 1]?.userId : pick.picked_by;
    const user = draft?.usersInDraft?.find(({ user_id }) => user_id === userId);
    if (user) return user;
    return slot ? getDisplayDataFromRosterSlot(slot - 1, undefined, draft).displayName : '';
  });
}

function DrafterPill({ drafter }: { drafter: NonNullable<ReturnType<typeof useDrafter>> | '' }) {
  const styles = themed.useThemedStyles();
  const user = typeof drafter === 'string' ? undefined : drafter;
  const name = user?.user_display_name ?? (typeof drafter === 'string' ? drafter : '');
  return (
    <Row style={[styles.button, styles.taken]}>
      {user && <Avatar avatar={user.user_avatar} displayName={name} noBorder width={16} />}
      <AppText numberOfLines={1} style={styles.drafter}>
        {name || localize(KEYS.draftboard.playerList.drafted).toUpperCase()}
      </AppText>
    </Row>
  );
}

/** Whether the user's team may draft no more players of a position, and how many it may have. */
export function usePositionLimit(position: string) {
  const { draftId, leagueId, ownerId } = useRoom();
  return useAppSelector((state) => {
    const { draftRosterCompletionMap } = getDraftboardData(state, draftId, leagueId, ownerId);
    const over = getOverPositionalLimitMap(state, draftId, draftRosterCompletionMap);
    if (!over[position.toLowerCase()]) return undefined;
    return getPositionalLimitAllowed(position, selectDraft(state, draftId)?.settings);
  });
}

interface DraftButtonProps {
  playerId: string;
  /** For screen readers: a list has many of these buttons. */
  playerName: string;
  position: string;
}

/** Drafts a player; a player who is gone shows whose he is. */
export function DraftButton({ playerId, playerName, position }: DraftButtonProps) {
  const styles = themed.useThemedStyles();
  const { mint, white } = useAppTheme();
  const { type } = useRoom();
  const isReady = useIsReadyToPick();
  const { pendingId, pick } = useMakePick();
  const drafter = useDrafter(playerId);
  const ownLimit = usePositionLimit(position);
  // The pick that a commissioner fills is another team's.
  const limit = useCommishPick() ? undefined : ownLimit;
  // The list drops him a moment after the pick: by then it would have been drawn for nothing.
  const shownDrafter = useDeferredValue(drafter);
  if (shownDrafter !== undefined) return <DrafterPill drafter={shownDrafter} />;
  if (type === 'auction')
    return (
      <DraftAuctionSelectButton
        limit={limit}
        playerId={playerId}
        playerName={playerName}
        position={position}
      />
    );

  const isGone = drafter !== undefined;
  const isOpen = isReady && limit === undefined;
  const press = () => {
    if (isOpen) return pick(playerId);
    // On phones the end of a press is heard also where the button has closed under the finger.
    if (limit === undefined) return;
    showToast({ icon: 'error', text: `You can only have ${limit} ${position} on your team` });
  };
  const { draft, limit: full } = KEYS.draftboard.playerList;
  const word = localize(limit === undefined ? draft : full).toUpperCase();
  return (
    <Touchable
      accessibilityLabel={`${word} ${playerName}`}
      disabled={isGone || pendingId !== undefined || (!isOpen && limit === undefined)}
      hitSlop={{ top: 13, bottom: 13, left: 8 }}
      onPress={press}
      style={[styles.button, isOpen && { backgroundColor: toLegible(mint, white) }]}
    >
      <Center style={styles.inside}>
        {pendingId === playerId ? (
          <LoadingDots color={white} dotSize={5} />
        ) : (
          <AppText style={[styles.word, isOpen && styles.openWord]}>{word}</AppText>
        )}
      </Center>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: { width: 67, height: 32, borderRadius: 16, backgroundColor: theme.backgroundCard },
  inside: { flex: 1 },
  word: { ...Fonts.Styles.Menu, fontSize: 11, color: theme.secondaryText },
  openWord: { color: theme.white },
  taken: { gap: 4, paddingHorizontal: 6 },
  drafter: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 10, flex: 1, color: theme.secondaryText },
}));
