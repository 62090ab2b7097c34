/*
 * Shows the sheet on which a tapped slot gets its move: a header for the player or the empty slot,
 * then a row for each target or an explanation when there is none. A press runs `choose`, which
 * asks first if a lock-in would be given up, then hands both ends of the move to onSelect and
 * closes when that is done. `loading` ties the parts together: while the save runs, the header
 * says so and the rows are disabled.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { appStore } from '@/core/store';
import { EMPTY_SLOT, isStartingSlot } from '@/rules/league';
import { getPlayerName } from '@/rules/players';
import type { Player } from '@/state/player';
import { DragScrollView } from '@/ui/drag';
import { getSlotName } from '@/ui/positions';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { NbaPlayerWeekGames } from '../../basketball/roster/nba_player_week_games';
import { PlayerPicture } from '../player_picture';
import { confirmGivingUpLockIn, givesUpLockIn } from './lock_in';
import type { TargetSlot } from './move_targets';
import { NoTargets } from './no_targets';
import { TargetRow } from './target_row';

export interface LeagueRosterPlayerSwitchModalProps {
  /** Who is in the tapped slot; nobody when it is empty. */
  player?: Player;
  slotPosition: string;
  /**
   * Place of the tapped slot, handed back unchanged to onSelect.
   */
  itemIndex: number;
  /**
   * Worked out by the caller; the sheet shows them in the given order and does not filter them.
   */
  options: readonly TargetSlot[];
  /** The player's game has begun. */
  isLocked?: boolean;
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
  week: number;
  /** Closes this sheet, and no other that has taken its place. */
  onClose: () => void;
}

/** The places that a player may move to. */
export function LeagueRosterPlayerSwitchModal(props: LeagueRosterPlayerSwitchModalProps) {
  const { player, slotPosition, itemIndex, options, onSelect, onClose, leagueId, sport, week } =
    props;
  const styles = themed.useThemedStyles();
  const [loading, setLoading] = useState(false);

  const choose = async (target: TargetSlot) => {
    // An empty slot has no player_id, so EMPTY_SLOT stands in and both ends of the move have the
    // same shape.
    const tapped = { player, slotPosition, playerId: player?.player_id ?? EMPTY_SLOT };
    // The state is read at the moment of the press, so the check does not rest on what the last
    // render saw.
    const needsConfirmation = givesUpLockIn(appStore.getState(), props, [tapped, target]);
    // Declining closes the sheet with nothing saved. The question comes before setLoading, so the
    // header does not speak of updating while the answer is awaited.
    if (needsConfirmation && !(await confirmGivingUpLockIn())) return onClose();
    setLoading(true);
    // Mind the order: the tapped slot comes first, then the target, and itemIndex of the tapped
    // slot comes last, right after the target's index. Both are numbers, so the type check would
    // not notice a swap.
    await onSelect(
      tapped.playerId,
      slotPosition,
      target.playerId,
      target.slotPosition,
      target.slotIndex,
      itemIndex,
    );
    onClose();
  };

  // The key of a target joins slot and index, for example BN_3, because several empty targets
  // could share one playerId. NoTargets is told whether there is a player and whether he is
  // locked, so that it can give the reason.
  return (
    <SheetCard heading={<SheetHeader {...props} isUpdating={loading} />} onClose={onClose}>
      <DragScrollView contentContainerStyle={styles.targets}>
        {options.length === 0 && (
          <NoTargets
            leagueId={leagueId}
            hasPlayer={!!player}
            isLocked={props.isLocked}
            slotPosition={slotPosition}
          />
        )}
        {options.map((target, index) => (
          <TargetRow
            key={`${target.slotPosition}_${target.slotIndex}`}
            target={target}
            hasDivider={index > 0}
            isDisabled={loading}
            onPress={() => choose(target)}
            leagueId={leagueId}
            sport={sport}
            week={week}
          />
        ))}
      </DragScrollView>
    </SheetCard>
  );
}

function SheetHeader(props: LeagueRosterPlayerSwitchModalProps & { isUpdating: boolean }) {
  const { player, slotPosition, leagueId, sport, week, isUpdating } = props;
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  // A tapped player is asked where he should go; an empty slot is named instead, as there is
  // nobody to show above the line.
  const instruction = player
    ? localize(KEYS.roster.movePlayer)
    : localize(KEYS.roster.moveInto, { slot: getSlotName(slotPosition) });
  // The week's games appear only for basketball and only for a player with a team. The last line
  // changes from the instruction to the updating text during a save.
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
      {sport === 'nba' && !!player?.team && (
        <NbaPlayerWeekGames
          isStarter={isStartingSlot(slotPosition)}
          leagueId={leagueId}
          player={player}
          week={week}
        />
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

/**
 * The minHeight of 20 in `person` equals the height of a small ActivityIndicator, which keeps the
 * line from growing when the spinner appears.
 */
const themed = createThemedStyleSheet((theme) => ({
  targets: { paddingBottom: 16 },
  header: { gap: 4 },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 20,
  },
  name: { ...Fonts.Styles.Body1Bold, color: theme.primaryText },
  instruction: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
