/*
 * Renders the sheet from which the occupant of a lineup slot is sent to another slot, or an empty
 * slot is filled. The caller works out the options beforehand; the sheet shows a row for each and
 * hands the pressed one to `onSelect`, together with the slot that was tapped. While that promise
 * is pending, one loading flag disables the rows and turns the header's instruction into a
 * progress line. `onClose` runs after the promise has resolved, so the sheet stays up for as long
 * as the save takes.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { EMPTY_SLOT } from '@/rules/league';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { DragScrollView } from '@/ui/drag';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PlayerPicture } from './player_picture';
import { getSlotName } from './slot_badge';
import type { TargetSlot } from './slot_move/move_targets';
import { TargetRow } from './slot_move/target_row';

export interface LeagueRosterPlayerSwitchModalProps {
  /** Who is in the tapped slot; nobody when it is empty. */
  player?: Player;
  slotPosition: string;
  itemIndex: number;
  options: readonly TargetSlot[];
  /** Saves the choice; the sheet waits for it. */
  onSelect: (
    playerId: string,
    slotPosition: string,
    targetPlayerId: string,
    targetSlotPosition: string,
    targetSlotIndex: number,
    itemIndex: number,
  ) => Promise<void>;
  sport: string;
  leagueId: string;
  round: number;
  /** Closes this sheet, and no other that has taken its place. */
  onClose: () => void;
}

/** The places that a player may move to. */
export function LeagueRosterPlayerSwitchModal(props: LeagueRosterPlayerSwitchModalProps) {
  // What is left in `week` is `sport`, `leagueId` and `round`, which go to each row by spread. A
  // prop added to the interface ends up there too, unless it is taken out by name here.
  const { player, slotPosition, itemIndex, options, onSelect, onClose, ...week } = props;
  const styles = themed.useThemedStyles();
  const [loading, setLoading] = useState(false);
  const safeAreaBottom = useAppSelector((state) => state.device.safeAreaBottom);

  // The flag is raised before the wait, so that a second row cannot be pressed while the first
  // choice is being saved. It is not lowered again, because closing the sheet is the step that
  // follows.
  const choose = async (target: TargetSlot) => {
    setLoading(true);
    // An empty slot has no player, so `EMPTY_SLOT` takes the place of his id. The order matters:
    // the first four arguments are all strings, and two of them swapped would still compile. The
    // target's index comes before that of the tapped slot.
    await onSelect(
      player?.player_id ?? EMPTY_SLOT,
      slotPosition,
      target.playerId,
      target.slotPosition,
      target.slotIndex,
      itemIndex,
    );
    onClose();
  };

  // Rows are keyed by position and index, as in `BN_0`, since several empty places may carry the
  // same player id. The bottom padding adds 16 to the safe area, so an inset of 34 gives 50 and
  // the last row can scroll clear of the screen's edge.
  return (
    <View style={styles.sheet}>
      <SheetHeader player={player} slot={slotPosition} sport={props.sport} isUpdating={loading} />
      <DragScrollView contentContainerStyle={{ paddingBottom: safeAreaBottom + 16 }}>
        {options.length === 0 && (
          <AppText style={styles.nowhere}>{localize(KEYS.roster.nowhereToMove)}</AppText>
        )}
        {options.map((target, index) => (
          <TargetRow
            key={`${target.slotPosition}_${target.slotIndex}`}
            target={target}
            hasDivider={index > 0}
            isDisabled={loading}
            onPress={() => choose(target)}
            {...week}
          />
        ))}
      </DragScrollView>
    </View>
  );
}

interface SheetHeaderProps {
  player?: Player;
  slot: string;
  sport: string;
  isUpdating: boolean;
}

function SheetHeader({ player, slot, sport, isUpdating }: SheetHeaderProps) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  // With a player the text asks where he should go; without one it names the slot to be filled,
  // and the row with picture and name is left out.
  const instruction = player
    ? localize(KEYS.roster.movePlayer)
    : localize(KEYS.roster.moveInto, { slot: getSlotName(slot) });
  return (
    <View style={styles.header}>
      {player && (
        <View style={styles.person}>
          <PlayerPicture player={player} sport={sport} width={30} />
          <AppText accessibilityRole="header" style={styles.name}>
            {getPlayerName(player)}
          </AppText>
        </View>
      )}
      <View style={styles.person}>
        {isUpdating && <ActivityIndicator size="small" color={mint} />}
        <AppText style={styles.instruction}>
          {isUpdating ? localize(KEYS.roster.updating) : instruction}
        </AppText>
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: theme.backgroundDark,
  },
  header: { alignItems: 'center', gap: 8, padding: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 20 },
  name: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  instruction: { ...Fonts.Styles.Body2, color: theme.secondaryText },
  nowhere: { ...Fonts.Styles.Body2, padding: 32, color: theme.secondaryText, textAlign: 'center' },
}));
