import { Pressable, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerLines } from '../player_lines';
import { usePlayerWeek } from '../player_week';
import { SlotBadge } from '../slot_badge';
import type { TargetSlot } from './move_targets';

interface TargetRowProps {
  target: TargetSlot;
  leagueId: string;
  round: number;
  hasDivider: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/** One place that a player may move to, and who would make way for him. */
export function TargetRow(props: TargetRowProps) {
  const { target, leagueId, round, hasDivider, isDisabled, onPress } = props;
  const { player, slotPosition } = target;
  const styles = themed.useThemedStyles();
  const { gameId, hasPlayed } = usePlayerWeek({ leagueId, week: round, player });
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        hasDivider && styles.divider,
        (pressed || isDisabled) && styles.pressed,
      ]}
    >
      <View style={styles.slot}>
        <SlotBadge slot={slotPosition} isQuiet={hasPlayed} />
      </View>
      {player ? (
        <>
          <PlayerLines isNameShort leagueId={leagueId} player={player} week={round} />
          <PlayerScoreText
            enableDynamicProj
            gameId={gameId}
            leagueId={leagueId}
            playerId={player.player_id}
            week={round}
            interactable={false}
            rightAligned
          />
        </>
      ) : (
        <AppText style={styles.empty}>{localize(KEYS.common.Empty)}</AppText>
      )}
    </Pressable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { minHeight: 68, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  divider: { borderTopWidth: 1, borderTopColor: theme.backgroundCard },
  pressed: { opacity: 0.6 },
  slot: { width: 70, alignItems: 'center' },
  empty: { ...Fonts.Styles.Body2, color: theme.secondaryText },
}));
