import { memo } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { getPlayerName } from '@/rules/players';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerLines } from './player_lines';
import { PlayerPicture } from './player_picture';
import { usePlayerWeek } from './player_week';
import type { RosterSlotItem } from './roster_sections';
import { getSlotLabel, SlotBadge, SlotButton } from './slot_badge';

export const ROSTER_ROW_HEIGHT = 68;

export interface RosterListItemProps {
  item: RosterSlotItem;
  /** Its place in its section. */
  index: number;
  leagueId: string;
  week: number;
  isShowPoints?: boolean;
  /** The row as a whole is pressed, so nothing in it is a button. */
  isAllowSelect?: boolean;
  /** The slot may be moved. */
  isAllowUpdateLineup?: boolean;
  onPressSwitchRosterItem?: (item: RosterSlotItem, index: number) => void;
}

function describeMove({ player, slotPosition }: RosterSlotItem): string {
  const slot = getSlotLabel(slotPosition);
  return player
    ? localize(KEYS.roster.moveNamed, { player: getPlayerName(player), slot })
    : localize(KEYS.roster.fillSlot, { slot });
}

/** One place of a football team and what its player does this week. */
export const RosterListItem = memo(function RosterListItem({
  item,
  index,
  leagueId,
  week,
  isShowPoints = true,
  isAllowSelect = false,
  isAllowUpdateLineup = false,
  onPressSwitchRosterItem,
}: RosterListItemProps) {
  const styles = themed.useThemedStyles();
  const { player, slotPosition } = item;
  const { sport, gameId, hasPlayed } = usePlayerWeek({ leagueId, week, player });

  return (
    <View style={styles.row}>
      {isAllowUpdateLineup ? (
        <SlotButton
          slot={slotPosition}
          isQuiet={hasPlayed}
          label={describeMove(item)}
          hint={hasPlayed ? localize(KEYS.common.Locked) : undefined}
          onPress={() => onPressSwitchRosterItem?.(item, index)}
        />
      ) : (
        <SlotBadge slot={slotPosition} isQuiet />
      )}
      {player ? (
        <>
          <PlayerPicture player={player} sport={sport} width={40} />
          <PlayerLines leagueId={leagueId} player={player} week={week} />
          {isShowPoints && (
            <PlayerScoreText
              enableDynamicProj
              gameId={gameId}
              interactable={!isAllowSelect}
              leagueId={leagueId}
              playerId={player.player_id}
              week={week}
              rightAligned
            />
          )}
        </>
      ) : (
        <AppText style={styles.empty}>{localize(KEYS.common.Empty)}</AppText>
      )}
    </View>
  );
});

const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: ROSTER_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  empty: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
