import { IconButton } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { tellRoom, useRoom } from '../room';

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
  const change = (action: 'moveUp' | 'moveDown' | 'remove') => () =>
    tellRoom({ type: 'draft_queue', action, draftId, playerId });
  const look = { color: white, size: 18, style: styles.button };
  return (
    <Row style={styles.controls}>
      <IconButton
        {...look}
        disabled={isFirst}
        label={`Move ${name} up`}
        name="arrow-up"
        onPress={change('moveUp')}
      />
      <IconButton
        {...look}
        disabled={isLast}
        label={`Move ${name} down`}
        name="arrow-down"
        onPress={change('moveDown')}
      />
      <IconButton {...look} label={`Remove ${name}`} name="close" onPress={change('remove')} />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  controls: { gap: 4 },
  button: { minWidth: 36, minHeight: 36, borderRadius: 18, backgroundColor: theme.gray600 },
}));
