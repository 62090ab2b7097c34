import { Pressable, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { hasStarted } from '@/rules/games';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { PlayerLines } from '../player_lines';
import { PlayerScore } from '../player_score';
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
  const { game, points, projection } = usePlayerWeek({ leagueId, week: round, player });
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
        <SlotBadge slot={slotPosition} isQuiet={hasStarted(game)} />
      </View>
      {player ? (
        <>
          <PlayerLines player={player} game={game} isNameShort />
          <PlayerScore
            points={points}
            projection={projection}
            isLive={game?.status === 'in_game'}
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
