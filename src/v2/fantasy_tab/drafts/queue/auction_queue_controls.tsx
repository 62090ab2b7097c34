import { IconButton } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { useRoom } from '../room';
import { changeQueue } from './change_queue';

interface AuctionQueueControlsProps {
  playerId: string;
  name: string;
  isFirst: boolean;
  isLast: boolean;
}

/** Moves a queued player, or takes him off. In an auction every row has them at hand. */
export function AuctionQueueControls({
  playerId,
  name,
  isFirst,
  isLast,
}: AuctionQueueControlsProps) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const { draftId } = useRoom();
  const look = { color: white, size: 18, style: styles.button };
  return (
    <Row style={styles.controls}>
      <IconButton
        {...look}
        disabled={isFirst}
        label={`Move ${name} up`}
        name="arrow-up"
        onPress={() => changeQueue('moveUp', draftId, playerId)}
      />
      <IconButton
        {...look}
        disabled={isLast}
        label={`Move ${name} down`}
        name="arrow-down"
        onPress={() => changeQueue('moveDown', draftId, playerId)}
      />
      <IconButton
        {...look}
        label={`Remove ${name}`}
        name="close"
        onPress={() => changeQueue('remove', draftId, playerId)}
      />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  controls: { gap: 4 },
  button: { minWidth: 36, minHeight: 36, borderRadius: 18, backgroundColor: theme.gray600 },
}));
