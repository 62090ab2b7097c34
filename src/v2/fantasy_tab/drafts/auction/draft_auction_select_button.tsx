import { showReasonIfFailed, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import { hoverPlayer } from '@/state/draft';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useCommishPick, useIsOwnTurn, useRoom } from '../room';
import { getOwnChoice } from './use_auction';

interface DraftAuctionSelectButtonProps {
  playerId: string;
  playerName: string;
  position: string;
  /** How many of his position the user's team may have, once it has them. */
  limit?: number;
}

/** Chooses the player whom the user means to nominate; everybody in the room sees him. */
export function DraftAuctionSelectButton({
  playerId,
  playerName,
  position,
  limit,
}: DraftAuctionSelectButtonProps) {
  const styles = themed.useThemedStyles();
  const { dark } = useAppTheme();
  const room = useRoom();
  const { draftId, sport, slot } = room;
  const dispatch = useAppDispatch();
  const isOwnTurn = useIsOwnTurn();
  const isFilling = !!useCommishPick();
  const isSelected = useAppSelector((state) => getOwnChoice(state, room, isFilling) === playerId);
  const isOpen = isFilling || (isOwnTurn && limit === undefined);
  const select = async () => {
    if (!isOpen && limit !== undefined) {
      showToast({ icon: 'error', text: `You can only have ${limit} ${position} on your team` });
      return;
    }
    if (isSelected) return;
    triggerHaptic('impactLight');
    showReasonIfFailed(await dispatch(hoverPlayer(sport, draftId, playerId, slot, isFilling)));
  };
  return (
    <Touchable
      accessibilityLabel={`Select ${playerName}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={!isOpen && limit === undefined}
      hitSlop={10}
      onPress={select}
      style={styles.place}
    >
      <Center style={[styles.circle, isOpen && styles.open, isSelected && styles.selected]}>
        {isSelected && <Icon color={dark} name="checkmark" size={16} />}
      </Center>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  place: { width: 44, alignItems: 'center' },
  circle: { width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: theme.gray500 },
  open: { borderColor: theme.lavender },
  selected: { backgroundColor: theme.lavender },
}));
