import { useAppSelector } from '@/core/store';
import { triggerHaptic } from '@/platform/haptics';
import { getDraftedPlayers } from '@/state/draft';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useIsQueued } from '../queue/queue_provider';
import { tellRoom, useRoom } from '../room';

/** Puts a player on the user's queue, or takes him off. */
export function QueueToggle({ playerId, playerName }: { playerId: string; playerName: string }) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const { draftId } = useRoom();
  const isGone = useAppSelector((state) => playerId in getDraftedPlayers(state, draftId));
  const isQueued = useIsQueued(playerId) && !isGone;
  const toggle = () => {
    triggerHaptic('impactMedium');
    const action = isQueued ? 'remove' : 'add';
    tellRoom({ type: 'draft_queue', action, draftId, playerId, playerName });
  };
  return (
    <Touchable
      accessibilityLabel={`Queue ${playerName}`}
      accessibilityRole="checkbox"
      aria-checked={isQueued}
      disabled={isGone}
      hitSlop={8}
      onPress={toggle}
    >
      <Center style={[styles.button, isQueued && styles.queued, isGone && styles.gone]}>
        <Icon color={white} name={isQueued ? 'checkmark' : 'add'} size={20} />
      </Center>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  button: { width: 32, height: 32, borderRadius: 16, backgroundColor: theme.gray600 },
  queued: { backgroundColor: '#6e7df5' },
  gone: { opacity: 0.5 },
}));
